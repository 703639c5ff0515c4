/*
 * Builds the reservation by spreading small objects, each picked from the same sheet, into one
 * flat body. Their keys don't overlap, so the order of the spreads doesn't matter now; a key added
 * to two parts would silently take the value of the later one.
 */
import { COMMERCE_PAYMENT_APP_URL } from '@/api/shop/constants';
import { toPlatformAddress } from '../../addresses/address';
import type { ParsedOrderSheet, Reservation } from '../model/types';
import { toCouponChoice } from '../parsers/OrderSheetCouponParser';

type Sheet = ParsedOrderSheet & { orderSheetNo: string };

const getBaseAttributes = ({ orderSheetNo }: Sheet) =>
  ({
    orderSheetNo,
    clientReturnUrl: '',
    // Card and pay apps differ in which of the two they read.
    extraData: { AppUrl: COMMERCE_PAYMENT_APP_URL, appUrl: COMMERCE_PAYMENT_APP_URL },
    inAppYn: 'Y',
    member: true,
    updateMember: true,
  }) as const;

const getOrdererAttributes = ({ commonFactors: { orderer } }: Sheet) => ({
  orderer: {
    ordererName: orderer.ordererName,
    ordererEmail: orderer.ordererEmail,
    ordererContact1: orderer.ordererContact ?? '',
    ordererContact2: '',
  },
});

/**
 * `addressNo` stands after the spread, so it wins over one from `toPlatformAddress`. An address
 * without an id is sent as 0.
 */
const getAddressAttributtes = ({ priceDetermineFactors: { address } }: Sheet) => ({
  shippingAddress: { ...toPlatformAddress(address), addressNo: address.addressId ?? 0 },
  useDefaultAddress: false,
  saveAddressBook: true,
  deliveryMemo: address.memo,
  shippingAddresses: [],
});

const getCouponAttributes = ({ priceDetermineFactors }: Sheet) => ({
  coupons: toCouponChoice(priceDetermineFactors),
});

/**
 * The price comes from the common factors and the points from the price factors. The two belong
 * together only once the price has been worked out again after a change of points.
 */
const getPointAttributes = ({ commonFactors, priceDetermineFactors }: Sheet) => ({
  paymentAmtForVerification: commonFactors.priceSummary.finalPrice,
  subPayAmt: priceDetermineFactors.points.appliedExternalPoint,
});

const getPayMethodAttributes = ({ commonFactors: { payType, pgType, savesLastPayType } }: Sheet) => ({
  payType,
  pgType,
  savesLastPayType,
});

/** What the payment page reserves the payment with. */
export const getRequestBody = (sheet: Sheet): Reservation => ({
  ...getBaseAttributes(sheet),
  ...getOrdererAttributes(sheet),
  ...getAddressAttributtes(sheet),
  ...getCouponAttributes(sheet),
  ...getPointAttributes(sheet),
  ...getPayMethodAttributes(sheet),
});
