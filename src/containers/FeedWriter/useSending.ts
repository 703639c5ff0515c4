import { useState } from 'react';
import { Keyboard } from 'react-native';
import { logError } from '@/api/logging/errors';
import { createPostDraft, type FeedsRegister, type PostDraft } from '@/entities/post/FeedsRegister';
import { showAlert } from '@/platform/alert';
import { leaveEarly } from '@/shared/finishLater';
import { showShortToast, tellRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

const lateQuestion = {
  title: 'feed/upload/alert/title',
  message: 'feedWriter/late/failed',
  giveUp: 'feedWriter/late/giveUp',
  later: 'later',
  again: 'feedWriter/late/resend',
};

/** The id of the post once the server has it, new or edited; else 0. */
async function store(register: FeedsRegister, draft: PostDraft) {
  try {
    const feedId = register.feedId
      ? (await register.modify()) && register.feedId
      : await register.submit(draft);
    if (feedId) return feedId;
    throw new Error('The post was not stored');
  } catch (error) {
    logError('feedInput_uploadImageVersus', error);
    return 0;
  }
}

interface Outcome {
  /** The text key of its toast. */
  done: string;
  /** The server has the post. */
  onStored: (feedId: number) => void;
  /** The writer shows, and has nothing left to do. Without an id the post can't be shown yet. */
  leave: (feedId?: number) => void;
}

/**
 * Asks, then sends. After a failure the form stays as it is. Forms of several screens share their draft. Whoever has
 * emptied the form begins another post: one whose answer was lost stays as it was written.
 */
export function useSending(shared?: PostDraft, isEmpty = false) {
  const screen = useScreen();
  const [draft, setDraft] = useState(() => shared ?? createPostDraft());
  const [wasEmpty, setWasEmpty] = useState(isEmpty);
  if (isEmpty !== wasEmpty) {
    setWasEmpty(isEmpty);
    if (isEmpty) setDraft(createPostDraft());
  }

  const [isSending, send] = useBusyCallback(async (register: FeedsRegister, outcome: Outcome) => {
    const feedId = await store(register, draft);
    const tellDone = () => showShortToast(t(outcome.done));
    if (feedId && register.finish) {
      await leaveEarly(screen, {
        finish: register.finish,
        question: lateQuestion,
        leave: () => outcome.leave(),
        onDone() {
          outcome.onStored(feedId);
          tellDone();
        },
      });
      return;
    }

    if (!feedId) {
      const title = t('feed/upload/alert/title');
      tellRefusal(screen, title, () => alertWithOK(title, t('feed/alert/retry')));
      return;
    }
    outcome.onStored(feedId);
    if (await screen.finish()) outcome.leave(feedId);
    tellDone();
  });

  function askAndSend(question: string, register: FeedsRegister, outcome: Outcome) {
    Keyboard.dismiss();
    showAlert(t(question), '', [
      { text: t('cancel'), style: 'cancel' },
      { text: t('alert/button/upload'), onPress: () => void send(register, outcome) },
    ]);
  }

  return [isSending, askAndSend] as const;
}
