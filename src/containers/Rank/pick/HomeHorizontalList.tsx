/*
 * Shows the top of one ranking as a sideways strip under a title, for cosmetics and shop products
 * alike. The section's categoryId is resolved to its path among the codes, and this path serves
 * the logs, the cosmetic cards and the opening of the whole ranking. The arrow beside the title
 * and the button at the end of the strip do the same and differ only in what they log.
 */
import { useMemo } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { RichText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { subCategoryNames } from '../categories/logs';
import { getSelectedCategory } from '../categories/tree';
import type { SelectedSubCate } from '../categories/useRankCategory';
import { useRankCodes } from '../categories/useRankCodes';
import {
  CATEGORY_RANK_TYPE,
  COMMERCE_POPULAR,
  homeTitleTranslationKey,
  PERSONAL_COLOR_RANK_TYPE,
  SORT_POPULAR,
  type RankCategorySelection,
  type RankSort,
} from '../constants';
import { ProductRankHomeCard } from '../products/ProductRankCard';
import { isShoppingSection, type HomeRankSection } from '../ranking/converters';
import { CosmeticRankHomeCard } from './CosmeticRankHomeCard';
import { useAnimatedWeeklyPick } from './useAnimatedWeeklyPick';

/** Shows a whole ranking in place of the Pick. */
export type OpenRanking = (categoryId: string, sort: RankSort, selection: RankCategorySelection) => void;

interface HomeHorizontalListProps {
  /**
   * Its categoryId gives the path to the ranking; its mainCategoryId picks the title and decides
   * about the movement of the cards.
   */
  rankItem: HomeRankSection;
  /**
   * Only product cards get this; cosmetic cards get the path worked out below.
   */
  selectedSubCate: SelectedSubCate;
  openRanking: OpenRanking;
}

/** One ranking's best in a strip, with two ways to the whole of it. */
export const HomeHorizontalList = memo(function HomeHorizontalList({
  rankItem,
  selectedSubCate,
  openRanking,
}: HomeHorizontalListProps) {
  const codes = useRankCodes();
  // Called for every section, because hooks can't be called conditionally. The argument is true
  // for the category ranking alone.
  const { animatedStyles } = useAnimatedWeeklyPick(rankItem.mainCategoryId === CATEGORY_RANK_TYPE);
  // Kept between renders, so that the memoised cards get the same object as long as the section
  // and the codes stay the same.
  const selection = useMemo(
    () => getSelectedCategory(rankItem.categoryId, codes),
    [rankItem.categoryId, codes],
  );

  // This is the event of a press on an item too, told apart by contents: "more" for the arrow and
  // "all" for the last button, where a cosmetic sends "cosmetics". The colour id is empty outside
  // the personal colour ranking.
  function logMoreButton(contents: 'more' | 'all') {
    logEvent('Ranking_click_item', {
      ...subCategoryNames(selection, codes),
      personalColor_id: selection.mainCategory === PERSONAL_COLOR_RANK_TYPE ? rankItem.categoryId : '',
      type: 'rankHome',
      contents,
    });
  }
  // The shop ranking names its sorts differently: popularity is "POPULAR" there and "A" elsewhere.
  // Mixed up, the sort would have no label in RANK_SORT_TEXT for the ranking that opens.
  const changeList = () =>
    openRanking(
      rankItem.categoryId,
      isShoppingSection(rankItem) ? COMMERCE_POPULAR : SORT_POPULAR,
      selection,
    );
  // Logs before it opens, since the ranking takes the place of the Pick that this strip belongs
  // to.
  function openAll(contents: 'more' | 'all') {
    logMoreButton(contents);
    changeList();
  }

  // A main category without a title of its own, such as "F", gets the general one. The category's
  // name is passed in either case.
  const title = homeTitleTranslationKey[rankItem.mainCategoryId] ?? 'rankHome/other/title';
  // The check for a shop section also narrows the type of the items, so each branch can use its
  // own key and card. Ranks are counted from the order of the items, index 0 being rank 1, so they
  // have to arrive sorted. The last button stands outside the animated view and doesn't move with
  // the cards.
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <RichText role="heading" text={t(title, { name: rankItem.categoryName })} style={styles.title} />
        <Pressable
          role="button"
          aria-label={t('rankHome/more', { name: rankItem.categoryName })}
          hitSlop={getHitslop(10, 10, 10, 10)}
          onPress={() => openAll('more')}
        >
          <Image source={images.ic_12_next} style={styles.arrow} />
        </Pressable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <Animated.View style={[styles.cards, animatedStyles]}>
          {isShoppingSection(rankItem)
            ? rankItem.items.map((product, index) => (
                <ProductRankHomeCard
                  key={product.productId}
                  product={product}
                  rankNumber={index + 1}
                  selectedSubCate={selectedSubCate}
                />
              ))
            : rankItem.items.map((item, index) => (
                <CosmeticRankHomeCard
                  key={item.goodsId}
                  item={item}
                  rankNumber={index + 1}
                  mainCategoryId={rankItem.mainCategoryId}
                  selection={selection}
                />
              ))}
        </Animated.View>
        <Pressable
          role="button"
          hitSlop={getHitslop(30, 20, 30, 20)}
          onPress={() => openAll('all')}
          style={styles.all}
        >
          <View style={styles.circle}>
            <Image source={images.ic_12_next} style={styles.allArrow} />
          </View>
          <Text style={styles.allText}>{t('seeAll')}</Text>
        </Pressable>
      </ScrollView>
    </View>
  );
});

/**
 * The gap between cards is set on the inner view, because the scrolled content has just two
 * children: that view and the last button. The title may shrink, so a long one wraps instead of
 * pushing the arrow out.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: unit2x(20) },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(16),
  },
  title: { ...font.baseR36, flexShrink: 1, lineHeight: unit2x(26), color: color.black3 },
  arrow: { width: unit2x(12), height: unit2x(12) },
  strip: { paddingHorizontal: unit2x(15) },
  cards: { flexDirection: 'row', columnGap: unit2x(12) },
  all: { alignItems: 'center', marginTop: unit2x(60), marginHorizontal: unit2x(24), rowGap: unit2x(8) },
  circle: {
    width: unit2x(50),
    height: unit2x(50),
    borderRadius: unit2x(25),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.gray_50,
  },
  allArrow: { width: unit2x(18), height: unit2x(18) },
  allText: { ...font.baseR24, color: color.gray_700 },
});
