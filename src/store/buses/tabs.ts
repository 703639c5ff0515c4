import { useIsShown } from '../hooks/useIsShown';
import { useBus } from '../hooks/useRefresh';
import { createRefreshController } from './refresh';

/** The tab that is already open was pressed again. */
export const tabPress = createRefreshController();

/** A tab was entered from a tab bar. */
export const tabEntering = createRefreshController();

/** A tab has several pages, of which only the one in front is meant. */
export function useTabPress(route: string, onPress: () => void) {
  const isShown = useIsShown();
  useBus(tabPress, route, () => isShown && onPress());
}

export const useTabEntering = (route: string, onEnter: (args: unknown) => void) =>
  useBus(tabEntering, route, onEnter);

let currentTabIndex = 0;

/** The current tab as its position in the bar. */
export const navigationContext = {
  setCurrentTabIndex: (index: number) => {
    currentTabIndex = index;
  },
  getCurrentTabIndex: () => currentTabIndex,
};
