/*
 * Draws one line of the list that `toRows` made, choosing the component by `row.kind`. Ranks
 * aren't part of the data: they are worked out from the line's index. That holds because `toRows`
 * doesn't mix cosmetics or product pairs with other kinds of lines. The selection, the tab names
 * and the opener are passed on to the components that need them.
 */
import { StyleSheet, View } from 'react-native';
import { AdBanners } from '@/components/AdBanners';
import { memo } from '@/platform/memo';
import { RANKING, RANKING_HOME } from '@/store/constants/ads';
import { unit2x } from '@/theme';
import type { SelectedSubCate, TabNames } from '../categories/useRankCategory';
import type { RankCategorySelection } from '../constants';
import { DefaultRankItem } from '../cosmetics/DefaultRankItem';
import { HomeEmptyPersonalColor } from '../pick/HomeEmptyPersonalColor';
import { HomeHorizontalList, type OpenRanking } from '../pick/HomeHorizontalList';
import { ShoppingRankItem } from '../products/ProductRankCard';
import type { ShoppingItem } from './converters';
import { PRODUCTS_PER_ROW, type RankListRow } from './rows';

interface RankRowProps {
  row: RankListRow;
  index: number;
  selectedCategories: RankCategorySelection;
  tabNames: TabNames;
  selectedSubCate: SelectedSubCate;
  openRanking: OpenRanking;
}

const ProductPair = memo(function ProductPair({
  items,
  index,
  selectedSubCate,
}: {
  items: readonly ShoppingItem[];
  index: number;
  selectedSubCate: SelectedSubCate;
}) {
  return (
    <View style={styles.products}>
      {items.map((product, place) => (
        <ShoppingRankItem
          key={place}
          product={product}
          rankNumber={index * PRODUCTS_PER_ROW + place + 1}
          selectedSubCate={selectedSubCate}
        />
      ))}
    </View>
  );
});

/** One line of a ranking, of the shop's or of the Pick. */
export function RankRow({
  row,
  index,
  selectedCategories,
  tabNames,
  selectedSubCate,
  openRanking,
}: RankRowProps) {
  // A kind added to `RankListRow` needs a case here, or its line draws nothing.
  switch (row.kind) {
    case 'cosmetic':
      // Cosmetics stand one to a line, so index 0 is rank 1.
      return (
        <DefaultRankItem item={row.item} rankNumber={index + 1} selectedCategories={selectedCategories} />
      );
    case 'products':
      return <ProductPair items={row.items} index={index} selectedSubCate={selectedSubCate} />;
    case 'section':
      // With the view of another section it would also begin where that one was pushed to.
      return (
        <HomeHorizontalList
          key={row.item.categoryId}
          rankItem={row.item}
          selectedSubCate={selectedSubCate}
          openRanking={openRanking}
        />
      );
    // In the Pick the index is no rank, since sections share the list with this invitation and the
    // advertisements.
    case 'personalColor':
      return <HomeEmptyPersonalColor />;
    case 'ads':
      return (
        <AdBanners
          location={RANKING}
          trackingLocation={RANKING_HOME}
          bottomInset={40}
          tabNames={tabNames}
          customStyle={styles.ads}
        />
      );
  }
}

const styles = StyleSheet.create({
  products: { flexDirection: 'row', columnGap: unit2x(14), paddingHorizontal: unit2x(15) },
  ads: { alignItems: 'center' },
});
