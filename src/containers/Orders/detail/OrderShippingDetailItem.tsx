/*
 * Renders what one partner sends within an order. The header names the partner and leads to an
 * inquiry about the order; below it each parcel lists its products, closed by one row with the
 * delivery fee. Data only flows down from the converted record, and the partner number travels
 * along to the button row of each product.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { moneyWon } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { Block, LinkedProduct } from '../blocks';
import { OrderShippingDetailOptionButton } from '../buttons/OrderShippingDetailOptionButton';
import type { OrderDetail } from './record';

/**
 * Derived from the record's own type, so a field renamed in the conversion fails to compile here.
 */
type Partner = OrderDetail['orderOptions'][number];

/** All that one partner sends, parcel by parcel. */
export const OrderShippingDetailItem = ({
  orderOptions: { partnerName, partnerNo, groupByOrder },
  orderNo,
}: {
  /**
   * A single partner with its parcels, in spite of the plural. Parcels carry no number, so their
   * place after filtering is the key: of an empty free parcel, A and B, A gets 0 and B gets 1.
   */
  orderOptions: Partner;
  /**
   * Needed by the header alone, for the inquiry.
   */
  orderNo: string;
}) => (
  <Block>
    <OrderShippingDetailItemHeader orderPartnerName={partnerName} orderNo={orderNo} />
    {groupByOrder
      // Of a parcel that is empty and free there is nothing to tell.
      .filter((parcel) => parcel.orderProductInfos.length > 0 || parcel.orderGroupDeliveryAmt !== 0)
      .map(({ orderProductInfos, orderGroupDeliveryAmt }, place) => (
        <Fragment key={place}>
          <OrderShippingDetailProduct orderProductInfos={orderProductInfos} partnerNo={partnerNo} />
          <View style={layout.flexRow}>
            <Text style={styles.feeLabel}>{t('payment/productList/deliveryFee')}</Text>
            <DeliveryFeeText deliveryAmt={orderGroupDeliveryAmt} />
          </View>
        </Fragment>
      ))}
  </Block>
);

function OrderShippingDetailItemHeader({
  orderPartnerName,
  orderNo,
}: {
  orderPartnerName: string;
  orderNo: string;
}) {
  // A push adds a screen per call, so the press goes through the debounce to keep quick taps from
  // stacking inquiries.
  const inquire = useDebouncedPress(
    () => navigation.push('OneToOneInquiry', { orderId: orderNo }),
    debounceDefaultTime(),
  );
  return (
    <View style={layout.flexRow}>
      <Text role="heading" style={styles.partner}>
        {orderPartnerName}
      </Text>
      <Pressable role="button" onPress={inquire} style={styles.inquire}>
        <Text style={styles.inquireText}>{t('question/orderInquiry')}</Text>
      </Pressable>
    </View>
  );
}

/**
 * Returns a bare array, so separators and products sit directly in the block. A separator stands
 * before the first line too, which parts it from the header or from the fee of the parcel above.
 * The group label ties the buttons to their product for screen readers.
 */
const OrderShippingDetailProduct = ({
  orderProductInfos,
  partnerNo,
}: Pick<Partner['groupByOrder'][number], 'orderProductInfos'> & Pick<Partner, 'partnerNo'>) =>
  orderProductInfos.map((line) => (
    <Fragment key={line.orderOptionNo}>
      <Separator />
      <View role="group" aria-label={line.productName}>
        <LinkedProduct line={line} price={line.price} orderStatus={line.orderStatusTypeLabel} />
        <OrderShippingDetailOptionButton orderProduct={line} partnerNo={partnerNo} />
      </View>
    </Fragment>
  ));

/**
 * An amount of 0 reads as free. Since the filter above drops parcels that are both empty and free,
 * this wording appears only beneath at least one product.
 */
const DeliveryFeeText = ({ deliveryAmt }: { deliveryAmt: number }) => (
  <Text style={styles.fee}>{deliveryAmt === 0 ? t('forFree') : moneyWon(deliveryAmt)}</Text>
);

/**
 * The flex of partner and feeLabel takes up the spare width and so pushes the button and the fee
 * to the far edge.
 */
const styles = StyleSheet.create({
  partner: { ...font.baseB32, flex: 1, color: color.gray_800 },
  feeLabel: { ...font.baseM28, flex: 1, color: color.gray_400 },
  fee: { ...font.baseR28, color: color.gray_800 },
  inquire: {
    paddingVertical: unit2x(5),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(15),
    borderColor: color.gray_150,
  },
  inquireText: { ...font.baseM24, color: color.gray_800 },
});
