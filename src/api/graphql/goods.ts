import { soon } from './soon';

type UsefulVideo = { memId: number; movId: number; option: number; shopId: number; goodsNo: number };

export const goodsDetail = (shopId: number, goodsNo: number) => soon(shopId, goodsNo);
export const goodsDetailLite = (shopId: number, goodsNo: number) => soon(shopId, goodsNo);
export const goodsSuggestAll = (goods: {
  shopId: number;
  goodsNo: number;
  option: number;
  cateId: number;
  cateName: string;
  brand: string;
}) => soon(goods);
export const goodsVideos = (
  shopId: number,
  goodsNo: number,
  optionId: number,
  offset: number,
  limit: number,
) => soon(shopId, goodsNo, optionId, offset, limit);
export const goodsIngredients = (shopId: number, goodsNo: number) => soon(shopId, goodsNo);
export const goodsHistoryInfos = (offset: number, limit: number) => soon(offset, limit);
export const addUsefulGoodsVideo = (video: UsefulVideo) => soon(video);
export const delUsefulGoodsVideo = (video: UsefulVideo) => soon(video);
export const listPopGoodsBrand = (limit: number) => soon(limit);
export const newUserSuggest = (productKeys: number[]) => soon(productKeys);
