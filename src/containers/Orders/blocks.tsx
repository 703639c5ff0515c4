import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SectionCard, SectionHeading, Separator } from '@/components/CommerceSection';
import { NumberFormatWithLabel } from '@/components/Form';
import { RichText } from '@/components/RichText';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import type { OrderOptionRow } from '@/entities/order/rows';
import { emphasised } from '@/entities/order/ReviewPointRows';
import { openProduct } from '@/entities/product/openProduct';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';
import type { ComponentProps } from 'react';

/** One part of an order or a claim, below a grey band unless it is the first. */
export const Block = ({
  titleKey,
  isFirst,
  children,
}: {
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

type Line = Pick<
  OrderOptionRow,
  'imageUrl' | 'productName' | 'optionName' | 'orderCount' | 'optionUsed' | 'productNo'
>;

/** A line whose picture leads to its product. */
export function LinkedProduct({
  line,
  ...shown
}: { line: Line } & Partial<ComponentProps<typeof OrderShippingProductItem>>) {
  const { imageUrl, productName, optionName, orderCount, optionUsed, productNo } = line;
  const open = useDebouncedPress(() => openProduct({ productId: productNo }), debounceDefaultTime());
  return (
    <OrderShippingProductItem
      thumbnail={{ uri: imageUrl }}
      {...{ productName, optionName, orderCount, optionUsed }}
      onClickThumbnail={open}
      {...shown}
    />
  );
}

/** Values line up in one column behind their labels. */
export const InfoRow = ({ i18nKey, labelValue }: { i18nKey: string; labelValue?: string | null }) => (
  <View style={styles.row}>
    <Text style={[styles.label, styles.column]}>{t(i18nKey)}</Text>
    <Text style={styles.value}>{labelValue}</Text>
  </View>
);

/** A text at the right end, in a list of amounts. */
export const TextRow = ({ i18nKey, text }: { i18nKey: string; text: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{t(i18nKey)}</Text>
    <Text style={[styles.value, styles.right]}>{text}</Text>
  </View>
);

interface AmountRowProps {
  titleKey: string;
  amount: number;
  isDiscount?: boolean;
  isEmphasised?: boolean;
  /** Also at 0. */
  mustShowComponent?: boolean;
}

export const AmountRow = ({
  titleKey,
  amount,
  isDiscount,
  isEmphasised,
  mustShowComponent,
}: AmountRowProps) =>
  (amount !== 0 || mustShowComponent) && (
    <NumberFormatWithLabel
      label={titleKey}
      numberValue={amount}
      numberFormatText={isDiscount ? 'order/discountWon' : 'commerce/priceWon'}
      {...(isEmphasised && emphasised)}
    />
  );

/** Small print. `textOf` gives its lines by their number, from 1. */
export const Notices = ({ count, textOf }: { count: number; textOf: (line: number) => string }) => (
  <View style={styles.notices}>
    {Array.from({ length: count }, (_, index) => (
      <RichText key={index} text={textOf(index + 1)} style={styles.small} />
    ))}
  </View>
);

export const GreyNote = ({ text }: { text: string }) => (
  <Text style={[styles.small, styles.note]}>{text}</Text>
);

const styles = StyleSheet.create({
  block: { rowGap: unit2x(16) },
  row: { flexDirection: 'row' },
  label: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_400 },
  column: { width: unit2x(88) },
  value: { ...font.baseR28, flex: 1, lineHeight: unit2x(20), color: color.gray_800 },
  right: { textAlign: 'right' },
  notices: { rowGap: unit2x(8) },
  small: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  note: { padding: unit2x(12), borderRadius: unit2x(5), textAlign: 'center', backgroundColor: color.gray_10 },
});
