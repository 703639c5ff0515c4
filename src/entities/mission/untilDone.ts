import { getUserId } from '@/store/session';
import { yieldFor } from '@/store/utils/wait';

const FIRST_WAIT = 3000;
const LONGEST_WAIT = 300_000;

type Work = () => Promise<unknown>;

/** The newest run of each work. */
const runs = new Map<Work, symbol>();

/**
 * Tries again after some seconds, and ever later, until the work succeeds: a lost answer must not switch events off
 * until their next reading. False once a newer run does the work, or another person has signed in.
 */
export async function untilDone(work: Work): Promise<boolean> {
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
      return true;
    }
    await yieldFor(wait);
  }
  return false;
}
