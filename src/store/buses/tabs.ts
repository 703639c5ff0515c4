import { useEffect } from 'react';
import { createRefreshController, type ContentRefreshController } from './refresh';

/** The tab that is already open was pressed again. */
export const tabPress = createRefreshController();

/** A tab was entered from a tab bar. */
export const tabEntering = createRefreshController();

function useTabBus(bus: ContentRefreshController, route: string, onRefresh: (args: unknown) => void) {
  useEffect(() => {
    const subscription = bus.register(route, onRefresh);
    return () => bus.unregister(subscription);
  });
}

export const useTabPress = (route: string, onPress: (args: unknown) => void) =>
  useTabBus(tabPress, route, onPress);

export const useTabEntering = (route: string, onEnter: (args: unknown) => void) =>
  useTabBus(tabEntering, route, onEnter);

let currentTabIndex = 0;

/** The current tab as its position in the bar. */
export const navigationContext = {
  setCurrentTabIndex: (index: number) => {
    currentTabIndex = index;
  },
  getCurrentTabIndex: () => currentTabIndex,
};
