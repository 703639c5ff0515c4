/*
 * Prepares a cosmetic for matching and decides where its result leads. The shop and goods numbers
 * are first filled out with names and a category from the server. Once a result is there, the same
 * cosmetic becomes both the parameters of the next screen and the properties of the log event.
 */
import { graphqlApi } from '@/api/graphql';
import type { getEventItemDetail } from '@/entities/product/matchingEvents';
import type {
  CosmeticMatchingResultParams,
  GoingCosmeticMatchingParams,
  GoodsMatchResult,
  NamedCosmetic,
} from '../params';

export interface MatchingCosmetic extends NamedCosmetic {
  category: string;
  isAd: boolean;
  type: string;
}

/** The product with which a cosmetic takes part in the matching discount. */
export type EventItem = Awaited<ReturnType<typeof getEventItemDetail>>;

export const SELECT_EVENT = 'select_cosmetics_cosmeticsmatch';

/**
 * Category and type may stay empty; a blank in one of these four rejects the cosmetic.
 */
const isValidCosmetics = ({ shopId, goodsNo, brandName, goodsName }: MatchingCosmetic) =>
  Boolean(shopId && goodsNo && brandName && goodsName);

/** Null for a cosmetic that can't be named. */
export async function loadMatchingCosmetic({
  shopId,
  goodsNo,
  type = '',
  isAd,
}: GoingCosmeticMatchingParams) {
  // A gap at any level of the answer leaves info undefined, the names become '' and the check
  // below turns the cosmetic into null.
  const info = (await graphqlApi.goodsDetailLite(shopId, goodsNo))?.detail?.info;
  const cosmetic: MatchingCosmetic = {
    shopId,
    goodsNo,
    brandName: info?.goodsBrand ?? '',
    goodsName: info?.goodsNm ?? '',
    category: info?.goodsCate ?? '',
    isAd: Boolean(isAd),
    type,
  };
  return isValidCosmetics(cosmetic) ? cosmetic : null;
}

const getCosmeticsMatchLogProps = (
  cosmetic: MatchingCosmetic,
  isMatchAvailable: boolean,
  eventItem: EventItem,
) => ({
  brand_name: cosmetic.brandName,
  goods_id: `${cosmetic.shopId}${cosmetic.goodsNo}`,
  goods_name: cosmetic.goodsName,
  goods_category_sub: cosmetic.category,
  is_match_available: isMatchAvailable,
  is_in_use: null,
  type: cosmetic.type,
  is_match_discount: Boolean(eventItem),
  product_name: eventItem?.name ? [eventItem.name] : null,
  product_id: eventItem?.productId ? [eventItem.productId] : null,
  is_ad: cosmetic.isAd,
});

type CosmeticsMatchLogProps = ReturnType<typeof getCosmeticsMatchLogProps>;

/**
 * The screen's name fixes the shape of its parameters, so the two travel as a pair.
 */
type MatchingNavigationProps = { logParams: CosmeticsMatchLogProps } & (
  | { screen: 'CosmeticMatchingResult'; navigationParams: CosmeticMatchingResultParams }
  | {
      screen: 'CosmeticsMatchingMissing';
      navigationParams: { cosmetic: MatchingCosmetic; logParams: CosmeticsMatchLogProps };
    }
);

/** A matching without scores leads to the request for its cosmetic. */
export function toOutcome(
  cosmetic: MatchingCosmetic,
  matchResult: GoodsMatchResult | null | undefined,
  eventItem: EventItem,
): MatchingNavigationProps {
  // A null result, an undefined one and an empty score list all count as no scores. The flag sets
  // both the logged availability and the screen, so these can't disagree.
  const hasScores = Boolean(matchResult?.scores.length);
  const logParams = getCosmeticsMatchLogProps(cosmetic, hasScores, eventItem);
  return hasScores
    ? {
        screen: 'CosmeticMatchingResult',
        navigationParams: { cosmetic, matchResult, productId: eventItem?.productId, isAd: cosmetic.isAd },
        logParams,
      }
    : { screen: 'CosmeticsMatchingMissing', navigationParams: { cosmetic, logParams }, logParams };
}
