import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { SmallBanner } from '@/components/Banners/SmallBanner';
import { Blank } from '@/components/Layout';
import { tabNames, TabRow, type TabName } from '@/components/TabBar';
import { StoreReview } from '@/entities/storeReview/StoreReview';
import { showStoreReview } from '@/store/actions';
import { navigationContext, tabEntering, tabPress } from '@/store/buses/tabs';
import { STORE_REVIEW_THRESHOLD } from '@/store/constants/app';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { bottomSpace } from '@/theme';

export function NavigatorTabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  // The tabs need the first code list to draw what is behind them.
  const ready = useAppSelector((root) => Object.keys(root.commonCode).length > 0);

  if (!state) {
    logError('initial_TabNavigation_state_Error', 'no navigation state');
    return null;
  }
  const focusedName = state.routes[state.index]?.name;
  const position = tabNames.findIndex((name) => name === focusedName);
  navigationContext.setCurrentTabIndex(position);

  function press(name: TabName) {
    const route = state.routes.find((candidate) => candidate.name === name);
    if (!route) return;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (name !== focusedName && !event.defaultPrevented)
      navigation.navigate(name, undefined, { merge: true });

    if ((getRootStoreState()?.options.likeCosmetics ?? 0) >= STORE_REVIEW_THRESHOLD) {
      dispatchStore(showStoreReview());
      return;
    }
    if (name === focusedName) tabPress.refresh(name);
    else tabEntering.refresh(name);
  }

  function longPress(name: TabName) {
    const target = state.routes.find((route) => route.name === name)?.key;
    if (target) navigation.emit({ type: 'tabLongPress', target });
  }

  return (
    <View>
      <TabRow focused={tabNames[position]} disabled={!ready} onPress={press} onLongPress={longPress} />
      <Blank size={bottomSpace} />
      <StoreReview />
      <SmallBanner />
    </View>
  );
}
