/*
 * Fetches product cards by number and flattens each into the shape that home price display reads.
 * Prices go through the shared price rules, with the stickers deciding whether the matching
 * discount counts.
 */
import { getMultipleProducts, type ProductCard } from '@/api/shop';
import { toShopImage, unescapeText } from './formats';
import { getProductPrice } from './price';
import { getStickerList } from './product';

function toHomeProduct({ baseInfo, price, status, deliveryFee }: ProductCard) {
  const { isMatchingDiscount } = getStickerList(baseInfo.stickerLabels);
  // The matching rate comes from the promotion text, which sits apart from the price fields, so
  // both are joined for the calculation.
  const parts = { ...price, promotionText: baseInfo.promotionText };
  const { actualPrice, discountRate } = getProductPrice(isMatchingDiscount, parts);
  // With a sale price of 1000, a matching rate of 10 and no other discount, price is 900 and
  // priceWithoutCoupon 1000. Without the sticker priceWithoutCoupon stays undefined, which
  // useOwnPrice takes as no coupon to look up.
  return {
    id: baseInfo.productNo,
    name: unescapeText(baseInfo.productName),
    brandName: baseInfo.brandNameKo,
    isMatchingDiscount,
    /** What the shopper pays. */
    price: actualPrice,
    discountRate,
    originalPrice: price.salePrice,
    priceWithoutCoupon: isMatchingDiscount ? getProductPrice(false, parts).actualPrice : undefined,
    saleState: status.saleStatusType,
    soldOut: status.soldout,
    delivery: deliveryFee.deliveryConditionType === 'FREE' ? { type: 'free' as const } : undefined,
    thumbnail: toShopImage(baseInfo.imageUrls),
  };
}

export type HomeProduct = ReturnType<typeof toHomeProduct>;

/** Several products by their numbers; those that the shop doesn't know are missing. */
export async function fetchProducts(productNos: number[]) {
  const result = await getMultipleProducts(productNos);
  // Pair the results with the request by id, not by position, since the list can be shorter.
  return result.isOk()
    ? { success: true as const, response: result.value().products.map(toHomeProduct) }
    : { success: false as const };
}
