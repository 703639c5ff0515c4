/*
 * Keeps what the user has chosen on the review form and takes it to the server. Each tap stores a
 * new selection map, from which completeness is worked out on the next render. A press on submit
 * checks the option and the answers, asks for confirmation and then saves. Success is logged and
 * announced before the screen closes, while a failure leaves the choices in place for another try.
 * The requests made so far are remembered, to judge a save whose response doesn't confirm it.
 */
import { useState } from 'react';
import { getReviewMeta, saveReviewAnswers } from '@/api/graphql/reviews';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { reviewsChanged } from '@/entities/review/changes';
import { showShortToast, toastRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { onSubmitAlert } from '../input/alerts';
import { getCurrentCosmeticOption } from '../input/goods';
import {
  chooseAnswer,
  isAllSelectRequiredAnswer,
  onSubmitConvertAnswers,
  toAnswerLog,
  type ReviewQuestion,
  type SelectionMap,
} from './questions';
import type { QuestionReviewInfo, QuestionReviewParams } from './useMultipleChoiceReview';

const alreadyWriteOptionAlert = () => alertWithOK(t('questionReview/alert/alreadyWriteOption/desc'));

/** The answers, and their way to the server. They outlive a save that failed. */
export function useAnswers(info: QuestionReviewInfo, { option = 0, goodsCategoryId }: QuestionReviewParams) {
  const { goods, questions } = info;
  const { shopId, goodsNo } = goods;
  const screen = useScreen();
  // Falls back to 0 when no option is found.
  const [selectedOptionId, handleClickOption] = useState(getCurrentCosmeticOption(info, option)?.chasu ?? 0);
  const [selections, setSelections] = useState<SelectionMap>({});
  // Held in state to have one set for the life of the form. It is changed in place, so adding to
  // it causes no render.
  const [sent] = useState(() => new Set<string>());
  const currentCosmeticOption = getCurrentCosmeticOption(info, selectedOptionId);

  const isComplete = isAllSelectRequiredAnswer(questions, selections);
  const [isPossibleSubmit, setPossibleSubmit] = useState(false);
  // Goes from false to true only, so emptying an answer later doesn't take it back; the press on
  // submit looks at isComplete itself. The second condition ends the extra render that setting
  // state here brings about.
  if (isComplete && !isPossibleSubmit) setPossibleSubmit(true);

  function handleClickAnswer({ questionId, limitAnswerCount }: ReviewQuestion, value: string) {
    const chosen = chooseAnswer(selections[questionId] ?? [], value, limitAnswerCount);
    if (chosen) setSelections({ ...selections, [questionId]: chosen });
    else alertWithOK(t('review/filter/select/alert/title', limitAnswerCount));
  }

  /** The recommendation is one for all of its questions: the last press counts. */
  function recommend({ questionId }: ReviewQuestion, value: string) {
    // Every recommendation question is emptied before the pressed one is filled, so at most one of
    // them is sent. With {1: ['2']}, pressing '1' under question 7 gives {1: [], 7: ['1']}.
    const cleared = Object.fromEntries(
      questions.recommendationQuestion.map((question) => [question.questionId, []]),
    );
    setSelections({ ...selections, ...cleared, [questionId]: [value] });
  }

  const onQuestionReviewLog = () =>
    logEvent('Review_evaluation_complete', {
      brand_id: String(goods.brandId),
      brand_name: goods.brand,
      goods_id: `${shopId}${goodsNo}`,
      goods_name: goods.name,
      goods_category_sub: goods.goodsCate,
      ...toAnswerLog(questions, selections),
      option_id: currentCosmeticOption?.chasu ?? '',
      option_name: currentCosmeticOption?.colorNm ?? '',
    });

  /** An answer can get lost. As long as nothing else may have arrived, the option is marked by what this form has said. */
  async function isThere() {
    // Undefined when no meta came back, which neither clears the set nor counts as saved.
    const isMarked = (await getReviewMeta(shopId, goodsNo))?.myQuestions.includes(selectedOptionId);
    if (isMarked === false) sent.clear();
    // One entry means that all tries since the last clearing had the same content, so the mark
    // fits these answers. After a change between tries there are two, and the mark might belong to
    // the older one.
    return isMarked && sent.size === 1;
  }

  /** What went wrong, if anything did. */
  async function save() {
    const answers = onSubmitConvertAnswers(questions, selections);
    const request = { shopId, goodsNo, chasu: selectedOptionId, category: goodsCategoryId, answers };
    // Noted before sending, so that a try whose response gets lost is counted too. As text, an
    // unchanged retry is the same entry and the size stays at 1.
    sent.add(JSON.stringify(request));
    try {
      const result = await saveReviewAnswers(request);
      await yieldFor(500);
      // A result above 0 is enough; for anything else the server is asked whether the option is
      // marked.
      return (result && result > 0) || (await isThere()) ? undefined : `response : ${result}`;
    } catch (error) {
      return `error : ${String(error)}`;
    }
  }

  const [isSubmitting, onSubmitAnswers] = useBusyCallback(async () => {
    const failure = await save();
    if (failure) {
      logError('question_review_upload_failure', `${shopId}_${goodsNo}_${selectedOptionId}, ${failure}`);
      toastRefusal(t('toast/rozozaReviewErrorSubmit'));
      return;
    }
    onQuestionReviewLog();
    reviewsChanged();
    await screen.finish();
    showShortToast(t('questionReview/toast/title'));
    screen.goBack();
  });

  const handleClickSubmit = useDebouncedPress(() => {
    // Comes before the check for completeness, so nobody is told to finish answers for an option
    // that is already taken.
    if (info.meta.myQuestions.includes(selectedOptionId)) alreadyWriteOptionAlert();
    else if (isComplete)
      onSubmitAlert(t('questionReview/submit/alert/check/title'), '', () => void onSubmitAnswers());
    else alertWithOK(t('questionReview/submit/alert/title'));
  });

  return {
    selectedOptionId,
    handleClickOption,
    currentCosmeticOption,
    selections,
    handleClickAnswer,
    recommend,
    isPossibleSubmit,
    isSubmitting,
    handleClickSubmit,
  };
}
