/*
 * Runs the search for cosmetics, from the typed or recent keyword to the results. The text in the
 * field and the keyword searched for are kept apart; the latter and the chosen category form the
 * question that `useMatchingSearch` answers. What stands below the field follows from that answer:
 * a wait or an error, results, a notice that nothing was found, or the recent keywords.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { EmptySearchedCosmetic } from '@/entities/cosmetic/EmptySearchedCosmetic';
import { useCosmeticMatchingCate } from '@/entities/cosmetic/matchingCategories';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { FilterButtonInCosmeticMatching } from '../FilterButtonInCosmeticMatching';
import { RecentKeywordsForCosmetic, SearchField } from './parts';
import { Results } from './Results';
import { useMatchingSearch } from './useMatchingSearch';
import { useRecentKeywords } from './useRecentKeywords';

/**
 * Both the label of the first chip and the value that stands for no restriction.
 */
const ALL = '전체';

/**
 * No restriction is expressed by naming all categories: with A and B known, `ALL` gives [A, B],
 * while choosing B gives [B].
 */
const getFilters = (category: string, filterNameList: string[]) =>
  category === ALL ? filterNameList : [category];

/** Finds a cosmetic to match by its name or brand. */
export default function MatchingSearch({ route }: ScreenProps<'MatchingSearch'>) {
  const { keyword = '', categoryName = ALL } = route.params ?? {};
  // The key changes with the params, so opening the screen with others mounts a new `Search`. Its
  // states read their first values only when mounted and would otherwise keep the old ones.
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
  // Wrapped in an object so that each search makes a new one. That renews `question` even when the
  // same keyword is searched again after a failure.
  const [current, setCurrent] = useState({ keyword: firstKeyword });
  const [chosen, setChosen] = useState(firstCategory);
  // A name that isn't among the categories counts as `ALL`. Since `chosen` is kept, a category
  // from the params takes effect once the list contains it.
  const category = categories.some(({ name }) => name === chosen) ? chosen : ALL;
  const question = useMemo(
    () => ({
      ...current,
      filters: getFilters(
        category,
        categories.map(({ name }) => name),
      ),
    }),
    [current, category, categories],
  );
  const { pages, hasSearched, isSearching } = useMatchingSearch(question);

  function search(keyword: string, type: 'typing' | 'recent_keyword') {
    logEvent('search', { keyword, place: 'cosmeticsmatching', type });
    recent.save(keyword);
    setText(keyword);
    setCurrent({ keyword });
  }
  const searchRecentKeyword = (keyword: string) => search(keyword, 'recent_keyword');

  function handleSubmitEditing(typed: string) {
    // Blank input is ignored, and so is the keyword already searched for, unless its search
    // failed.
    if (typed.trim() && (typed !== current.keyword || pages.hasFailed)) search(typed, 'typing');
  }
  function selectCategory(name: string) {
    setChosen(name);
    // A filter applies to the last keyword searched, so text typed since then but not submitted is
    // dropped from the field.
    setText(current.keyword);
  }

  // The order matters: waiting and failure come before any data. After that, an empty list means
  // that nothing was found, while no data at all leaves room for the recent keywords.
  function body() {
    if (isSearching || pages.hasFailed) return <Waiting error={!isSearching} onRetry={pages.retry} />;
    if (pages.data?.length) return <Results pages={pages} keyword={text} />;
    return pages.data ? (
      <View style={styles.nothing}>
        <EmptySearchedCosmetic keyword={text} />
      </View>
    ) : (
      <RecentKeywordsForCosmetic
        keywords={recent.keywords}
        search={searchRecentKeyword}
        onDeleteAll={recent.deleteAll}
      />
    );
  }

  return (
    <>
      <SearchField text={text} onChange={setText} onSubmit={handleSubmitEditing} />
      {hasSearched && (
        <FilterButtonInCosmeticMatching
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

const styles = StyleSheet.create({
  nothing: { marginTop: unit2x(80) },
});
