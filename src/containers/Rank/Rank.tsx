/*
 * Draws the selected ranking as one recycling list, with the header, tabs, banners and sort bar as
 * views above its rows. useRankCategory holds the selection, useRankList reads the ranking for it,
 * and toRows makes rows of several kinds from the result. A press on a tab changes the selection,
 * and the list, the scroll hook and the banners follow from that. The loading view and the
 * tutorial take turns on top of it.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdBanners } from '@/components/AdBanners';
import { AnimatedTopButton } from '@/components/Header';
import { RecyclingList } from '@/components/RecyclingList';
import { RANKING } from '@/store/constants/ads';
import { useAppSelector } from '@/store/hooks/state';
import type { RankConditions } from '@/store/storage/rankConditions';
import { color, getStatusBarHeight, unit2x } from '@/theme';
import { MainCategory } from './categories/MainCategory';
import { FirstSubCategory, SecondSubCategory } from './categories/SubCategory';
import { useRankCategory } from './categories/useRankCategory';
import { CATEGORY_RANK_TYPE, HOME_RANK_TYPE, possibleAdCategory } from './constants';
import { Tutorial } from './firstVisit/Tutorial';
import type { HandleRankStorage } from './firstVisit/useRankStorage';
import type { OpenRanking } from './pick/HomeHorizontalList';
import { RankHeader } from './RankHeader';
import { EmptyRanking } from './ranking/EmptyRanking';
import { RankLoading } from './ranking/RankLoading';
import { RankRow } from './ranking/RankRow';
import { toRows, type RankListRow } from './ranking/rows';
import { useRankList } from './ranking/useRankList';
import { SortBar } from './sorts/SortBar';
import { useRankScroll } from './useRankScroll';

interface RankProps {
  /**
   * The remembered flags of this person. They decide the first category, and go to the main tabs
   * and the tutorial together with the function that changes them.
   */
  rankStorage: RankConditions;
  handleRankStorage: HandleRankStorage;
}

/** The places of the views that stick: the kinds of rankings, and the sub-categories where there are any. */
const MAIN = 1;
/**
 * Both numbers are indexes into the views above the rows: header 0, mainCategory 1, separator 2,
 * subCategory 3. A view put in before them moves these places, and the wrong one would stick.
 */
const SUB = 3;

/** How many screens before the list's end the next page is asked for: it should be there when the finger is. */
const AHEAD = 2;

/** The selected ranking, below the tabs that select it. */
export function Rank({ rankStorage, handleRankStorage }: RankProps) {
  const category = useRankCategory(rankStorage);
  const { selectedCategories, tabNames, selectedSubCate, handleSelectedCate, pressCategory } = category;
  const { mainCategory, firstSubCategory, secondSubCategory } = selectedCategories;
  const ranking = useRankList(selectedCategories, category.shoppingCategories);
  const { pages, rankList, isLoading, handleSortType } = ranking;
  const scroll = useRankScroll<RankListRow>(selectedCategories);

  // Reduced to a boolean so that a change from one colour to another doesn't build the rows again.
  const hasPersonalColor = useAppSelector(({ auth }) => Boolean(auth.personalColor));
  // Other renders keep the same array, so the list needn't compare its rows anew.
  const rows = useMemo(
    () => toRows(rankList, mainCategory, hasPersonalColor),
    [rankList, mainCategory, hasPersonalColor],
  );
  // Lets a row lead to another ranking. It uses handleSelectedCate and not pressCategory, so
  // analytics don't count it as a click on a category tab.
  const openRanking: OpenRanking = useCallback(
    (cateId, sort, selection) => {
      // The category comes first, then the sort and selection that belong to it.
      handleSelectedCate(cateId);
      handleSortType(sort, selection);
    },
    [handleSelectedCate, handleSortType],
  );
  // Keeps its identity until the selection or its names change; a new function at each render
  // would make the list draw its visible rows again.
  const renderItem = useCallback(
    ({ item, index }: { item: RankListRow; index: number }) => (
      <RankRow
        row={item}
        index={index}
        selectedCategories={selectedCategories}
        tabNames={tabNames}
        selectedSubCate={selectedSubCate}
        openRanking={openRanking}
      />
    ),
    [selectedCategories, tabNames, selectedSubCate, openRanking],
  );

  // The Pick pins [1], the other rankings [1, 3], so the sub-categories stick only where they are
  // used. getItemType lets a recycled view serve again for a row of the same kind. The separator
  // reports its layout because the sub-categories begin right below it. Banners are filtered by
  // the second sub-category in CATEGORY_RANK_TYPE and by the first elsewhere; their wrapper stays
  // even when it is empty, so the places of the other views hold. Loading unmounts the tutorial
  // and mounts it again afterwards.
  return (
    <View style={styles.screen}>
      <RecyclingList
        ref={scroll.list}
        pages={pages}
        waiting={null}
        data={rows}
        renderItem={renderItem}
        getItemType={({ kind }) => kind}
        onScroll={scroll.handleScroll}
        onEndReachedThreshold={AHEAD}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={<EmptyRanking />}
        pinned={mainCategory === HOME_RANK_TYPE ? [MAIN] : [MAIN, SUB]}
        above={[
          <View key="header" style={styles.header}>
            <RankHeader />
          </View>,
          <View key="mainCategory">
            <MainCategory
              mainCategory={category.categoryTree}
              selectedMainCate={mainCategory}
              handleSelectedCategory={pressCategory}
              rankStorage={rankStorage}
              handleRankStorage={handleRankStorage}
            />
          </View>,
          <View key="separator" style={styles.separator} onLayout={scroll.measureAboveSubCategories} />,
          <View key="subCategory" style={styles.subCategories}>
            <FirstSubCategory
              firstCategories={category.subCategories}
              selectedFirstCate={firstSubCategory}
              handleSelectedCategory={pressCategory}
            />
            <SecondSubCategory
              secondCategories={category.secondCategories}
              selectedSecondCate={secondSubCategory}
              handleSelectedCategory={pressCategory}
            />
          </View>,
          <View key="adBanners" style={styles.ads}>
            {possibleAdCategory.includes(mainCategory) && (
              <AdBanners
                topInset={20}
                location={RANKING}
                filter={mainCategory === CATEGORY_RANK_TYPE ? secondSubCategory : firstSubCategory}
                tabNames={tabNames}
              />
            )}
          </View>,
          <View key="sortBar" style={styles.sortBar}>
            <SortBar
              selectedMainCate={mainCategory}
              selectedSortType={ranking.selectedSortType}
              handleSortType={handleSortType}
            />
          </View>,
        ]}
      />
      <AnimatedTopButton isVisibleButton={scroll.isVisibleButton} onScrollToTop={scroll.scrollToTop} />
      {isLoading ? (
        <RankLoading />
      ) : (
        <Tutorial rankStorage={rankStorage} handleRankStorage={handleRankStorage} />
      )}
    </View>
  );
}

/**
 * The screen's top margin equals that of the waiting view in RankScreen, so the header doesn't
 * jump when this list replaces it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, marginTop: getStatusBarHeight(), backgroundColor: color.white },
  header: { paddingBottom: unit2x(13) },
  separator: { height: unit2x(12), backgroundColor: color.gray_50 },
  subCategories: { backgroundColor: color.white },
  ads: { alignItems: 'center' },
  // What is left of it on the Pick.
  sortBar: { minHeight: unit2x(20) },
});
