/*
 * Builds the seller, delivery and product tree of the order sheet. parseDeliveryGroupsProtocol
 * makes it without coupon data, and mapProductsAndCoupon then adds the coupon fields, which gives
 * the products their displayed form. The overlay can be repeated with another coupon list, as it
 * leaves its input unchanged.
 */
import type { OrderSheet, OrderSheetOption } from '@/api/shop';
import { toShopImage, unescapeText } from '@/entities/product/formats';
import { flatMapCommonFactor } from '@/entities/product/logs';
import { t } from '@/store/texts';
import { groupBy } from '@/store/utils/lists';
import type * as Sheet from '../model/types';

type DeliveryGroup = OrderSheet['deliveryGroups'][number];

/**
 * optionTitle is used just for products that have options; the others get a fixed text.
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
  thumbnail: toShopImage(product.imageUrl),
  options: product.orderProductOptions.map(parseProductOptionProtocol(product.optionUsed)),
  productPrice: product.buyAmt,
  brandName: product.brandName,
});

/**
 * The id is the position in the shop's list, taken before the grouping by seller.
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
 * Sellers are told apart by name alone, so groups with the same partnerName fall under one entry
 * while keeping their own delivery fees.
 */
export const parseDeliveryGroupsProtocol = ({ deliveryGroups }: OrderSheet) =>
  Object.entries(groupBy(deliveryGroups.map(parseDeliveryGroupProtocol), ({ seller }) => seller)).map(
    ([seller, deliveryUnits]) => ({ seller, deliveryUnits }),
  );

function withCoupon(
  product: Sheet.SheetProduct,
  coupons: readonly Sheet.OrderSheetCoupon[],
): Sheet.DisplayProduct {
  // A product takes one coupon, the first whose targetId is its productNo.
  const coupon = coupons.find(({ targetId }) => targetId === product.productId);
  // No coupon means 0 off: 20,000 stays 20,000, while a discountedPrice of 3,000 leaves 17,000.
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

/**
 * Coupons whose targetId is on no product here are dropped silently, and products without a coupon
 * have their earlier coupon fields reset.
 */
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

/** Products, not their options or pieces. */
export const getProductCount = ({ deliveryGroups }: OrderSheet) =>
  deliveryGroups.flatMap(({ orderProducts }) => orderProducts).length;
