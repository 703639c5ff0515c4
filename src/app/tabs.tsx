import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { tab as home, type HomeTab } from '@/containers/Home/routes';
import { tab as matching, type MatchingTab } from '@/containers/Matching/routes';
import { tab as myQiv, type MyQivTab } from '@/containers/MyQiv/routes';
import { tab as rank, type RankTab } from '@/containers/Rank/routes';
import { tab as store, type ShopCatalogueTab } from '@/containers/ShopCatalogue/routes';
import { NavigatorTabBar } from './NavigatorTabBar';
import { screenLayout } from './screenLayout';
import { useBackButtonNotifier } from './useBackButtonNotifier';

export type TabRoutes = MatchingTab & HomeTab & RankTab & ShopCatalogueTab & MyQivTab;

/** In the order of the navigator; the bar shows Matching in its middle. */
const tabs = { ...matching, ...home, ...rank, ...store, ...myQiv };

const Tab = createBottomTabNavigator();

export function TabNavigation() {
  useBackButtonNotifier();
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
