/*
 * Holds the text being edited and sends it as an update of an existing review. A press runs
 * submit, which drops unchanged text, alerts on text that is too short, and otherwise starts the
 * busy callback; its isBusy flag goes to the leave guard and to the form. A success is announced
 * to the rest of the app before the screen is left.
 */
import { useState } from 'react';
import { updateReview } from '@/api/graphql/reviews';
import { reviewsChanged } from '@/entities/review/changes';
import type { ReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { getSecureUserId } from '@/store/session';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { useReviewGuard } from '../input/alerts';
import { SHOWN_TEXT_LIMIT } from '../input/rules';

/** Unlike in the writers only blanks are left out here: a line break counts. */
const countOf = (text: string) => text.replaceAll(' ', '').length;

/**
 * Gives the message to show, or undefined when the text will do. The bound is exclusive: 20
 * characters without blanks are refused, 21 pass.
 */
const getInvalidInput = (text: string) => (countOf(text) > 20 ? undefined : t('rozozaReview/article'));

function updateReviewSubmitCheckAlert(text: string) {
  const invalid = getInvalidInput(text);
  if (invalid) alertWithOK(invalid);
  return !invalid;
}

/**
 * The returned `change` ignores input above the larger of the limit and the present count. If the
 * limit were 500 and the stored text held 600, edits up to 600 would pass, and each cut would
 * lower that ceiling until it rests at 500.
 */
export function useModifyReview({
  id,
  description,
  shopId,
  goodsNo,
  chasu,
  point,
  scores,
  trialId,
}: ReviewModifyOptions) {
  const screen = useScreen();
  const [text, setText] = useState(description);

  const [isBusy, onUpdateRequestReview] = useBusyCallback(async () => {
    // The text is the one field edited here; point and scores are sent back as they were loaded.
    const request = {
      userId: getSecureUserId(),
      shopId,
      goodsNo,
      chasu,
      point,
      text,
      scores,
      trialId,
      orderId: '',
    };
    // A refusal returns early, so the screen stays open with the typed text still in place.
    if (!(await updateReview(request, id))) {
      tellRefusal(screen, t('modifyRozozaReview/failed'));
      return;
    }
    reviewsChanged({ id, text });
    await tellDone(screen.finish(), t('modifyRozozaReview/done'), () => screen.goBack());
  });

  // The second argument is true while there are edits that leaving would lose.
  useReviewGuard(isBusy, text !== description);

  function submit() {
    // Unchanged text ends silently, before the length check, so an old short review raises no
    // alert until it is edited.
    if (text !== description && updateReviewSubmitCheckAlert(text)) void onUpdateRequestReview();
  }

  return {
    text,
    count: countOf(text),
    isInvalid: getInvalidInput(text) !== undefined,
    isBusy,
    submit,
    // The writers allow more letters than this screen: such a text can at least be shortened.
    change: (next: string) => countOf(next) <= Math.max(SHOWN_TEXT_LIMIT, countOf(text)) && setText(next),
  };
}
