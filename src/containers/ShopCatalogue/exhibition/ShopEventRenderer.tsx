/*
 * Shows an exhibition's rows in one list with the tab row pinned, or a page for gone, failed or
 * loading. Each row but the notice reports its height; the heights become spans, and on scrolling
 * the span under the reading line decides which tab is marked. Heights and spans live in refs and
 * the mark is set through the tabs' handle, so neither measuring nor scrolling sets state here.
 * Row positions count over the whole of eventOrders, though the list's data starts after the rows
 * above it.
 */
import { useRef, type RefObject } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import Animated from 'react-native-reanimated';
import { Blank } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { Gone } from '@/components/Page';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { memo } from '@/platform/memo';
import { bg, getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { LoadFailed } from '../LoadFailed';
import { TAB_ROW, type ShopEventDetail, type ShopEventRow } from './model';
import { ShopEventRenderItems } from './rows';
import { ShopEventTabs, type ShopEventTabsHandle } from './ShopEventTabs';
import { currentTabIndexToScroll, makeViewMinMaxHeight, type Span } from './spans';

interface ShopEventRendererProps {
  ref: RefObject<FlashListRef<ShopEventRow> | null>;
  shopEventDetail: ShopEventDetail | null;
  error: boolean;
  /** It has ended or never was: trying again would not help. */
  isGone: boolean;
  onRetry?: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** How far below the top a person reads. */
const READING_LINE = unit2x(200);
/** Until the tabs, which may take several lines, are measured. */
const ROOM_FOR_TABS = unit2x(80);

const fadeIn = { animationName: { from: { opacity: 0 } }, animationDuration: 300 } as const;

export const ShopEventRenderer = memo(function ShopEventRenderer({
  ref,
  shopEventDetail: event,
  error,
  isGone,
  onRetry,
  onScroll,
}: ShopEventRendererProps) {
  const tabs = useRef<ShopEventTabsHandle>(null);
  const heights = useRef<number[]>([]);
  const sectionViewMaxHeights = useRef<Span[]>([]);

  // Asked before error, because getShopEventDetail sets both flags for an exhibition that is not
  // found, and the offer to retry would win otherwise.
  if (isGone) return <Gone />;
  if (error) return <LoadFailed onRetry={onRetry} />;
  if (!event) return <LoadingSpinner customStyle={layout.flex} />;

  // What sticks stands above the list's rows, with all that comes before it.
  const tabRow = event.eventOrders.findIndex(({ title }) => title === TAB_ROW);
  // Without tabs, -1 + 1 is 0 and falls back to 1, so the first row alone stands above. With the
  // tabs at position 1, two rows do.
  const aboveCount = tabRow + 1 || 1;
  // A tab's index is also its section's index in the list's data, which begins right after the tab
  // row. The offset leaves room for the pinned tabs, which would otherwise cover the head of the
  // section.
  const showSection = (index: number) =>
    void ref.current?.scrollToIndex({
      index,
      viewOffset: -(heights.current[tabRow] ?? ROOM_FOR_TABS),
      animated: true,
    });

  // A row measured before an earlier one leaves a hole, and then there are no spans at all: no tab
  // is marked until the hole is filled.
  function onRegisterSectionHeight(sectionIdx: number, height: number) {
    heights.current[sectionIdx] = height;
    sectionViewMaxHeights.current = makeViewMinMaxHeight(heights.current);
  }

  const drawRow = ({ title, data }: ShopEventRow, position: number) => (
    <View
      key={position}
      onLayout={({
        nativeEvent: {
          layout: { width, height },
        },
      }) => {
        // No tab stands for the notice, and a hidden page measures 0.
        if (title !== '' && width > 0) onRegisterSectionHeight(position, height);
      }}
    >
      {title === TAB_ROW ? (
        <ShopEventTabs ref={tabs} sectionTabs={event.eventTabs} onClickTab={showSection} />
      ) : (
        <ShopEventRenderItems item={data[0]} event={event} />
      )}
    </View>
  );

  return (
    <Animated.View style={[layout.flex, fadeIn]}>
      <RecyclingList
        ref={ref}
        above={event.eventOrders.slice(0, aboveCount).map(drawRow)}
        pinned={tabRow < 0 ? [] : [tabRow]}
        data={event.eventOrders.slice(aboveCount)}
        renderItem={({ item, index }) => drawRow(item, index + aboveCount)}
        ListFooterComponent={
          <Blank
            size={getBottomSpaceForIPhoneX()}
            customStyle={event.eventNotice.length > 0 && bg.gray_800}
          />
        }
        showsVerticalScrollIndicator={false}
        onScroll={(scroll) => {
          // The caller's handler has to be passed on, since the list takes a single onScroll and
          // the top button depends on it.
          onScroll(scroll);
          tabs.current?.setSectionTab(
            currentTabIndexToScroll(
              scroll.nativeEvent.contentOffset.y + READING_LINE,
              sectionViewMaxHeights.current,
              tabRow,
            ),
          );
        }}
      />
    </Animated.View>
  );
});
