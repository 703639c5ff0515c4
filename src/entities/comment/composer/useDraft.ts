import { useState } from 'react';
import { useSpinner } from '@/components/Loading';
import { toastForPress } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import type { AddComment } from '../board/types';
import type { CommentIndex } from '../comment';
import { storePhoto, toComment, type ComposerAttachment } from './draft';

interface Draft {
  /** The comment that is answered, and who wrote it. */
  parentIndex: CommentIndex;
  nickname: string;
  text: string;
  attachment?: ComposerAttachment;
}

/** What the composer holds. Nothing of it is lost before the server has taken it. */
export function useDraft(prefix: string, addComment: AddComment, onSent: () => void) {
  const ownNickname = useAppSelector((state) => state.auth.nickname);
  const { showSpinner, hideSpinner } = useSpinner();
  const opening = (nickname: string) => (nickname ? `@${nickname} ${prefix}` : prefix);
  const [draft, setDraft] = useState<Draft>({ parentIndex: '0', nickname: '', text: prefix });
  const change = (part: Partial<Draft>) => setDraft((old) => ({ ...old, ...part }));
  const reset = () => change({ text: opening(draft.nickname), attachment: undefined });

  const [knownPrefix, setKnownPrefix] = useState(prefix);
  if (knownPrefix !== prefix) {
    setKnownPrefix(prefix);
    reset();
  }

  async function write(sent: Draft) {
    const toast = toastForPress();
    const { text, contents, mentions } = toComment(sent.text, sent.attachment, sent.nickname);
    if (await addComment(text, sent.parentIndex, ownNickname, contents, mentions)) return;
    toast(t('comments/writeFailed'));
    setDraft((now) => {
      const typedSince = now.text === opening(now.nickname) ? '' : ` ${now.text}`;
      return { ...sent, text: sent.text + typedSince, attachment: sent.attachment ?? now.attachment };
    });
  }

  const send = useSingleRunCallback(async () => {
    const toast = toastForPress();
    let { attachment } = draft;
    if (attachment?.type === 'Photo' && !attachment.content.stored) {
      showSpinner();
      const stored = await storePhoto(attachment.content.photo);
      hideSpinner();
      if (!stored) {
        toast(t('error/uploadCommentImageFailed'));
        return;
      }
      attachment = { type: 'Photo', content: { ...attachment.content, stored } };
    }
    void write({ ...draft, attachment });
    reset();
    onSent();
  });

  return {
    text: draft.text,
    attachment: draft.attachment,
    setText: (text: string) => change({ text }),
    attach: (attachment?: ComposerAttachment) => change({ attachment }),
    answer: (parentIndex: CommentIndex, nickname: string) =>
      change({ parentIndex, nickname, text: opening(nickname) }),
    send,
  };
}
