import { useSyncExternalStore } from 'react';

/** Points from the window's top left corner. */
export interface Position {
  x: number;
  y: number;
}

let positions: Readonly<Partial<Record<string, Position>>> = {};
const listeners = new Set<() => void>();

/** Tells everybody where a view stands, such as "home_searchbar" or "home_matching". */
export function setPosition(name: string, position: Position) {
  positions = { ...positions, [name]: position };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const usePositionStorage = () => useSyncExternalStore(subscribe, () => positions);
