/*
 * Holds what the product sections share: the log of a press, the line with rate and price, and the
 * styles of a card's column, picture and name.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { color, font, unit2x } from '@/theme';

export const logProductClick = (productId: number, name: string) =>
  logEvent('click_product', { type: 'home', product_id: productId, product_name: name });

/**
 * `rate` and `price` come as finished text, with percent sign and commas already in place. A
 * missing or empty `rate` drops its part together with the space after it, and `rateColor` then
 * has no effect.
 */
interface PriceProps {
  rate?: string;
  rateColor?: string;
  price: string;
  style?: StyleProp<TextStyle>;
}

/** What something costs, after the rate by which it was reduced. */
export const Price = ({ rate, rateColor = color.primary_pink, price, style }: PriceProps) => (
  <Text style={[styles.price, style]}>
    {rate ? <Text style={{ color: rateColor }}>{`${rate} `}</Text> : null}
    {price}
  </Text>
);

export const productStyles = StyleSheet.create({
  column: { width: unit2x(140) },
  picture: {
    width: unit2x(140),
    height: unit2x(140),
    marginBottom: unit2x(8),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_800 },
});

const styles = StyleSheet.create({
  price: { ...font.baseB30, lineHeight: unit2x(20), color: color.gray_800 },
});
