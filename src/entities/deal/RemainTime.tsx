/*
 * Draws a box that says how many days, hours and minutes a deal has left, above a large picture
 * turning behind its frame. The time left passes through `splitDuration` and two text templates
 * before `RichText` shows it.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { Endless } from '@/components/Loading/Endless';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { twoDigits } from '@/store/dates';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useRemainTime } from '../mission/page/useRemainTime';
import type { RemainTimeContent } from './items';
import { splitDuration } from './rules';

/** Counts down to a deal's end, while its screen is in front. */
export function RemainTime({ endTime = '', gradationUri = '' }: Partial<RemainTimeContent>) {
  // Behind another screen the picture stays in place but stops turning, so no animation runs
  // unseen.
  const isFocused = useIsFocused();
  const left = useRemainTime(endTime);
  // Stands after the hooks, which must run on every render, also for a row without an end time.
  if (!endTime) return null;

  // The order of the split must match `{0}`, `{1}` and `{2}` in `deal/time`.
  const time = t('deal/time', ...splitDuration(left).map(twoDigits));
  const gradation = <CachedImage source={{ uri: gradationUri }} style={styles.gradation} />;
  return (
    <View role="timer" style={styles.box}>
      <View style={styles.behind}>
        {isFocused ? (
          <Endless property="rotate" from="0deg" to="360deg" duration={1600}>
            {gradation}
          </Endless>
        ) : (
          gradation
        )}
      </View>
      <Image source={images.commerceTimeBoxLine} resizeMode="stretch" style={styles.frame} />
      <Image source={images.lightning} style={styles.icon} />
      <RichText text={t('deal/time/remaining', time)} style={styles.text} />
    </View>
  );
}

/**
 * The offsets centre the turning picture in the box: (330 - 360) / 2 is -15 across and (52 - 360)
 * / 2 is -154 down. The box cuts off the rest.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    columnGap: unit2x(6),
    width: unit2x(330),
    height: unit2x(52),
    marginVertical: unit2x(16),
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  behind: { position: 'absolute', top: unit2x(-154), left: unit2x(-15) },
  gradation: { width: unit2x(360), height: unit2x(360) },
  frame: { position: 'absolute', width: '100%', height: '100%' },
  icon: { width: unit2x(20), height: unit2x(20) },
  text: { ...font.baseR32, color: color.black3 },
});
