/*
 * Fills the screen with a picture and, once the parent calls `start` through the ref, fades in a
 * sentence with a counting number. That call sets off two animations side by side: the fade, held
 * in a shared opacity value, and the count, which the text begins when `enabled` turns true. The
 * end of the fade, not that of the count, tells the parent that it may go on.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '@/store/texts';
import { getStatusBarProps } from '@/theme';
import { images } from '@/theme/images';
import { FocusAwareStatusBar } from '../Header/FocusAwareStatusBar';
import { splashSpacer, SplashReCountingTextProps } from './look';
import { ReCountingText } from './ReCountingText';
import type { CountingRange } from './template';

interface FirstSplashScreenProps {
  ref?: Ref<{ start: () => void }>;
  /** How long the number counts, in milliseconds. */
  duration: number;
  /**
   * Fills the place "{0}" of the sentence; no other range is handed over.
   */
  range: CountingRange;
  /** The sentence stands there; the number may still count. */
  handleNextAllowed: () => void;
}

/**
 * In milliseconds. If `duration` is longer, the number is still counting when `handleNextAllowed`
 * runs.
 */
const FADE = 750;
const EASING = [0.82, 0.36, 0.61, 1.01] as const;

/** A picture, over which a sentence appears whose number counts up. Only the picture shows until `start`. */
export function FirstSplashScreen({ ref, duration, range, handleNextAllowed }: FirstSplashScreenProps) {
  const [enabled, setEnabled] = useState(false);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // Without a dependency list the handle is renewed with each render, so `start` uses the latest
  // `handleNextAllowed`.
  useImperativeHandle(ref, () => ({
    start() {
      setEnabled(true);
      opacity.set(
        withTiming(1, { duration: FADE }, (finished) => {
          'worklet';
          // A fade that is cut short, say by a second `start`, reports false here. This callback
          // runs on the UI thread, so the handler must be scheduled back onto the React Native
          // thread.
          if (finished) scheduleOnRN(handleNextAllowed);
        }),
      );
    },
  }));

  return (
    <View style={StyleSheet.absoluteFill}>
      <FocusAwareStatusBar {...getStatusBarProps('dark-content', 'transparent')} />
      <Image source={images.splash_bg} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.layer, fade]}>
        <View style={{ height: splashSpacer() }} />
        <ReCountingText
          {...SplashReCountingTextProps}
          duration={duration}
          placeholderRanges={[range]}
          easingBezier={EASING}
          enabled={enabled}
        >
          {t('splash/desc')}
        </ReCountingText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, alignItems: 'center' } });
