import { loadCommonCodeList } from '@/api/rest';
import { bannerCode, contentCode } from '@/store/constants/codes';
import type { CommonCodeState } from '@/store/slices/server';
import type { Dispatch } from '@/store/state';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';

/** The code lists that the first screens need. */
export const requiredCommonCodes = [
  bannerCode.AlarmBanner,
  bannerCode.EventBanner,
  bannerCode.FullBanner,
  bannerCode.SearchKeyword,
  bannerCode.SkinType,
  bannerCode.PersonalColor,
  bannerCode.EyeShape,
  bannerCode.EditCreatorTags,
  bannerCode.goodsBanner,
  bannerCode.adBanner,
  bannerCode.cosmeticSpecialBanner,
  bannerCode.InviteFriend,
  bannerCode.feedBanner,
  bannerCode.PersonalMatchingBanner,
  bannerCode.SearchBanner,
  bannerCode.homePersonalColorRank,
  bannerCode.feedHashTag,
  bannerCode.RankFilters,
  bannerCode.newRankFilters,
  bannerCode.brandBanner,
  bannerCode.matchResultBanner,
  bannerCode.ProductDetailBanner,
  bannerCode.dealIconTip,
  bannerCode.cosmeticMatchingResultBanner,
  bannerCode.matchingDiscountBanner,
  contentCode.QuickMenuLink,
  contentCode.cosmeticCategoryInfo,
  contentCode.skinType,
  contentCode.warningEfficacy,
  contentCode.cosmeticClinicalTest,
  contentCode.feedHomeReviewThemeTitle,
  contentCode.shopContent,
  contentCode.qivPointHistory,
  contentCode.cosmeticMatchingCate,
  contentCode.cosmeticEfficacy,
  contentCode.topGnB,
  contentCode.bottomGnB,
];

/** Pauses before the quiet tries that follow a failed one, in milliseconds. */
const PAUSES = [1000, 2000];

const askToRetry = () =>
  new Promise<void>((resolve) => {
    oneButtonAlert(
      t('system/network_error_title'),
      t('system/network_error_body'),
      t('system/retry'),
      resolve,
    );
  });

async function load(dispatch: Dispatch, tries = 0): Promise<CommonCodeState> {
  await dispatch(loadCommonCodeList(requiredCommonCodes)).catch(() => undefined);
  const codes = dispatch((_, getState) => getState().commonCode);
  if (Object.keys(codes).length > 0) return codes;
  const pause = PAUSES[tries];
  await (pause ? yieldFor(pause) : askToRetry());
  return load(dispatch, tries + 1);
}

let loading: Promise<CommonCodeState> | undefined;

/**
 * Loads the code lists and gives all that the store holds. Without any the tabs stay closed, so it
 * tries until some are there, and tells the person when that takes long. All who ask share the answer.
 */
export function loadCommonCodes(dispatch: Dispatch): Promise<CommonCodeState> {
  loading ??= load(dispatch);
  return loading;
}

/** Another day has other banners. Without an answer yesterday's stay. */
export const renewCommonCodes = (dispatch: Dispatch) =>
  dispatch(loadCommonCodeList(requiredCommonCodes)).catch(() => undefined);
