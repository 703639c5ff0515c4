import { useSyncExternalStore } from 'react';

// The schedule, the quest and the daily events live outside the store; screens hear of their changes here.
const listeners = new Set<() => void>();

export const announceChange = () => listeners.forEach((listener) => listener());

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What `read` says of the schedule, the quest or a daily event, kept up to date. */
export const useEventState = <Value extends string | number | boolean | undefined>(read: () => Value) =>
  useSyncExternalStore(subscribe, read);
