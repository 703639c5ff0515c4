/*
 * Draws two blocks of the order sheet: the price summary, straight from the figures it is given,
 * and the review points, which it loads itself for the products of the review context. The price
 * rows share two small helpers that pair an amount with the key of the text that formats it.
 */
import { View } from 'react-native';
import { needed } from '@/api/graphql';
import { shopProductPoints } from '@/api/graphql/shop';
import { SectionHeading } from '@/components/CommerceSection';
import { NumberFormatWithLabel } from '@/components/Form';
import { Separator } from '@/components/Layout';
import { emphasised, ReviewPointRows } from '@/entities/order/ReviewPointRows';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import type { PriceSummary, ReviewTicketContext } from '../model/types';
import { section } from './styles';

const plus = (numberValue: number) => ({ numberValue, numberFormatText: 'commerce/priceWon' });
/**
 * A discount of 0 takes the plain format, so that no minus stands before a zero: 3000 gets
 * 'commerce/minusWon', 0 gets 'commerce/priceWon'. The number itself is passed on unchanged; the
 * sign is left to the text.
 */
const minus = (numberValue: number) => ({
  numberValue,
  numberFormatText: numberValue ? 'commerce/minusWon' : 'commerce/priceWon',
});

export const OrderSheetPriceSummaryUI = ({ priceSummary }: { priceSummary: PriceSummary }) => (
  <View style={section.rows}>
    <SectionHeading heading={t('payment/paymentSummary/heading')} />
    <NumberFormatWithLabel
      label="payment/paymentSummary/totalProductPrice"
      {...plus(priceSummary.initialPrice)}
    />
    <NumberFormatWithLabel
      label="payment/paymentSummary/couponDiscount"
      {...minus(priceSummary.couponDiscountedAmount)}
    />
    <NumberFormatWithLabel label="payment/paymentSummary/usePoint" {...minus(priceSummary.usedPointAmount)} />
    <NumberFormatWithLabel label="delivery/totalAmount" {...plus(priceSummary.totalDeliveryFee)} />
    <Separator />
    <NumberFormatWithLabel
      label="payment/price/finalPrice"
      {...plus(priceSummary.finalPrice)}
      {...emphasised}
    />
  </View>
);

export function OrderSheetReviewPointUI({ reviewContext }: { reviewContext: ReviewTicketContext }) {
  const { data, hasFailed, retry } = useLoad(() =>
    needed(shopProductPoints(reviewContext.source.map(({ productNo }) => productNo))),
  );
  // A way to retry is handed on only after a failed load, so none is offered while the points are
  // still on their way.
  return <ReviewPointRows expectPoint={data} onRetry={hasFailed ? retry : undefined} />;
}
