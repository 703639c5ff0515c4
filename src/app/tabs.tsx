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
import { routes } from './routes';
import { screenLayout } from './screenLayout';
import { tabLayout } from './tabLayout';
import { useBackButtonNotifier } from './useBackButtonNotifier';

/** In the order of the navigator; the bar shows Matching in its middle. */
const tabs = { ...matching, ...home, ...rank, ...store, ...myQiv };

export type TabRoutes = RoutesOf<typeof tabs>;

const Tab = createBottomTabNavigator();

/** Once the first tab stands, in milliseconds. */
const QUIET = 1000;

/** The code of the other tabs, and of the two pages that most rows lead to, comes before anybody presses them. */
async function preloadInTurn() {
  for (const screen of [...Object.values(tabs), routes.CosmeticsDetail, routes.ProductDetail])
    await screen.preload?.().catch(() => undefined);
}

function usePreload() {
  // Matching asks for its cards only when it has the codes, and they go first.
  const hasCodes = useAreCodesLoaded();
  useEffect(() => {
    if (!hasCodes) return undefined;
    const timer = setTimeout(() => void preloadInTurn(), QUIET);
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
      layout={tabLayout}
      screenLayout={screenLayout}
      tabBar={(props) => <NavigatorTabBar {...props} />}
    >
      {Object.entries(tabs).map(([name, component]) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}
