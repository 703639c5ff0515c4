import { StyleSheet, View } from 'react-native';
import { unit2x } from '@/theme';
import { CommonError, LoadingSpinner } from '../Loading';

interface WaitingProps {
  /** Why the last try failed, if it did. */
  error?: unknown;
  onRetry: () => void;
  /** On a dark page. */
  isDark?: boolean;
}

/** In place of what a screen has not loaded yet: says that it comes, or lets people try again. */
export const Waiting = ({ error, onRetry, isDark }: WaitingProps) => (
  <View style={styles.middle}>
    {error ? <CommonError error="badRequest" onRetry={onRetry} isDark={isDark} /> : <LoadingSpinner />}
  </View>
);

/** In place of what was deleted or hidden: trying again would not bring it back. */
export const Gone = () => (
  <View style={styles.middle}>
    <CommonError error="content" />
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', paddingBottom: unit2x(80) },
});
