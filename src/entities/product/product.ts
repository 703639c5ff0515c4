import type { ProductRow } from '@/api/shop';
import { getProductPrice } from './price';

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
}

/** The shop platform marks products with these words. */
const stickers = {
  onlyQuorvel: '큅플인증',
  gift: '증정품',
  matchingDiscount: '매칭할인',
  freeDelivery: '무료배송',
  minPrice: 'minPrice',
};

const characters: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };

export const unescapeText = (text: string) =>
  text.replace(/&(amp|lt|gt|quot|#39);/g, (entity, name: string) => characters[name] ?? entity);

/** The platform leaves the protocol out of some addresses. */
export const attachHttpsToUri = (uri: string) => (uri.startsWith('http') ? uri : `https:${uri}`);

export function getStickerList(labels: readonly string[]) {
  return {
    isOnlyQuorvel: labels.includes(stickers.onlyQuorvel),
    hasGift: labels.includes(stickers.gift),
    isMatchingDiscount: labels.includes(stickers.matchingDiscount),
  };
}

/** Reads a row of the platform's search results, sections, wishes and recently viewed products. */
export function toProductFromSearchedProduct(row: ProductRow): Product {
  const { stickerLabels } = row;
  const [image] = row.imageUrls;
  const marks = getStickerList(stickerLabels);
  const { actualPrice, discountRate } = getProductPrice(marks.isMatchingDiscount, row);
  return {
    ...marks,
    productId: row.productNo,
    thumbnail: image ? { uri: attachHttpsToUri(image) } : undefined,
    isLiked: row.liked,
    brandId: row.brandNo,
    brandName: row.brandNameKo,
    name: unescapeText(row.productName),
    isFreeDelivery: row.deliveryConditionType === 'FREE' || stickerLabels.includes(stickers.freeDelivery),
    isMinPrice: stickerLabels.includes(stickers.minPrice),
    originalPrice: row.salePrice,
    discountedPrice: actualPrice,
    discountedRate: discountRate,
    isSoldOut: row.isSoldOut,
  };
}
