import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { toCommaNumber } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { AmountRow, Block, LinkedProduct, TextRow } from '../blocks';
import type { ClaimRecord } from './record';

export const ClaimedProducts = ({
  titleKey,
  products,
}: {
  titleKey: string;
  products: ClaimRecord['products'];
}) => (
  <Block isFirst titleKey={titleKey}>
    {products.map((line, index) => (
      <Fragment key={index}>
        {index > 0 && <Separator />}
        <LinkedProduct line={line} price={line.price} orderStatus={line.claimStatusTypeLabel} />
      </Fragment>
    ))}
  </Block>
);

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
  claimPriceInfo: ClaimRecord['refundPriceInfo'];
  isCancel?: boolean;
  isFinishedClaim: boolean;
}

export const ClaimOrderPayInfo = ({
  claimPriceInfo: info,
  isCancel = false,
  isFinishedClaim,
}: PayInfoProps) => (
  <View style={styles.rows}>
    <AmountRow titleKey="claim/totalProduct" amount={info.refundProductPayAmt} />
    {!!info.refundTypeLabel && (
      <TextRow
        i18nKey={isFinishedClaim ? 'claim/completed/payType' : 'claim/expect/payType'}
        text={info.refundTypeLabel}
      />
    )}
    <AmountRow
      titleKey={isCancel ? 'shipping/fee/deducted' : 'refund/delivery'}
      amount={info.refundDeliveryAmt}
    />
    <AmountRow isDiscount titleKey="claim/discount/productCoupon" amount={info.refundProductCouponAmt} />
    <AmountRow isDiscount titleKey="claim/discount/cartCoupon" amount={info.refundCartCouponAmt} />
    <AmountRow isDiscount titleKey="claim/discount/shoppingMoney" amount={info.refundSubPayAmt} />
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
  rows: { rowGap: unit2x(8) },
});
