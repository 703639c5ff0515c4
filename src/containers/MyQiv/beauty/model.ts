import { shuffled } from '@/store/utils/lists';

export const formatCount = (count?: number | null) => ((count ?? 0) > 999 ? '999+' : String(count ?? 0));

export type EventType = 'friendInvite' | 'dailyCheck' | 'newUser';

export function eventEntries(isNewUser: boolean, canCheckIn: boolean): EventType[] {
  const others = shuffled<EventType>(canCheckIn ? ['friendInvite', 'dailyCheck'] : ['friendInvite']);
  return isNewUser ? ['newUser', ...others] : others;
}

/** The columns of a pouch box, each from the top. Null is the cell with the plus. */
export function pouchColumns<Picture>(pictures: Picture[]): (Picture | null)[][] {
  const [first, second, third, fourth] = pictures;
  if (first === undefined) return [];
  if (second === undefined) return [[first]];
  if (third === undefined || fourth === undefined) return [[first], [second, third ?? null]];
  return [
    [first, third],
    [second, fourth],
  ];
}
