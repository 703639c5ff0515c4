/*
 * Turns presses on a ranked cosmetic into analytics events: opening it, liking it and going to its
 * reviews. Each event spreads the same pair of ids from identity, so the three can be matched on
 * them. The other values come from the item and from the place where it was pressed.
 */
import { logEvent } from '@/api/logging/analytics';
import type { CommonCodeRow } from '@/store/constants/codes';
import { subCategoryNames } from '../categories/logs';
import {
  categoryInfoForLog,
  HOME_RANK_TYPE,
  PERSONAL_COLOR_RANK_TYPE,
  type RankCategorySelection,
} from '../constants';
import type { RankItem } from '../ranking/converters';

/**
 * The two numbers are joined without a separator: shopId 7 and goodsNo 123 go out as "7123".
 */
const identity = ({ shopId, goodsNo, goodsId }: RankItem) => ({
  goods_id: `${shopId}${goodsNo}`,
  goods_option_id: goodsId,
});

interface Place {
  selection: RankCategorySelection;
  rankNumber: number;
  /** On the Pick, where rankings stand side by side. */
  isRankHome?: boolean;
}

/**
 * On the Pick, only the type changes: a cosmetic from the personal colour strip goes out as
 * "rankHome", but still carries its sub-category names and its personalColor_id.
 */
export function logItemPress(
  item: RankItem,
  { selection, rankNumber, isRankHome }: Place,
  codes: CommonCodeRow[],
) {
  const { mainCategory, firstSubCategory } = selection;
  logEvent('Ranking_click_item', {
    brand_id: item.brandId,
    brand_name: item.brandName,
    goods_name: item.goodsName,
    ...identity(item),
    option_name: item.option?.name ?? '',
    ...subCategoryNames(selection, codes),
    personalColor_id: mainCategory === PERSONAL_COLOR_RANK_TYPE ? firstSubCategory : '',
    rank: rankNumber,
    type: categoryInfoForLog(isRankHome ? HOME_RANK_TYPE : mainCategory).type,
    contents: 'cosmetics',
  });
}

/**
 * Takes no place, so a like on the Pick goes out with "Rank" too.
 */
export const logWish = (item: RankItem) =>
  logEvent('wish_cosmetics', {
    ...identity(item),
    place: 'Rank',
    brand_name: item.brandName,
    brand_id: item.brandId,
    goods_name: item.goodsName,
    option_name: item.option?.name ?? '',
    ce_name: 'wish_cosmetics',
  });

export const logReviewsPress = (item: RankItem, isRankHome = false) =>
  logEvent('cosmetics_click_rozozareview', {
    ...identity(item),
    brand_id: item.brandId,
    goods_name: item.goodsName,
    brand_name: item.brandName,
    goods_category_sub: item.cosmeticsMatchingCategoryName,
    place: isRankHome ? 'rankHome' : 'rank',
  });
