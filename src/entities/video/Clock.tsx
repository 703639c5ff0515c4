import { StyleSheet, Text } from 'react-native';
import { color, font, unit2x } from '@/theme';
import { formatTime } from '@/video-player/controls/time';

/** How long a video is, as a badge for its picture. */
export const Clock = ({ seconds }: { seconds: number }) => (
  <Text style={styles.badge}>{formatTime(seconds)}</Text>
);

const styles = StyleSheet.create({
  badge: {
    ...font.baseM22,
    paddingHorizontal: unit2x(5),
    lineHeight: unit2x(18),
    borderRadius: unit2x(3),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: '#222222b3',
  },
});
