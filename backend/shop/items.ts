import { world } from '../world';
import type { ShopProduct } from '../world/shop';
import { escapeHtml, pictureOf } from './cards';
import { cosmeticIdsOf, deliveryGroupOf, optionsOfProduct, productsSelling } from './holdings';
import type { Item } from './pricing';
import { refuse } from './refusal';
import { listed } from './search';

type Wanted = { optionId: number; count: number };

const optionOf = ({ optionId }: Wanted) => world.productOptions.get(optionId)!;
const productOf = (wanted: Wanted) => world.products.get(optionOf(wanted).productId)!;

/** At today's price. */
export function toItem(wanted: Wanted): Item {
  const product = productOf(wanted);
  const { optionId, count } = wanted;
  return {
    productId: product.id,
    optionId,
    count,
    unitPrice: product.salePrice,
    group: deliveryGroupOf(product),
  };
}

/** Why the shop doesn't sell so many; nothing when it does. */
export function whyNotSold(wanted: Wanted) {
  const { name, status } = productOf(wanted);
  const { stock } = optionOf(wanted);
  if (status !== 'ONSALE') return `지금은 살 수 없는 상품이에요: ${name}`;
  if (stock === 0) return `품절된 상품이에요: ${name}`;
  return stock < wanted.count ? `재고가 ${stock}개 남았어요: ${name}` : undefined;
}

export function checkSold(all: readonly Wanted[]) {
  const reason = all.map(whyNotSold).find(Boolean);
  if (reason) refuse(reason);
}

export const askedCount = (count: number) =>
  Number.isInteger(count) && count > 0 ? count : refuse('수량을 확인해 주세요.');

/** The lines of a request; those of one option are counted together. */
export function askedItems(lines: unknown): Wanted[] {
  if (!Array.isArray(lines) || !lines.length) refuse('상품을 선택해 주세요.');
  const counts = new Map<number, number>();
  for (const { productNo, optionNo, orderCnt } of lines) {
    const option = world.productOptions.get(optionNo);
    if (!option || option.productId !== productNo) refuse('옵션을 찾을 수 없어요.');
    counts.set(optionNo, (counts.get(optionNo) ?? 0) + askedCount(orderCnt));
  }
  return [...counts].map(([optionId, count]) => ({ optionId, count }));
}

/** How cart, order sheet and order name an item's product, */
export function productView(item: Item, origin: string) {
  const product = productOf(item);
  return {
    productNo: product.id,
    productName: escapeHtml(product.name),
    brandName: world.brands.get(product.brandId)?.name ?? '',
    // What is no longer sold has lost its picture.
    imageUrl: product.status === 'STOP' ? undefined : pictureOf(product, origin, optionOf(item).chasu),
    optionUsed: product.optionLabels.length > 0,
  };
}

/** The single products that a set is made of; nothing for any other product. */
export const setOptionsOf = (product: ShopProduct) =>
  listed(
    product.bundledIds.length
      ? cosmeticIdsOf(product)
          .flatMap((id) => productsSelling(id).find(({ bundledIds }) => !bundledIds.length) ?? [])
          .map(({ id }) => ({ mallProductNo: id, mallOptionNo: optionsOfProduct(id)[0]!.id }))
      : [],
  );

/** its option, */
export const optionView = (item: Item) => ({
  setOptions: setOptionsOf(productOf(item)),
  optionNo: item.optionId,
  optionValue: optionOf(item).path.join(' / '),
  orderCnt: item.count,
  price: { buyAmt: item.unitPrice * item.count },
});

/** and its seller. */
export const partnerView = ({ group: { partnerId } }: Item) => ({
  partnerNo: partnerId,
  partnerName: world.partners.get(partnerId)!.name,
});
