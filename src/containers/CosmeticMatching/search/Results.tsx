/*
 * Shows the cosmetics found in a grid of two columns that loads further pages as it is scrolled.
 * One hook supplies both the list's scrolling props and the state of the button that leads back to
 * the top, so the two must come from the same call.
 */
import { StyleSheet } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { RecyclingList } from '@/components/RecyclingList';
import { SCROLL_OFFSET, TopButton, useTopButton } from '@/components/Scroll';
import { BrandProduct } from '@/entities/cosmetic/BrandProduct';
import { EmptySearchedCosmetic } from '@/entities/cosmetic/EmptySearchedCosmetic';
import type { MatchingListItem } from '@/entities/cosmetic/matchingItem';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';

interface ResultsProps {
  pages: PagedResult<MatchingListItem>;
  /**
   * Used only by the footer, which appears once the last page has been reached.
   */
  keyword: string;
}

export function Results({ pages, keyword }: ResultsProps) {
  // `top.list` is spread into the list first, so a prop written after it wins if both set the same
  // one.
  const top = useTopButton<MatchingListItem>(SCROLL_OFFSET);
  return (
    <>
      <RecyclingList
        {...top.list}
        pages={pages}
        data={pages.data}
        numColumns={2}
        keyExtractor={({ shopId, goodsNo }) => `${shopId}_${goodsNo}`}
        renderItem={({ item }) => <BrandProduct product={item} type="search" />}
        contentContainerStyle={styles.grid}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.2}
        ListFooterComponent={pages.isEnded ? <EmptySearchedCosmetic keyword={keyword} /> : null}
        ListFooterComponentStyle={styles.footer}
      />
      {top.button.isVisibleButton && (
        <Animated.View entering={ZoomIn.duration(100)} exiting={ZoomOut.duration(100)} style={styles.toTop}>
          <TopButton withMargin={false} onScrollToTop={top.button.onScrollToTop} />
        </Animated.View>
      )}
    </>
  );
}

/**
 * The footer lacks the cards' right margin and adds 14 itself: with the grid's 1 that makes 15,
 * the same as at the left.
 */
const styles = StyleSheet.create({
  // The cards bring the margin at their right along.
  grid: { paddingLeft: unit2x(15), paddingRight: unit2x(1) },
  footer: { marginRight: unit2x(14) },
  toTop: {
    position: 'absolute',
    right: unit2x(15),
    bottom: unit2x(15) + getBottomSpaceForIPhoneX(unit2x(28)),
  },
});
