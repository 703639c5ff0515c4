import { logEvent } from '@/api/logging/analytics';
import { wishProduct, type WishState } from '@/api/shop';
import { toastForPress, type ToastForPress } from '@/shared/toasts';
import { createSwitch } from '@/store/hooks/switch';
import { getCurrentRouteName } from '@/store/navigation';
import { likesKey } from '../like/keys';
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

export const productWishes = createSwitch<Pick<Product, 'productId' | 'isLiked'>>({
  keyOf: ({ productId }) => productId,
  isOn: ({ isLiked }) => isLiked,
  async send({ productId }, isOn) {
    const turnOver = async () => stateOf(await requestWishProduct([productId]), productId);
    const state = await turnOver();
    // The shop only turns wishes over. When the record was out of date, that went the wrong way.
    return (state === !isOn ? await turnOver() : state) === isOn;
  },
  outdates: () => [likesKey('product')],
});

/** Whether a product is wished, and what a press on its heart does. `onWished` runs when it entered the list, with what tells so. */
export function useWish(
  product: Pick<Product, 'productId' | 'isLiked' | 'brandName' | 'name'> & { record?: object },
  onWished?: (toast: ToastForPress) => void,
) {
  function toggle() {
    const toast = toastForPress();
    const place = getCurrentRouteName().currentRouteName;
    productWishes.press(product, {
      onTaken(isWished) {
        if (!isWished) return;
        shopEventClickLikeProductLog(product, place);
        onWished?.(toast);
      },
    });
  }
  return [productWishes.use(product), toggle] as const;
}
