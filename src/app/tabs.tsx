import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense, type ReactElement } from 'react';
import { View } from 'react-native';
import { tab as home, type HomeTab } from '@/containers/Home/routes';
import { tab as matching, type MatchingTab } from '@/containers/Matching/routes';
import { tab as myQiv, type MyQivTab } from '@/containers/MyQiv/routes';
import { tab as rank, type RankTab } from '@/containers/Rank/routes';
import { tab as store, type ShopCatalogueTab } from '@/containers/ShopCatalogue/routes';
import { color } from '@/theme/colors';
import { NavigatorTabBar } from './NavigatorTabBar';

export type TabRoutes = MatchingTab & HomeTab & RankTab & ShopCatalogueTab & MyQivTab;

/** In the order of the navigator; the bar shows Matching in its middle. */
const tabs = { ...matching, ...home, ...rank, ...store, ...myQiv };

const Tab = createBottomTabNavigator();

const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<View style={{ flex: 1, backgroundColor: color.white }} />}>{children}</Suspense>
);

export function TabNavigation() {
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
