import { useNavigation } from '@react-navigation/native';
import { settings } from '@/config/settings';
import { invalidatePredefinedQuery } from '@/entities/matching/predefinedQueries';
import { stickerAction } from '@/entities/mission/stickers';
import { savePersonalColor } from '@/entities/person/beautyProfile/model';
import { previewFactories } from '@/shared/links/previews';
import { generateUri, shareSystem } from '@/shared/links/share';
import { showShortToast, showToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import appNavigation from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { getPersonalColorResultShareImage } from '@/store/urls/media';
import { debounceLongTime } from '@/store/utils/debounce';
import { personalColorResultLog as log } from './logs';
import type { Creator, GoodsReference, PersonalColorMatchingResult, PersonalColorVideo } from './result';

function getShareUri(colorCode: string, allCount: number) {
  const query = `?colorCode=${colorCode}&nick=${encodeURIComponent(getNickname())}&allCount=${allCount}`;
  const picture = getPersonalColorResultShareImage(colorCode, 'fb');
  const page = `${settings.HOME_URL}/personalColorMatch/${query}`;
  return generateUri(previewFactories.personalColor(page, picture, t('personalColor/share/title')));
}

const openCosmetic = ({ id }: GoodsReference, more?: { from: string; cosmeticTab: string }) =>
  appNavigation.push('CosmeticsDetail', {
    shopId: id.shopId,
    goodsNo: id.goodsNo,
    selectedOpt: id.optionId ?? 0,
    ...more,
  });

/** All that a report's presses do. Each is logged after it has led on. */
export function useReportActions(result: PersonalColorMatchingResult, id: number | undefined) {
  const navigation = useNavigation();
  const { personalColorName: name, personalColorCode, accumulatedUserCount, colorCate } = result;

  /** True when the link was handed on. */
  const share = useSingleRunCallback(async () => {
    const link = await getShareUri(personalColorCode, accumulatedUserCount);
    if (!navigation.isFocused()) return false;
    if (link) return shareSystem(t('personalColor/share/title'), link);
    showShortToast(t('personalColor/share/failed'));
    return false;
  });

  const keep = useSingleRunCallback(async () => {
    const isKept = await savePersonalColor(colorCate, name);
    if (isKept) {
      invalidatePredefinedQuery('퍼컬히스토리');
      log.clickSavePersonalColor(name, 'PersonalColorResult');
    }
    if (!navigation.isFocused()) return;
    if (isKept) showToast({ type: 'savePersonalColor', position: 'bottom' });
    else showShortToast(t('error/setMatching'));
  });

  return {
    share,
    keep,
    close: () => navigation.goBack(),
    shareFromBar: useDebouncedPress(async () => {
      void stickerAction('share_personal_color');
      if (await share()) log.clickShare(name);
    }, debounceLongTime()),
    openCard: (card: GoodsReference) => {
      openCosmetic(card);
      log.clickRecommendCosmetics(name, card);
    },
    openReviews: (card: GoodsReference) => {
      openCosmetic(card, { from: 'personalColor', cosmeticTab: 'rozozaReview' });
      log.clickRecommendCosmetics(name, card);
    },
    openTipGoods: (goods: GoodsReference) => {
      openCosmetic(goods);
      log.clickMakeupTipImage(name, goods);
    },
    openRank: (code: string) => {
      appNavigation.navigate('Rank', { cateId: code, id, isPersonalColor: true });
      log.clickGoToRank(name);
    },
    openCreator: (creator: Creator) => {
      appNavigation.push('Channel', { bcId: creator.memId });
      log.clickCreator(name, creator);
    },
    openVideo: (video: PersonalColorVideo) => {
      appNavigation.push('VideoDetail', { item: video.videoId });
      log.clickVideo(name, video);
    },
    openSearch: () => {
      appNavigation.push('Search');
      log.clickGoToSearch(name);
    },
    testAgain: () => appNavigation.replace('PersonalColor', { skipIntro: true }),
  };
}
