import { useState } from 'react';
import type { ShopReviewContext } from '@/api/graphql/reviews';
import { logEvent } from '@/api/logging/analytics';
import { getValueString } from '@/api/remoteConfig';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { contentCode } from '@/store/constants/codes';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { getRootStoreState } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { getCurrentCosmeticOption, loadReviewGoods, type ReviewSubject } from './goods';

/** What both writers are opened with. */
export interface WriterParams {
  shopId: number;
  goodsNo: number;
  /** The option to start from; 0 for none. */
  option?: number;
  /** False where the option is fixed. */
  editableOption?: boolean;
  /** The campaign of a trend review. */
  trialId?: number;
  /** The order of a purchase review. */
  shopReviewInfo?: ShopReviewContext;
  /** Both run after a review was saved, and only then. This one puts another page in the place of the opener's. */
  replacePage?: (option: number) => void;
  onFinish?: (option: number) => void;
}

export const useReviewInputGoods = ({ shopId, goodsNo, option = 0 }: WriterParams) =>
  useLoad(async () => {
    // Links and other screens' records may carry the numbers as text.
    const subject = await loadReviewGoods(
      Number.parseInt(`${shopId}`, 10),
      Number.parseInt(`${goodsNo}`, 10),
    );
    const { goods } = subject;
    logEvent('Review_show_review_page', {
      ...goodsIds({ shopId, goodsNo, chasu: option }),
      goods_name: goods.name,
      brand_id: String(goods.brandId),
      brand_name: goods.brand,
      option_name: getCurrentCosmeticOption(subject, option)?.colorNm ?? '',
      goods_category_sub: goods.goodsCate,
    });
    return subject;
  }, `${shopId}_${goodsNo}`);

function getReviewUserSkinTypeLog() {
  const state = getRootStoreState();
  const skinMatch = state?.auth.skinMatch;
  if (skinMatch === null || skinMatch === undefined) return {};
  const row = state?.commonCode[contentCode.skinType]?.[Number(skinMatch)];
  const concern = getSkinConcernTextFromSkinType(skinMatch);
  return {
    skin_id: String(skinMatch),
    skin_name: row?.cdEtc3 ?? '',
    skin_concern_name: `${row?.cdEtc2 ?? ''}${concern && `_${concern}`}`,
  };
}

/** The option, the stars and the text, which every review has. */
export function useReviewDraft(
  subject: ReviewSubject,
  { option = 0, editableOption, trialId, shopReviewInfo }: WriterParams,
) {
  const { goods, optionList, meta } = subject;
  const screen = useScreen();
  // A campaign or an order may want a second review.
  const completedOptions = trialId || shopReviewInfo ? [] : meta.myOptions;
  const [selectedOptionIndex, onSelectedOption] = useState(
    completedOptions.includes(option) ? 0 : (getCurrentCosmeticOption(subject, option)?.chasu ?? 0),
  );
  useOnMount(() => {
    // Reviews of shades that are gone don't count.
    if (completedOptions.length > 0 && optionList.every(({ chasu }) => completedOptions.includes(chasu)))
      alertAndClose(screen, t('reviewInput/alert/alreadyWritten'));
  });
  const [point, setPoint] = useState(0);
  const [text, setText] = useState('');
  const optionalUser = getValueString('review_write') === 'optional' && !trialId;
  const currentCosmeticOption = getCurrentCosmeticOption(subject, selectedOptionIndex);
  const lacksOption = optionList.length > 0 && !currentCosmeticOption;

  return {
    completedOptions,
    selectedOptionIndex,
    onSelectedOption,
    currentCosmeticOption,
    /** A fixed option that the cosmetic doesn't have would leave no way to send. */
    showOptionSelect: optionList.length > 0 && (editableOption !== false || lacksOption),
    setPoint,
    setText,
    input: { lacksOption, point, text, optionalUser },
    request: {
      shopId: goods.shopId,
      goodsNo: goods.goodsNo,
      chasu: selectedOptionIndex,
      point,
      text,
      trialId,
    },
    getCompleteLogParams: () => ({
      goods_category_sub: goods.goodsCate,
      brand_id: goods.brandId,
      brand_name: goods.brand,
      option_name: currentCosmeticOption?.colorNm ?? '',
      rozozareview_totalrate: point,
      comment_length: text.length,
      has_comment: text !== '',
      comment_detail: text,
      is_trend_review: Boolean(trialId),
      is_purchase_review: Boolean(shopReviewInfo),
      ...getReviewUserSkinTypeLog(),
    }),
  };
}
