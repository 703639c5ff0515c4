/*
 * Shows what was viewed lately in three tabs and logs a show event when the screen gains focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TabView } from '@/components/TabView';
import { TabBar } from '@/components/TabView/TabBar';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { RecentProducts, WatchedCosmetics, WatchedVideo } from './lists';

/**
 * The order matters: params.tab is a place in this array, so 1 opens the products.
 */
const tabs = [
  { key: 'cosmetics', name: 'save/carousel/title/cosmetic', List: WatchedCosmetics },
  { key: 'products', name: 'save/carousel/title/product', List: RecentProducts },
  { key: 'video', name: 'save/carousel/title/video', List: WatchedVideo },
];

export default function Recent({ route: { params } }: ScreenProps<'Recent'>) {
  // A tab out of range, such as 5, finds no entry and falls back to 0; the parameter counts only
  // on mount.
  const [index, setIndex] = useState(params?.tab && tabs[params.tab] ? params.tab : 0);
  const isFocused = useIsFocused();

  // Reads the tab that is open at that moment, without making the effect run again on tab changes.
  const logShown = useEffectEvent(() =>
    logEvent('Save_show_main', { tab_name: tabs[index]?.key, from: getCurrentRouteName().prevRouteName }),
  );
  useEffect(() => {
    if (isFocused) logShown();
  }, [isFocused]);

  return (
    <Page title={t('save/tab/recent')} showHeaderBottom={false}>
      <TabView
        navigationState={{ index, routes: tabs.map((tab) => ({ ...tab, title: t(tab.name) })) }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => <TabBar {...bar} />}
        renderScene={({ route: { List } }) => <List />}
      />
    </Page>
  );
}
