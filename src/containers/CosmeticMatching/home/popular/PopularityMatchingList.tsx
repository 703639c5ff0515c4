/*
 * Loads the popular rankings, puts the sponsors into them and shows one category in a carousel
 * with a page for each tab. The parent owns the selected tab: a pressed tab comes in as
 * selectedTabIndex and turns the carousel, while a swipe goes out through handleTabSelection.
 * isTurning tells the two apart when a page comes to rest.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { Carousel, type CarouselRef } from '@/components/Carousel';
import { RetryButton } from '@/components/Loading';
import { BrandProduct } from '@/entities/cosmetic/BrandProduct';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import type { MatchingListItem } from '@/entities/cosmetic/matchingItem';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { Button } from '../../parts';
import { addAdCosmetic, loadMatchingRank } from './popular';
import type { PopularityTabs } from './PopularityMatchingHeader';

/** A card and its margin. */
const ROW_HEIGHT = unit2x(302);

/**
 * Merging is kept apart from loading, so a new `ad` list is merged into the ranking already there.
 * Only the ranking for all people takes sponsors. Before the ranking is there `maps` is empty.
 */
function useLoadedPopularityMatching(skinType: number | undefined, ad: readonly MatchingListItem[]) {
  const { data: drawn, hasFailed, retry } = useLoad(() => loadMatchingRank(skinType));
  const maps = useMemo(() => (drawn ? [addAdCosmetic(drawn.all, ad), drawn.user] : []), [drawn, ad]);
  return { maps, hasFailed, retry };
}

/** Also when nobody can tell: the history itself says that there is none. */
const mayHaveHistory = async () => (await graphqlApi.listGoodsMatchHistory(0, 0, 1))?.length !== 0;

interface ListProps extends PopularityTabs {
  /**
   * The key into both rankings; a category that one of them lacks gives an empty page.
   */
  selectedCategory: number;
  ad: readonly MatchingListItem[];
}

/** Popular cosmetics of one category, on a page for each tab; then the way to one's own past matchings. */
export function PopularityMatchingList({
  skinType,
  selectedTabIndex,
  selectedCategory,
  handleTabSelection,
  horizontalScrollOffset,
  ad,
}: ListProps) {
  const { maps, hasFailed, retry } = useLoadedPopularityMatching(skinType, ad);
  // In the order of the tabs: everybody first, then the skin type, which is cut off where there is
  // none.
  const pages = maps.slice(0, skinType === undefined ? 1 : 2).map((map) => map[selectedCategory] ?? []);
  const pager = useRef<CarouselRef>(null);
  // A page that a tab asked for may come to rest after the other tab was pressed: that is no swipe.
  const isTurning = useRef(false);
  // The flag is set only when the carousel has to move. Set without a move, it would stay up and
  // the next swipe would pass for a turn.
  const turnTo = useCallback((index: number) => {
    if (!pager.current || pager.current.getCurrentIndex() === index) return;
    isTurning.current = true;
    pager.current.scrollTo({ index, animated: true });
  }, []);
  useEffect(() => turnTo(selectedTabIndex), [turnTo, selectedTabIndex]);
  // Say tab 1 is pressed, then tab 0 before the page rests. It comes to rest on 1 with the flag
  // up, so it is turned back to 0 and 1 is not reported.
  function settle(index: number) {
    // Read and cleared first, because turnTo may raise the flag again.
    const wasTurning = isTurning.current;
    isTurning.current = false;
    if (wasTurning) turnTo(selectedTabIndex);
    else handleTabSelection(index);
  }

  const { data: hasHistory } = useLoad(mayHaveHistory);
  const openHistory = useDebouncedPress(() => navigation.push('MatchedCosmeticHistory'));

  // The pages share the height of the longer one: 7 and 4 products need four rows of two. The
  // minimum of 1 keeps one row of room while there are no products.
  return (
    <View style={styles.section}>
      {hasFailed && (
        <View style={styles.missing}>
          <RetryButton onPress={retry} />
        </View>
      )}
      <Carousel
        ref={pager}
        data={pages}
        width={unit2x(360)}
        height={Math.ceil(Math.max(1, ...pages.map(({ length }) => length)) / 2) * ROW_HEIGHT}
        defaultIndex={selectedTabIndex}
        progress={horizontalScrollOffset}
        onSnapToItem={settle}
        renderItem={({ item: products }) => (
          <View style={styles.page}>
            {products.map((product, index) => (
              <BrandProduct
                key={keyOfCosmetic(product)}
                product={product}
                type="popular"
                logParams={{ place: 'CosmeticMatching', index }}
              />
            ))}
          </View>
        )}
      />
      {hasHistory && (
        <Button title={t('cosmeticMatching/current')} onPress={openHistory} style={styles.history} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: unit2x(44) },
  missing: { alignItems: 'center', paddingVertical: unit2x(80) },
  page: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: unit2x(15) },
  history: { marginTop: unit2x(30), marginHorizontal: unit2x(15) },
});
