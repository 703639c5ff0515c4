/*
 * Renders the amounts of a refund in two parts: a highlighted total and the rows that explain it.
 * Both choose their wording by whether the claim is finished, so an expected refund is not
 * presented as a completed one. The figures come summed from getRefundPrice and are only formatted
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { discount, OrderPayInfoItem } from './blocks';
import type { getRefundPrice } from './refunds';

/**
 * Takes the amount apart from claimPriceInfo, so the caller decides which figure is the headline;
 * the order detail passes refundPayAmt, which excludes shopping money.
 */
export const ClaimOrderExpectPrice = ({
  isFinishedClaim,
  refundPay,
}: {
  isFinishedClaim: boolean;
  refundPay: number;
}) => (
  <Text style={styles.total}>
    {t(
      isFinishedClaim ? 'orderRefund/completed/pay/total' : 'orderRefund/expect/pay/total',
      toCommaNumber(refundPay),
    )}
  </Text>
);

interface PayInfoProps {
  /**
   * The label is optional because getRefundPrice does not supply it. The order detail passes none
   * and shows the refund method in a row of its own.
   */
  claimPriceInfo: ReturnType<typeof getRefundPrice> & { refundTypeLabel?: string | null };
  isCancel?: boolean;
  isFinishedClaim: boolean;
}

/**
 * isCancel changes only the label of the delivery row, from refunded delivery to a deducted
 * shipping fee; the amount is passed on unchanged. Callers that leave it out, like the order
 * detail, get the refund wording.
 */
export const ClaimOrderPayInfo = ({
  claimPriceInfo: info,
  isCancel = false,
  isFinishedClaim,
}: PayInfoProps) => (
  <View style={styles.rows}>
    <OrderPayInfoItem
      i18nKey="claim/totalProduct"
      labelTextStyle={styles.firstLabel}
      labelValueStyle={font.baseB32}
      labelValue={info.refundProductPayAmt}
    />
    <OrderPayInfoItem
      i18nKey={isFinishedClaim ? 'claim/completed/payType' : 'claim/expect/payType'}
      labelTextValue={info.refundTypeLabel}
    />
    <OrderPayInfoItem
      i18nKey={isCancel ? 'shipping/fee/deducted' : 'refund/delivery'}
      labelValue={info.refundDeliveryAmt}
    />
    <OrderPayInfoItem
      {...discount}
      i18nKey="claim/discount/productCoupon"
      labelValue={info.refundProductCouponAmt}
    />
    <OrderPayInfoItem
      {...discount}
      i18nKey="claim/discount/cartCoupon"
      labelValue={info.refundCartCouponAmt}
    />
    <OrderPayInfoItem
      {...discount}
      i18nKey="claim/discount/shoppingMoney"
      labelValue={info.refundSubPayAmt}
    />
  </View>
);

const styles = StyleSheet.create({
  total: {
    ...font.baseB32,
    padding: unit2x(16),
    borderRadius: unit2x(8),
    textAlign: 'center',
    color: color.primary_pink,
    backgroundColor: color.pink2,
  },
  firstLabel: { ...font.baseB28, color: color.gray_800 },
  rows: { rowGap: unit2x(8) },
});
