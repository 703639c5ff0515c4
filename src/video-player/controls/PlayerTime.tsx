import { StyleSheet, Text } from 'react-native';
import { color, font, unit2x } from '@/theme';
import { formatTime } from './time';

/** As wide with narrow digits as with broad ones, so that the seek bar beside it stands still. */
export const PlayerTime = ({ seconds }: { seconds: number }) => (
  <Text style={styles.time}>{formatTime(seconds)}</Text>
);

const styles = StyleSheet.create({
  time: { ...font.numberM24, minWidth: unit2x(40), textAlign: 'center', color: color.white },
});
