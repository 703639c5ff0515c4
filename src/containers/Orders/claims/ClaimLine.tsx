/*
 * Draws one product row of a claim, with a checkbox in front of it when the claim has several
 * lines to choose from. The row keeps no selection itself: the parent passes the chosen lines in,
 * and a press hands the line back through the callback, so the tick changes only when the parent
 * passes a new list.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/Form';
import { Separator } from '@/components/Layout';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import type { OrderOptionRow } from '@/entities/order/rows';
import { toShopImage } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { layout, unit2x } from '@/theme';

interface ClaimLineProps {
  line: OrderOptionRow;
  /** A single line is claimed without being chosen. */
  isOnlyOneProduct: boolean;
  isLastItem: boolean;
  selectProducts: readonly OrderOptionRow[];
  onClickCancelProduct: (line: OrderOptionRow) => void;
}

export function ClaimLine({
  line,
  isOnlyOneProduct,
  isLastItem,
  selectProducts,
  onClickCancelProduct,
}: ClaimLineProps) {
  const press = useDebouncedPress(() => onClickCancelProduct(line));
  // Compared by object identity, so the list must hold the very row object passed as line; an
  // equal copy would show as unticked.
  const isSelected = selectProducts.includes(line);
  return (
    <>
      <View style={styles.line}>
        {!isOnlyOneProduct && (
          <Pressable
            role="checkbox"
            aria-label={line.productName}
            aria-checked={isSelected}
            hitSlop={unit2x(10)}
            onPress={press}
          >
            <CheckBox selected={isSelected} />
          </Pressable>
        )}
        <View style={layout.flex}>
          <OrderShippingProductItem
            {...line}
            brandName={null}
            thumbnail={toShopImage(line.imageUrl)}
            productNameLines={2}
          />
        </View>
      </View>
      {!isLastItem && <Separator />}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(8) },
});
