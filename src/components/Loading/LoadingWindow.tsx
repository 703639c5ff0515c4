import { StyleSheet, View } from 'react-native';
import { unit2x } from '@/theme';
import { LoadingSpinner, type SpinnerProps } from './LoadingSpinner';

/** Covers its parent and takes every touch. */
export const LoadingWindow = ({ size }: SpinnerProps) => (
  <View style={styles.cover}>
    <LoadingSpinner size={size} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    // Browsers drop a fraction.
    zIndex: Math.round(unit2x(10)),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
