import { getCartCount } from '@/api/shop';
import { dispatchStore } from '@/store/rootStore';
import { startOn } from './startOn';

async function countCart() {
  const cart = await getCartCount();
  // A shop that can't be reached says nothing about the cart.
  if (cart.isOk()) dispatchStore({ type: 'STORE_CART', data: { count: cart.value().count || 0 } });
}

export function* watchAllCommerceAsync() {
  yield startOn('FETCH_CART', countCart);
}
