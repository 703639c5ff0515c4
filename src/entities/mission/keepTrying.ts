import { updateHomeRefresh } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { yieldFor } from '@/store/utils/wait';

const FIRST_WAIT = 3000;
const LONGEST_WAIT = 300_000;

type Work = () => Promise<unknown>;

/** The newest run of each work. */
const runs = new Map<Work, symbol>();

/**
 * Tries again after some seconds, and ever later, until the work succeeds: a lost answer must not switch events off
 * until their next reading. `onLate` hears of a success that took more than one try. False once a newer run does the
 * work, or another person has signed in.
 */
export async function keepTrying(work: Work, onLate?: () => void): Promise<boolean> {
  const userId = getUserId();
  const run = Symbol('run');
  runs.set(work, run);
  const isWanted = () => runs.get(work) === run && getUserId() === userId;

  for (let wait = FIRST_WAIT; isWanted(); wait = Math.min(LONGEST_WAIT, wait * 2)) {
    const isDone = await work().then(
      () => true,
      () => false,
    );
    if (isDone) {
      if (runs.get(work) === run) runs.delete(work);
      if (wait > FIRST_WAIT) onLate?.();
      return true;
    }
    await yieldFor(wait);
  }
  return false;
}

/** For what decides which sections Home has: it was put together without them. */
export const renewHome = () => void dispatchStore(updateHomeRefresh(true));
