import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { useAreCodesLoaded } from '@/store/hooks/useCodeRows';
import { NavigatorTabBar } from './NavigatorTabBar';
import { routes, tabs } from './routes';
import { screenLayout } from './screenLayout';
import { tabLayout } from './tabLayout';
import { useBackButtonNotifier } from './useBackButtonNotifier';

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
