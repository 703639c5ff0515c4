/*
 * Builds the search home as a column of sections that each fetch their own data: recent keywords
 * from the store, categories and popular words through useLoad. Until its data arrives, or when it
 * is empty, a section returns null and takes up no space. A tapped keyword goes to onSearch
 * together with the name of the list it came from, while a tapped category navigates away without
 * a search. Section and Chips give the keyword lists their common look.
 */
import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { searchHome } from '@/api/rest';
import { AdBanners } from '@/components/AdBanners';
import { CachedImage } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { flatTreeByDepth, loadAllCategories } from '@/entities/product/categories';
import { deleteAllRecentSearchKeywords } from '@/store/actions';
import { SEARCH_LOCATION } from '@/store/constants/ads';
import { isOpenShop } from '@/store/constants/contentCodes';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { useCustomNavigation } from '../model/useCustomNavigation';
import { Tap } from '../parts/Tap';
import { loadSearchHistory } from './history';
import { parseSearchMain } from './suggestions';
import type { SearchFrom } from './useSearchField';

/**
 * The first argument of onSearch names the source of the word, so each section passes its own and
 * the chips need to know just the word.
 */
type SearchProps = { onSearch: SearchFrom };

/** What is offered before anything is searched. A section with nothing to show leaves by itself. */
export const SearchMain = ({ onSearch }: SearchProps) => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    contentContainerStyle={styles.home}
  >
    <RecentKeywords onSearch={onSearch} />
    <View style={layout.center}>
      <AdBanners location={SEARCH_LOCATION} height={80} bottomInset={25} />
    </View>
    {isOpenShop() && <SuggestCategories />}
    <SuggestKeywords onSearch={onSearch} />
  </ScrollView>
);

/**
 * The list is read from the store, not from the result of the load, so a keyword saved or deleted
 * elsewhere shows up here at once.
 */
function RecentKeywords({ onSearch }: SearchProps) {
  const keywords = useAppSelector(({ recentKeywords }) => recentKeywords);
  // Runs once per mount, and loadSearchHistory leaves at once when the store already has keywords.
  // The void keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void loadSearchHistory(), []);
  // Has to stay below the hooks, which must run in the same order on every render, also when the
  // list is empty.
  if (keywords.length === 0) return null;
  return (
    <Section
      title={t('searchText/recentSearch')}
      button={
        <Tap hitSlop={layout.largeHitSlop} onPress={() => dispatchStore(deleteAllRecentSearchKeywords())}>
          <Text style={styles.deleteAll}>{t('searchText3')}</Text>
        </Tap>
      }
    >
      <Chips words={keywords} onPress={(word) => onSearch('recent_keyword', word)} />
    </Section>
  );
}

/**
 * Mounted just while isOpenShop() holds, so the categories are not requested from here otherwise.
 */
function SuggestCategories() {
  const open = useCustomNavigation();
  // The data is undefined until the load is done; the empty list in its place makes the section
  // wait unseen instead of failing.
  const categories = flatTreeByDepth(useLoad(loadAllCategories).data ?? [], 2);
  if (categories.length === 0) return null;
  return (
    <Section title={t('search/shoppingTab/empty/category')}>
      <View style={styles.categories}>
        {categories.map((category) => (
          <Tap
            key={category.categoryId}
            role="link"
            onPress={() => open.CommerceCategory(category)}
            style={styles.category}
          >
            <View style={styles.circle}>
              <CachedImage source={category.image} style={StyleSheet.absoluteFill} />
              <Veil />
            </View>
            <Text numberOfLines={2} style={styles.categoryName}>
              {category.categoryName}
            </Text>
          </Tap>
        ))}
      </View>
    </Section>
  );
}

function SuggestKeywords({ onSearch }: SearchProps) {
  // parseSearchMain takes the undefined of a pending load and gives undefined back, so one check
  // covers waiting and an empty reply.
  const lines = parseSearchMain(useLoad(searchHome).data);
  if (!lines) return null;
  const search = (word: string) => onSearch('popular_keyword', word);
  return (
    <Section title={t('searchText/popularKeyword')}>
      <Chips words={lines.firstLineWords} onPress={search} />
      <Chips words={lines.secondLineWords} onPress={search} />
    </Section>
  );
}

/**
 * All children sit in one horizontal scroll, so the two lines of popular words move together and
 * keep their columns. Taps persist here as well as in the outer scroll: with the keyboard up, the
 * first tap reaches the chip instead of being spent on closing the keyboard.
 */
const Section = ({ title, button, children }: { title: string; button?: ReactNode; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {button}
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="always">
      <View style={styles.lines}>{children}</View>
    </ScrollView>
  </View>
);

/**
 * The word itself is the React key, so a list must not hold the same word twice. The stored
 * history is made unique before it enters the store.
 */
const Chips = ({ words, onPress }: { words: readonly string[]; onPress: (word: string) => void }) => (
  <View style={styles.chips}>
    {words.map((word) => (
      <Tap key={word} onPress={() => onPress(word)} style={styles.chip}>
        <Text style={styles.word}>{word}</Text>
      </Tap>
    ))}
  </View>
);

/**
 * Radii are half the height: 18 for a chip of 36, and 36 for a circle of 72. The circle also hides
 * its overflow, which is what clips the square image and the veil to the round shape.
 */
const styles = StyleSheet.create({
  home: { paddingTop: unit2x(15) },
  section: { marginBottom: unit2x(25) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(12),
  },
  title: { ...font.baseB30, color: color.black3 },
  deleteAll: { ...font.baseR24, color: color.gray_400 },
  lines: { rowGap: unit2x(8), paddingHorizontal: unit2x(12) },
  chips: { flexDirection: 'row', columnGap: unit2x(6) },
  chip: {
    height: unit2x(36),
    justifyContent: 'center',
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(18),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  word: { ...font.baseR28, color: color.black3 },
  categories: { flexDirection: 'row', columnGap: unit2x(8) },
  category: { width: unit2x(72), rowGap: unit2x(10) },
  circle: { width: unit2x(72), height: unit2x(72), borderRadius: unit2x(36), overflow: 'hidden' },
  categoryName: { ...font.baseR24, textAlign: 'center', color: color.gray_800 },
});
