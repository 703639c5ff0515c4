import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { BottomSpinner } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { SCROLL_OFFSET, TopButton, useTopButton } from '@/components/Scroll';
import { BrandProduct } from '@/entities/cosmetic/BrandProduct';
import { EmptySearchedCosmetic } from '@/entities/cosmetic/EmptySearchedCosmetic';
import { useCosmeticMatchingCate } from '@/entities/cosmetic/matchingCategories';
import type { MatchingListItem } from '@/entities/cosmetic/matchingItem';
import { t } from '@/store/texts';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { CategoryChips } from '../CategoryChips';
import { RecentKeywordsForCosmetic, SearchField } from './parts';
import { useMatchingSearch } from './useMatchingSearch';
import { useRecentKeywords } from './useRecentKeywords';

const ALL = '전체';

/** Finds a cosmetic to match by its name or brand. */
export default function MatchingSearch({ route }: ScreenProps<'MatchingSearch'>) {
  const { keyword = '', categoryName = ALL } = route.params ?? {};
  return (
    <Page title={t('search/cosmetic')} showHeaderBottom={false}>
      <Search key={`${keyword}_${categoryName}`} firstKeyword={keyword} firstCategory={categoryName} />
    </Page>
  );
}

function Search({ firstKeyword, firstCategory }: { firstKeyword: string; firstCategory: string }) {
  const { cosmeticMatchingTabList: categories } = useCosmeticMatchingCate();
  const chips = useMemo(
    () => [{ name: ALL }, ...categories].map(({ name }) => ({ name, value: name })),
    [categories],
  );
  const recent = useRecentKeywords();
  const [text, setText] = useState(firstKeyword);
  const [current, setCurrent] = useState({ keyword: firstKeyword });
  const [chosen, setChosen] = useState(firstCategory);
  const category = categories.some(({ name }) => name === chosen) ? chosen : ALL;
  const question = useMemo(
    () => ({ ...current, filters: category === ALL ? categories.map(({ name }) => name) : [category] }),
    [current, category, categories],
  );
  const found = useMatchingSearch(question);

  function search(keyword: string, type: 'typing' | 'recent_keyword') {
    logEvent('search', { keyword, place: 'cosmeticsmatching', type });
    recent.save(keyword);
    setText(keyword);
    setCurrent({ keyword });
  }
  function handleSubmitEditing() {
    if (text.trim() && (text !== current.keyword || found.hasFailed)) search(text, 'typing');
  }
  function selectCategory(name: string) {
    setChosen(name);
    setText(current.keyword);
  }

  function body() {
    if (found.isSearching || found.hasFailed)
      return <Waiting error={found.hasFailed} onRetry={() => setCurrent({ ...current })} />;
    if (found.results?.length) return <Results {...found} results={found.results} keyword={text} />;
    return found.results ? (
      <View style={styles.nothing}>
        <EmptySearchedCosmetic keyword={text} />
      </View>
    ) : (
      <RecentKeywordsForCosmetic
        keywords={recent.keywords}
        search={(keyword) => search(keyword, 'recent_keyword')}
        onDeleteAll={recent.deleteAll}
      />
    );
  }

  return (
    <>
      <SearchField text={text} onChange={setText} onSubmit={handleSubmitEditing} />
      {found.results && (
        <CategoryChips
          tabs={chips}
          selectedCategory={category}
          onSelectCategory={selectCategory}
          centreAfter={700}
        />
      )}
      {body()}
    </>
  );
}

interface ResultsProps {
  results: MatchingListItem[];
  keyword: string;
  isAtEnd: boolean;
  isMorePageLoading: boolean;
  loadMore: () => void;
}

function Results({ results, keyword, isAtEnd, isMorePageLoading, loadMore }: ResultsProps) {
  const top = useTopButton<MatchingListItem>(SCROLL_OFFSET);
  return (
    <>
      <RecyclingList
        {...top.list}
        data={results}
        numColumns={2}
        keyExtractor={({ shopId, goodsNo }) => `${shopId}_${goodsNo}`}
        renderItem={({ item }) => <BrandProduct product={item} type="search" />}
        contentContainerStyle={styles.grid}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        ListFooterComponent={
          <View style={styles.footer}>
            {isMorePageLoading ? <BottomSpinner /> : isAtEnd && <EmptySearchedCosmetic keyword={keyword} />}
          </View>
        }
      />
      {top.button.isVisibleButton && (
        <Animated.View entering={ZoomIn.duration(100)} exiting={ZoomOut.duration(100)} style={styles.toTop}>
          <TopButton withMargin={false} onScrollToTop={top.button.onScrollToTop} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { marginTop: unit2x(80) },
  // The cards bring the margin at their right along.
  grid: { paddingLeft: unit2x(15), paddingRight: unit2x(1) },
  footer: { marginRight: unit2x(14) },
  toTop: {
    position: 'absolute',
    right: unit2x(15),
    bottom: unit2x(15) + getBottomSpaceForIPhoneX(unit2x(28)),
  },
});
