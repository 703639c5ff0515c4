import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import type { RoutesOf } from '@/components/screens';
import { tab as home } from '@/containers/Home/routes';
import { tab as matching } from '@/containers/Matching/routes';
import { tab as myQiv } from '@/containers/MyQiv/routes';
import { tab as rank } from '@/containers/Rank/routes';
import { tab as store } from '@/containers/ShopCatalogue/routes';
import { useAreCodesLoaded } from '@/store/hooks/useCodeRows';
import { NavigatorTabBar } from './NavigatorTabBar';
import { screenLayout } from './screenLayout';
import { useBackButtonNotifier } from './useBackButtonNotifier';

/** In the order of the navigator; the bar shows Matching in its middle. */
const tabs = { ...matching, ...home, ...rank, ...store, ...myQiv };

export type TabRoutes = RoutesOf<typeof tabs>;

const Tab = createBottomTabNavigator();

/** Once the first tab stands, in milliseconds. */
const QUIET = 1000;

/** The other tabs' code comes before anybody presses them. */
function usePreload() {
  // Matching asks for its cards only when it has the codes, and they go first.
  const hasCodes = useAreCodesLoaded();
  useEffect(() => {
    if (!hasCodes) return undefined;
    const load = () => Object.values(tabs).forEach(({ preload }) => void preload?.().catch(() => undefined));
    const timer = setTimeout(load, QUIET);
    return () => clearTimeout(timer);
  }, [hasCodes]);
}

export default function TabNavigation() {
  useBackButtonNotifier();
  usePreload();
  return (
    <Tab.Navigator
      initialRouteName="Matching"
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={(props) => <NavigatorTabBar {...props} />}
    >
      {Object.entries(tabs).map(([name, component]) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}
