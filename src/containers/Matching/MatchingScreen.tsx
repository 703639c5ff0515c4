/*
 * Lays out the matching tab as one list: the header, the collection and then the cards, whose
 * choice depends on whether the member has a personal colour and a skin type. While the codes
 * behind those results are still loading, a spinner takes the place of the cards. What the list
 * reports as visible tells the header and some cards that they are in view, and the scroll offset
 * sets the status bar. A `scrollTo` param brings a certain card up once the cards are there.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View, type StatusBarProps } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import type { FlashListRef } from '@/components/RecyclingList';
import { RefreshControl } from '@/components/RefreshControl';
import type { ScreenProps } from '@/components/screens';
import { ChildrenList } from '@/components/Scroll/ChildrenList';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useKeptSkinType, useSkinType } from '@/entities/skinType/useSkinType';
import { useLinking } from '@/shared/links';
import { loadCommonCodes } from '@/shared/startUpData';
import { useTabPress } from '@/store/buses/tabs';
import { useAppSelector } from '@/store/hooks/state';
import { useAfter } from '@/store/hooks/timing';
import { useAreCodesLoaded } from '@/store/hooks/useCodeRows';
import { useIsShown } from '@/store/hooks/useIsShown';
import { useNewDay } from '@/store/hooks/useNewDay';
import { dispatchStore } from '@/store/rootStore';
import { isIOS } from '@/store/utils/platform';
import { bg, color, getStatusBarHeight, unit2x } from '@/theme';
import { Card } from './cards/Card';
import { Collection } from './collection/Collection';
import { Header } from './shortcuts/Header';
import { getViewStructure, type CardNumber } from './structure';

/**
 * A row counts as in view once half of it has been visible for 300 ms, so rows that merely fly
 * past don't.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 50, minimumViewTime: 300 };
/**
 * Only these names can get into `inView`; a card with another number gets `inViewPort` false even
 * while it is on screen. They are compared with the end of a key, so a prefix before it does no
 * harm, and `card@11` isn't taken for `card@1`.
 */
const watched = ['header', 'card@1', 'card@7'];
/** The header and the collection. */
const BEFORE_CARDS = 2;

/** No card takes over the place of another, so each keeps its state while it is out of sight. */
const typeOf = (_: ReactNode, index: number) => index;

/** A tab in the background leaves the status bar to the screen in front. */
function BugfixedStatusBar({ barStyle, backgroundColor, ...props }: StatusBarProps) {
  // oxlint-disable-next-line phone/own-status-bar -- it gives way by itself
  return <StatusBar {...props} {...(useIsFocused() && { barStyle, backgroundColor })} />;
}

/** Until the codes name a member's results, the cards would be those of somebody who has none. */
function useAwaitsResults() {
  // A missing value turns into NaN, which isn't greater than 0, and so counts as no result.
  const hasColor = useAppSelector(({ auth }) => Number(auth.personalColor) > 0);
  const hasSkinType = useKeptSkinType() !== undefined;
  // A member with neither result has nothing to wait for and gets the cards at once, even before
  // the codes are loaded.
  return !useAreCodesLoaded() && (hasColor || hasSkinType);
}

export default function MatchingScreen({ route }: ScreenProps<'Matching'>) {
  const navigation = useNavigation();
  const startLinking = useLinking();
  const isFocused = useIsShown();
  const [personalColor, skinType] = [usePersonalColor(), useSkinType()];
  const { shortcutList, collectionList, cardList } = getViewStructure(!!personalColor, !!skinType);
  const awaitsResults = useAwaitsResults();

  const list = useRef<FlashListRef<ReactNode>>(null);
  // A ref, because the height is only compared while scrolling and needn't cause a draw. A layout
  // that reports 0 keeps the last height; otherwise the bar would count as scrolled from the first
  // pixel.
  const headerHeight = useRef(0);
  const [scrolled, setScrolled] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  // The header counts as in view from the start, before the list has reported anything.
  const [inView, setInView] = useState(['header']);
  // Made once and kept in state, so that the list gets the same function at every draw. It can be,
  // since it uses nothing but `watched` and the setter.
  const [onViewable] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { key?: string }[] }) =>
        setInView(watched.filter((name) => viewableItems.some(({ key }) => key?.endsWith(name)))),
  );

  useEffect(() => {
    void loadCommonCodes(dispatchStore);
    startLinking();
  }, [startLinking]);

  // A list that isn't mounted or refuses the index is passed over, as a missed scroll is no reason
  // for an error.
  const scrollTo = (index: number) =>
    void list.current?.scrollToIndex({ index, animated: true }).catch(() => {});
  useTabPress('Matching', () => scrollTo(0));
  // The cards are handed `refreshing` but no way to report that they are done, so its end is a
  // matter of time.
  useAfter(1200, () => setRefreshing(false), refreshing);
  useNewDay(() => setRefreshing(true));

  // The cards above need a moment to take their room.
  const scrollSoon = useEffectEvent((index: number) => setTimeout(() => scrollTo(index), 1000));
  const wanted = route.params?.scrollTo;
  useEffect(() => {
    // Until the tab is shown and the cards stand in the list, the param is left alone; the effect
    // runs again when one of these changes.
    if (!isFocused || awaitsResults || wanted === undefined) return;
    // With cards 1 and 7 in the list, a wanted 7 is at place 1 and thus in row 3, after the header
    // and the collection. A card that isn't in the list gives -1 and no scroll, but the param is
    // still used up.
    const place = cardList.indexOf(Number(wanted) as CardNumber);
    if (place >= 0) scrollSoon(place + BEFORE_CARDS);
    // Cleared so that coming back to the tab doesn't scroll again and the same card can be asked
    // for anew. The run that this causes stops at the undefined `wanted`, and as the effect has no
    // cleanup, the scroll already set for a second later still happens.
    navigation.setParams({ scrollTo: undefined });
  }, [awaitsResults, cardList, isFocused, navigation, wanted]);

  return (
    <View style={styles.page}>
      <BugfixedStatusBar
        barStyle={scrolled ? 'dark-content' : 'light-content'}
        backgroundColor={scrolled ? undefined : color.black3}
      />
      {isIOS() && <View style={styles.pullCover} />}
      <ChildrenList
        contentContainerStyle={bg.white}
        ref={list}
        getItemType={typeOf}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewable}
        scrollEventThrottle={25}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > headerHeight.current)}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={() => setRefreshing(true)}
            progressViewOffset={getStatusBarHeight()}
          />
        }
      >
        <View
          key="header"
          onLayout={({ nativeEvent }) =>
            (headerHeight.current = nativeEvent.layout.height || headerHeight.current)
          }
        >
          <Header
            data={shortcutList}
            hasNoResult={!awaitsResults && !personalColor && !skinType}
            inViewPort={isFocused && inView.includes('header')}
          />
        </View>
        <Collection key="collection" kinds={collectionList} />
        {awaitsResults && (
          <View key="waiting" style={styles.waiting}>
            <LoadingSpinner />
          </View>
        )}
        {!awaitsResults &&
          cardList.map((number) => (
            <Card
              key={`card@${number}`}
              number={number}
              inViewPort={inView.includes(`card@${number}`)}
              refreshing={refreshing}
            />
          ))}
      </ChildrenList>
    </View>
  );
}

/**
 * `pullCover` is drawn before the list and so lies behind it; the white background of the content
 * hides it until a pull moves that down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  waiting: { paddingVertical: unit2x(120) },
  // What a pull uncovers above the header.
  pullCover: { position: 'absolute', width: '100%', height: '50%', backgroundColor: color.black3 },
});
