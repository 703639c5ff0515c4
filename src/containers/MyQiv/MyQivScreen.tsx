/*
 * Shows the user's own page as two tabs, beauty and shopping, under a header with shortcuts. The
 * tab index is the one piece of state: it drives the tab view, the InFront flag given to each
 * scene and the event that is logged.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { HeaderBar, HeaderIcon } from '@/components/Header';
import type { ScreenProps } from '@/components/screens';
import { TabView } from '@/components/TabView';
import { TabBar } from '@/components/TabView/TabBar';
import { useIsShown } from '@/store/hooks/useIsShown';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MyBeauty } from './beauty/MyBeauty';
import { InFront } from './parts';
import { MyShopping } from './shopping/MyShopping';

/**
 * The order fixes the tab numbers, and the keys double as text keys for the titles. The first-tab
 * test in the logging and the tab param both rely on it.
 */
const pages = ['myBeauty', 'myShopping'];

const Shortcuts = () => (
  <View style={styles.shortcuts}>
    <HeaderIcon
      source={images.shop_cart}
      label={t('myQiv/cart')}
      onPress={() => navigation.navigate('Cart', { logType: 'top_navigation' })}
    />
    <HeaderIcon
      source={images.ic_24_alarm}
      label={t('header/notifications')}
      onPress={() => navigation.navigate('Notification')}
    />
    <HeaderIcon
      source={images.ic_24_menu}
      label={t('myQiv/settings')}
      onPress={() => navigation.navigate('ProfileSetting')}
    />
  </View>
);

export default function MyQivScreen({ route: { params } }: ScreenProps<'MyQiv'>) {
  // Number() accepts both 1 and '1'; a missing or other value opens the first tab. The param is
  // read only on mount, so a later change to it doesn't switch the tab.
  const [index, setIndex] = useState(Number(params?.tab) === 1 ? 1 : 0);
  const isFocused = useIsShown();

  // Runs on a tab change and on every return to the screen, so coming back logs the open tab
  // again. While the screen is hidden nothing is logged.
  useEffect(() => {
    if (!isFocused) return;
    if (index === 0) logEvent('Myqiv_show_main');
    else logEvent('Myshopping_show_main', { from: getCurrentRouteName().prevRouteName });
  }, [index, isFocused]);

  // Each scene compares its key with the current page: with index 1 only 'myShopping' is in front.
  return (
    <View style={layout.safeArea}>
      <HeaderBar containerStyle={styles.header} rightComponent={<Shortcuts />} />
      <TabView
        navigationState={{ index, routes: pages.map((key) => ({ key, title: t(key) })) }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => <TabBar {...bar} isWide />}
        renderScene={({ route }) => (
          <InFront value={route.key === pages[index]}>
            {route.key === 'myBeauty' ? <MyBeauty /> : <MyShopping />}
          </InFront>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: unit2x(15) },
  shortcuts: { ...layout.flexRow, columnGap: unit2x(15) },
});
