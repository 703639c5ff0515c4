import { Fragment, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { color, font } from '@/theme';
import { alignOf, parseTemplate, type CountingRange, type LineAlign, type Token } from './template';

export interface TemplateTextProps {
  /** Lines with the places "{0}", "{1}" … for numbers. */
  children: string;
  placeholderRanges: readonly CountingRange[];
  textAlign?: LineAlign | readonly LineAlign[];
  thousandSeparator?: string;
  separateNumber?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  charStyle?: StyleProp<TextStyle>;
  numberStyle?: StyleProp<TextStyle>;
}

/** How a number in a text looks. */
export interface NumberLook {
  style: StyleProp<TextStyle>;
  thousandSeparator?: string;
  /** Makes a cell of each digit, for lines that spread their cells. */
  separateNumber: boolean;
}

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

interface Props extends TemplateTextProps {
  renderNumber: (range: readonly [from: number, to: number], look: NumberLook) => ReactNode;
}

/** Text with numbers in it. Each letter has a cell of its own, so that a line can fill its width. */
export function TemplateText({
  children,
  placeholderRanges,
  textAlign = 'space-between',
  thousandSeparator,
  separateNumber = true,
  containerStyle,
  lineStyle,
  charStyle,
  numberStyle,
  renderNumber,
}: Props) {
  const lines = parseTemplate(children, placeholderRanges);
  const look = { style: [styles.text, charStyle, numberStyle], thousandSeparator, separateNumber };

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
    return <Fragment key={index}>{renderNumber([Number(from), Number(to)], look)}</Fragment>;
  }

  return (
    <View role="img" aria-label={spoken(lines)} style={containerStyle}>
      {lines.map((line, index) => {
        if (typeof line === 'string') return renderToken(line, index);
        const justifyContent = rowAligns[alignOf(textAlign, index) ?? ''] ?? 'space-between';
        return (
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
    color: color.gray_900,
    ...Platform.select({ android: {}, default: { fontVariant: ['tabular-nums' as const] } }),
  },
});
