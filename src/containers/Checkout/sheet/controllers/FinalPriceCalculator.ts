/*
 * Asks the shop for the price of an order sheet and decides which changes call for a new one. The
 * chosen factors become a request, and the payment info in the answer becomes a price summary plus
 * whether the cart coupon took effect. A lost answer gets a second try, a refusal none.
 */
import { TIME_LIMIT } from '@/api/ask';
import { getFinalOrderSheetPrice, type FinalPriceRequest, type PaymentInfo } from '@/api/shop';
import { timeOut, yieldFor } from '@/store/utils/wait';
import { asRecent, toPlatformAddress } from '../../addresses/address';
import type { PriceDetermineFactors } from '../model/types';
import { toCouponPairs } from '../parsers/OrderSheetCouponParser';
import { parsePaymentInfo } from '../parsers/OrderSheetParser';
import { accepted, isRefused } from './refusal';

const RETRY_DELAY = 1000;

const isAddressChanged = (priced: PriceDetermineFactors, { address }: PriceDetermineFactors) =>
  (['zipCode', 'jibunAddress', 'address'] as const).some((key) => priced.address[key] !== address[key]);

/**
 * Compares by content, since the arrays are replaced on change. Order counts too: the same coupons
 * in another order ask for a new price.
 */
const couponsOf = ({ cartCoupons, productCoupons }: PriceDetermineFactors) =>
  JSON.stringify([cartCoupons, productCoupons]);

/** Receiver, memo and balances never change the price. */
export const shouldUpdatePrice = (priced: PriceDetermineFactors, factors: PriceDetermineFactors) =>
  isAddressChanged(priced, factors) ||
  priced.points.appliedExternalPoint !== factors.points.appliedExternalPoint ||
  couponsOf(priced) !== couponsOf(factors);

/**
 * Only the first cart coupon is sent; with none chosen its number is undefined.
 */
const generateFinalPriceRequest = ({
  address,
  points,
  cartCoupons,
  productCoupons,
}: PriceDetermineFactors): FinalPriceRequest => ({
  accumulationUseAmt: points.appliedExternalPoint,
  addressRequest: { ...toPlatformAddress(address), ...asRecent },
  couponRequest: {
    promotionCode: '',
    channelType: '',
    cartCouponIssueNo: cartCoupons[0]?.couponIssueNo,
    productCoupons: toCouponPairs(productCoupons),
  },
});

/**
 * A cart coupon amount of 0 means the coupon had no effect, upon which the controller takes it off
 * the sheet.
 */
const parsePriceUpdatedOrderSheet = ({
  paymentInfo,
}: {
  paymentInfo: PaymentInfo & { usedAccumulationAmt: number };
}) => ({
  priceSummary: parsePaymentInfo(paymentInfo, paymentInfo.usedAccumulationAmt),
  isCartCouponApplied: paymentInfo.cartCouponAmt !== 0,
});

/** Has the shop price one sheet. Rejects when it refuses. */
export class FinalPriceCalculator {
  constructor(private readonly orderSheetNo: string) {}

  async calculateFinalPrice(factors: PriceDetermineFactors) {
    return parsePriceUpdatedOrderSheet(
      await this.getPriceUpdatedOrderSheet(generateFinalPriceRequest(factors)),
    );
  }

  /** A lost answer is asked for once more, within the time that one request has. */
  private getPriceUpdatedOrderSheet(request: FinalPriceRequest) {
    const ask = () => accepted(getFinalOrderSheetPrice(this.orderSheetNo, request));
    async function askAgain(error: unknown) {
      // A refusal is an answer, so it goes straight to the caller, which rolls back on it.
      if (isRefused(error)) throw error;
      await yieldFor(RETRY_DELAY);
      return ask();
    }
    // One limit spans the first request, the pause and the second request. The race only stops the
    // waiting; a request still under way isn't cancelled.
    return Promise.race([ask().catch(askAgain), timeOut(TIME_LIMIT)]);
  }
}
