import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { OneRecord } from '@/api/oneRecord';
import { useSpinner } from '@/components/Loading';
import { toastForPress } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen, type Screen } from '@/store/navigation/screen';
import { onUserChange } from '@/store/session';
import { t } from '@/store/texts';
import type { AddComment, CommentRecord } from '../board/types';
import type { CommentIndex } from '../comment';
import { storePhoto, toComment, type ComposerAttachment } from './draft';

interface Draft {
  /** The comment that is answered, and who wrote it. */
  parentIndex: CommentIndex;
  nickname: string;
  text: string;
  attachment?: ComposerAttachment;
  record: CommentRecord;
}

const openingOf = (prefix: string, nickname: string) => (nickname ? `@${nickname} ${prefix}` : prefix);

interface Composer {
  board: string;
  screen: Screen;
  take: (draft: Draft) => void;
}
/** Those of all open screens, also under others. */
const composers = new Set<Composer>();
/** What was left unsent on a board without a composer: the next one that opens there takes it. */
const unsent = new Map<string, Draft>();
onUserChange(() => unsent.clear());

/** From a composer that has closed. */
function handOver(board: string, draft: Draft) {
  // A screen that was closed still draws until it has slid away.
  const other = [...composers].findLast((one) => one.board === board && !one.screen.isClosed());
  if (other) other.take(draft);
  else unsent.set(board, draft);
}

/** What the composer of a board holds. Nothing of it leaves before the server has taken it. */
export function useDraft(board: string, prefix: string, addComment: AddComment, onSent: () => void) {
  const ownNickname = useAppSelector((state) => state.auth.nickname);
  const { showSpinner, hideSpinner } = useSpinner();
  const screen = useScreen();
  const [draft, setDraft] = useState<Draft>(() => ({
    parentIndex: '0',
    nickname: '',
    text: prefix,
    record: new OneRecord(),
  }));
  const change = (part: Partial<Draft>) => setDraft((old) => ({ ...old, ...part }));
  const reset = () =>
    setDraft((old) => ({
      ...old,
      text: openingOf(prefix, old.nickname),
      attachment: undefined,
      record: new OneRecord(),
    }));

  const [knownPrefix, setKnownPrefix] = useState(prefix);
  if (knownPrefix !== prefix) {
    setKnownPrefix(prefix);
    reset();
  }

  const isOpen = useRef(false);
  const [isSending, send] = useBusyCallback(async () => {
    const toast = toastForPress();
    let sent = draft;
    function fail(reason: string) {
      toast(t(reason));
      if (isOpen.current && !screen.isClosed()) return;
      handOver(board, sent);
      reset();
    }

    const { attachment } = draft;
    if (attachment?.type === 'Photo' && !attachment.content.stored) {
      showSpinner();
      const stored = await storePhoto(attachment.content.photo);
      hideSpinner();
      if (!stored) {
        fail('error/uploadCommentImageFailed');
        return;
      }
      sent = { ...draft, attachment: { type: 'Photo', content: { ...attachment.content, stored } } };
      change({ attachment: sent.attachment });
    }
    onSent();
    const { text, contents, mentions } = toComment(sent.text, sent.attachment, sent.nickname);
    const isTaken = await addComment(text, sent.parentIndex, ownNickname, contents, mentions, sent.record);
    if (isTaken) reset();
    else fail('comments/writeFailed');
  });

  const leave = useEffectEvent(() => {
    const isTyped = draft.text !== openingOf(prefix, draft.nickname) || draft.attachment !== undefined;
    if (!isTyped || isSending) return;
    handOver(board, draft);
    reset();
  });
  useLayoutEffect(() => {
    const take = (given: Draft) =>
      setDraft((now) => {
        const typedSince = now.text === openingOf(prefix, now.nickname) ? '' : ` ${now.text}`;
        return { ...given, text: given.text + typedSince, attachment: given.attachment ?? now.attachment };
      });
    const composer = { board, screen, take };
    composers.add(composer);
    isOpen.current = true;
    const left = unsent.get(board);
    unsent.delete(board);
    if (left) take(left);
    return () => {
      composers.delete(composer);
      isOpen.current = false;
      leave();
    };
  }, [board, prefix, screen]);

  return {
    text: draft.text,
    attachment: draft.attachment,
    setText: (text: string) => change({ text }),
    attach: (attachment?: ComposerAttachment) => change({ attachment }),
    /** Turns to another comment. What was typed goes along. */
    answer: (parentIndex: CommentIndex, nickname: string) =>
      setDraft((old) => {
        const start = openingOf(prefix, old.nickname);
        const typed = old.text.startsWith(start) ? old.text.slice(start.length) : old.text;
        return { ...old, parentIndex, nickname, text: openingOf(prefix, nickname) + typed };
      }),
    isSending,
    send,
  };
}
