import { likesKey } from '@/entities/like/keys';
import { productWishes, requestWishProduct } from '@/entities/product/wishes';
import { outdate } from '@/store/queryCache';

/** Gives the products that the shop holds as wished afterwards. */
async function turnOver(productNos: number[]) {
  const reply = await requestWishProduct(productNos);
  const states = Array.isArray(reply) ? reply : [];
  for (const { productNo, result } of states)
    productWishes.set({ productId: productNo, isLiked: result }, result);
  return states.filter(({ result }) => result).map(({ productNo }) => productNo);
}

/** The shop only turns wishes over: what had left the list elsewhere comes back, and must go once more. */
export async function removeWishes(productNos: number[]) {
  const wishedAgain = await turnOver(productNos);
  if (wishedAgain.length > 0) await turnOver(wishedAgain);
  void outdate(likesKey('product'));
}
