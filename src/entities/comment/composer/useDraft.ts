import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSpinner } from '@/components/Loading';
import { toastForPress } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen, type Screen } from '@/store/navigation/screen';
import { onUserChange } from '@/store/session';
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

const openingOf = (prefix: string, nickname: string) => (nickname ? `@${nickname} ${prefix}` : prefix);

/** The open composer of each board, which takes back what was refused. */
const composers = new Map<string, { screen: Screen; takeBack: (sent: Draft) => void }>();
/** What was left unsent, or refused while no composer of its board was open: whoever opens one finds it there. */
const unsent = new Map<string, Draft>();
onUserChange(() => unsent.clear());

function giveBack(board: string, sent: Draft) {
  const composer = composers.get(board);
  // A screen that was closed still draws until it has slid away.
  if (composer && !composer.screen.isClosed()) composer.takeBack(sent);
  else unsent.set(board, sent);
}

/** What the composer of a board holds. Nothing of it is lost before the server has taken it. */
export function useDraft(board: string, prefix: string, addComment: AddComment, onSent: () => void) {
  const ownNickname = useAppSelector((state) => state.auth.nickname);
  const { showSpinner, hideSpinner } = useSpinner();
  const screen = useScreen();
  const opening = (nickname: string) => openingOf(prefix, nickname);
  const [draft, setDraft] = useState<Draft>(
    () => unsent.get(board) ?? { parentIndex: '0', nickname: '', text: prefix },
  );
  const change = (part: Partial<Draft>) => setDraft((old) => ({ ...old, ...part }));
  const isOpen = useRef(false);
  const reset = () => change({ text: opening(draft.nickname), attachment: undefined });

  const [knownPrefix, setKnownPrefix] = useState(prefix);
  if (knownPrefix !== prefix) {
    setKnownPrefix(prefix);
    reset();
  }

  const isSending = useRef(false);
  const keep = useEffectEvent(() => {
    const isTyped = draft.text !== opening(draft.nickname) || draft.attachment !== undefined;
    if (isTyped && !isSending.current) unsent.set(board, draft);
  });

  useEffect(() => {
    const takeBack = (sent: Draft) =>
      setDraft((now) => {
        const typedSince = now.text === openingOf(prefix, now.nickname) ? '' : ` ${now.text}`;
        return { ...sent, text: sent.text + typedSince, attachment: sent.attachment ?? now.attachment };
      });
    const composer = { screen, takeBack };
    composers.set(board, composer);
    unsent.delete(board);
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      keep();
      if (composers.get(board) === composer) composers.delete(board);
    };
  }, [board, prefix, screen]);

  async function write(sent: Draft) {
    const toast = toastForPress();
    const { text, contents, mentions } = toComment(sent.text, sent.attachment, sent.nickname);
    if (await addComment(text, sent.parentIndex, ownNickname, contents, mentions)) return;
    toast(t('comments/writeFailed'));
    giveBack(board, sent);
  }

  const send = useSingleRunCallback(async () => {
    const toast = toastForPress();
    let { attachment } = draft;
    if (attachment?.type === 'Photo' && !attachment.content.stored) {
      showSpinner();
      isSending.current = true;
      const stored = await storePhoto(attachment.content.photo);
      isSending.current = false;
      hideSpinner();
      if (!stored) {
        toast(t('error/uploadCommentImageFailed'));
        if (!isOpen.current || screen.isClosed()) giveBack(board, draft);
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
    /** Turns to another comment. What was typed goes along. */
    answer: (parentIndex: CommentIndex, nickname: string) =>
      setDraft((old) => {
        const start = opening(old.nickname);
        const typed = old.text.startsWith(start) ? old.text.slice(start.length) : old.text;
        return { ...old, parentIndex, nickname, text: opening(nickname) + typed };
      }),
    send,
  };
}
