/*
 * Turns products of the sample world into the records that the shop's lists and product cards
 * show. toRow is the base: toRows applies it to a list of ids, and toCard spreads its result into
 * a card and adds the delivery terms, so lists and cards agree on price, stock and hearts. The
 * origin of the request is passed along to make the picture addresses absolute.
 */
import type { Context } from 'hono';
import type {
  DeliveryFee,
  FoundProduct,
  ProductCard,
  SectionProduct,
} from '../../src/api/shop/records/products';
import { folders } from '../../src/store/urls/folders';
import { YEAR } from '../time';
import { stamp, world } from '../world';
import type { Person } from '../world/people';
import { wishId, type ShopProduct } from '../world/shop';
import { matchingGrades } from '../world/shop/coupons';
import { sampleProducts } from '../world/shop/products';
import { deliveryGroupOf, stockOf } from './holdings';
import { listed } from './search';

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * One pass over the text, so the ampersands that it puts in are not escaped again. toRow already
 * sends the product name through here; escaping the name of a finished row would double the
 * entities.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign] ?? sign);

export const originOf = (c: Context) => new URL(c.req.url).origin;

/**
 * The labels keep this order; free delivery depends on the product's delivery group, the others on
 * the product itself.
 */
const stickers = (product: ShopProduct) => [
  ...(product.isMatchingDiscount ? ['매칭할인'] : []),
  ...(product.isOnlyHere ? ['큅플인증'] : []),
  ...(product.hasGift ? ['증정품'] : []),
  ...(deliveryGroupOf(product).fee === 0 ? ['무료배송'] : []),
];

/** Shop products are shown with the picture of the cosmetic that they sell, or of one of its shades. */
export const pictureOf = ({ cosmeticId }: Pick<ShopProduct, 'cosmeticId'>, origin: string, chasu = 0) =>
  `${origin}/content/${folders.goods}/${cosmeticId.replace('_', '')}_${chasu}.jpg`;

/** A picture of an exhibition or a section; an empty text where there is none. */
export const shopPicture = (name: string | undefined, origin: string) =>
  name ? `${origin}/content/${folders.shopDetail}/${name}` : '';

/**
 * A fee of 0 makes the delivery `FREE`; otherwise it is `CONDITIONAL`, and `freeAbove` goes out as
 * the amount that belongs to the condition. Without a remote fee the list of areas is empty.
 */
function toDeliveryFee(product: ShopProduct): DeliveryFee {
  const { fee, freeAbove, returnFee, remoteFee } = deliveryGroupOf(product);
  return {
    deliveryType: 'PARCEL_DELIVERY',
    deliveryConditionType: fee === 0 ? 'FREE' : 'CONDITIONAL',
    deliveryAmt: fee,
    aboveDeliveryAmt: freeAbove,
    returnDeliveryAmt: returnFee,
    remoteDeliveryAreaFees: remoteFee ? [{ address: '제주 및 도서 산간', extraDeliveryAmt: remoteFee }] : [],
  };
}

/** A product as the shop's lists show it; the hearts are those of the person who asks. */
export const toRow = (
  product: ShopProduct,
  person: Person | undefined,
  origin: string,
): FoundProduct & SectionProduct => ({
  productNo: product.id,
  productName: escapeHtml(product.name),
  imageUrls: product.id === sampleProducts.bare ? undefined : [pictureOf(product, origin)],
  liked: person !== undefined && world.wishes.get(wishId(person.id, product.id)) !== undefined,
  brandNo: product.brandId,
  brandNameKo: world.brands.get(product.brandId)?.name ?? '',
  stickerLabels: listed(stickers(product)),
  deliveryConditionType: toDeliveryFee(product).deliveryConditionType,
  saleStatusType: product.status,
  salePrice: product.price,
  immediateDiscountAmt: product.price - product.salePrice,
  additionDiscountAmt: 0,
  promotionText: product.isMatchingDiscount ? String(matchingGrades[0][1]) : undefined,
  isSoldOut: stockOf(product.id) === 0,
  stockCnt: stockOf(product.id),
  saleStartYmdt: stamp(product.registeredAt),
  saleEndYmdt: stamp(product.registeredAt + 5 * YEAR),
});

/**
 * Keeps the order of the ids and drops unknown ones without an error, so the result may be shorter
 * than the list.
 */
export const toRows = (productIds: readonly number[], person: Person | undefined, origin: string) =>
  productIds.flatMap((id) => world.products.get(id) ?? []).map((product) => toRow(product, person, origin));

export function toCard(product: ShopProduct, person: Person | undefined, origin: string): ProductCard {
  const row = toRow(product, person, origin);
  // `salePrice` means the full price in a row, unlike in the product: a price of 20000 sold at
  // 15000 gives `salePrice` 20000 and `immediateDiscountAmt` 5000.
  const { salePrice, immediateDiscountAmt, additionDiscountAmt } = row;
  return {
    baseInfo: {
      ...row,
      listImageUrls: row.imageUrls,
      displayCategoryNos: String(product.categoryNos.at(-1)),
    },
    price: {
      salePrice,
      immediateDiscountAmt,
      additionDiscountAmt,
      additionDiscountValue: additionDiscountAmt,
    },
    status: { saleStatusType: row.saleStatusType, soldout: row.isSoldOut },
    deliveryFee: toDeliveryFee(product),
  };
}
