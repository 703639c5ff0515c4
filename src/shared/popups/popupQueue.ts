import { useLayoutEffect, useSyncExternalStore } from 'react';
import { logError } from '@/api/logging/errors';
import { createEmitter } from '@/platform/emitter';

interface Entry {
  id: string;
  /** Makes the popup appear once it is its turn. Without it the popup shows itself. */
  show?: () => void;
}

/** Popups that want the screen when the app starts take turns: only the first of the list shows. */
type PopupQueue = readonly Entry[];

let queue: PopupQueue = [];
const ids = new Set<string>();
const changes = createEmitter();

function change(next: PopupQueue) {
  queue = next;
  changes.emit();
}

export const hasPopup = () => ids.size > 0;
export const isEmptyPopup = () => queue.length === 0;

export function addPopup(id: string, show?: () => void): void {
  ids.add(id);
  change([...queue, { id, show }]);
  if (queue.length === 1) show?.();
}

/** The popup that shows has gone: the next one follows. */
export function removePopup(id: string): void {
  try {
    ids.delete(id);
    if (queue[0]?.id !== id) logError('popup_banner', `popup id diff  <- ${id} `);
    change(queue.slice(1));
    queue[0]?.show?.();
  } catch (error) {
    logError('removePopup', error);
  }
}

export function clearAllPopups(): void {
  ids.clear();
  change([]);
}

/** For popups outside the queue: true while no queued one shows or waits. */
export const useNoPopup = () => useSyncExternalStore(changes.listen, isEmptyPopup);

/** For a popup that may not have had its turn yet. */
export function leavePopups(id: string) {
  if (queue[0]?.id === id) {
    removePopup(id);
  } else {
    ids.delete(id);
    change(queue.filter((entry) => entry.id !== id));
  }
}

/** For a popup that draws itself: it holds a place while it is wanted, and may show once this is true. */
export function usePopupTurn(id: string, isWanted: boolean) {
  useLayoutEffect(() => {
    if (!isWanted) return undefined;
    addPopup(id);
    return () => leavePopups(id);
  }, [id, isWanted]);
  return useSyncExternalStore(changes.listen, () => queue[0]?.id === id) && isWanted;
}
