/*
 * Draws one order of the finder as a pressable header, followed by a pressable line for each of
 * its products. It keeps no state of its own: what is ticked comes in through the props and
 * presses go out through the two callbacks. The parent thus decides what a press means, including
 * that a second press takes a choice back.
 */
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/components/Form';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import { getDotFormattedDate } from '@/store/dates';
import { color, font, layout, unit2x } from '@/theme';
import type { OrderGroup } from './model';

/** The finder's rows don't tell whether a product has options, so the option's name always shows. */
const OrderShippingProductItemSmall = (
  line: Omit<ComponentProps<typeof OrderShippingProductItem>, 'optionUsed'>,
) => (
  <View style={layout.flex}>
    <OrderShippingProductItem isSmall optionUsed {...line} />
  </View>
);

interface ItemProps {
  orderGroup: OrderGroup;
  /**
   * Stays true when one of the order's products is chosen, so the header and that line are ticked
   * together.
   */
  isOrderSelected: boolean;
  /**
   * Undefined, like the option, while only the order is chosen; then no line is ticked.
   */
  selectedProductId?: number;
  selectedOptionId?: number;
  onClickOrder: () => void;
  /**
   * The name travels with the ids so that the selection can carry it without another lookup.
   */
  onClickProduct: (productNo: number, optionNo: number, name: string) => void;
}

export const Item = ({
  orderGroup: { orderId, date, products },
  isOrderSelected,
  selectedProductId,
  selectedOptionId,
  onClickOrder,
  onClickProduct,
}: ItemProps) => (
  <View style={styles.order}>
    <Pressable role="checkbox" aria-checked={isOrderSelected} onPress={onClickOrder} style={styles.row}>
      <CheckBox pink selected={isOrderSelected} />
      <Text style={styles.number}>{orderId}</Text>
      <Text style={styles.date}>{getDotFormattedDate(date)}</Text>
    </Pressable>
    {products.map(({ productNo, optionNo, name, optionName, count, thumbnail }) => {
      // The ids alone are not enough, as the same product can be bought twice. If orders A and B
      // both hold product 7 with option 2 and the line in A is chosen, the order test keeps the
      // line in B unticked.
      const isSelected = isOrderSelected && productNo === selectedProductId && optionNo === selectedOptionId;
      return (
        <Pressable
          key={`${productNo}_${optionNo}`}
          role="checkbox"
          aria-checked={isSelected}
          onPress={() => onClickProduct(productNo, optionNo, name)}
          style={[styles.row, styles.line]}
        >
          <CheckBox pink selected={isSelected} />
          <OrderShippingProductItemSmall
            thumbnail={thumbnail}
            productName={name}
            productNameLines={2}
            optionName={optionName}
            orderCount={count}
          />
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  order: { paddingHorizontal: unit2x(16) },
  row: { ...layout.flexRow, columnGap: unit2x(10), paddingVertical: unit2x(14) },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.gray_90 },
  number: { ...font.baseB28, flex: 1, color: color.gray_800 },
  date: { ...font.baseR26, color: color.gray_400 },
});
