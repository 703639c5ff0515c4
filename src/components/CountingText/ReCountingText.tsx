/*
 * Drives all counting numbers of a text from one progress value, so they start and end together.
 * The template text decides where the numbers stand; the effect here decides when they run.
 */
import { useEffect } from 'react';
import { cancelAnimation, Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { ReCountingNumber } from './ReCountingNumber';
import { TemplateText, type TemplateTextProps } from './TemplateText';

interface ReCountingTextProps extends TemplateTextProps {
  /** Milliseconds, as is the delay. */
  duration?: number;
  delay?: number;
  easingBezier?: readonly [x1: number, y1: number, x2: number, y2: number];
  /** The numbers count while this is true. */
  enabled: boolean;
}

const LINEAR = [0, 0, 1, 1] as const;

/** Text whose numbers count up. */
export function ReCountingText({
  duration = 2000,
  delay = 0,
  easingBezier = LINEAR,
  enabled,
  ...text
}: ReCountingTextProps) {
  const progress = useSharedValue(0);
  // Taken apart so that the effect compares four numbers: a new array with equal values doesn't
  // restart the count.
  const [x1, y1, x2, y2] = easingBezier;

  useEffect(() => {
    if (!enabled) return undefined;
    progress.set(0);
    const count = withTiming(1, { duration, easing: Easing.bezier(x1, y1, x2, y2) });
    progress.set(withDelay(delay, count));
    // Also runs when `enabled` turns false; the numbers then stay where they stopped.
    return () => cancelAnimation(progress);
  }, [enabled, progress, duration, delay, x1, y1, x2, y2]);

  return (
    <TemplateText
      {...text}
      renderNumber={(range, look) => <ReCountingNumber progress={progress} range={range} {...look} />}
    />
  );
}
