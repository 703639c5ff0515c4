import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import type { Screen } from '@/store/navigation/screen';
import { onUserChange } from '@/store/session';
import type { Draft } from './draft';

interface Composer {
  board: string;
  screen: Screen;
  take: (draft: Draft) => void;
  /** Hands over what was typed. */
  leave: () => void;
}
/** Those of all open screens, also under others. */
const composers = new Set<Composer>();
/** What was left unsent on a board without a composer: the next one that opens there takes it. */
const unsent = new Map<string, Draft>();
/** What is on its way to a board. All its composers show it, so that nobody writes it again. */
const underWay = new Map<string, Draft>();
const { listen, emit } = createEmitter();
onUserChange(() => {
  unsent.clear();
  underWay.clear();
  emit();
});

/** Returns a function that closes it. */
export function openComposer(composer: Composer) {
  const { board, take } = composer;
  const others = [...composers].filter((one) => one.board === board);
  composers.add(composer);
  const left = unsent.get(board);
  unsent.delete(board);
  if (left) take(left);
  // The board lies open under this screen: whoever was writing there goes on here.
  for (const other of others) other.leave();
  return () => void composers.delete(composer);
}

/** From a composer that has closed. */
export function handOver(board: string, draft: Draft) {
  // A screen that was closed still draws until it has slid away.
  const other = [...composers].findLast((one) => one.board === board && !one.screen.isClosed());
  if (other) other.take(draft);
  else unsent.set(board, draft);
}

export function showUnderWay(board: string, draft?: Draft) {
  if (draft) underWay.set(board, draft);
  else underWay.delete(board);
  emit();
}

export const useUnderWay = (board: string) => useSyncExternalStore(listen, () => underWay.get(board));
