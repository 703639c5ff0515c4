/*
 * Holds the building blocks shared by the order and claim screens: a titled section, a product
 * line, label and value rows, amount rows and small print. They take text keys or ready values and
 * keep no data of their own, so a screen composes them inside Block in the order it wants. The
 * shared styles at the end keep labels and small print alike everywhere they are used.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { SectionCard, SectionHeading, Separator } from '@/components/CommerceSection';
import { RichText } from '@/components/RichText';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import type { OrderOptionRow } from '@/entities/order/rows';
import { moneyWon, toShopImage } from '@/entities/product/formats';
import { openProduct } from '@/entities/product/openProduct';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';

/** One part of an order or a claim, below a grey band unless it is the first. */
export const Block = ({
  titleKey,
  isFirst,
  children,
}: {
  /**
   * Without a key the section has no heading at all, not an empty one.
   */
  titleKey?: string;
  isFirst?: boolean;
  children: ReactNode;
}) => (
  <>
    {!isFirst && <Separator />}
    <SectionCard styles={styles.block}>
      {titleKey !== undefined && <SectionHeading heading={t(titleKey)} />}
      {children}
    </SectionCard>
  </>
);

/**
 * Picking just these fields lets claim records be passed too, which are built by another converter
 * and lack the rest of an order row.
 */
type Line = Pick<
  OrderOptionRow,
  'imageUrl' | 'productName' | 'optionName' | 'orderCount' | 'optionUsed' | 'productNo'
>;

/** A line whose picture leads to its product. */
export function LinkedProduct({
  line,
  ...shown
}: { line: Line } & Partial<ComponentProps<typeof OrderShippingProductItem>>) {
  // These fields fill the item by default. Whatever else the caller passes is spread last, so a
  // price or status is added and a prop of the same name, such as onClickThumbnail, replaces the
  // default.
  const { imageUrl, productName, optionName, orderCount, optionUsed, productNo } = line;
  // Debounced so that a quick double tap doesn't open the product twice.
  const open = useDebouncedPress(() => openProduct({ productId: productNo }), debounceDefaultTime());
  return (
    <OrderShippingProductItem
      thumbnail={toShopImage(imageUrl)}
      {...{ productName, optionName, orderCount, optionUsed }}
      onClickThumbnail={open}
      {...shown}
    />
  );
}

/** Values line up in one column behind their labels. */
export const DetailInfoItem = ({ i18nKey, labelValue }: { i18nKey: string; labelValue?: string | null }) => (
  <View style={styles.row}>
    <Text style={[styles.label, styles.column]}>{t(i18nKey)}</Text>
    <Text style={styles.value}>{labelValue}</Text>
  </View>
);

/**
 * A row shows if the amount isn't 0, if there is a text, or if it is forced. With labelValue 0 and
 * no text the row is dropped; with mustShowComponent the same row shows the formatted 0.
 */
interface OrderPayInfoItemProps {
  i18nKey: string;
  labelValue?: number;
  /** Stands in the amount's place. */
  labelTextValue?: string | null;
  /**
   * Put before the amount with a space between them. It is not used when labelTextValue stands in.
   */
  prefix?: string;
  /** Also at 0. */
  mustShowComponent?: boolean;
  labelTextStyle?: StyleProp<TextStyle>;
  labelValueStyle?: StyleProp<TextStyle>;
}

/** A row in a list of amounts. One with nothing to tell is left out. */
export const OrderPayInfoItem = ({
  i18nKey,
  labelValue = 0,
  labelTextValue,
  prefix = '',
  mustShowComponent = false,
  labelTextStyle,
  labelValueStyle,
}: OrderPayInfoItemProps) =>
  (labelValue !== 0 || !!labelTextValue || mustShowComponent) && (
    <View style={styles.amountRow}>
      <Text style={[styles.label, labelTextStyle]}>{t(i18nKey)}</Text>
      <Text style={[styles.amount, labelValueStyle]}>
        {labelTextValue ?? `${prefix} ${moneyWon(labelValue)}`}
      </Text>
    </View>
  );

/**
 * Meant to be spread into an amount row: the sign comes from this prefix, so the amount itself is
 * passed as a positive number.
 */
export const discount = { prefix: '(-)' };

/** Small print. `textOf` gives its lines by their number, from 1. */
export const Notices = ({ count, textOf }: { count: number; textOf: (line: number) => string }) => (
  <View style={styles.notices}>
    {Array.from({ length: count }, (_, index) => (
      <RichText key={index} text={textOf(index + 1)} style={styles.small} />
    ))}
  </View>
);

/**
 * Takes finished text, unlike the rows above, which translate a key themselves.
 */
export const GreyNote = ({ text }: { text: string }) => (
  <Text style={[styles.small, styles.note]}>{text}</Text>
);

/**
 * The label column has a fixed width of unit2x(88) so that values start at the same place whatever
 * the label's length. The return detail screen indents its photo by the same 88, so change both
 * together.
 */
const styles = StyleSheet.create({
  block: { rowGap: unit2x(16) },
  row: { flexDirection: 'row' },
  label: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_400 },
  column: { width: unit2x(88) },
  value: { ...font.baseR28, flex: 1, lineHeight: unit2x(20), color: color.gray_800 },
  amountRow: { flexDirection: 'row', alignItems: 'center' },
  amount: { ...font.baseR30, flex: 1, textAlign: 'right', color: color.gray_800 },
  notices: { rowGap: unit2x(8) },
  small: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  note: { padding: unit2x(12), borderRadius: unit2x(5), textAlign: 'center', backgroundColor: color.gray_10 },
});
