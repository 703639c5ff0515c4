import type { CodeLists } from '@/api/endpoints/codes';
import { loadCommonCodeList, putCodeLists } from '@/api/rest';
import { isBannerCode } from '@/store/constants/banners';
import { bannerCode, contentCode } from '@/store/constants/codes';
import { getUserId } from '@/store/session';
import type { CommonCodeState } from '@/store/slices/server';
import type { Dispatch } from '@/store/state';
import { CODES_KEY, retriveData, storeData } from '@/store/storage';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { serviceContents, setAutoCompleteKeywords } from './searchKeywords';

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
/** Between those behind an open app, in milliseconds. */
const LONGEST_PAUSE = 300_000;
/** How long people wait for new ones where those of the last visit are there, in milliseconds. */
const PATIENCE = 5000;

const askToRetry = () =>
  new Promise<void>((resolve) => {
    oneButtonAlert(
      t('system/network_error_title'),
      t('system/network_error_body'),
      t('system/retry'),
      resolve,
    );
  });

const codesIn = (dispatch: Dispatch) => dispatch((_, getState) => getState().commonCode);
const areLoaded = (dispatch: Dispatch) => Object.keys(codesIn(dispatch)).length > 0;

/** Keeps them for a start at which the server is out of reach. Banners may have ended by then. */
async function keep({ data }: CodeLists) {
  // Whoever has left leaves nothing.
  if (getUserId())
    await storeData(CODES_KEY, { data: data?.filter(([code]) => !isBannerCode(Number(code))) });
}

/** Another day has other banners. Says whether they came: without an answer yesterday's stay. */
export async function renewCommonCodes(dispatch: Dispatch): Promise<boolean> {
  try {
    void keep(await dispatch(loadCommonCodeList(requiredCommonCodes)));
    return true;
  } catch {
    return false;
  }
}

async function takeKept(dispatch: Dispatch) {
  const kept = await retriveData<CodeLists>(CODES_KEY);
  // New ones may have come by now.
  if (kept && !areLoaded(dispatch)) dispatch(putCodeLists(kept));
}

/** Tries quietly, ever more seldom, until the new lists have come. */
async function replaceKept(dispatch: Dispatch, renewal: Promise<boolean>) {
  let isNew = await renewal;
  for (let pause = 1000; !isNew; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    await yieldFor(pause);
    isNew = await renewCommonCodes(dispatch);
  }
  serviceContents.length = 0;
  setAutoCompleteKeywords(codesIn(dispatch)[bannerCode.SearchKeyword] ?? []);
}

/** While the lists of the last visit serve: ends with the new ones. */
let replacing: Promise<void> | undefined;

async function load(dispatch: Dispatch, tries = 0): Promise<void> {
  const renewal = renewCommonCodes(dispatch);
  await Promise.race([renewal, yieldFor(PATIENCE)]);
  if (!areLoaded(dispatch)) {
    await takeKept(dispatch);
    if (areLoaded(dispatch)) replacing = replaceKept(dispatch, renewal);
    else await renewal;
  }
  if (areLoaded(dispatch)) return;
  const pause = PAUSES[tries];
  await (pause ? yieldFor(pause) : askToRetry());
  await load(dispatch, tries + 1);
}

let loading: Promise<void> | undefined;

/**
 * Loads the code lists and gives all that the store holds. Without any the tabs stay closed: those of the last visit
 * serve until the new ones come. Who has none hears of it when that takes long. All who ask share the answer.
 */
export async function loadCommonCodes(dispatch: Dispatch): Promise<CommonCodeState> {
  await (loading ??= load(dispatch));
  return codesIn(dispatch);
}

/** The same for what needs banners, which come with new lists only: it can wait a while for them. */
export async function loadBanners(dispatch: Dispatch): Promise<CommonCodeState> {
  await loadCommonCodes(dispatch);
  await Promise.race([replacing, yieldFor(PATIENCE)]);
  return codesIn(dispatch);
}
