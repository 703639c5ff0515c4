import { isNewUserIn24Hour } from '@/store/session';
import { dailyGoodsEvent } from '../dailyEvents';
import type { PouchGoods } from '../settings/pouch';

/** The cosmetic that somebody chose for one category of their pouch. */
export interface DailyGoodsPick {
  shopId: number;
  goodsNo: number;
  option: number;
  goodsNm: string;
  goodsBrand: string;
  goodsChasuImg?: string | null;
  optionName?: string | null;
  optionColor?: string | null;
  /** "C": the colour is shown as a picture. */
  optionColorImg?: string | null;
}

/** By category id, in whose order their entries come. */
export type Picks = Record<string, DailyGoodsPick>;

const offers = (pouchGoods: PouchGoods, cateId: string | number, shopId: number, goodsNo: number) =>
  Boolean(pouchGoods[cateId]?.goods.some((goods) => goods.shopId === shopId && goods.goodsNo === goodsNo));

/** Picks stay on the phone for good: only those count that the present event offers. */
export const presentPicks = (stored: Picks, pouchGoods: PouchGoods): Picks =>
  Object.fromEntries(
    Object.entries(stored).filter(([cateId, pick]) => offers(pouchGoods, cateId, pick.shopId, pick.goodsNo)),
  );

const offeredGoods = () => dailyGoodsEvent.getDailyEventMeta()[0]?.pouchGoods ?? {};

export const isShowDailyGoodsAddButton = (shopId: number, goodsNo: number, cateId: string | number) =>
  isNewUserIn24Hour() && !dailyGoodsEvent.isDone() && offers(offeredGoods(), cateId, shopId, goodsNo);

/** The category of the pouch that a cosmetic may go into now. */
export const pouchCategoryOf = (shopId: number, goodsNo: number) =>
  Object.keys(offeredGoods()).find((cateId) => isShowDailyGoodsAddButton(shopId, goodsNo, cateId));
