/*
 * Shows the results of a keyword in tabs and holds which one is in front. Tabs can switch to one
 * another by key.
 */
import { useState } from 'react';
import { TabView } from '@/components/TabView';
import { TabBar } from '@/components/TabView/TabBar';
import { isOpenShop } from '@/store/constants/contentCodes';
import { t } from '@/store/texts';
import { AllTab } from './AllTab';
import { CosmeticsTab } from './CosmeticsTab';
import { getTabIndex } from './rules';
import { ShoppingTab } from './ShoppingTab';
import { VideoTab } from './VideoTab';

/**
 * A function, so the shop is asked when the screen mounts and not when the module loads. With the
 * shop closed, Cosmetics moves from index 2 to 0, so an index must be looked up in these routes.
 */
const routesDefinition = () =>
  [
    { key: 'All', title: t('all'), Tab: AllTab, needsShop: true },
    { key: 'Shopping', title: t('shopping'), Tab: ShoppingTab, needsShop: true },
    { key: 'Cosmetics', title: t('searchedProduct'), Tab: CosmeticsTab },
    { key: 'Video', title: t('searchText13'), Tab: VideoTab },
  ].filter(({ needsShop }) => !needsShop || isOpenShop());

/** Each tab searches by itself, when it comes to the front. */
export function SearchResult({ keyword }: { keyword: string }) {
  // Runs the definition once, which keeps the indexes valid for as long as the screen lives.
  const [routes] = useState(routesDefinition);
  const [index, handleChangeIndex] = useState(0);
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={handleChangeIndex}
      swipeEnabled={false}
      keyboardDismissMode="none"
      renderTabBar={(bar) => <TabBar {...bar} />}
      renderScene={({ route: { key, Tab }, jumpTo }) => (
        <Tab keyword={keyword} isFocusedTab={index === getTabIndex(routes, key)} onChangeTab={jumpTo} />
      )}
    />
  );
}
