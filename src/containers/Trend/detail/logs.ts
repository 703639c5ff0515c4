/*
 * Builds and sends the events of a trend's page. The senders spread `trendLog` first, so a field
 * of their own replaces a shared one.
 */
import { logEvent } from '@/api/logging/analytics';
import { getTrendPostTypeForLog, type TrendGoods, type TrendRecord } from '../trend';
import type { ApplyButtonState } from './buttonState';

/** What every event of a trend's page tells of it. */
export const trendLog = (trend: TrendRecord | null | undefined) => ({
  trend_id: trend?.id,
  post_type: getTrendPostTypeForLog(trend?.contentType),
  brand_name: trend?.header.brandName,
  trend_name: trend?.header.title,
});

/**
 * `brand_name` is here the brand of the goods, which replaces the trend's.
 */
export function handleClickCosmetic(
  trend: TrendRecord,
  { id, option, name, brandName, optionNm }: TrendGoods,
) {
  // Removes the first underscore only: "12_3" becomes "123", and with option 2 the option id is
  // "123_2". A missing option counts as 0.
  const goodsId = id.replace('_', '');
  logEvent('Trend_click_cosmetics', {
    ...trendLog(trend),
    goods_id: goodsId,
    goods_option_id: `${goodsId}_${option ?? 0}`,
    goods_name: name,
    brand_name: brandName,
    brand_id: trend.brandId,
    option_name: optionNm,
  });
}

/**
 * A state without an entry sends no event.
 */
const statuses: Partial<Record<ApplyButtonState, string>> = {
  apply: 'apply',
  applicationComplete: 'apply_success',
  showReview: 'go_review',
  closedSurvey: 'survey_end',
};

export function sendClickLog(trend: TrendRecord, state: ApplyButtonState) {
  const status = statuses[state];
  if (status) logEvent('Trend_click_apply_reviewer', { ...trendLog(trend), status, brand_id: trend.brandId });
}
