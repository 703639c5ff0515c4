import { ORDER_PAGE_ROUTE_NAME } from '@/api/shop/constants';
import { couponsKey } from '@/entities/coupon/service';
import { showShortToast } from '@/shared/toasts';
import navigation, { getRootState } from '@/store/navigation';
import type { Screen } from '@/store/navigation/screen';
import { outdate } from '@/store/queryCache';
import { dispatchStore } from '@/store/rootStore';

/** From this screen down to the last order sheet. Without one this page alone, or there is no leaving it. */
function getPopCount(routes: readonly { name: string }[]) {
  if (!routes.length) return 3;
  const place = routes.findLastIndex(({ name }) => name === ORDER_PAGE_ROUTE_NAME);
  return place < 0 ? 1 : routes.length - place;
}

/** What was ordered can't be ordered again: its sheet goes with the payment. */
export function closeSheet(screen: Screen) {
  const routes = getRootState()?.routes ?? [];
  screen.goBack(getPopCount(routes.slice(0, routes.findIndex(({ key }) => key === screen.key) + 1)));
}

/** An order has taken lines out of the cart, and used up coupons. */
export function tellOrdered() {
  dispatchStore({ type: 'FETCH_CART' });
  void outdate(couponsKey);
}

/** In place of a sheet that is paid, or may be. */
export function showOrders(screen: Screen) {
  closeSheet(screen);
  navigation.push('OrderShipping');
}

/** For the sheet itself, once the person is back there. */
export async function leavePaidSheet(screen: Screen, words: string) {
  if (!(await screen.isBack())) return;
  tellOrdered();
  showOrders(screen);
  showShortToast(words);
}
