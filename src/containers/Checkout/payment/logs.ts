/*
 * Reports a finished order to analytics, once for the order as a whole and once for each product
 * in it. Both reports start from the parsed order sheet that was kept for logging, and both
 * compare its coupons with the ids in the event items to set matching discounts apart. Nothing is
 * returned or stored, so calling either function again sends its events again.
 */
import { facebookLogEventName } from '@/api/logging/facebook';
import { requestShopSuggest } from '@/api/partners/recommendations';
import { customLogEvent, getCouponData } from '@/entities/product/logs';
import { facebookEvents } from '@/platform/analytics';
import type { MatchingDiscount } from '../sheet/controllers/preOrder';
import type { DisplayProduct, ParsedOrderSheet } from '../sheet/model/types';
import { mapProductsAndCoupon, productsOn } from '../sheet/parsers/OrderSheetDeliveryUnitParser';

type EventItems = readonly Pick<MatchingDiscount, 'couponMeta'>[];
type Purchase = { payAmount?: number; logContext: ParsedOrderSheet };

/**
 * One item may carry several couponMeta entries, so the ids are flattened into a single list;
 * repeated ids do no harm, as the list only serves for lookups.
 */
const couponIdsOf = (items: EventItems) =>
  items.flatMap(({ couponMeta }) => couponMeta.map(({ couponId }) => couponId));
/**
 * Counts pieces, not options: two options with counts of 2 and 1 give 3.
 */
const quantityOf = ({ options }: DisplayProduct) =>
  options.reduce((sum, { optionCount }) => sum + optionCount, 0);

/**
 * No applied coupon gives undefined, whatever couponId says. With matchingIds [5], an applied
 * coupon 5 gives 'product_match' and an applied coupon 6 gives 'product'.
 */
export function getCouponType(
  { isAppliedCoupon, couponId = 0 }: DisplayProduct,
  matchingIds: readonly number[],
) {
  if (!isAppliedCoupon) return undefined;
  return matchingIds.includes(couponId) ? 'product_match' : 'product';
}

export function logOrderCompletePayment(
  orderNo: string,
  { payAmount, logContext }: Purchase,
  payType = '',
  items: EventItems = [],
) {
  const { cartCoupons, productCoupons, points } = logContext.priceDetermineFactors;
  const products = productsOn(logContext.commonFactors);
  // The Set keeps the first of equal values in order, so two products of one brand give one brand
  // name. The resulting lists may thus differ in length and can't be paired by index.
  const distinct = <Value>(read: (product: DisplayProduct) => Value) => [...new Set(products.map(read))];
  const coupons = [...cartCoupons, ...productCoupons];
  const matchingIds = couponIdsOf(items);

  if (products.length)
    void requestShopSuggest(
      'order',
      distinct(({ productId }) => String(productId)),
    );
  // The coupon fields are spread in only when there is a coupon, and shoppingmoney_total turns
  // from 0 into undefined, while the two has_ flags are sent either way. A coupon that matches an
  // event is named so in place of its own type; a type 'PRODUCT' would otherwise go out as
  // 'product'.
  customLogEvent('order_complete_payment', {
    revenue: payAmount,
    order_id: orderNo,
    brand_name: distinct(({ brandName }) => brandName),
    purchase_method: payType.toLowerCase(),
    quantity: products.reduce((sum, product) => sum + quantityOf(product), 0),
    has_shoppingmoney: points.appliedExternalPoint !== 0,
    shoppingmoney_total: points.appliedExternalPoint || undefined,
    has_coupon: coupons.length > 0,
    ...(coupons.length > 0 && {
      coupon_type: getCouponData(coupons, ({ couponId, type }) =>
        matchingIds.includes(couponId) ? 'product_match' : type.toLowerCase(),
      ),
      coupon_name: getCouponData(coupons, ({ couponName }) => couponName),
      coupon_value: getCouponData(coupons, ({ discountValue }) => discountValue),
    }),
    product_id: distinct(({ productId }) => productId),
    product_name: distinct(({ name }) => name),
  });
}

export function logOrderCompleteProduct(orderNo: string, { logContext }: Purchase, items: EventItems = []) {
  // The loop reads coupon fields from each product, so the delivery units are first combined with
  // the product coupons. The report on the whole order reads the coupon lists directly and skips
  // this.
  const deliveryUnits = mapProductsAndCoupon(
    logContext.commonFactors.deliveryUnits,
    logContext.priceDetermineFactors.productCoupons,
  );
  for (const product of productsOn({ deliveryUnits })) {
    const amount = product.couponAppliedPrice || product.productPrice;
    const quantity = quantityOf(product);
    customLogEvent('order_complete_product', {
      $revenue: amount,
      $price: amount / quantity,
      $productId: String(product.productId),
      $revenueType: 'zozidud',
      product_name: product.name,
      quantity,
      has_coupon: product.isAppliedCoupon,
      coupon_type: getCouponType(product, couponIdsOf(items)),
      coupon_name: product.couponName,
      coupon_value: product.couponValue,
      brand_name: product.brandName,
      order_id: orderNo,
    });
    facebookEvents.logEvent(facebookLogEventName.purchased, { fb_content_id: orderNo, fb_currency: 'KRW' });
  }
}
