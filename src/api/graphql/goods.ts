/*
 * Reads cosmetics: details, suggestions, videos, ingredients, history and brands, and marks videos
 * as useful. A cosmetic is named by `shopId` and `goodsNo` together. `goodsDetail` and
 * `goodsVideos` reshape what comes back so that screens meet fewer nulls; the other functions pass
 * the rows or the field on as they get them.
 */
import type { VariablesOf } from 'gql.tada';
import { filled, rowsOf, unwrap } from './answer';
import { mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

type SuggestionsFor = Omit<VariablesOf<typeof documents.GOODS_SUGGEST_ALL>, 'userId'>;
/**
 * Typed after the adding document but used for removing as well, so both documents must accept the
 * same variables.
 */
type UsefulVideo = Omit<VariablesOf<typeof documents.ADD_USEFUL_GOODS_VIDEO>, 'userId'>;

/** Nothing, or an empty `info`: there is no such cosmetic. */
export async function goodsDetail(shopId: number, goodsNo: number) {
  const reply = await unwrap(queryWrapper(documents.GOODS_DETAIL, { shopId, goodsNo }), 'goodsDetail');
  const detail = reply?.detail;
  // Nulls keep their meaning on the way: a missing reply, `detail` or `info` stays missing, while
  // missing lists become empty. With `info` null and `options` null the result has `info` null and
  // `options` empty, so a caller must test `info`, not the lists. `info` also gets the two ids
  // from the arguments, which replace any that the reply holds.
  return (
    reply && {
      ...reply,
      efficacy: reply.efficacy ?? [],
      detail: detail && {
        info: detail.info && { ...detail.info, shopId, goodsNo },
        options: (detail.options ?? []).map((option) => ({ ...option, colorNm: option.colorNm ?? '' })),
        ranks: detail.ranks ?? [],
      },
    }
  );
}

/**
 * Reads the same root field as `goodsDetail` from a different document, without filling in lists
 * or ids.
 */
export const goodsDetailLite = (shopId: number, goodsNo: number) =>
  unwrap(queryWrapper(documents.GOODS_DETAIL_LITE, { shopId, goodsNo }), 'goodsDetail');

export const goodsSuggestAll = (goods: SuggestionsFor) =>
  rowsOf(queryWrapper(documents.GOODS_SUGGEST_ALL, goods), 'suggestRelatedGoods');

/** Option 0: the videos of all options. */
export const goodsVideos = (shopId: number, goodsNo: number, option: number, offset: number, limit: number) =>
  filled(
    rowsOf(queryWrapper(documents.GOODS_VIDEOS, { shopId, goodsNo, option, offset, limit }), 'goodsVideos'),
    (rows) =>
      rows.map(({ usefulMe, likeMe, ...video }) => ({
        ...video,
        usefulMe: Boolean(usefulMe),
        likeMe: Boolean(likeMe),
      })),
  );

/**
 * The whole answer, which the caller has to test with `succeeded` first.
 */
export const goodsIngredients = (shopId: number, goodsNo: number) =>
  queryWrapper(documents.GOODS_INGREDIENTS, { shopId, goodsNo });

export const goodsHistoryInfos = (offset: number, limit: number) =>
  rowsOf(queryWrapper(documents.GOODS_HISTORY, { offset, limit }), 'goodsHistoryInfos');

export const addUsefulGoodsVideo = (video: UsefulVideo) =>
  unwrap(mutateWrapper(documents.ADD_USEFUL_GOODS_VIDEO, video), 'addUsefulGoodsVideo');

export const delUsefulGoodsVideo = (video: UsefulVideo) =>
  unwrap(mutateWrapper(documents.DEL_USEFUL_GOODS_VIDEO, video), 'delUsefulGoodsVideo');

export const listPopGoodsBrand = (limit: number) =>
  rowsOf(queryWrapper(documents.POPULAR_GOODS_BRANDS, { limit }), 'listPopGoodsBrand');

/** What suits the skin types, concerns and colours that a new user chose. */
export const newUserSuggest = (productKeys: number[]) =>
  rowsOf(queryWrapper(documents.NEW_USER_SUGGEST, { productKeys }), 'newUserSuggest');
