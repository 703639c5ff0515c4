import type { FeedsRegister } from '@/entities/post/FeedsRegister';
import { showAlert } from '@/platform/alert';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';

/** In milliseconds: before a second try that nobody asked for, and for who wants to be asked later. */
const SOON = 10_000;
const LATER = 5 * 60_000;

/** How long to wait before the next try; nothing when the author gives the post up. */
const askAuthor = () =>
  new Promise<number | undefined>((resolve) => {
    showAlert(t('feed/upload/alert/title'), t('feedWriter/late/failed'), [
      { text: t('feedWriter/late/giveUp'), style: 'destructive', onPress: () => resolve(undefined) },
      { text: t('feedWriter/late/wait'), onPress: () => resolve(LATER) },
      { text: t('feedWriter/late/resend'), onPress: () => resolve(0) },
    ]);
  });

/**
 * Goes on with a post whose writer has closed before its photos had arrived, until it is published. What fails is told
 * to its author, on whichever screen. False when it was given up.
 */
export async function finishLater(finish: NonNullable<FeedsRegister['finish']>) {
  const author = getUserId();
  const isTheirs = () => getUserId() === author;
  if (await finish()) return isTheirs();

  let pause: number | undefined = SOON;
  while (pause !== undefined) {
    await yieldFor(pause);
    if (!isTheirs()) return false;
    if (await finish()) return isTheirs();
    if (!isTheirs()) return false;
    pause = await askAuthor();
  }
  return false;
}
