/*
 * Shows an amount of points as a single string, prefix and suffix included, so that the whole is
 * cut off together after limitLines lines, one by default.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { pointText } from './model';

interface QivPointProps {
  point: number;
  textStyle?: StyleProp<TextStyle>;
  limitLines?: number;
  prefix?: string;
  suffix?: string;
}

export const QivPoint = ({ point, textStyle, limitLines = 1, prefix = '', suffix = '' }: QivPointProps) => (
  <Text numberOfLines={limitLines} style={textStyle}>
    {prefix + pointText(point) + suffix}
  </Text>
);
