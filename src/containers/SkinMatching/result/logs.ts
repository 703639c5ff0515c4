/*
 * Sends the analytics events of the skin report: viewing, sharing, saving and the taps inside it.
 * Clicks pass through one helper that gives them a common event name and a type, while viewing and
 * sharing have event names of their own and build the skin's names in one shared function.
 */
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { facebookEventLogger, facebookLogEventName } from '@/api/logging/facebook';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { getCurrentRouteName } from '@/store/navigation';
import type { SkinResultData } from './data';
import type { SuggestCosmetic, SuggestVideo } from './suggestions';

const SHOW = 'show_report_skinmatch';
const logClick = (type: string, more?: object) => logEvent('click_report_skinmatch', { type, ...more });

/**
 * The concern is worked out from the numeric type. A name "A" with the concern "B" becomes "A_B";
 * without a concern the name stands alone, with no loose underscore.
 */
function getUserSkinConcernNameLog({ skinType, typeMeans: { name, mean } }: SkinResultData) {
  const concern = getSkinConcernTextFromSkinType(skinType);
  return {
    skin_concern_name: concern ? `${name}_${concern}` : name,
    skin_name: mean,
    concern_name: concern.split(','),
  };
}

export function skinMatchingResultLog(result: SkinResultData) {
  const properties = { skin_id: String(result.skinType), ...getUserSkinConcernNameLog(result) };
  logEvent(SHOW, { ...properties, place: getCurrentRouteName().prevRouteName });
  facebookEventLogger(facebookLogEventName.viewedContent, { fb_content_type: SHOW });
  // Opening an earlier test still counts as a view, but must not overwrite the user's profile with
  // an old skin type.
  if (!result.isHistoryResult) amplitudeLogger.setUserProfile(properties);
}

export const skinMatchingShareLog = (result: SkinResultData) =>
  logEvent('share_all', {
    type: 'SkinMatchingReport',
    skin_id: result.skinType,
    ...getUserSkinConcernNameLog(result),
  });

/**
 * This takes the concern text already in the result, whose parts are separated by a comma and a
 * space. The empty case is handled apart because splitting an empty string would give a list with
 * one empty name.
 */
export const logKept = ({ typeMeans: { name, mean }, concernTypeText }: SkinResultData) =>
  logClick('save_skin', {
    skin_name: mean,
    skin_concern_name: concernTypeText ? `${name}, ${concernTypeText}` : name,
    concern_name: concernTypeText ? concernTypeText.split(', ') : [],
  });

export const logCosmetics = ({ id, brandId, brandName, name }: SuggestCosmetic, section: string) =>
  logClick('cosmetics', {
    brand_id: String(brandId ?? ''),
    brand_name: brandName,
    ...goodsIds(id),
    goods_name: name,
    goods_category_sub: section,
  });

export const logVideo = ({ id, producer, title }: SuggestVideo) =>
  logClick('video', {
    bc_id: String(id.memId),
    bc_name: producer,
    mov_id: String(id.movId),
    mov_name: title,
  });

export const logAlarm = () => logClick('alarm');
