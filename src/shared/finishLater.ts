import type { Screen } from '@/store/navigation/screen';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { showShortToast } from './toasts';
import { untilDone, type Question } from './untilDone';

/** In milliseconds: before a second try that nobody asked for. */
const SOON = 10_000;

/**
 * Goes on with what was written in a form that has closed before its photos had arrived, until all is done. What fails
 * is told to its author, on whichever screen. False when it was given up.
 */
export async function finishLater(finish: () => Promise<boolean>, question: Question) {
  const author = getUserId();
  const isDone = await finish();
  if (!isDone) await yieldFor(SOON);
  if (getUserId() !== author) return false;
  return isDone || untilDone(finish, question);
}

interface Late {
  finish: () => Promise<boolean>;
  question: Question;
  leave: () => void;
  /** All is there, wherever the author is by now. */
  onDone: () => void;
}

/** Closes such a form, says that its photos are still on their way, and goes on with them. */
export async function leaveEarly(screen: Screen, { finish, question, leave, onDone }: Late) {
  let isUnderWay = true;
  void finishLater(finish, question).then((isDone) => {
    isUnderWay = false;
    if (isDone) onDone();
  });
  if (await screen.finish()) leave();
  if (isUnderWay) showShortToast(t('feedWriter/late/sending'));
}
