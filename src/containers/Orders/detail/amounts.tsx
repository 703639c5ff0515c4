/*
 * Renders the two money blocks of the order detail: what was paid, and what is refunded. Both take
 * amounts already worked out in the record and do no sums of their own. They share payMethodText,
 * because the payment and the refund carry the same card fields. The refund block borrows its rows
 * from the claim components.
 */
import { Fragment } from 'react';
import { Separator } from '@/components/Layout';
import { emphasised } from '@/entities/order/ReviewPointRows';
import { t } from '@/store/texts';
import { Block, discount, OrderPayInfoItem } from '../blocks';
import { ClaimOrderExpectPrice, ClaimOrderPayInfo } from '../refundAmounts';
import type { OrderDetail } from './record';

/**
 * The record holds null when the shop sent no amounts; the screen checks for that before it
 * renders the pay block.
 */
type Amount = NonNullable<OrderDetail['orderAmount']>;

const total = { labelTextStyle: emphasised.labelStyle, labelValueStyle: emphasised.numberValueStyle };

/**
 * The label serves only payments without a credit card. For a card, name and instalments are
 * joined by a slash: a name with period 3 gives "name/3 instalments" in brackets. An empty name is
 * filtered out, so no stray slash remains, and period 0 means a lump sum.
 */
function payMethodText(
  {
    isCreditCard,
    cardName,
    installmentPeriod,
  }: Pick<Amount, 'isCreditCard' | 'cardName' | 'installmentPeriod'>,
  label: string,
) {
  if (!isCreditCard) return label;
  const instalments = installmentPeriod ? t('installment/payment', installmentPeriod) : t('lumpSumPayment');
  return `${t('creditCard')}(${[cardName, instalments].filter(Boolean).join('/')})`;
}

/**
 * The payAmt of the record is the product total before discounts; the final price is totalPayAmt.
 * Coupons of 1000 and 2000 with 1500 of shopping money make a total discount of 4500, so the
 * separator above the discounts shows; at 0 it is left out.
 */
export const OrderShippingDetailPayInfo = ({ orderAmount: amount }: { orderAmount: Amount }) => (
  <Block titleKey="orderDetail/payment/title">
    <OrderPayInfoItem i18nKey="account/totalProduct/price" labelValue={amount.payAmt} />
    <OrderPayInfoItem i18nKey="delivery/amount" labelValue={amount.deliveryAmt} />
    <OrderPayInfoItem i18nKey="payType" labelTextValue={payMethodText(amount, amount.payType)} />
    {amount.totalDiscountAmt !== 0 && <Separator />}
    <OrderPayInfoItem
      {...discount}
      i18nKey="orderDetail/payment/totalDiscountAmount"
      labelValue={amount.totalDiscountAmt}
    />
    <OrderPayInfoItem {...discount} i18nKey="productCoupon" labelValue={amount.productCouponDiscountAmt} />
    <OrderPayInfoItem {...discount} i18nKey="purchaseCoupon" labelValue={amount.cartCouponDiscountAmt} />
    <OrderPayInfoItem {...discount} i18nKey="shoppingMoney" labelValue={amount.subPayAmt} />
    <Separator />
    <OrderPayInfoItem
      {...total}
      mustShowComponent
      i18nKey="payment/price/finalPrice"
      labelValue={amount.totalPayAmt}
    />
  </Block>
);

/**
 * There are at most two sums, one finished and one not, so the flag itself is a unique key. The
 * refund method stands once below them, as it belongs to the whole order.
 */
export const OrderShippingDetailRefundInfo = ({
  refundInfo,
}: {
  refundInfo: NonNullable<OrderDetail['orderRefundInfo']>;
}) => (
  <Block titleKey="refundInfo">
    {refundInfo.sums.map((sum) => (
      <Fragment key={String(sum.isFinishedClaim)}>
        <ClaimOrderExpectPrice {...sum} refundPay={sum.claimPriceInfo.refundPayAmt} />
        <ClaimOrderPayInfo {...sum} />
      </Fragment>
    ))}
    <OrderPayInfoItem
      i18nKey="expect/cancel/refundType"
      labelTextValue={payMethodText(refundInfo, refundInfo.refundType)}
    />
  </Block>
);
