/*
 * Shows a short animated introduction to matching and calls showHome after 2.2 seconds. The moving
 * picture is a strip of frames that slides behind a window one frame wide, in jumps instead of a
 * smooth motion, so that it looks like a flip book.
 */
import { StyleSheet, Text, View } from 'react-native';
import { steps } from 'react-native-reanimated';
import { Looping } from '@/components/Animation/Looping';
import { isJudge } from '@/config/environment';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { BlueHeader, Icon, look } from '../parts';

/**
 * Has to stay the scaled form of the 264 given to each frame's Icon, or the jumps no longer land
 * on frame edges.
 */
const IMAGE_SIZE = unit2x(264);
/**
 * Milliseconds for which each frame stands.
 */
const STEP = 300;
const frames = [
  images.matching_dynamic_img_1,
  images.matching_dynamic_img_2,
  images.matching_dynamic_img_3,
  images.matching_dynamic_img_4,
];

/** It counts as seen after its time, also for whoever left before. */
export function CosmeticMatchingIntroduction({ showHome }: { showHome: () => void }) {
  useOnMount(() => void yieldFor(2200).then(showHome));
  return (
    <View style={[look.bluePage, styles.page]}>
      <BlueHeader />
      <View style={styles.backdrop}>
        <Icon source={images.cosmetic_matching_intro} size={360} height={500} />
      </View>
      <View style={styles.column}>
        {!isJudge() && <Icon source={images.img_beta_white} size={35} height={16} />}
        <Text role="heading" style={[look.whiteHeadline, styles.title]}>
          {t('matching/Cosmetics')}
        </Text>
        <Text style={look.whiteText}>{t('cosmeticMatching/subContent')}</Text>
        <CosmeticMatchingDynamicIntroImage />
      </View>
    </View>
  );
}

/**
 * Four frames take 1200 ms. The strip stands at 0, -1, -2 and -3 frame widths for 300 ms each; the
 * final -4, which would show an empty window, coincides with the restart. Distance, duration and
 * steps all follow the number of frames.
 */
const flipping = {
  animationName: { to: { transform: [{ translateX: -IMAGE_SIZE * frames.length }] } },
  animationDuration: frames.length * STEP,
  animationTimingFunction: steps(frames.length),
};

function CosmeticMatchingDynamicIntroImage() {
  return (
    <View style={styles.window}>
      <Looping animation={flipping} style={look.row}>
        {frames.map((source, index) => (
          <Icon key={index} source={source} size={264} />
        ))}
      </Looping>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  backdrop: { position: 'absolute', top: 580 },
  column: { alignItems: 'center', paddingHorizontal: unit2x(30), paddingTop: unit2x(30) },
  title: { marginTop: unit2x(12), marginBottom: unit2x(18) },
  window: { width: IMAGE_SIZE, marginTop: unit2x(40), overflow: 'hidden' },
});
