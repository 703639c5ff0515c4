import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { GOODS_TO_CHOOSE } from '@/entities/mission/dailyEvents';
import type { DailyGoodsPick, Picks } from '@/entities/mission/pouch/picks';
import { getGoodsChasuColorUrl } from '@/store/urls/content';

export const isFull = (picks: Picks) => Object.keys(picks).length === GOODS_TO_CHOOSE;

export const addPopupTextInfo = (picks: Picks) =>
  isFull(picks)
    ? { title: 'popup/pouch/ended/title', subTitle: 'popup/pouch/ended/desc' }
    : { title: 'popup/pouch/add/title', subTitle: 'popup/pouch/add/desc' };

export const applyPouchEventGoodsIds = (picks: DailyGoodsPick[]) =>
  picks.map(({ shopId, goodsNo, option }) => `${shopId}_${goodsNo}_${option}`);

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
