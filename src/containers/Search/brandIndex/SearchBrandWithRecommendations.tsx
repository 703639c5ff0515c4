/*
 * Shows a field above a list that holds either all brands by section or the names found for a
 * typed text. Both are laid out as flat rows with known offsets, which lets the list jump to any
 * section without drawing what lies between. Scrolling sets the floating label, and a pick in the
 * side index goes the other way and scrolls the list. The full list is downloaded on its own,
 * apart from the suggestions, and either can wait, fail and be retried.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, Text, View, type TextInput } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SearchBox } from '@/components/Form';
import { Announced } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { keyboard } from '@/platform/keyboard';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { occurrences } from '../model/marks';
import { MarkedText } from '../parts/MarkedText';
import { Tap } from '../parts/Tap';
import { AssistanceBar } from './AssistanceBar';
import { getAllBrands, labelAt, layOut, rowHeights, type IndexRow } from './sections';
import { useBrandSuggestions } from './useBrandSuggestions';

/** So that the row before a section is out of sight. */
const PAST_THE_EDGE = 0.1;

const showPageLogging = (place: string | undefined) => logEvent('show_brandlist', { place });
/**
 * The place tells whether the brand was picked from search results or from the full list.
 */
const selectedBrandLogging = (brandName: string, isSearching: boolean) =>
  logEvent('cosmeticsmatch_click_brand', {
    brand_name: brandName,
    place: isSearching ? 'brandsearch' : 'brandlist',
  });

/** All brands under their first letters, or those that a typed text finds. */
export default function SearchBrandWithRecommendations({
  route,
}: ScreenProps<'SearchBrandWithRecommendations'>) {
  const from = route.params?.from;
  useEffect(() => showPageLogging(from), [from]);

  const field = useRef<TextInput>(null);
  const list = useRef<FlatList<IndexRow>>(null);
  // Does nothing while the list isn't mounted, which is so until the brands are there or a text is
  // typed.
  const jumpTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: false });
  const { data: allBrands, hasFailed, retry } = useLoad(getAllBrands);
  // New names bring the list back to its top, as it may still be scrolled down from what it showed
  // before.
  const suggestions = useBrandSuggestions(() => jumpTo(0));
  const { text, names, onSearchInputChanged, onSearchInputFocus } = suggestions;
  const isSearching = text !== '';

  // Kept between renders, because typing and each change of the floating label render the screen
  // again, and this goes through all brands.
  const indexRows = useMemo(() => layOut(allBrands ?? [], true), [allBrands]);
  // The names found form one section with a blank key and no header. Without names there are no
  // rows at all, which brings up the list's empty view: that waits while names is unset and says
  // that nothing was found once it is an empty list.
  const rows = isSearching ? layOut(names?.length ? [{ key: ' ', data: names }] : [], false) : indexRows;
  // Set at each scroll event, but within one section the text is the same and changes nothing.
  const [scrolledTo, setScrolledTo] = useState<string>();
  // Before the first scroll this is the label of the first section. It is undefined without
  // brands, and then neither the label nor the index shows.
  const currentKey = scrolledTo ?? labelAt(indexRows, 0);

  function scrollToSectionIndex(index: number) {
    field.current?.blur();
    // The bar's keys and the headers come from the same sections in the same order, so one index
    // fits both. With rows of 34, 38 and 10, a first section of two brands takes 34 + 76 + 10 =
    // 120, and index 1 scrolls to 120.1.
    jumpTo((indexRows.filter(({ kind }) => kind === 'header')[index]?.offset ?? 0) + PAST_THE_EDGE);
  }

  // Shared by both lists, so the log has to be told whether a search is on.
  function onBrandPress(brandName: string) {
    field.current?.blur();
    selectedBrandLogging(brandName, isSearching);
    navigation.navigate('BrandProducts', { brandName });
  }

  // Only brand rows have a name; the others are a header or the blank space of a footer. Each row
  // must be drawn as high as its length says, since getItemLayout gives the list these numbers and
  // nothing is measured. A different height would shift all rows after it.
  const renderRow = ({ item: { kind, label, name, length } }: { item: IndexRow }) =>
    name === undefined ? (
      <View style={{ height: length }}>{kind === 'header' && <Label text={label} />}</View>
    ) : (
      <Tap role="link" onPress={() => onBrandPress(name)} style={styles.brand}>
        <MarkedText runs={occurrences(name, text)} markStyle={c.primary_skyblue} style={styles.name} />
      </Tap>
    );

  // A typed text shows the list even when the download of all brands has failed, so searching
  // still works. Only without a text does the screen wait for that download.
  return (
    <Page title={t('searchBrand/title')} showHeaderBottom={false}>
      <SearchBox
        ref={field}
        value={text}
        placeholder={t('searchBrand/placeholder')}
        returnKeyType="done"
        onChangeText={onSearchInputChanged}
        onFocus={onSearchInputFocus}
        style={styles.field}
      />
      {isSearching || allBrands ? (
        <View style={layout.flex}>
          <FlatList
            ref={list}
            data={rows}
            renderItem={renderRow}
            getItemLayout={(_, index) => ({
              index,
              offset: rows[index]?.offset ?? 0,
              length: rows[index]?.length ?? 0,
            })}
            ListEmptyComponent={
              isSearching && !names ? (
                <Waiting error={suggestions.hasFailed} onRetry={suggestions.retry} />
              ) : (
                <Text style={styles.empty}>{t('search/brand/empty')}</Text>
              )
            }
            onScroll={({ nativeEvent }) => setScrolledTo(labelAt(indexRows, nativeEvent.contentOffset.y))}
            onMomentumScrollBegin={keyboard.dismiss}
            keyboardShouldPersistTaps="handled"
            initialNumToRender={20}
            maxToRenderPerBatch={10}
            updateCellsBatchingPeriod={5}
            windowSize={11}
            scrollEventThrottle={16}
            bounces={false}
            showsVerticalScrollIndicator={false}
          />
          {!isSearching && !!currentKey && (
            <>
              <Announced role="status" style={styles.floating}>
                <Label text={currentKey} />
              </Announced>
              <AssistanceBar
                keys={allBrands?.map(({ key }) => key) ?? []}
                onKeySelected={scrollToSectionIndex}
              />
            </>
          )}
        </View>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

/**
 * Used both for the headers in the list and for the one that floats above it, so that they look
 * the same.
 */
const Label = ({ text }: { text: string }) => (
  <View style={styles.label}>
    <Text style={[font.baseB26, c.white]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: { marginHorizontal: unit2x(15), marginBottom: unit2x(15) },
  label: {
    height: unit2x(24),
    justifyContent: 'center',
    paddingHorizontal: unit2x(15),
    backgroundColor: color.black3,
  },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  brand: { height: rowHeights.brand, justifyContent: 'center', paddingHorizontal: unit2x(15) },
  name: { ...font.baseR30, color: color.black3 },
  empty: { ...font.baseR28, marginTop: unit2x(80), textAlign: 'center', color: color.gray_400 },
});
