import { useEffectEvent, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { OneRecord } from '@/api/oneRecord';
import { useSpinner } from '@/components/Loading';
import { createEmitter } from '@/platform/emitter';
import { toastRefusal } from '@/shared/toasts';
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

function typedIn({ text, nickname }: Draft, prefix: string) {
  const opening = openingOf(prefix, nickname);
  return text.startsWith(opening) ? text.slice(opening.length) : text;
}

/** Emptied, or typed over as a whole. */
const isBegunAnew = (old: string, next: string) =>
  old !== '' && old[0] !== next[0] && old.at(-1) !== next.at(-1);

interface Composer {
  board: string;
  screen: Screen;
  take: (draft: Draft) => void;
}
/** Those of all open screens, also under others. */
const composers = new Set<Composer>();
/** What was left unsent on a board without a composer: the next one that opens there takes it. */
const unsent = new Map<string, Draft>();
/** What is on its way to a board. All its composers show it, so that nobody writes it again. */
const underWay = new Map<string, Draft>();
const { listen, emit } = createEmitter();
function showUnderWay(board: string, draft?: Draft) {
  if (draft) underWay.set(board, draft);
  else underWay.delete(board);
  emit();
}
onUserChange(() => {
  unsent.clear();
  underWay.clear();
  emit();
});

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
  /**
   * An answer may be missing: what is corrected is still the same comment, what is begun anew is another one. As long as
   * it keeps its photo or emoticon, only the words are corrected.
   */
  const write = (part: Partial<Draft>) =>
    setDraft((old) => {
      const next = { ...old, ...part };
      const typed = typedIn(next, prefix);
      const isAnother = !next.attachment && (!typed || isBegunAnew(typedIn(old, prefix), typed));
      return isAnother ? { ...next, record: new OneRecord() } : next;
    });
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
  async function deliver() {
    let sent = draft;
    function fail(reason: string) {
      toastRefusal(t(reason));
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
  }
  const [isSending, send] = useBusyCallback(() => {
    showUnderWay(board, draft);
    return deliver().finally(() => showUnderWay(board));
  });
  const sent = useSyncExternalStore(listen, () => underWay.get(board));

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
    text: (sent ?? draft).text,
    attachment: (sent ?? draft).attachment,
    setText: (text: string) => write({ text }),
    attach: (attachment?: ComposerAttachment) => !sent && write({ attachment }),
    /** Turns to another comment. What was typed goes along. */
    answer: (parentIndex: CommentIndex, nickname: string) =>
      setDraft((old) => ({
        ...old,
        parentIndex,
        nickname,
        text: openingOf(prefix, nickname) + typedIn(old, prefix),
      })),
    isSending: !!sent,
    send,
  };
}
