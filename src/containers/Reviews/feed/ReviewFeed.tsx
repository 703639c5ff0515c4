/*
 * Shows the review feed: a row of category tabs above a two-part cell list that loads page by
 * page. The chosen category lives in ReviewFeed and its filter codes go to useReviewFeed, so a new
 * choice leads to a new read. The tab row holds no choice of its own; it reports taps upwards and
 * only looks after its own scroll position. The list's scroll offset decides whether the button to
 * the top shows.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { MasonryList } from '@/components/MasonryList';
import { Page } from '@/components/Page';
import { useRedDot } from '@/components/RedDot/useRedDot';
import { SCROLL_OFFSET, TopButton } from '@/components/Scroll';
import { initCategoryTab, REVIEW_FEED_TAB } from '@/entities/review/feedTabs';
import { useReviewChanges } from '@/entities/review/useReviewChanges';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { ReviewFeedItem } from './ReviewFeedItem';
import { useReviewFeed, type ReviewFeedCell } from './useReviewFeed';

type CategoryTab = ReturnType<typeof initCategoryTab>;

export default function ReviewFeed() {
  const list = useRef<FlashListRef<ReviewFeedCell>>(null);
  // The function itself is passed, so it runs for the first render only.
  const [category, setCategory] = useState(initCategoryTab);
  const [showsTopButton, setShowsTopButton] = useState(false);
  const feed = useReviewFeed(category.apiFilterCode);
  // The two strings name fields of ReviewFeedCell, so they must follow if toCells renames its
  // fields.
  useReviewChanges(feed, 'reviewId', 'reviewText');

  const [, setRedDot] = useRedDot('review', true);
  // Opening the feed is what clears the red dot; no review has to be opened for it.
  useOnMount(() => setRedDot(false));

  // Jumps to the top without animation, so that the new category doesn't begin in the middle of
  // the old scroll position. A tap on the current tab takes the same path: it also scrolls up and
  // is logged.
  function chooseCategory(tab: CategoryTab) {
    setCategory(tab);
    list.current?.scrollToOffset({ offset: 0, animated: false });
    logEvent('Feed_click_filter', { tab: 'review', filter_type: 'filter', filter_name: tab.tabName });
  }

  return (
    <Page title={t('review')} showHeaderBottom={false}>
      <View style={styles.body}>
        <ReviewFeedTab currentReviewCategory={category} onClickCategoryTab={chooseCategory} />
        <MasonryList
          ref={list}
          pages={feed}
          data={feed.data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <ReviewFeedItem {...item} />}
          contentContainerStyle={styles.list}
          ListEmptyComponent={<Text style={styles.empty}>{t('review/empty')}</Text>}
          onPull={feed.reload}
          onScroll={({ nativeEvent }) => setShowsTopButton(nativeEvent.contentOffset.y > SCROLL_OFFSET)}
        />
        {showsTopButton && (
          <TopButton onScrollToTop={(offset) => list.current?.scrollToOffset({ offset, animated: true })} />
        )}
      </View>
    </Page>
  );
}

interface ReviewFeedTabProps {
  currentReviewCategory: CategoryTab;
  onClickCategoryTab: (tab: CategoryTab) => void;
}

function ReviewFeedTab({ currentReviewCategory, onClickCategoryTab }: ReviewFeedTabProps) {
  const row = useRef<ScrollView>(null);
  // The left edge of each tab by its tabIndex, filled in as the tabs are laid out. It is a ref
  // because only the tap handler reads it, so a measurement needs no new render.
  const lefts = useRef<number[]>([]);
  return (
    <ScrollView
      ref={row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {REVIEW_FEED_TAB().map((tab) => {
        // Compared by tabIndex and not by object, since REVIEW_FEED_TAB is called again on each
        // render.
        const isCurrent = tab.tabIndex === currentReviewCategory.tabIndex;
        return (
          <Pressable
            key={tab.tabIndex}
            role="tab"
            aria-selected={isCurrent}
            style={[styles.tab, isCurrent && styles.current]}
            onLayout={({ nativeEvent }) => (lefts.current[tab.tabIndex] = nativeEvent.layout.x)}
            onPress={() => {
              onClickCategoryTab(tab);
              // Brings the tapped tab to the left edge, less the row's own padding of 15 units.
              // The first tab lies at 15, so it scrolls to 0; a tab at 200 scrolls to 185.
              row.current?.scrollTo({ x: (lefts.current[tab.tabIndex] ?? 0) - unit2x(15) });
            }}
          >
            <Text style={isCurrent ? [font.baseB28, c.white] : [font.baseR28, c.gray_800]}>
              {tab.tabName}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * A horizontal ScrollView grows and shrinks by default, so the row turns both off to keep its
 * fixed height beside the list.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: color.gray_50 },
  list: { paddingTop: unit2x(20), paddingBottom: unit2x(34) },
  empty: { ...font.baseR28, marginTop: unit2x(120), color: color.gray_400, textAlign: 'center' },
  row: { height: unit2x(58), flexGrow: 0, flexShrink: 0, backgroundColor: color.white },
  tabs: { alignItems: 'center', gap: unit2x(10), paddingHorizontal: unit2x(15) },
  tab: {
    height: unit2x(34),
    paddingHorizontal: unit2x(12),
    justifyContent: 'center',
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  current: { borderColor: color.gray_800, backgroundColor: color.gray_800 },
});
