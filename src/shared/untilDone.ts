import { showAlert } from '@/platform/alert';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';

/** For who wants to be asked later, in milliseconds. */
const LATER = 5 * 60_000;

/** Text keys. What waits for later is lost with the app: without `later` it is decided at once. */
export type Question = Record<'title' | 'message' | 'giveUp' | 'again', string> & { later?: string };

/** How long to wait before the next try; nothing when the person gives it up. */
const ask = ({ title, message, giveUp, later, again }: Question) =>
  new Promise<number | undefined>((resolve) => {
    showAlert(t(title), t(message), [
      { text: t(giveUp), style: 'destructive', onPress: () => resolve(undefined) },
      ...(later ? [{ text: t(later), onPress: () => resolve(LATER) }] : []),
      { text: t(again), onPress: () => resolve(0) },
    ]);
  });

/**
 * Tries until something that a person has finished is done. After a failure they are asked, on whichever screen;
 * `onLeft` hears that they don't wait for it. False when it was given up.
 */
export async function untilDone(attempt: () => Promise<boolean>, question: Question, onLeft?: () => void) {
  const person = getUserId();
  const isTheirs = () => getUserId() === person;
  while (isTheirs()) {
    if (await attempt()) return isTheirs();
    if (!isTheirs()) return false;
    const pause = await ask(question);
    if (pause !== 0) onLeft?.();
    if (pause === undefined) return false;
    await yieldFor(pause);
  }
  return false;
}
