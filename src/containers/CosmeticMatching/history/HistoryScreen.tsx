/*
 * Shows past matchings as a three-column grid under a row of category buttons. The screen holds
 * the chosen category and hands it to the grid, which loads its rows page by page and opens a
 * stored result on a tap. The category is also the grid's key, so a new choice mounts a fresh grid
 * with its own pages and scroll position instead of adding rows to the old one.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { AnimatedTopButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { useTopButton } from '@/components/Scroll';
import { Names } from '@/entities/cosmetic/cardParts';
import { useCosmeticMatchingCate } from '@/entities/cosmetic/matchingCategories';
import { useOnMount } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { bottomSpace, color, font, unit2x, vh } from '@/theme';
import { FilterButtonInCosmeticMatching } from '../FilterButtonInCosmeticMatching';
import { GoodsPicture } from '../parts';
import { fetchMatchedCosmetics, openResult, type MatchedCosmeticItem } from './matched';

/**
 * The category shown until another is chosen.
 */
const TONERS = 4010;

/** Past matchings, one category at a time. */
export default function MatchedCosmeticHistory() {
  const { cosmeticMatchingTabList } = useCosmeticMatchingCate();
  const [category, setCategory] = useState(TONERS);
  // Logged once per visit: a change of category remounts the grid, not this component.
  useOnMount(() => logEvent('cosmeticsmatch_show_history', { from: getCurrentRouteName().prevRouteName }));
  return (
    <Page title={t('matchedHistory/header')} showHeaderBottom={false}>
      <FilterButtonInCosmeticMatching
        tabs={cosmeticMatchingTabList}
        selectedCategory={category}
        onSelectCategory={setCategory}
      />
      <MatchedGrid key={category} category={category} />
    </Page>
  );
}

function MatchedGrid({ category }: { category: number }) {
  const pages = usePaginationQuery((page) => fetchMatchedCosmetics(page, category));
  const top = useTopButton<MatchedCosmeticItem>(vh(60));
  // Made once for the grid and not per card, so taps on different cards go through the same
  // debounce.
  const open = useDebouncedPress(openResult, debounceLongTime());

  // An empty array passes this check and reaches the list's own empty text; missing data means
  // that the first page is still loading or has failed.
  if (!pages.data) return <Waiting error={pages.hasFailed} onRetry={pages.retry} />;
  return (
    <>
      <RecyclingList
        {...top.list}
        pages={pages}
        data={pages.data}
        numColumns={3}
        keyExtractor={({ matchingId }) => String(matchingId)}
        renderItem={({ item }) => <CardItem item={item} onClick={open} />}
        contentContainerStyle={styles.grid}
        ListEmptyComponent={<Text style={styles.empty}>{t('matchedHistory/empty')}</Text>}
        ListFooterComponent={<Blank size={bottomSpace} />}
      />
      <AnimatedTopButton {...top.button} customButtonContainerStyle={styles.toTop} />
    </>
  );
}

/**
 * The label needs both a text and a colour. mapToCosmetics gives '' as the colour of a score
 * without an entry in its table, and such a card shows no label.
 */
const CardItem = ({
  item,
  onClick,
}: {
  item: MatchedCosmeticItem;
  onClick: (matchingId: number) => void;
}) => (
  <Pressable role="button" onPress={() => onClick(item.matchingId)} style={styles.card}>
    <View style={styles.box}>
      <GoodsPicture cosmetic={item.id} size={100} height={130} contentFit="contain" style={styles.picture} />
      {item.status && item.statusColor ? (
        <Text style={[styles.status, { backgroundColor: item.statusColor }]}>{item.status}</Text>
      ) : null}
    </View>
    <Names brandName={item.brandName} name={item.name} lines={2} />
  </Pressable>
);

/**
 * The box rounds and clips picture and label as one, hence the picture's own radius of 0. The
 * right margin of 15 on the empty text balances the grid's left padding of 15 and keeps the text
 * centred.
 */
const styles = StyleSheet.create({
  grid: { paddingLeft: unit2x(15) },
  card: { width: unit2x(100), marginBottom: unit2x(20) },
  box: { marginBottom: unit2x(5), borderRadius: unit2x(5), overflow: 'hidden' },
  picture: { borderRadius: 0 },
  status: { ...font.baseB24, lineHeight: unit2x(20), textAlign: 'center', color: color.white },
  empty: {
    ...font.baseB28,
    marginTop: unit2x(260),
    marginRight: unit2x(15),
    textAlign: 'center',
    color: color.gray_400,
  },
  toTop: { bottom: unit2x(35) },
});
