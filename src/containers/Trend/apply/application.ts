import type { OnAddComment } from '@/entities/comment/board/types';
import { trendTypes, type TrendGoods, type TrendPollItem } from '../trend';

/** Everything that the form needs of its trend: it never loads that itself. */
export interface TrendApplyFormParams {
  trendId?: number;
  trendName?: string;
  brandId?: number;
  contentType?: string;
  /** 1: the applicant picks one of `goods`. */
  optionType?: number;
  goods?: TrendGoods[];
  poll?: TrendPollItem[];
  /** Who gets the applicant's personal information. */
  recipient?: string;
  /** The board of the expectation comment. */
  category?: number;
  bbsId?: number;
  onAddComment?: OnAddComment;
  /** Offers a photo, and requires it. */
  showImageInput?: boolean;
  expectationDesc?: string;
}

export const CONTENT_TEXT: Partial<Record<string, { title: string; alert: string; toast: string }>> = {
  [trendTypes.recruiting]: {
    title: 'trendApply',
    alert: 'alert/notifyBackTrendApply',
    toast: 'toast/applyTrend',
  },
  [trendTypes.survey]: {
    title: 'trendSurveyApply',
    alert: 'alert/notifyBackSurveyTrendApply',
    toast: 'toast/applySurveyTrend',
  },
  [trendTypes.sampling]: {
    title: 'trendSamplingApply',
    alert: 'alert/notifyBackSamplingTrendApply',
    toast: 'toast/applySamplingTrend',
  },
};

export type Consent = 'agreeA' | 'agreeB';
export type Shipping = Record<'name' | 'phone' | 'address' | 'postNo', string>;
export type ApplyInfo = Shipping & Record<Consent, 'Y' | 'N'> & { comment: string };

/** Both by the place of the question. */
export interface Answers {
  selectedIndices: Record<number, number>;
  subjectiveAnswers: Record<number, string>;
}

export const MIN_COMMENT_LENGTH = 10;

/** An address without its second line counts as missing. */
export const toShipping = (
  row: Partial<Record<'userNm' | 'tel' | 'postno' | 'addr1' | 'addr2', string>> = {},
): Shipping => ({
  name: row.userNm ?? '',
  phone: row.tel ?? '',
  postNo: row.postno ?? '',
  address: row.addr1 && row.addr2 ? `${row.addr1}\n${row.addr2}` : '',
});

export const isCompletePoll = (
  poll: readonly TrendPollItem[],
  { selectedIndices, subjectiveAnswers }: Answers,
) =>
  poll.every(({ subjective }, place) => (subjective ? !!subjectiveAnswers[place] : place in selectedIndices));

export const isCompleteInfo = (info: ApplyInfo) =>
  Object.values(info).every(Boolean) && info.agreeA === 'Y' && info.agreeB === 'Y';

export function toRequest(trendId: number, info: ApplyInfo, selectedOption: string, answers: Answers) {
  const subjective = Object.values(answers.subjectiveAnswers);
  const length = Math.max(-1, ...Object.keys(answers.selectedIndices).map(Number)) + 1;
  return {
    trendId,
    deliveryName: info.name,
    deliveryPhone: info.phone,
    deliveryPostNo: info.postNo,
    deliveryAddress: info.address,
    comment: info.comment,
    goodsOptions: selectedOption ? [selectedOption] : undefined,
    subjective: subjective.length > 0 ? subjective : undefined,
    // A question that was answered in words keeps its place.
    poll:
      length > 0 ? Array.from({ length }, (_, place) => answers.selectedIndices[place] ?? null) : undefined,
  };
}
