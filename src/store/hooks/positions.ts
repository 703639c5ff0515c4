import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';

/** Points from the window's top left corner. */
export interface Position {
  x: number;
  y: number;
}

let positions: Readonly<Partial<Record<string, Position>>> = {};
const changes = createEmitter();

/** Tells everybody where a view stands, such as "home_searchbar" or "home_matching". */
export function setPosition(name: string, position: Position) {
  positions = { ...positions, [name]: position };
  changes.emit();
}

export const usePositionStorage = () => useSyncExternalStore(changes.listen, () => positions);
