import type { FoundProduct, ProductRow, ShelfProduct } from '@/api/shop';
import { PRODUCT_DELIVERY_FREE_TYPE, PRODUCT_ON_SALE_TYPE } from '@/api/shop/constants';
import { getDaysDiffFromToday, type DateInput } from '@/store/dates';
import { toShopImage, unescapeText } from './formats';
import { calculatePrice, getProductPrice } from './price';

/** A shop product as every card and list of the app shows it. */
export interface Product {
  productId: number;
  thumbnail?: { uri: string };
  /** In the wish list when it was read. */
  isLiked: boolean;
  brandId: number;
  brandName: string;
  name: string;
  isOnlyQuorvel: boolean;
  hasGift: boolean;
  isMatchingDiscount: boolean;
  isFreeDelivery: boolean;
  isMinPrice: boolean;
  originalPrice: number;
  discountedPrice: number;
  discountedRate: number;
  isSoldOut: boolean;
  /** Where the price counts on a matching coupon: the price without it. */
  priceWithoutCoupon?: number;
}

/** The shop platform marks products with these words. */
const stickers = {
  onlyQuorvel: '큅플인증',
  gift: '증정품',
  matchingDiscount: '매칭할인',
  freeDelivery: '무료배송',
  minPrice: 'minPrice',
};

type Labels = readonly string[] | null | undefined;
const has = (labels: Labels, sticker: string) => labels?.includes(sticker) ?? false;

export const getStickerList = (labels: Labels) => ({
  isOnlyQuorvel: has(labels, stickers.onlyQuorvel),
  hasGift: has(labels, stickers.gift),
  isMatchingDiscount: has(labels, stickers.matchingDiscount),
});

/** All five marks of a product. */
export const getProductMarks = ({
  stickerLabels,
  deliveryConditionType,
}: {
  stickerLabels?: Labels;
  deliveryConditionType: string;
}) => ({
  ...getStickerList(stickerLabels),
  isFreeDelivery:
    deliveryConditionType === PRODUCT_DELIVERY_FREE_TYPE || has(stickerLabels, stickers.freeDelivery),
  isMinPrice: has(stickerLabels, stickers.minPrice),
});

/** The matching discount is no sticker. */
export const hasSticker = ({ isFreeDelivery, isMinPrice, hasGift, isOnlyQuorvel }: Product) =>
  isFreeDelivery || isMinPrice || hasGift || isOnlyQuorvel;

const NEW_DAYS = 14;
export const isStillNewArrival = (date: DateInput) => getDaysDiffFromToday(date) < NEW_DAYS;

const toProduct = (row: ProductRow, price: { actualPrice: number; discountRate: number }): Product => ({
  ...getProductMarks(row),
  productId: row.productNo,
  thumbnail: toShopImage(row.imageUrls),
  isLiked: row.liked,
  brandId: row.brandNo,
  brandName: row.brandNameKo,
  name: unescapeText(row.productName),
  originalPrice: row.salePrice,
  discountedPrice: price.actualPrice,
  discountedRate: price.discountRate,
  isSoldOut: row.isSoldOut,
});

/** Reads a row of the platform's search results, wishes and recently viewed products. */
export function toProductFromSearchedProduct(row: FoundProduct): Product {
  const { isMatchingDiscount } = getStickerList(row.stickerLabels);
  return {
    ...toProduct(row, getProductPrice(isMatchingDiscount, row)),
    ...(isMatchingDiscount && { priceWithoutCoupon: getProductPrice(false, row).actualPrice }),
  };
}

/** What sections, exhibitions and deals ask: the platform's own discounts alone, and not rounded. */
export const getShelfPrice = (row: ProductRow) =>
  calculatePrice(row.salePrice, row.immediateDiscountAmt + row.additionDiscountAmt);

export const onConvertProducts = (row: ProductRow) => toProduct(row, getShelfPrice(row));

export const toProductsOnSale = (rows: readonly ShelfProduct[] | null | undefined) =>
  (rows ?? []).filter(({ saleStatusType }) => saleStatusType === PRODUCT_ON_SALE_TYPE).map(onConvertProducts);
