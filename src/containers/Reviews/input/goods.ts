/*
 * Loads the cosmetic that a review is about and shapes it for the writers. The detail and the
 * review meta are fetched side by side; the category row from the common codes then adds the hash
 * tags and the colour flag. The two exported types are derived from what the loader returns, so a
 * change to that object reaches their users through the type checker.
 */
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { getReviewMeta } from '@/api/graphql/reviews';
import { onCosmeticSortOptions } from '@/entities/cosmetic/options/rules';
import { contentCode, type CommonCodeRow } from '@/store/constants/codes';
import { getRootStoreState } from '@/store/rootStore';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { waitFor } from '@/store/utils/wait';

const categories = () => getRootStoreState()?.commonCode[contentCode.cosmeticCategoryInfo];

const hasCosmeticOptionColor = (category?: CommonCodeRow) => category?.cdEtc1 === 'Z';

/** What every writer needs to know of the cosmetic. Rejects when it can't be read. */
export async function loadReviewGoods(shopId: number, goodsNo: number) {
  const [{ detail }, meta] = await Promise.all([
    needed(goodsDetail(shopId, goodsNo)),
    needed(getReviewMeta(shopId, goodsNo)),
  ]);
  const info = detail?.info;
  if (!info) throw new Error(`There is no cosmetic ${shopId}_${goodsNo}`);
  // A link opens the writer at the start, when the codes may still be on their way.
  await waitFor(30, categories);
  // The codes or the row may be absent here. category is then undefined, which turns
  // showOptionColor off and leaves the hash tags to the fallback list.
  const category = categories()?.find(({ cdId }) => Number(cdId) === info.goodsCateId);

  return {
    meta,
    optionList: onCosmeticSortOptions(detail.options),
    showOptionColor: hasCosmeticOptionColor(category),
    goods: {
      shopId,
      goodsNo,
      name: info.goodsNm,
      brand: info.goodsBrand,
      brandId: info.goodsBrandId,
      imageSource: { uri: makeGoodsDefaultRepImage(shopId, goodsNo) },
      reviewHashTags: safeJsonParse<string[]>(category?.cdItem, []),
      goodsCate: info.goodsCate,
      goodsCateId: info.goodsCateId,
    },
  };
}

export type ReviewSubject = Awaited<ReturnType<typeof loadReviewGoods>>;
export type ReviewGoods = ReviewSubject['goods'];

/**
 * Looks up by chasu, not by place in the list, and gives undefined when no option has that id.
 */
export const getCurrentCosmeticOption = (
  { optionList }: Pick<ReviewSubject, 'optionList'>,
  optionId: number,
) => optionList.find(({ chasu }) => chasu === optionId);
