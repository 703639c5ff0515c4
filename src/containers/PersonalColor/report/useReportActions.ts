/*
 * Gathers what a report's buttons and cards do into one object of handlers. Most of them navigate
 * with the pressed item and then log it under the colour's name. Sharing and saving are
 * asynchronous: they wait for a link or for the save, and look at the screen again before they
 * show anything, since the user may have left meanwhile. The colour's name, code, category and
 * user count come from the result passed in.
 */
import { settings } from '@/config/settings';
import { resultsChanged } from '@/entities/matching/changes';
import { stickerAction } from '@/entities/mission/stickers';
import { savePersonalColor } from '@/entities/person/beautyProfile/model';
import { previewFactories } from '@/shared/links/previews';
import { generateUri, shareSystem } from '@/shared/links/share';
import { showShortToast, showToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import appNavigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { getPersonalColorResultShareImage } from '@/store/urls/media';
import { debounceLongTime } from '@/store/utils/debounce';
import { encode } from '@/store/utils/encode';
import { personalColorResultLog as log } from './logs';
import type { Creator, GoodsReference, PersonalColorMatchingResult, PersonalColorVideo } from './result';

/**
 * Builds the page's address with the colour, the nickname and the user count, then wraps it with a
 * preview picture and title. The nickname is free text and has to be encoded, or a character such
 * as `&` would break the query.
 */
function getShareUri(colorCode: string, allCount: number) {
  const query = `?colorCode=${colorCode}&nick=${encode(getNickname())}&allCount=${allCount}`;
  const picture = getPersonalColorResultShareImage(colorCode, 'fb');
  const page = `${settings.HOME_URL}/personalColorMatch/${query}`;
  return generateUri(previewFactories.personalColor(page, picture, t('personalColor/share/title')));
}

/**
 * Renames the goods' `chasu` to the `selectedOpt` that the detail screen takes.
 */
const toDetailParams = ({ id }: GoodsReference) => ({
  shopId: id.shopId,
  goodsNo: id.goodsNo,
  selectedOpt: id.chasu,
});

/** Where a report leads. */
const navigationDefinition = {
  // `id` is undefined when the report was opened without a stored result.
  Rank: (cateId: string, id?: number) =>
    appNavigation.navigate('Rank', { cateId, id, isPersonalColor: true }),
  CosmeticsDetail: (goods: GoodsReference) => appNavigation.push('CosmeticsDetail', toDetailParams(goods)),
  CosmeticsMultiTab: (goods: GoodsReference) =>
    appNavigation.push('CosmeticsDetail', {
      ...toDetailParams(goods),
      from: 'personalColor',
      cosmeticTab: 'rozozaReview',
    }),
  VideoDetail: ({ videoId }: PersonalColorVideo) => appNavigation.push('VideoDetail', { item: videoId }),
  Channel: ({ memId }: Creator) => appNavigation.push('Channel', { bcId: memId }),
  Search: () => appNavigation.push('Search'),
};

/** All that a report's presses do. Each is logged after it has led on. */
export function useReportActions(result: PersonalColorMatchingResult, id: number | undefined) {
  // Used after each wait to learn whether this report is still in front.
  const screen = useScreen();
  const { personalColorName: name, personalColorCode, accumulatedUserCount, colorCate } = result;

  /** True when the link was handed on. */
  const share = useSingleRunCallback(async () => {
    // Three ways out: a hidden screen ends quietly with false, a link goes to the system's share
    // sheet, and an empty link shows a toast and gives false. The screen is checked first, so that
    // neither sheet nor toast appears over another screen.
    const link = await getShareUri(personalColorCode, accumulatedUserCount);
    if (!screen.isShown()) return false;
    if (link) return shareSystem(t('personalColor/share/title'), link);
    showShortToast(t('personalColor/share/failed'));
    return false;
  });

  // A successful save is announced and logged at once, even if the user has left the report. Only
  // the toast depends on the screen, so the check has to come after these two steps.
  const keep = useSingleRunCallback(async () => {
    const isKept = await savePersonalColor(colorCate, name);
    if (isKept) {
      resultsChanged('personal_color');
      log.clickSavePersonalColor(name, 'PersonalColorResult');
    }
    if (!(await screen.isBack())) return;
    if (isKept) showToast({ type: 'savePersonalColor', position: 'bottom' });
    else showShortToast(t('error/setMatching'));
  });

  return {
    share,
    keep,
    close: () => screen.goBack(),
    shareFromBar: useDebouncedPress(async () => {
      // Started without waiting, so the sticker neither delays the share nor depends on its
      // outcome. The log, in contrast, is written only when `share` gives true.
      void stickerAction('share_personal_color');
      if (await share()) log.clickShare(name);
    }, debounceLongTime()),
    openCard: (card: GoodsReference) => {
      navigationDefinition.CosmeticsDetail(card);
      log.clickRecommendCosmetics(name, card);
    },
    // Opens the same detail screen as `openCard`, but on its review tab, and logs the same event.
    openReviews: (card: GoodsReference) => {
      navigationDefinition.CosmeticsMultiTab(card);
      log.clickRecommendCosmetics(name, card);
    },
    openTipGoods: (goods: GoodsReference) => {
      navigationDefinition.CosmeticsDetail(goods);
      log.clickMakeupTipImage(name, goods);
    },
    openRank: (code: string) => {
      navigationDefinition.Rank(code, id);
      log.clickGoToRank(name);
    },
    openCreator: (creator: Creator) => {
      navigationDefinition.Channel(creator);
      log.clickCreator(name, creator);
    },
    openVideo: (video: PersonalColorVideo) => {
      navigationDefinition.VideoDetail(video);
      log.clickVideo(name, video);
    },
    openSearch: () => {
      navigationDefinition.Search();
      log.clickGoToSearch(name);
    },
    testAgain: () => screen.replace('PersonalColor', { skipIntro: true }),
  };
}
