import type { ProductCard, ProductRow } from '../../src/api/shop/records/products';
import { stamp, world } from '../world';
import { wishId } from '../world/shop';
import type { Person } from '../world/people';
import type { ShopProduct } from '../world/shop';

const MATCHING_DISCOUNT = 7;
const YEAR = 365 * 24 * 3_600_000;

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign] ?? sign);

const stickers = ({ isMatchingDiscount, isOnlyHere, hasGift, deliveryFee }: ShopProduct) => [
  ...(isMatchingDiscount ? ['매칭할인'] : []),
  ...(isOnlyHere ? ['큅플인증'] : []),
  ...(hasGift ? ['증정품'] : []),
  ...(deliveryFee === 0 ? ['무료배송'] : []),
];

/** Shop products are shown with the picture of the cosmetic that they sell. */
export function pictureOf({ cosmeticId }: ShopProduct, origin: string): string {
  const cosmetic = world.cosmetics.get(cosmeticId);
  return `${origin}/content/prodimg/${cosmetic?.shopId}${cosmetic?.goodsNo}_0.jpg`;
}

/** A product as the shop's lists show it; the hearts are those of the person who asks. */
export const toRow = (product: ShopProduct, person: Person | undefined, origin: string): ProductRow => ({
  productNo: product.id,
  productName: escapeHtml(product.name),
  imageUrls: [pictureOf(product, origin)],
  liked: person !== undefined && world.wishes.get(wishId(person.id, product.id)) !== undefined,
  brandNo: product.brandId,
  brandNameKo: world.brands.get(product.brandId)?.name ?? '',
  stickerLabels: stickers(product),
  deliveryConditionType: product.deliveryFee === 0 ? 'FREE' : 'CONDITIONAL',
  saleStatusType: 'ONSALE',
  salePrice: product.price,
  immediateDiscountAmt: product.price - product.salePrice,
  additionDiscountAmt: 0,
  promotionText: product.isMatchingDiscount ? String(MATCHING_DISCOUNT) : '',
  isSoldOut: product.stock === 0,
  stockCnt: product.stock,
  saleStartYmdt: stamp(product.registeredAt),
  saleEndYmdt: stamp(product.registeredAt + 5 * YEAR),
});

export function toCard(product: ShopProduct, person: Person | undefined, origin: string): ProductCard {
  const row = toRow(product, person, origin);
  return {
    baseInfo: { ...row, listImageUrls: row.imageUrls, displayCategoryNos: product.categoryNos.join() },
    price: { ...row, additionDiscountValue: row.additionDiscountAmt },
    status: { saleStatusType: row.saleStatusType, soldout: row.isSoldOut },
    deliveryFee: {
      deliveryType: 'PARCEL_DELIVERY',
      deliveryConditionType: row.deliveryConditionType,
      deliveryAmt: product.deliveryFee,
      aboveDeliveryAmt: 30_000,
      returnDeliveryAmt: 2500,
      remoteDeliveryAreaFees: [],
    },
  };
}
