/*
 * Grows and fades in a hint with one animated value for both scale and opacity, and can take it
 * away again the same way. TooltipTweenView adds the once-only rule: it reads the flag on the
 * first render and clears it on mount.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useOnMount } from '@/store/hooks/timing';
import { useRedDot } from '../RedDot/useRedDot';

type HintProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Grows after a moment, and with `blink` shrinks away again. */
export function TweenedHint({ blink, style, children }: HintProps & { blink: boolean }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number, delay: number) =>
      Animated.timing(shown, { toValue, delay, duration: 200, useNativeDriver: true });
    // Each delay counts from the end of the step before: grown at 800 ms, shrinking from 4600,
    // gone at 4800.
    const showing = Animated.sequence(blink ? [to(1, 600), to(0, 3800)] : [to(1, 600)]);
    showing.start();
    return showing.stop;
  }, [blink, shown]);

  return (
    <Animated.View style={[styles.hint, { opacity: shown, transform: [{ scale: shown }] }, style]}>
      {children}
    </Animated.View>
  );
}

/** A hint that this phone shows once, remembered under its name. */
export function TooltipTweenView({ name, ...hint }: HintProps & { name: string }) {
  const [isNew, setNew] = useRedDot(name, true);
  // Held from the first render, so that clearing the flag below can't remove the hint while it
  // shows.
  const [isVisible] = useState(isNew);
  useOnMount(() => setNew(false));
  return isVisible && <TweenedHint blink {...hint} />;
}

const styles = StyleSheet.create({ hint: { pointerEvents: 'none' } });
