/*
 * Holds the small parts from which the item views are built, along with the shared handling of a
 * tap. The parts put up with gaps in an item's data: a missing picture gives no source, an
 * unusable colour no swatch and a price of 0 no price, while the rest is still drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { RichText } from '@/components/RichText';
import { moveToLink } from '@/shared/links';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { Price } from '../sections/shop/product';
import type { ItemViewProps } from './registry';

export const pictureOf = ({ image }: ItemViewProps) => (image?.[0] ? { uri: image[0] } : undefined);

/**
 * The log is called before navigation starts, and also for an item that has no link to follow.
 */
export function openItem(item: ItemViewProps, extra?: Record<string, unknown>) {
  item.log?.(item);
  if (item.link) moveToLink(item.link, 'navigate', extra);
}

/**
 * Takes one to six hex digits in upper or lower case, with or without "#": "f0a" and "#F0A1B2"
 * pass, "red" and an empty text don't. ProductOption tests the code with this before it adds a
 * missing "#".
 */
export const isValidColorCode = (value: unknown): value is string =>
  typeof value === 'string' && /^#?[\da-f]{1,6}$/i.test(value);

export const ensureStartWithSharp = (code: string) => (code.startsWith('#') ? code : `#${code}`);

export const ProductOption = ({ color: code, children }: { color?: string; children: string }) => (
  <View style={styles.option}>
    {isValidColorCode(code) && (
      <View style={[styles.swatch, { backgroundColor: ensureStartWithSharp(code) }]} />
    )}
    <Text numberOfLines={1} style={styles.optionName}>
      {children}
    </Text>
  </View>
);

interface CommodityPriceProps {
  sale: { ratio: number; color?: string };
  price: number;
}

/**
 * A price of 0 draws nothing. A ratio of 0 or NaN leaves out only the rate, while 20 shows as
 * "20%".
 */
export const CommodityPrice = ({ sale, price }: CommodityPriceProps) =>
  price ? (
    <Price
      rate={sale.ratio ? `${sale.ratio}%` : undefined}
      rateColor={sale.color ?? color.purple}
      price={toCommaNumber(price)}
      style={styles.price}
    />
  ) : null;

interface TagProps {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/**
 * Only a string goes through RichText and gets textStyle; other children are drawn as they are and
 * have to bring their own style.
 */
export const Tag = ({ containerStyle, textStyle, children }: TagProps) => (
  <View style={[styles.tag, containerStyle]}>
    {typeof children === 'string' ? (
      <RichText numberOfLines={1} text={children} style={[styles.tagText, textStyle]} />
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', marginTop: unit2x(6) },
  swatch: { width: unit2x(12), height: unit2x(12), marginRight: unit2x(3), borderRadius: unit2x(6) },
  optionName: { ...font.baseR24, flexShrink: 1, color: color.gray_400 },
  price: { ...font.baseB28, marginTop: unit2x(8) },
  tag: {
    height: unit2x(26),
    justifyContent: 'center',
    paddingHorizontal: unit2x(6),
    borderRadius: unit2x(5),
    backgroundColor: '#F9F9F9',
  },
  tagText: { ...font.baseR24, color: '#444' },
});
