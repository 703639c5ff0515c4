/*
 * Sends the analytics events of the matching report. `toLogContext` joins a cosmetic with its
 * discount product once, and the show and click events take that context, so they describe both in
 * the same way. Other events take the cosmetic or the discount item directly. Showing a report and
 * adding to the cart are also passed on to Facebook.
 */
import { logEvent } from '@/api/logging/analytics';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { logFacebookAddedToCart } from '@/entities/cart/added';
import { getCenterTitle, getFromPropertyForLog } from '@/entities/cosmetic/matchingScore';
import { idsOfRow } from '@/entities/cosmetic/wishing';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { COSMETIC_MATCHING_FILTER } from '@/store/constants/app';
import { getCurrentRouteName } from '@/store/navigation';
import type { Report, ResultCosmetic } from './analysis';

/**
 * No event sends the like status, so callers don't have to know it.
 */
type Logged = Omit<ResultCosmetic, 'isLiked'>;

export interface ReportLogContext {
  cosmetic: Logged;
  isMatchDiscount: boolean;
  productId: string;
  productName: string;
}

/**
 * Without a discount item the flag is false and the id and name are empty strings, so the events
 * carry the same fields either way.
 */
export const toLogContext = (cosmetic: Logged, item: MatchingEventItem | null): ReportLogContext => ({
  cosmetic,
  isMatchDiscount: Boolean(item),
  productId: String(item?.productId ?? ''),
  productName: item?.productNameForLog ?? '',
});

/**
 * A cosmetic's `optionNo` goes by the name of `chasu` in the id helper.
 */
const idsOf = ({ shopId, goodsNo, optionNo, goodsName }: Logged) => ({
  ...idsOfRow({ shopId, goodsNo, chasu: optionNo }),
  goods_name: goodsName,
});

/**
 * A category that the filter table doesn't know is sent as an empty string.
 */
const about = (cosmetic: Logged) => ({
  brand_name: cosmetic.brandName,
  ...idsOf(cosmetic),
  goods_category_sub: COSMETIC_MATCHING_FILTER[cosmetic.goodsCateId] ?? '',
});

/**
 * Serves both as the event's name and as the content type that Facebook gets, so changing it
 * changes both.
 */
const SHOW = 'show_report_cosmeticsmatch';

export function cosmeticShowLog(
  { matchingAnalysis, ingredientAnalysis }: Report,
  { cosmetic, ...deal }: ReportLogContext,
  { isTempSkinMatchedUser, isAd }: { isTempSkinMatchedUser: boolean; isAd: boolean },
) {
  const {
    score: resultScore,
    hasWarningIngredients: hasNegative,
    matchedEfficacyInfo: efficacyMatch,
  } = matchingAnalysis;
  // Adds up the counts of the pairs, not the number of pairs: counts of 2 and 1 give 3, and no
  // warnings give 0.
  const negativeCount = ingredientAnalysis.warningIngredients.reduce((sum, [, count]) => sum + count, 0);
  // The efficacies arrive as one string with hash marks. '#A #B' splits into '', 'A ' and 'B'; the
  // filter drops the empty first piece and trimming leaves ['A', 'B'].
  logEvent(SHOW, {
    ...about(cosmetic),
    goods_efficacy_1st: cosmetic.efficacyInfoText,
    goods_efficacy_match: efficacyMatch
      .split('#')
      .filter(Boolean)
      .map((name) => name.trim()),
    result_name: getCenterTitle(resultScore),
    result_score: resultScore,
    has_negative: hasNegative,
    negative_count: negativeCount,
    place: getFromPropertyForLog(getCurrentRouteName().prevRouteName),
    has_skin_id: !isTempSkinMatchedUser,
    product_id: deal.productId,
    product_name: deal.productName,
    is_match_discount: deal.isMatchDiscount,
    is_ad: isAd,
  });
  facebookEventLogger(facebookLogEventName.viewedContent, { fb_content_type: SHOW });
}

export const cosmeticMatchingShareLog = (cosmetic: Logged, resultName: string) =>
  logEvent('share_all', { type: 'CosmeticsMatchReport', ...about(cosmetic), result_name: resultName });

/**
 * The cosmetic's own efficacy goes along with each type except 'cosmetics', the one
 * `cosmeticSuggestLog` uses.
 */
export const logClickReportCosmeticsMatch = (type: string, { cosmetic, ...deal }: ReportLogContext) =>
  logEvent('click_report_cosmeticsmatch', {
    type,
    ...about(cosmetic),
    ...(type !== 'cosmetics' && { goods_efficacy_1st: cosmetic.efficacyInfoText }),
    is_match_discount: deal.isMatchDiscount,
    product_name: deal.productName,
    product_id: deal.productId,
  });

/**
 * Fixes the type and leaves the context open, so each logger below is called with just the context
 * of its report.
 */
const click = (type: string) => (context: ReportLogContext) => logClickReportCosmeticsMatch(type, context);

export const cosmeticDetailLog = click('cosmetics_detail');
export const cosmeticSuggestLog = click('cosmetics');
export const clickIngredientPopupLog = click('ingredients');
export const clickGotoSkinMatchingLog = click('show_skinmatch');
export const clickMatchingEventFloatingLog = click('product_coupon');
// Reports are built on this name, with its blank.
export const clickReviewBannerLog = click('write_review ');

export const wishLog = (cosmetic: Logged) =>
  logEvent('wish_cosmetics', { ...idsOf(cosmetic), ce_name: 'wish_cosmetics', place: 'cosmeticsmatch' });

/**
 * Needs a real discount item, unlike the report events. The brand sent is that of the product,
 * while the goods name and category are the cosmetic's.
 */
export function cartButton(cosmetic: Logged, item: MatchingEventItem) {
  logEvent('add_cart', {
    product_id: item.productId,
    product_name: item.productNameForLog,
    goods_id: idsOf(cosmetic).goods_id,
    goods_name: cosmetic.goodsName,
    goods_category_sub: COSMETIC_MATCHING_FILTER[cosmetic.goodsCateId],
    brand_name: item.brandName,
    place: getCurrentRouteName().currentRouteName,
  });
  logFacebookAddedToCart(item.productId);
}

/** A coupon that stood in for a missing tier is not logged. */
export function couponLog({ couponMeta }: MatchingEventItem, score: number) {
  // Only an exact score counts. With coupons for scores 3 and 5, a score of 4 finds no tier and
  // the event is left out.
  const tier = couponMeta.find((coupon) => coupon.score === score);
  if (!tier) return;
  logEvent('download_coupon_complete', {
    coupon_id: tier.couponId,
    coupon_value: tier.discountValue,
    coupon_type: ['product_match'],
    place: getCurrentRouteName().currentRouteName,
    result_name: getCenterTitle(score),
    result_score: score,
  });
}
