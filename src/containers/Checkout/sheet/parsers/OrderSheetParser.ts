/*
 * Assembles the checkout's starting state from the shop's order sheet and the account's points and
 * phone number. generateOrderSheet combines the small parsers here with the delivery tree built in
 * the neighbouring parser. parsePaymentInfo is also exported, so that a newly calculated price can
 * take the same shape.
 */
import type { OrderSheet, PaymentInfo } from '@/api/shop';
import { MAX_POINT_LIMIT, MIN_POINT_LIMIT } from '@/api/shop/constants';
import { extractReviewsFromOrder } from '@/api/shop/orderReviews';
import { generateDeliveryAddress } from '../../addresses/address';
import { PG_KCP } from '../model/constants';
import type * as Sheet from '../model/types';
import {
  getProductCount,
  mapProductsAndCoupon,
  parseDeliveryGroupsProtocol,
} from './OrderSheetDeliveryUnitParser';

/**
 * The first entry is the preselected pay type when the sheet names no last one.
 */
export const quorvelPayTypes = ['CREDIT_CARD', 'PAYCO', 'KAKAO_PAY'] as const;

export const getPgType = (payType: string) => (payType === 'KAKAO_PAY' ? 'KAKAO_PAY' : PG_KCP);

/**
 * Product and cart coupons are summed into one discount, and the remote surcharge into the
 * delivery fee: 3,000 plus 2,500 shows as 5,500.
 */
export const parsePaymentInfo = (info: PaymentInfo, usedPointAmount = 0): Sheet.PriceSummary => ({
  initialPrice: info.productAmt,
  couponDiscountedAmount: info.productCouponAmt + info.cartCouponAmt,
  usedPointAmount,
  totalDeliveryFee: info.deliveryAmt + info.remoteDeliveryAmt,
  finalPrice: info.paymentAmt,
});

function parseOrderSheetAddress({ orderSheetAddress }: OrderSheet): Sheet.SheetAddress {
  // A sheet may lack the address part or either list; the recent address is then undefined and the
  // memo empty.
  const { recentAddresses, recentDeliveryMemo } = orderSheetAddress ?? {};
  const recent = generateDeliveryAddress(recentAddresses?.[0]);
  // An empty address becomes undefined instead of an empty jibunAddress. That field is among the
  // price inputs, so its value matters beyond display.
  return {
    ...recent,
    addressName: undefined,
    jibunAddress: recent.jibunAddress ?? (recent.address || undefined),
    memo: recentDeliveryMemo?.[0] ?? '',
  };
}

/** The number is the one that the account has proved, never the shop's. */
const parseOrdererContact = (
  { ordererContact }: OrderSheet,
  phoneNumber: string | undefined,
): Sheet.Orderer => ({
  ordererName: ordererContact?.ordererName ?? '',
  ordererContact: phoneNumber,
  ordererEmail: ordererContact?.ordererEmail ?? '',
});

/**
 * quorvelPoint may be undefined and is passed on as such, so an unreadable balance stays distinct
 * from 0. The limits of 0 switch shopping money off.
 */
const parseOrderSheetPoint = (
  { paymentInfo }: OrderSheet,
  quorvelPoint: number | undefined,
): Sheet.Points => ({
  externalPoint: paymentInfo.accumulationAmt,
  appliedExternalPoint: 0,
  quorvelPoint,
  maxPointLimit: paymentInfo.isAvailableAccumulation ? MAX_POINT_LIMIT : 0,
  minPointLimit: paymentInfo.isAvailableAccumulation ? MIN_POINT_LIMIT : 0,
});

/**
 * savesLastPayType records whether the shop had a last pay type, so it must be taken from
 * lastPayType and not from payType, which is never empty here.
 */
function parsePayMethod({ lastPayType }: OrderSheet) {
  const payType = lastPayType || quorvelPayTypes[0];
  return { payType, pgType: getPgType(payType), savesLastPayType: Boolean(lastPayType) };
}

/** A sheet begins without coupons and shopping money, whatever the shop has marked on it. */
export const generateOrderSheet = (
  sheet: OrderSheet,
  quorvelPoint: number | undefined,
  auth: { phoneNumber?: string },
): Sheet.ParsedOrderSheet => ({
  commonFactors: {
    deliveryUnits: mapProductsAndCoupon(parseDeliveryGroupsProtocol(sheet), []),
    productCount: getProductCount(sheet),
    availablePayTypes: sheet.availablePayTypes.map(({ payType }) => payType),
    ...parsePayMethod(sheet),
    orderer: parseOrdererContact(sheet, auth.phoneNumber),
    reviewTicketContext: { source: extractReviewsFromOrder(sheet) },
    priceSummary: parsePaymentInfo(sheet.paymentInfo),
    isMaxDiscountCouponApplied: false,
  },
  priceDetermineFactors: {
    address: parseOrderSheetAddress(sheet),
    productCoupons: [],
    cartCoupons: [],
    points: parseOrderSheetPoint(sheet, quorvelPoint),
  },
});
