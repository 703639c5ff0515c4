import { Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { splitByRules } from './links';

/** What to find in a text, how it looks and what a tap on it does. */
export type ParseRule = {
  style?: StyleProp<TextStyle>;
  onPress?: (match: string) => void;
} & ({ type: 'url' } | { pattern: RegExp });

interface ParsedTextProps extends Omit<TextProps, 'children'> {
  /** Earlier rules win where two would match. */
  parse: readonly ParseRule[];
  children: string | null | undefined;
}

/** A text written by people, with its addresses and mentions to tap on. */
export const ParsedText = ({ parse, children, ...props }: ParsedTextProps) => (
  <Text {...props}>
    {splitByRules(children ?? '', parse).map(({ text, rule }, index) =>
      rule ? (
        <Text key={index} role="link" style={rule.style} onPress={() => rule.onPress?.(text)}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);
