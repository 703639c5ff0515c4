import { Separator } from '@/components/Layout';
import { t } from '@/store/texts';
import { AmountRow, Block, TextRow } from '../blocks';
import type { OrderDetail } from './record';

type Amount = OrderDetail['orderAmount'];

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
  return `${t('creditCard')}(${cardName}/${instalments})`;
}

export const OrderShippingDetailPayInfo = ({ orderAmount: amount }: { orderAmount: Amount }) => (
  <Block titleKey="orderDetail/payment/title">
    <AmountRow titleKey="account/totalProduct/price" amount={amount.payAmt} />
    <AmountRow titleKey="delivery/amount" amount={amount.deliveryAmt} />
    <TextRow i18nKey="payType" text={payMethodText(amount, amount.payType)} />
    {amount.totalDiscountAmt !== 0 && <Separator />}
    <AmountRow
      isDiscount
      titleKey="orderDetail/payment/totalDiscountAmount"
      amount={amount.totalDiscountAmt}
    />
    <AmountRow isDiscount titleKey="productCoupon" amount={amount.productCouponDiscountAmt} />
    <AmountRow isDiscount titleKey="purchaseCoupon" amount={amount.cartCouponDiscountAmt} />
    <AmountRow isDiscount titleKey="shoppingMoney" amount={amount.subPayAmt} />
    <Separator />
    <AmountRow
      isEmphasised
      mustShowComponent
      titleKey="payment/price/finalPrice"
      amount={amount.totalPayAmt}
    />
  </Block>
);

export const OrderShippingDetailRefundInfo = ({
  refundInfo,
}: {
  refundInfo: NonNullable<OrderDetail['orderRefundInfo']>;
}) => (
  <Block titleKey="refundInfo">
    <AmountRow isEmphasised titleKey="expect/orderCancel/refundTotalAmount" amount={refundInfo.refundAmt} />
    <AmountRow titleKey="claim/totalProduct" amount={refundInfo.refundProductAmt} />
    <AmountRow titleKey="refund/delivery" amount={refundInfo.deliveryAmt} />
    <AmountRow titleKey="shoppingMoney" amount={refundInfo.refundSubAmt} />
    <TextRow i18nKey="expect/cancel/refundType" text={payMethodText(refundInfo, refundInfo.refundType)} />
  </Block>
);
