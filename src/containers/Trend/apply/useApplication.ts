/*
 * Holds what an applicant enters for a trend and carries it to the server. Sending runs in a fixed
 * order: the photo is stored, the application is sent, its outcome is settled, and then the
 * expectation comment is written and the status screen shown. Name and address aren't kept here
 * but derived from the profile on each render. A failure before the application is accepted leaves
 * the entries in state, so the applicant can send again.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { CATEGORY_TREND_COMMENTS } from '@/api/graphql/boards';
import { logEvent } from '@/api/logging/analytics';
import { openImgPicker, type PickedImage } from '@/api/media/pickers';
import { OneRecord } from '@/api/oneRecord';
import type { CommentRecord } from '@/entities/comment/board/types';
import { useComments } from '@/entities/comment/board/useComments';
import { pickerConfig, storePhoto, toComment, type StoredPhoto } from '@/entities/comment/composer/draft';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { untilDone } from '@/shared/untilDone';
import { BIG_COMMENT_CROP_SIZE } from '@/store/constants/app';
import { useAppSelector } from '@/store/hooks/state';
import { useAfter } from '@/store/hooks/timing';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { unasked, useScreen } from '@/store/navigation/screen';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { getTrendPostTypeForLog, trendKey } from '../trend';
import {
  CONTENT_TEXT,
  isCompletePoll,
  MIN_COMMENT_LENGTH,
  toRequest,
  toShipping,
  type Answers,
  type ApplyInfo,
  type Consent,
  type TrendApplyFormParams,
} from './application';

/**
 * Text keys for the dialog about a comment that failed to be written with its photo.
 */
const lostPhoto = {
  title: 'trendApply/lostPhoto/title',
  message: 'trendApply/lostPhoto/message',
  giveUp: 'trendApply/lostPhoto/giveUp',
  again: 'system/retry',
};

/**
 * The one refusal code with a message of its own.
 */
const DEADLINE_PASSED = -3;
/** In milliseconds. */
const PATIENCE = 3000;

/** What the applicant has entered, and its way to the server. */
export function useApplication(params: TrendApplyFormParams) {
  // The defaults let the hook run with incomplete params; an empty poll or goods list needs no
  // special case below.
  const { trendId = 0, trendName = '', brandId = 0, contentType = '', goods = [], poll = [] } = params;
  const navigation = useNavigation();
  const screen = useScreen();
  const nickname = useAppSelector((state) => state.auth.nickname);
  const board = useComments(
    params.category ?? CATEGORY_TREND_COMMENTS,
    params.bbsId ?? 0,
    params.onAddComment,
  );
  const profile = useOwnProfile();

  // Both consents start as "N", so agreement takes a deliberate tap.
  const [entered, setEntered] = useState<Pick<ApplyInfo, 'comment' | Consent>>({
    comment: '',
    agreeA: 'N',
    agreeB: 'N',
  });
  const [answers, setAnswers] = useState<Answers>({ selectedIndices: {}, subjectiveAnswers: {} });
  const [selectedOption, setSelectedOption] = useState('');
  // The picked image and, once uploaded, its stored counterpart. They share one state so that
  // replacing or removing the photo drops the stored part too.
  const [photo, setPhoto] = useState<{ picked: PickedImage; stored?: StoredPhoto }>();
  // Rebuilt on each render, so a changed profile shows up without being copied into state.
  const applyInfo = { ...entered, ...toShipping(profile.data) };

  /** Before the application: a campaign may choose by the photo. What is stored isn't sent again. */
  async function keepPhoto() {
    // Undefined comes back both when there is no photo and when storing failed; the caller tells
    // them apart by looking at photo.
    if (!photo || photo.stored) return photo;
    const stored = await storePhoto(photo.picked);
    if (!stored) return undefined;
    // Remembered for the next attempt; the return value serves the current one, whose closure
    // still sees the old state.
    setPhoto({ ...photo, stored });
    return { ...photo, stored };
  }

  /** An answer can get lost, and a second application is refused: the trend itself knows. */
  const isApplied = async () => (await graphqlApi.detailTrend(trendId))?.applyMe;

  async function addExpectationComment(kept: typeof photo) {
    const { text, contents } = toComment(
      applyInfo.comment,
      kept && { type: 'Photo', content: { photo: kept.picked, stored: kept.stored } },
      '',
    );
    // Made once, outside write, so that repeated attempts pass the same record instead of a new
    // one each time.
    const record: CommentRecord = new OneRecord();
    const write = () => board.addComment(text, '0', nickname, contents, null, record);
    // The application itself holds the words, but not the photo that the campaign demands.
    if (!(await write()) && kept) await untilDone(write, lostPhoto);
  }

  /** The status takes the place of the form and of its trend. */
  const showStatus = () =>
    navigation.dispatch((state) => {
      // Drops the top route, and the trend's detail too if it lies directly beneath. From Home,
      // TrendDetail, form only Home stays, and the status gets index 1; from Home, form the result
      // is the same.
      const below = state.routes.slice(0, state.routes.at(-2)?.name === 'TrendDetail' ? -2 : -1);
      const routes = [...below, { name: 'TrendStatus', params: { appliedTrendType: contentType } }];
      return unasked(CommonActions.reset({ ...state, routes, index: below.length }));
    });

  const [isSending, send] = useBusyCallback(async () => {
    const kept = await keepPhoto();
    // Stops before anything is sent, since the application must not go out without the chosen
    // photo.
    if (photo && !kept) {
      tellRefusal(screen, t('error/uploadCommentImageFailed'));
      return;
    }
    const code = (await graphqlApi.applyTrendTrial(toRequest(trendId, applyInfo, selectedOption, answers)))
      ?.code;
    // A positive code settles it. For a missing, zero or negative code the trend is asked, because
    // an earlier attempt may have got through although its answer was lost.
    const isTaken = (code ?? 0) > 0 || (await isApplied());
    if (isTaken) {
      void outdate(trendKey(trendId));
      await addExpectationComment(kept);
      logEvent('Trend_apply_reviewer_success', {
        trend_id: trendId,
        post_type: getTrendPostTypeForLog(contentType),
        brand_name: goods[0]?.brandName ?? '',
        trend_name: trendName,
        brand_id: brandId,
      });
      await tellDone(screen.finish(), t(CONTENT_TEXT[contentType]?.toast ?? 'toast/applyTrend'), showStatus);
    } else if (code === undefined)
      tellRefusal(screen, t(isTaken === undefined ? 'error/unknown' : 'trendApply/notSent'));
    else {
      const reason = t(code === DEADLINE_PASSED ? 'trendApply/expiredApplyDeadline' : 'trendApply/miscError');
      tellRefusal(screen, reason, () => oneButtonAlert(reason, '', t('confirmed'), () => screen.goBack()));
    }
  });

  const [isSlow, setSlow] = useState(false);
  useAfter(PATIENCE, () => setSlow(true), isSending);
  // Resets during rendering, so the notice is gone as soon as sending ends; the condition keeps
  // this from looping.
  if (isSlow && !isSending) setSlow(false);

  // For isActiveOptionSubmit the poll must be complete, and with optionType 1 an option must be
  // chosen as well.
  return {
    applyInfo,
    /** Where name and address come from. */
    profile,
    answers,
    selectedOption,
    setSelectedOption,
    photo: photo?.picked,
    isSending,
    isSlow,
    isActiveOptionSubmit: isCompletePoll(poll, answers) && (params.optionType !== 1 || selectedOption !== ''),
    onWriteApplyComment: (comment: string) => setEntered((old) => ({ ...old, comment })),
    onClickAgreeButton: (key: Consent) =>
      setEntered((old) => ({ ...old, [key]: old[key] === 'Y' ? 'N' : 'Y' })),
    // A second choice at the same place replaces the first: index 0 and then 3 at place 2 leaves {
    // 2: 3 }.
    onSelectIndex: (place: number, index: number) =>
      setAnswers((old) => ({ ...old, selectedIndices: { ...old.selectedIndices, [place]: index } })),
    onChangeAnswer: (text: string, place: number) =>
      setAnswers((old) => ({ ...old, subjectiveAnswers: { ...old.subjectiveAnswers, [place]: text } })),
    removePhoto: () => setPhoto(undefined),
    async pickPhoto() {
      const [picked] = (await openImgPicker({ ...pickerConfig, croppingSize: BIG_COMMENT_CROP_SIZE })) ?? [];
      // Closing the picker without a choice keeps the current photo. A new one starts without a
      // stored part and is therefore uploaded.
      if (picked) setPhoto({ picked });
    },
    onTrendApply: () => {
      // Counted without surrounding blanks, so spaces can't fill up the minimum length. Only the
      // first unmet condition is reported.
      if (applyInfo.comment.trim().length < MIN_COMMENT_LENGTH) alertWithOK(t('trendApply/emptyComment'));
      else if (params.showImageInput && !photo) alertWithOK(t('trendApply/emptyImage'));
      else void send();
    },
  };
}
