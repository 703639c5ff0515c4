/*
 * Renders one order of the list as a card: the date, an optional link to the detail, then its
 * lines with product and buttons. The card gets a converted order and keeps no state; the link
 * passes only the order number, and the detail screen reads the rest anew. On staging, order,
 * product and option numbers are printed as well.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { isStaging } from '@/config/environment';
import type { OrderListEntry } from '@/entities/order/rows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { LinkedProduct } from '../blocks';
import { OrderShippingOptionButton } from '../buttons/OrderShippingOptionButton';

export function OrderShippingItem({
  order,
  showOrderDetailButton,
}: {
  order: OrderListEntry;
  /**
   * False on the review list, where the head then holds only the date.
   */
  showOrderDetailButton: boolean;
}) {
  const { orderNo, orderDate, orderOptions } = order;
  // Debounced because each push would open another detail screen.
  const showDetail = useDebouncedPress(
    () => navigation.push('OrderShippingDetail', { orderNo }),
    debounceDefaultTime(),
  );
  // The group is labelled with the order number, which outside staging is not visible on the card,
  // so screen readers can still tell apart orders of the same day.
  return (
    <View role="group" aria-label={t('orderDetail/orderNo', orderNo)} style={styles.card}>
      <View style={layout.flexRow}>
        <Text style={styles.date}>{isStaging() ? `${orderDate} ${orderNo}` : orderDate}</Text>
        {showOrderDetailButton && (
          <Pressable
            role="link"
            hitSlop={getHitslop(10, 10, 10, 20)}
            onPress={showDetail}
            style={layout.flexRow}
          >
            <Text style={styles.link}>{t('orderDetail/show')}</Text>
            <Image source={images.ic_12_next_pink} style={styles.arrow} />
          </Pressable>
        )}
      </View>
      <OrderShippingOptionItem orderOptions={orderOptions} />
    </View>
  );
}

/**
 * Lines are keyed by their option number within the order, so the same product in two options
 * stays two rows. The border belongs to the second and later lines, which leaves none above the
 * first. The status dot is left out for PAY_DONE alone.
 */
const OrderShippingOptionItem = ({ orderOptions }: Pick<OrderListEntry, 'orderOptions'>) =>
  orderOptions.map((line, index) => (
    <View key={line.orderOptionNo} style={[styles.line, index > 0 && styles.further]}>
      {isStaging() && <Text>{`productNo:${line.productNo}  optionNo:${line.optionNo}`}</Text>}
      <LinkedProduct
        line={line}
        brandName={line.brandName}
        bottomOrderStatusTypeLabel={line.orderStatusTypeLabel}
        showOrderStatusDot={line.orderStatusType !== 'PAY_DONE'}
      />
      <OrderShippingOptionButton orderOption={line} />
    </View>
  ));

/**
 * The flex of the date pushes the link to the far edge of the card.
 */
const styles = StyleSheet.create({
  card: { paddingTop: unit2x(16), paddingHorizontal: unit2x(12) },
  date: { ...font.baseB32, flex: 1, color: color.gray_800 },
  link: { ...font.baseM26, color: color.primary_pink, textDecorationLine: 'underline' },
  arrow: { width: unit2x(12), height: unit2x(12) },
  line: { paddingVertical: unit2x(16) },
  further: { borderTopWidth: 1, borderTopColor: color.gray_50 },
});
