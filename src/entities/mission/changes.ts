import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';

// The schedule, the quest and the daily events live outside the store; screens hear of their changes here.
const changes = createEmitter();

export const announceChange = () => changes.emit();

/** What `read` says of the schedule, the quest or a daily event, kept up to date. */
export const useEventState = <Value extends string | number | boolean | undefined>(read: () => Value) =>
  useSyncExternalStore(changes.listen, read);
