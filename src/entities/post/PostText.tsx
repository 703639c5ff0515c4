/*
 * Shows a post's text, either plain or with pressable parts, and offers a layout handler that logs
 * texts whose third line comes out empty.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, type TextProps } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';

export interface PostTextProps extends Pick<TextProps, 'style' | 'onTextLayout'> {
  text?: string | null;
  /** None, or 0: the whole text. */
  lineLimit?: number;
  /** Addresses and mentions can be pressed. */
  useParser?: boolean;
}

export function PostText({ text, lineLimit, useParser = true, ...props }: PostTextProps) {
  const navigation = useNavigation();
  // Both branches get the same props. A null text becomes an empty one.
  const shared = { ...props, numberOfLines: lineLimit || undefined, children: text ?? '' };
  return useParser ? (
    <ParsedText {...shared} parse={getPropsForParsedText(navigation)} />
  ) : (
    <Text {...shared} />
  );
}

/**
 * Index 2 is the third line as laid out, so a text of two lines logs nothing.
 */
export const logEmptyThirdLine: TextProps['onTextLayout'] = ({ nativeEvent }) => {
  const third = nativeEvent.lines[2];
  if (third && !third.text) logEvent('includes_error_contents');
};
