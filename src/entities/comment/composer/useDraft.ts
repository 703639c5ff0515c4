/*
 * Holds the text, attachment, addressee and record of a composer and carries them through typing,
 * sending and closing. Edits pass through write, which decides whether the record still fits; send
 * shows the draft as under way while deliver stores a photo if need be and then calls addComment.
 * A comment that was taken resets the draft; a refused one stays for another try, or is handed
 * over if the composer has closed meanwhile. A typed draft is also handed over on unmounting or
 * when board or screen changes, and take puts such a draft before what was typed since.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { OneRecord } from '@/api/oneRecord';
import { useSpinner } from '@/components/Loading';
import { toastRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import type { AddComment } from '../board/types';
import type { CommentIndex } from '../comment';
import { handOver, openComposer, showUnderWay, useUnderWay } from './composers';
import { storePhoto, toComment, type ComposerAttachment, type Draft } from './draft';

const openingOf = (prefix: string, nickname: string) => (nickname ? `@${nickname} ${prefix}` : prefix);

function typedIn({ text, nickname }: Draft, prefix: string) {
  const opening = openingOf(prefix, nickname);
  return text.startsWith(opening) ? text.slice(opening.length) : text;
}

/** Emptied, or typed over as a whole. */
const isBegunAnew = (old: string, next: string) =>
  old !== '' && old[0] !== next[0] && old.at(-1) !== next.at(-1);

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
      // From 'hello' to 'hello!' the first letter stays, so the record does too. From 'hello' to
      // 'bye' both ends differ, which calls for a new record, as does text emptied down to its
      // opening.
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
  // Sets state while rendering, so that no draft with the old prefix is painted. Without
  // setKnownPrefix the condition would hold on every render and never settle.
  if (knownPrefix !== prefix) {
    setKnownPrefix(prefix);
    reset();
  }

  const isOpen = useRef(false);
  async function deliver() {
    // A copy of its own, as the state may change during the awaits: fail has to hand over what was
    // sent, including the stored photo.
    let sent = draft;
    function fail(reason: string) {
      toastRefusal(t(reason));
      // The draft is still in view here, so it stays in the state with its record, and a second
      // try sends the same record.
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
      // Goes into the draft as well, so that another try finds the photo stored and skips the
      // upload.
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
  const underWay = useUnderWay(board);

  /** Put before what was typed here since. */
  const join = (given: Draft, now: Draft): Draft => {
    // 'a' given and 'b' typed since make 'a b'; if only the opening stands here, 'a' stays alone.
    // The given record, addressee and attachment win.
    const typedSince = now.text === openingOf(prefix, now.nickname) ? '' : ` ${now.text}`;
    return { ...given, text: given.text + typedSince, attachment: given.attachment ?? now.attachment };
  };
  /** What was handed to this composer and isn't drawn yet: it may close before. */
  const taken = useRef<Draft>(undefined);
  // Runs after each commit, when draft already contains what was taken. It must stand before the
  // effect that opens the composer, or a draft taken during opening would be forgotten in the same
  // commit.
  useLayoutEffect(() => {
    taken.current = undefined;
  });

  const leave = useEffectEvent(() => {
    const held = taken.current ? join(taken.current, draft) : draft;
    const isTyped = held.text !== openingOf(prefix, held.nickname) || held.attachment !== undefined;
    // During a send the handing over is left to fail, which finds isOpen false; doing it here too
    // would leave the same comment in two places.
    if (!isTyped || isSending) return;
    taken.current = undefined;
    handOver(board, held);
    reset();
  });
  const take = useEffectEvent((given: Draft) => {
    taken.current = taken.current ? join(given, taken.current) : given;
    setDraft((now) => join(given, now));
  });
  useLayoutEffect(() => {
    const close = openComposer({ board, screen, take: (given) => take(given), leave: () => leave() });
    isOpen.current = true;
    return () => {
      close();
      isOpen.current = false;
      leave();
    };
  }, [board, screen]);

  return {
    text: (underWay ?? draft).text,
    attachment: (underWay ?? draft).attachment,
    setText: (text: string) => write({ text }),
    attach: (attachment?: ComposerAttachment) => !underWay && write({ attachment }),
    /** Turns to another comment. What was typed goes along. */
    answer: (parentIndex: CommentIndex, nickname: string) =>
      setDraft((old) => ({
        ...old,
        parentIndex,
        nickname,
        text: openingOf(prefix, nickname) + typedIn(old, prefix),
      })),
    isSending: !!underWay,
    send,
  };
}
