import { useEffect, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { color, font } from '@/theme';
import { ReCountingNumber } from './ReCountingNumber';
import { StillNumber } from './StillNumber';
import { alignOf, parseTemplate, type CountingRange, type LineAlign, type Token } from './template';

interface ReCountingTextProps {
  /** Lines with the places "{0}", "{1}" … for numbers. */
  children: string;
  placeholderRanges: readonly CountingRange[];
  /** Milliseconds, as is the delay. */
  duration?: number;
  delay?: number;
  easingBezier?: readonly [x1: number, y1: number, x2: number, y2: number];
  /** The numbers count while this is true. */
  enabled: boolean;
  textAlign?: LineAlign | readonly LineAlign[];
  thousandSeparator?: string;
  separateNumber?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  charStyle?: StyleProp<TextStyle>;
  numberStyle?: StyleProp<TextStyle>;
}

const LINEAR = [0, 0, 1, 1] as const;
const rowAligns: Record<string, ViewStyle['justifyContent']> = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
};

/** What a screen reader says in place of single letters: each number as it ends. */
const spoken = (lines: (Token[] | string)[]) =>
  lines
    .map((line) => Array.from(line, (token) => (typeof token === 'string' ? token : token[1])).join(''))
    .join(' ');

type CounterProps = Required<Pick<ReCountingTextProps, 'duration' | 'delay' | 'easingBezier' | 'enabled'>> & {
  children: (progress: SharedValue<number>) => ReactNode;
};

/** Runs the one progress that all numbers of a text count with. */
function Counter({ duration, delay, easingBezier, enabled, children }: CounterProps) {
  const progress = useSharedValue(0);
  const [x1, y1, x2, y2] = easingBezier;

  useEffect(() => {
    if (!enabled) return undefined;
    progress.set(0);
    const count = withTiming(1, { duration, easing: Easing.bezier(x1, y1, x2, y2) });
    progress.set(withDelay(delay, count));
    return () => cancelAnimation(progress);
  }, [enabled, progress, duration, delay, x1, y1, x2, y2]);

  return children(progress);
}

/** Text whose numbers count up. Each letter has a cell of its own, so that a line can fill its width. */
export function ReCountingText({
  children,
  placeholderRanges,
  duration = 2000,
  delay = 0,
  easingBezier = LINEAR,
  enabled,
  textAlign = 'space-between',
  thousandSeparator,
  separateNumber = true,
  containerStyle,
  lineStyle,
  charStyle,
  numberStyle,
}: ReCountingTextProps) {
  const lines = parseTemplate(children, placeholderRanges);

  function renderToken(token: Token, index: number, progress?: SharedValue<number>) {
    if (typeof token === 'string') {
      return Array.from(token, (letter, at) => (
        <Text key={`${index}_${at}`} style={[styles.text, charStyle]}>
          {letter === ' ' ? '\u00a0' : letter}
        </Text>
      ));
    }
    const [from, to] = token;
    if (!Number.isInteger(from) || !Number.isInteger(to)) return null;
    const look = { style: [styles.text, charStyle, numberStyle], thousandSeparator, separateNumber };
    return progress ? (
      <ReCountingNumber key={index} progress={progress} range={[Number(from), Number(to)]} {...look} />
    ) : (
      <StillNumber key={index} value={Number(to)} {...look} />
    );
  }

  const draw = (progress?: SharedValue<number>) => (
    <View role="img" aria-label={spoken(lines)} style={containerStyle}>
      {lines.map((line, index) => {
        if (typeof line === 'string') return renderToken(line, index);
        const justifyContent = rowAligns[alignOf(textAlign, index) ?? ''] ?? 'space-between';
        return (
          <View key={index} aria-hidden style={[styles.row, { justifyContent }, lineStyle]}>
            {line.map((token, at) => renderToken(token, at, progress))}
          </View>
        );
      })}
    </View>
  );

  // The first sign-in screen shows numbers that stand still: it can do without the animation library.
  if (placeholderRanges.every(([from, to]) => from === to)) return draw();
  return (
    <Counter duration={duration} delay={delay} easingBezier={easingBezier} enabled={enabled}>
      {draw}
    </Counter>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: {
    fontFamily: font.baseR28.fontFamily,
    color: color.gray_900,
    ...Platform.select({ android: {}, default: { fontVariant: ['tabular-nums' as const] } }),
  },
});
