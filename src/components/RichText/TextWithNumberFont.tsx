/*
 * Cuts each string child into single digits and the text between them, and wraps the digits in
 * `styleForNumber`; children that aren't strings pass through as they are.
 */
import { Children } from 'react';
import { Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { adjustedPositionForNumber } from '@/theme';

interface TextWithNumberFontProps extends TextProps {
  styleForNumber?: StyleProp<TextStyle>;
  adjustBottom?: boolean;
}

/** Draws the figures of its texts in a style of their own. */
export const TextWithNumberFont = ({
  children,
  style,
  styleForNumber,
  adjustBottom = true,
  ...props
}: TextWithNumberFontProps) => (
  <Text {...props} style={adjustBottom ? [adjustedPositionForNumber, style] : style}>
    {Children.map(children, (child) =>
      typeof child === 'string'
        ? splitFigures(child).map((piece, index) =>
            Number.isInteger(Number(piece)) ? (
              <Text key={index} style={styleForNumber}>
                {piece}
              </Text>
            ) : (
              piece
            ),
          )
        : child,
    )}
  </Text>
);

/**
 * The capturing group keeps the digits: "a12b" gives "a", "1", "", "2", "b". The empty piece must
 * go, since `Number('')` is 0 and it would count as a figure.
 */
const splitFigures = (text: string) => text.split(/(\d)/).filter(Boolean);
