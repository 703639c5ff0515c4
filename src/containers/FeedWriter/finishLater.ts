import type { FeedsRegister } from '@/entities/post/FeedsRegister';
import { untilDone } from '@/shared/untilDone';
import { getUserId } from '@/store/session';
import { yieldFor } from '@/store/utils/wait';

/** In milliseconds: before a second try that nobody asked for. */
const SOON = 10_000;

const question = {
  title: 'feed/upload/alert/title',
  message: 'feedWriter/late/failed',
  giveUp: 'feedWriter/late/giveUp',
  later: 'later',
  again: 'feedWriter/late/resend',
};

/**
 * Goes on with a post whose writer has closed before its photos had arrived, until it is published. What fails is told
 * to its author, on whichever screen. False when it was given up.
 */
export async function finishLater(finish: NonNullable<FeedsRegister['finish']>) {
  const author = getUserId();
  const isPublished = await finish();
  if (!isPublished) await yieldFor(SOON);
  if (getUserId() !== author) return false;
  return isPublished || untilDone(finish, question);
}
