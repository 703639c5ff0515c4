import { useEffect } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { cancelAnimation, Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { c } from '@/theme/colors';
import { font } from '@/theme/font';
import { ReCountingNumber } from './ReCountingNumber';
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
  const progress = useSharedValue(0);
  const [x1, y1, x2, y2] = easingBezier;

  useEffect(() => {
    if (!enabled) return undefined;
    progress.set(0);
    const count = withTiming(1, { duration, easing: Easing.bezier(x1, y1, x2, y2) });
    progress.set(withDelay(delay, count));
    return () => cancelAnimation(progress);
  }, [enabled, progress, duration, delay, x1, y1, x2, y2]);

  const lines = parseTemplate(children, placeholderRanges);

  function renderToken(token: Token, index: number) {
    if (typeof token === 'string') {
      return Array.from(token, (letter, at) => (
        <Text key={`${index}_${at}`} style={[styles.text, charStyle]}>
          {letter === ' ' ? '\u00a0' : letter}
        </Text>
      ));
    }
    const [from, to] = token;
    if (!Number.isInteger(from) || !Number.isInteger(to)) return null;
    return (
      <ReCountingNumber
        key={index}
        progress={progress}
        range={[Number(from), Number(to)]}
        style={[styles.text, charStyle, numberStyle]}
        thousandSeparator={thousandSeparator}
        separateNumber={separateNumber}
      />
    );
  }

  return (
    <View role="img" aria-label={spoken(lines)} style={containerStyle}>
      {lines.map((line, index) => {
        if (typeof line === 'string') return renderToken(line, index);
        const justifyContent = rowAligns[alignOf(textAlign, index) ?? ''] ?? 'space-between';
        return (
          // oxlint-disable-next-line react/no-array-index-key -- lines keep their places
          <View key={index} aria-hidden style={[styles.row, { justifyContent }, lineStyle]}>
            {line.map(renderToken)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: {
    fontFamily: font.baseR28.fontFamily,
    ...c.gray_900,
    ...Platform.select({ android: {}, default: { fontVariant: ['tabular-nums' as const] } }),
  },
});
