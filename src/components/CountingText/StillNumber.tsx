import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

interface StillNumberProps {
  value: number;
  style: StyleProp<TextStyle>;
  thousandSeparator?: string;
  /** Makes a cell of each digit, for lines that spread their cells. */
  separateNumber: boolean;
}

/** What a counting number looks like at its end. */
export function StillNumber({ value, style, thousandSeparator = '', separateNumber }: StillNumberProps) {
  const text = String(Math.abs(value)).replace(/\B(?=(\d{3})+$)/g, thousandSeparator);
  const lineHeight = Math.ceil((StyleSheet.flatten(style).fontSize ?? 14) * 1.3);
  const cells = separateNumber ? Array.from(text) : [text];
  return cells.map((cell, index) => (
    <Text key={index} style={[style, { lineHeight }]}>
      {cell}
    </Text>
  ));
}
