/*
 * Reshapes pouch picks for the page, the popups and the application. A pick is sent as an id made
 * of shop, goods and option, and the same id is matched back here to name what was applied.
 */
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { GOODS_TO_CHOOSE } from '@/entities/mission/dailyEvents';
import type { DailyGoodsPick, Picks } from '@/entities/mission/pouch/picks';
import type { PouchGoods } from '@/entities/mission/settings/pouch';
import { getGoodsChasuColorUrl } from '@/store/urls/content';

/**
 * Counts categories, as picks hold one entry per category; the comparison is exact, so more
 * entries than needed are not full either.
 */
export const isFull = (picks: Picks) => Object.keys(picks).length === GOODS_TO_CHOOSE;

export const addPopupTextInfo = (picks: Picks) =>
  isFull(picks)
    ? { title: 'popup/pouch/ended/title', subTitle: 'popup/pouch/ended/desc' }
    : { title: 'popup/pouch/add/title', subTitle: 'popup/pouch/add/desc' };

/**
 * Shop 3, goods 12 and option 1 give "3_12_1". The prefix test in appliedGoods relies on this
 * order and separator.
 */
const idOf = ({ shopId, goodsNo, option }: DailyGoodsPick) => `${shopId}_${goodsNo}_${option}`;

export const applyPouchEventGoodsIds = (picks: DailyGoodsPick[]) => picks.map(idOf);

/** What was handed in, from any phone. The name of an option is known on the phone that it was picked on. */
export function appliedGoods(ids: readonly string[], pouchGoods: PouchGoods, picks: Picks) {
  const offered = Object.values(pouchGoods).flatMap((category) => category?.goods ?? []);
  return ids.map((id) => {
    // The closing underscore matters: without it goods 1 of shop 3 would also match "3_12_1".
    const goods = offered.find(({ shopId, goodsNo }) => id.startsWith(`${shopId}_${goodsNo}_`));
    const pick = Object.values(picks).find((each) => idOf(each) === id);
    return { name: goods ? `${goods.brandName} ${goods.goodsNm}` : '', option: pick?.optionName };
  });
}

export const convertCosmeticInfo = ({ shopId, goodsNo, ...pick }: DailyGoodsPick) => ({
  name: pick.goodsNm,
  brandName: pick.goodsBrand,
  thumbnail: { uri: getGoodsRepImage(shopId, goodsNo, pick.goodsChasuImg) },
  option: {
    name: pick.optionName ?? '',
    color: pick.optionColor ?? undefined,
    image:
      pick.optionColorImg === 'C' ? { uri: getGoodsChasuColorUrl(shopId, goodsNo, pick.option) } : undefined,
  },
});
