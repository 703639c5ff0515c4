/*
 * Turns the shop's order sheet into the state checkout works on, split into commonFactors and
 * priceDetermineFactors. generateOrderSheet drives the work: deliveries are grouped by seller, an
 * empty coupon list is laid over their products, and pay method, orderer, address, prices and
 * points are read from the same payload. The coupon overlay and the price mapping are exported as
 * well, so both can run again once coupons or prices change. The mappers keep no state and build
 * new objects instead of changing the payload.
 */
import { MAX_POINT_LIMIT, MIN_POINT_LIMIT } from '@/api/shop/constants';
import { extractReviewsFromOrder } from '@/api/shop/orderReviews';
import type { OrderSheet, OrderSheetOption, PaymentInfo } from '@/api/shop';
import { attachHttpsToUri, unescapeText } from '@/entities/product/formats';
import { flatMapCommonFactor } from '@/entities/product/logs';
import { t } from '@/store/texts';
import { groupBy } from '@/store/utils/lists';
import { generateDeliveryAddress } from '../../addresses/address';
import type * as Sheet from './types';

const PG_KCP = 'KCP';
/**
 * The order matters: parsePayMethod falls back on the first entry.
 */
export const quorvelPayTypes = ['CREDIT_CARD', 'PAYCO', 'KAKAO_PAY'] as const;

/**
 * Whatever is not KAKAO_PAY goes to KCP, PAYCO and unknown pay types included.
 */
export const getPgType = (payType: string) => (payType === 'KAKAO_PAY' ? 'KAKAO_PAY' : PG_KCP);

type DeliveryGroup = OrderSheet['deliveryGroups'][number];

/**
 * Takes the product's optionUsed flag first, so that the result can be handed straight to map. A
 * product without options still has a row here, named by a fixed text instead of its optionTitle.
 */
const parseProductOptionProtocol = (optionUsed: boolean) => (option: OrderSheetOption) => ({
  optionName: optionUsed ? option.optionTitle : t('product/option/nothing'),
  optionPrice: option.price.buyAmt,
  optionCount: option.orderCnt,
  productId: option.productNo,
  optionId: option.optionNo,
});

const parseProductProtocol = (product: DeliveryGroup['orderProducts'][number]): Sheet.SheetProduct => ({
  productId: product.productNo,
  name: unescapeText(product.productName),
  thumbnail: { uri: attachHttpsToUri(product.imageUrl) },
  options: product.orderProductOptions.map(parseProductOptionProtocol(product.optionUsed)),
  productPrice: product.buyAmt,
  brandName: product.brandName,
});

/**
 * The id is the index that map passes in, so it is the group's position in the sheet and no number
 * of the shop's.
 */
const parseDeliveryGroupProtocol = (
  { partnerName, deliveryAmt, orderProducts }: DeliveryGroup,
  id: number,
) => ({
  id,
  seller: partnerName,
  deliveryFee: deliveryAmt,
  products: orderProducts.map(parseProductProtocol),
});

/**
 * Ids are given out before the grouping, so they stay unique across sellers. Groups 0 and 2 of one
 * seller end up as two deliveryUnits under a single entry, each with its own fee.
 */
const parseDeliveryGroupsProtocol = ({ deliveryGroups }: OrderSheet) =>
  Object.entries(groupBy(deliveryGroups.map(parseDeliveryGroupProtocol), ({ seller }) => seller)).map(
    ([seller, deliveryUnits]) => ({ seller, deliveryUnits }),
  );

/**
 * The coupon fields are all written even without a match, as false, 0 or undefined. A product that
 * already carries an earlier coupon's fields therefore loses them when it is mapped again.
 */
function withCoupon(
  product: Sheet.SheetProduct,
  coupons: readonly Sheet.OrderSheetCoupon[],
): Sheet.DisplayProduct {
  // The first coupon for the product wins; later ones with the same targetId are ignored.
  const coupon = coupons.find(({ targetId }) => targetId === product.productId);
  // discountedPrice is the amount taken off, not the price left: 5,000 on a product of 30,000
  // gives a couponAppliedPrice of 25,000.
  const couponDiscountAmount = coupon?.discountedPrice ?? 0;
  return {
    ...product,
    isAppliedCoupon: coupon !== undefined,
    couponDiscountAmount,
    couponAppliedPrice: product.productPrice - couponDiscountAmount,
    couponName: coupon?.couponName,
    couponValue: coupon?.discountValue,
    couponId: coupon?.couponId,
  };
}

export const mapProductsAndCoupon = (
  groups: readonly Sheet.SellerGroup<Sheet.SheetProduct>[],
  coupons: readonly Sheet.OrderSheetCoupon[],
): Sheet.SellerGroup[] =>
  groups.map(({ seller, deliveryUnits }) => ({
    seller,
    deliveryUnits: deliveryUnits.map((unit) => ({
      ...unit,
      products: unit.products.map((product) => withCoupon(product, coupons)),
    })),
  }));

export const productsOn = (common: Pick<Sheet.CommonFactors, 'deliveryUnits'>) =>
  flatMapCommonFactor(common, (product: Sheet.DisplayProduct) => [product]);

/**
 * The points used are not read from info, so a caller that has spent some must pass them in;
 * otherwise the summary shows 0. finalPrice is the shop's own paymentAmt and is not worked out
 * from the other fields.
 */
export const parsePaymentInfo = (info: PaymentInfo, usedPointAmount = 0): Sheet.PriceSummary => ({
  initialPrice: info.productAmt,
  couponDiscountedAmount: info.productCouponAmt + info.cartCouponAmt,
  usedPointAmount,
  totalDeliveryFee: info.deliveryAmt + info.remoteDeliveryAmt,
  finalPrice: info.paymentAmt,
});

function parseOrderSheetAddress({ orderSheetAddress }: OrderSheet): Sheet.SheetAddress {
  // Without recent addresses this is undefined, which the optional reads below allow for.
  const [recent] = orderSheetAddress.recentAddresses;
  // The generated address is spread first so that the three fields after it win. The
  // receiverAddress stands in where receiverJibunAddress is null or undefined.
  return {
    ...generateDeliveryAddress(recent),
    addressName: undefined,
    jibunAddress: recent?.receiverJibunAddress ?? recent?.receiverAddress,
    memo: orderSheetAddress.recentDeliveryMemo[0] ?? '',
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
 * Where the shop does not allow accumulation both limits are 0, and a maximum of 0 is what makes
 * isValidToApply refuse any amount.
 */
const parseOrderSheetPoint = ({ paymentInfo }: OrderSheet, quorvelPoint: number): Sheet.Points => ({
  externalPoint: paymentInfo.accumulationAmt,
  appliedExternalPoint: 0,
  quorvelPoint,
  maxPointLimit: paymentInfo.isAvailableAccumulation ? MAX_POINT_LIMIT : 0,
  minPointLimit: paymentInfo.isAvailableAccumulation ? MIN_POINT_LIMIT : 0,
});

function parsePayMethod({ lastPayType }: OrderSheet) {
  // An empty lastPayType counts as none, hence || and not ??. Then CREDIT_CARD is preselected,
  // pgType becomes KCP and savesLastPayType starts off.
  const payType = lastPayType || quorvelPayTypes[0];
  return { payType, pgType: getPgType(payType), savesLastPayType: Boolean(lastPayType) };
}

/** A sheet begins without coupons and shopping money, whatever the shop has marked on it. */
export const generateOrderSheet = (
  sheet: OrderSheet,
  quorvelPoint: number,
  auth: { phoneNumber?: string },
): Sheet.ParsedOrderSheet => ({
  commonFactors: {
    deliveryUnits: mapProductsAndCoupon(parseDeliveryGroupsProtocol(sheet), []),
    productCount: sheet.deliveryGroups.flatMap(({ orderProducts }) => orderProducts).length,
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
