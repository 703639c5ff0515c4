import { logEvent } from '@/api/logging/analytics';
import { wishProduct, type WishState } from '@/api/shop';
import { createRecordState } from '@/store/hooks/recordState';
import { getCurrentRouteName } from '@/store/navigation';
import type { Product } from './product';

type WishReply = WishState[] | { response: [] };

/** Every product changes sides: wished ones leave the wish list, the others enter it. Never rejects. */
export async function requestWishProduct(productNos: number[]): Promise<WishReply> {
  const result = await wishProduct(productNos);
  return result.isOk() ? result.value() : { response: [] };
}

const stateOf = (reply: WishReply, productNo: number) =>
  Array.isArray(reply) ? reply.find((state) => state.productNo === productNo)?.result : undefined;

export const getWishResponseStatus = (reply: WishReply, productNo: number) =>
  stateOf(reply, productNo) ?? false;

export const shopEventClickLikeProductLog = (
  { brandName, productId, name }: Pick<Product, 'brandName' | 'productId' | 'name'>,
  place: string | undefined,
) =>
  logEvent('wish_product', {
    brand_name: brandName,
    product_id: String(productId),
    product_name: name,
    place,
  });

const wishes = createRecordState((product: Product) => product.isLiked);

/** Whether a product is wished, and what a press on its heart does. `onWished` runs when it entered the list. */
export function useWish(product: Product, onWished?: () => void) {
  async function toggle() {
    const isWished = stateOf(await requestWishProduct([product.productId]), product.productId);
    // A failed call changed nothing at the shop.
    if (isWished === undefined) return;
    wishes.set(product, isWished);
    if (!isWished) return;
    shopEventClickLikeProductLog(product, getCurrentRouteName().currentRouteName);
    onWished?.();
  }
  return [wishes.use(product), () => void toggle()] as const;
}
