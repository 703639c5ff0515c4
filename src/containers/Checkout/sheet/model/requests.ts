/*
 * Turns the parsed order sheet into what the shop is sent, and guards the steps around it.
 * shouldUpdatePriceSummary tells whether the factors differ from those last priced, and
 * generateFinalPriceRequest builds the request for a new price. Before paying, validateOrderSheet
 * gives the first obstacle in words, and getRequestBody then assembles the reservation without
 * checking anything itself. getOrderCouponContext links the applied product coupons back to their
 * events.
 */
import type { FinalPriceRequest } from '@/api/shop';
import { COMMERCE_PAYMENT_APP_URL } from '@/api/shop/constants';
import { t } from '@/store/texts';
import { asRecent, toPlatformAddress } from '../../addresses/address';
import { toCouponChoice, toCouponPairs } from './coupons';
import type { Orderer, ParsedOrderSheet, PriceDetermineFactors, Reservation, SheetAddress } from './types';

/**
 * Serialised so that factors are compared by value, since new objects with equal contents must not
 * cause another request. Position counts: the same two coupons in swapped order read as a change.
 * A factor added to generateFinalPriceRequest that moves the price belongs here too.
 */
const priceInputsOf = ({ address, points, cartCoupons, productCoupons }: PriceDetermineFactors) =>
  JSON.stringify([
    address.zipCode,
    address.jibunAddress,
    address.address,
    points.appliedExternalPoint,
    cartCoupons,
    productCoupons,
  ]);

/** Receiver, memo and balances never change the price. */
export const shouldUpdatePriceSummary = (
  priced: PriceDetermineFactors | undefined,
  factors: PriceDetermineFactors,
) => !priced || priceInputsOf(priced) !== priceInputsOf(factors);

/**
 * One cart coupon is sent at most, the first; without any its number is undefined.
 */
export const generateFinalPriceRequest = ({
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
 * The email is left out because an order may go without one.
 */
const isValidOrderer = ({ ordererName, ordererContact }: Orderer) => Boolean(ordererName && ordererContact);

const isValidAddress = ({ address, receiver, contactNumber, zipCode, detailAddress }: SheetAddress) =>
  [address, receiver, contactNumber, zipCode, detailAddress].every(Boolean);

/** What stands in the way of paying; nothing when all is there. */
export function validateOrderSheet(
  { commonFactors: { orderer }, priceDetermineFactors }: ParsedOrderSheet,
  verifiedNumber: string | undefined,
) {
  // This must come before the comparison of numbers: it stops an empty ordererContact, which would
  // otherwise equal an undefined verifiedNumber and pass.
  if (!isValidOrderer(orderer)) return t('payment/invalid/orderer');
  if (!isValidAddress(priceDetermineFactors.address)) return t('payment/invalid/address');
  return orderer.ordererContact === verifiedNumber ? undefined : t('payment/noPhoneVerify');
}

export function getRequestBody(
  orderSheetNo: string,
  { commonFactors, priceDetermineFactors }: ParsedOrderSheet,
): Reservation {
  // The final price comes from commonFactors but the points from priceDetermineFactors, so the
  // summary must have been refreshed for the current factors before this is called. Otherwise
  // paymentAmtForVerification and subPayAmt describe different states.
  const { orderer, priceSummary, payType, pgType, savesLastPayType } = commonFactors;
  const { address, points } = priceDetermineFactors;
  return {
    orderSheetNo,
    clientReturnUrl: '',
    // Card and pay apps differ in which of the two they read.
    extraData: { AppUrl: COMMERCE_PAYMENT_APP_URL, appUrl: COMMERCE_PAYMENT_APP_URL },
    inAppYn: 'Y',
    member: true,
    updateMember: true,
    orderer: {
      ordererName: orderer.ordererName,
      ordererEmail: orderer.ordererEmail,
      ordererContact1: orderer.ordererContact ?? '',
      ordererContact2: '',
    },
    shippingAddress: { ...toPlatformAddress(address), addressNo: address.addressId ?? 0 },
    useDefaultAddress: false,
    saveAddressBook: true,
    deliveryMemo: address.memo,
    shippingAddresses: [],
    coupons: toCouponChoice(priceDetermineFactors),
    paymentAmtForVerification: priceSummary.finalPrice,
    subPayAmt: points.appliedExternalPoint,
    payType,
    pgType,
    savesLastPayType,
  };
}

/**
 * In the result of getOrderCouponContext the names shift: adminId 7 with couponMeta { couponId:
 * 31, discountValue: 10 } and an applied coupon 31 gives { couponId: 7, couponNo: 31, discount: 10
 * }.
 */
export type MatchingDiscount = {
  adminId: number;
  couponMeta: readonly { couponId: number; discountValue: number }[];
};

/** Which events the applied product coupons came from. */
export const getOrderCouponContext = (
  events: readonly MatchingDiscount[],
  { productCoupons }: PriceDetermineFactors,
) =>
  productCoupons.flatMap((applied) =>
    events.flatMap(({ adminId, couponMeta }) =>
      couponMeta
        .filter(({ couponId }) => couponId === applied.couponId)
        .map(({ couponId, discountValue }) => ({
          couponId: adminId,
          couponNo: couponId,
          discount: discountValue,
        })),
    ),
  );
