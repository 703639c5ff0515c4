import { StyleSheet, Text } from 'react-native';
import { TemplateText, type NumberLook, type TemplateTextProps } from './TemplateText';

function StillNumber({
  value,
  style,
  thousandSeparator = '',
  separateNumber,
}: NumberLook & { value: number }) {
  const text = String(Math.abs(value)).replace(/\B(?=(\d{3})+$)/g, thousandSeparator);
  const lineHeight = Math.ceil((StyleSheet.flatten(style).fontSize ?? 14) * 1.3);
  const cells = separateNumber ? Array.from(text) : [text];
  return cells.map((cell, index) => (
    <Text key={index} style={[style, { lineHeight }]}>
      {cell}
    </Text>
  ));
}

/** A counting text at its end. It does without the animation library, which the first screen need not wait for. */
export const StillText = (text: TemplateTextProps) => (
  <TemplateText {...text} renderNumber={([, value], look) => <StillNumber value={value} {...look} />} />
);
