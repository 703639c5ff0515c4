/*
 * Shows the shop tab: a header, a tab bar and one scene per tab, which is either the shop's home
 * or an exhibition. useStoreHome supplies the tabs, the content for the home scene and, when the
 * shop is closed, a picture that replaces everything. The chosen index is kept here and drives
 * both the bar and the scenes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CartButton, MainTextTitleHeader, NotificationButton, SearchButton } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { TabView } from '@/components/TabView';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { ShownWhile } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { color } from '@/theme';
import { ShopEventEntry } from '../exhibition/ShopEventEntry';
import { StoreHomeList } from '../home/StoreHomeList';
import { StoreHomeLoader } from './StoreHomeLoader';
import { StoreTabBar } from './tabBars';
import { useStoreHome } from './useStoreHome';

const buttons = [
  <SearchButton key="search" />,
  <CartButton key="cart" />,
  <NotificationButton key="notifications" />,
];

export default function StoreTabScreen() {
  // The rest goes to the home scene unopened.
  const { tabs, closedImage, ...home } = useStoreHome();
  const [chosen, setChosen] = useState(0);
  // A reload may bring fewer tabs.
  const index = chosen < tabs.length ? chosen : 0;

  // Only presses on the bar come through here and are logged. TabView's own index changes set the
  // state directly.
  const select = useDebouncedPress((next: number) => {
    const route = tabs[next];
    // Only an exhibition adds a promotion id, because its key is the event number as text. The
    // scene turns the same key back into a number.
    if (route)
      logEvent('Shop_click_tab', {
        tab_name: route.title,
        ...(route.type === 'exhibition' && { promotion_id: route.key }),
      });
    setChosen(next);
  });

  // Returns only after all hooks have run, so their order holds when the shop closes or opens.
  if (closedImage)
    return (
      <CachedImage
        role="img"
        aria-label={t('store/closed')}
        source={{ uri: closedImage }}
        style={styles.closed}
      />
    );

  // No tabs means that nothing has arrived yet. The skeleton shows, and the whole page, header
  // included, ignores touches.
  return (
    <View style={[styles.page, tabs.length === 0 && styles.inert]}>
      <MainTextTitleHeader title={t('shopping')} buttons={buttons} />
      {tabs.length === 0 ? (
        <StoreHomeLoader />
      ) : (
        <TabView
          lazy
          swipeEnabled={false}
          animationEnabled={false}
          navigationState={{ index, routes: tabs }}
          onIndexChange={setChosen}
          renderTabBar={({ position }) => (
            <StoreTabBar
              names={tabs.map(({ title }) => title)}
              selectedIndex={index}
              position={position}
              onSelect={select}
            />
          )}
          renderScene={({ route }) => (
            <ShownWhile isShown={route.key === tabs[index]?.key}>
              {route.type === 'home' ? (
                <StoreHomeList {...home} />
              ) : (
                <ShopEventEntry shopEventNo={Number(route.key)} />
              )}
            </ShownWhile>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  inert: { pointerEvents: 'none' },
  closed: { flex: 1, backgroundColor: color.black1 },
});
