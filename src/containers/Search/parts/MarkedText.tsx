/*
 * Draws runs of text inside one outer Text, so that they flow and get cut as a single line, with a
 * nested Text for the marked runs alone.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';
import type { Run } from '../model/marks';

interface MarkedTextProps extends TextProps {
  runs: readonly Run[];
  markStyle: TextStyle;
}

/** One line, unless it is told otherwise. */
export const MarkedText = ({ runs, markStyle, ...props }: MarkedTextProps) => (
  <Text numberOfLines={1} {...props}>
    {runs.map(({ text, isMarked }, index) =>
      isMarked ? (
        <Text key={index} style={markStyle}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);
