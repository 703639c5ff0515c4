/*
 * Shows advice before the test while a bar fills, then tells the parent that the wait is over. The
 * timer and the bar are separate, held together by one condition and one duration: the timer ends
 * the wait, the bar only pictures it.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { RichText } from '@/components/RichText/RichText';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { bottomSpace, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Backdrop, CloseButton, once } from '../parts';

/**
 * Milliseconds, for the bar and the timer alike, so that the bar is full when the page moves on.
 */
const WAIT = 4500;
/**
 * Both the width of the track and the end width of the fill; they must agree for the bar to end
 * full.
 */
const TRACK = unit2x(200);
const filling = once({ from: { width: 0 }, to: { width: TRACK } }, 0, WAIT);

function Ready({ showMoreDetail }: { showMoreDetail: boolean }) {
  // Names and texts are matched by place alone, so both lists need the same order.
  const [cosmetics, light, dontcover] = ['cosmetics', 'light', 'dontcover'].map((hint) =>
    t(`skinMatching/ready/${hint}`),
  );
  // The longer version opens with the length and stages of the test and leaves out the light hint,
  // so three hints show either way. Their texts serve as React keys and must differ.
  const hints = showMoreDetail
    ? ['약 5분 동안 3단계의 진단 과정에 따라주세요', cosmetics, dontcover]
    : [cosmetics, light, dontcover];
  return (
    <View style={styles.card}>
      <Image source={images.img_check_pink_28} style={styles.check} />
      <RichText role="heading" text={t('skinMatching/ready/title')} style={styles.title} />
      {hints.map((hint) => (
        <RichText key={hint} text={hint} style={styles.hint} />
      ))}
    </View>
  );
}

interface ProgressProps {
  /** The wait runs only while this holds. */
  start: boolean;
  showMoreDetail: boolean;
  onClose: () => void;
  /**
   * Called by the timer, not by the end of the bar's animation.
   */
  onFinishAnimation: () => void;
}

export function SkinMatchingProgress({ start, showMoreDetail, onClose, onFinishAnimation }: ProgressProps) {
  // useIsFocused stands first because a hook after && would be skipped while start is false. When
  // focus is lost the bar unmounts, and on return it fills from zero.
  const isRunning = useIsFocused() && start;
  useAfter(WAIT, onFinishAnimation, isRunning);
  return (
    <Backdrop>
      <Ready showMoreDetail={showMoreDetail} />
      <CloseButton onPress={onClose} />
      <View style={styles.foot}>
        <Text style={styles.wait}>{t('loading/wait')}</Text>
        <View style={styles.track}>{isRunning && <Animated.View style={[styles.fill, filling]} />}</View>
      </View>
    </Backdrop>
  );
}

/**
 * overflow: 'hidden' on the track cuts the square fill to its rounded ends.
 */
const styles = StyleSheet.create({
  card: {
    width: unit2x(320),
    padding: unit2x(18),
    paddingTop: unit2x(28),
    gap: unit2x(8),
    borderRadius: unit2x(24),
    backgroundColor: color.white,
  },
  check: { alignSelf: 'center', width: unit2x(28), height: unit2x(28) },
  title: {
    ...font.baseB40,
    lineHeight: unit2x(28),
    marginBottom: unit2x(12),
    color: color.gray_900,
    textAlign: 'center',
  },
  hint: {
    ...font.baseR26,
    paddingVertical: unit2x(17),
    borderRadius: unit2x(12),
    color: color.gray_800,
    textAlign: 'center',
    backgroundColor: color.gray_50,
  },
  foot: { position: 'absolute', bottom: unit2x(56) + bottomSpace, alignItems: 'center', gap: unit2x(12) },
  wait: { ...font.baseM28, color: color.white },
  track: {
    width: TRACK,
    height: unit2x(4),
    borderRadius: unit2x(2),
    overflow: 'hidden',
    backgroundColor: color.alpha_15,
  },
  fill: { height: '100%', backgroundColor: color.white },
});
