import { StackActions, type StackActionType } from '@react-navigation/native';
import { ORDER_PAGE_ROUTE_NAME } from '@/api/shop/constants';

type Routes = readonly { name: string }[];
type Screen = {
  dispatch: (action: StackActionType) => void;
  getState: () => { routes: Routes } | undefined;
};

/** The screens from the top down to the last order sheet. Without one this page alone, or there is no leaving it. */
function getPopCount(routes: Routes = []) {
  if (!routes.length) return 3;
  const place = routes.findLastIndex(({ name }) => name === ORDER_PAGE_ROUTE_NAME);
  return place < 0 ? 1 : routes.length - place;
}

/** What was ordered can't be ordered again: its sheet goes with the payment. */
export const popNavigationStackUptoOrderSheet = (screen: Screen) =>
  screen.dispatch(StackActions.pop(getPopCount(screen.getState()?.routes)));
