import { useBus } from '../hooks/useRefresh';
import { createRefreshController } from './refresh';

/** The tab that is already open was pressed again. */
export const tabPress = createRefreshController();

/** A tab was entered from a tab bar. */
export const tabEntering = createRefreshController();

export const useTabPress = (route: string, onPress: (args: unknown) => void) =>
  useBus(tabPress, route, onPress);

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
