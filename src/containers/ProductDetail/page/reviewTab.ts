/*
 * Builds the review part of a product's page from our back end's answer. getReviewTabProps makes
 * one group for each cosmetic in the product, pairs it with its reviews and works out the totals
 * over all groups. The rows pass through toTabReview, which adds the author's icon and tells
 * whether the review is one's own.
 */
import { graphqlApi } from '@/api/graphql';
import { createNormalUserIcon } from '@/entities/person/userIcon';
import { toReviewWithLike, type ReviewWithLike } from '@/entities/review/reviewWithLike';
import { isMe } from '@/store/session';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';

/** What our own back end knows of a shop product: the cosmetics in it, their reviews and the brand. */
export type LinkedCosmetics = NonNullable<Awaited<ReturnType<typeof graphqlApi.shopProductDetail>>>;

export type TabReview = Omit<ReviewWithLike, 'liked' | 'likeCount'> & { isMyReview: boolean };

function toTabReview(row: LinkedCosmetics['reviews'][number][number]): TabReview {
  // Tags come as one comma-separated text and leave with exactly one added mark where it was
  // missing: "#dry,soft" becomes "#dry" and "#soft".
  const tags = csvToArray(row.userTag).map((tag) => (tag.startsWith('#') ? tag : `#${tag}`));
  return {
    // A row names its own option.
    ...toReviewWithLike(row.shopId, row.goodsNo, [row])(row),
    user: createNormalUserIcon(Number(row.userId), row.nickname, false, tags),
    isMyReview: isMe(row.userId),
  };
}

type Rated = { stat?: { totalReview?: number | null; pointAverage?: number | null } | null };

/** A cosmetic weighs as much as it has reviews. */
export function getAveragePoint(goods: readonly Rated[]) {
  // Missing counts and averages are taken as 0. With 3 reviews at 4.0 and 1 review at 5.0 the
  // weight is 4 and the points are 17, which gives 4.25.
  const weight = goods.reduce((sum, { stat }) => sum + (stat?.totalReview ?? 0), 0);
  const points = goods.reduce(
    (sum, { stat }) => sum + (stat?.totalReview ?? 0) * (stat?.pointAverage ?? 0),
    0,
  );
  // Without any reviews the weight is 0, and dividing by it would give NaN.
  return weight ? points / weight : 0;
}

export async function getReviewTabProps(linked: LinkedCosmetics) {
  const { goods } = linked;
  // The review meta belongs to a single cosmetic, so a product with several, or with none, has no
  // meta and makes no request for it.
  const only = goods.length === 1 ? goods[0] : undefined;
  // The total adds up the goods' own counts, not the rows that were delivered. Groups keep the
  // order of the goods. A list of reviews is matched by its first row alone, so an empty list
  // matches nothing, and a cosmetic without a match gets an empty group.
  return {
    totalCount: goods.reduce((sum, { reviews }) => sum + reviews, 0),
    averagePoint: getAveragePoint(goods),
    reviewMeta: only && (await graphqlApi.getReviewMeta(only.shopId, only.goodsNo)),
    reviewGroups: goods.map(({ shopId, goodsNo, goodsNm, goodsCate }) => ({
      cosmetics: {
        id: { shopId, goodsNo },
        name: goodsNm,
        thumbnail: { uri: makeGoodsDefaultRepImage(shopId, goodsNo) },
        goodsCate,
      },
      reviews: (
        linked.reviews.find(([first]) => first?.shopId === shopId && first.goodsNo === goodsNo) ?? []
      ).map(toTabReview),
    })),
  };
}

export type ReviewTabData = Awaited<ReturnType<typeof getReviewTabProps>>;
