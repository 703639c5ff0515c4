import { isRecord } from './utils/parse';

type Members = Record<string, unknown>;

/** Whether a stored member still is what the app expects there; members that it doesn't know pass. */
const fits = (stored: unknown, current: unknown) =>
  current === undefined ||
  (typeof stored === typeof current && isRecord(stored) === isRecord(current) && stored !== null);

/**
 * Lays the slices of the last run over the first ones, member by member. What the stored copy lacks keeps its
 * first value, and so does a member that was damaged or written by a version with another idea of it.
 */
export function restore<State extends object>(stored: unknown, _: State, current: State): State {
  const restored = { ...current } as Members;
  for (const [name, slice] of Object.entries(isRecord(stored) ? stored : {})) {
    const first = restored[name];
    if (!isRecord(slice) || !isRecord(first)) continue;
    const sound = Object.entries(slice).filter(([member, value]) => fits(value, first[member]));
    restored[name] = { ...first, ...Object.fromEntries(sound) };
  }
  return restored as State;
}
