/*
 * Turns followed and suggested people into one flat list of entries, so that headings, texts and
 * dividers can be drawn as rows among the people.
 */
import type { FollowListRow } from '@/entities/person/follow';

export const SHOWN_SUGGESTIONS = 2;

export const idOf = ({ user }: FollowListRow) => user.userId;

export type Entry =
  | { kind: 'listEmptyText' | 'recommendHeader' | 'divider' }
  | { kind: 'recommendRozozaSection' | 'following'; row: FollowListRow };

export const followingEntries = (rows: FollowListRow[]) =>
  rows.map((row): Entry => ({ kind: 'following', row }));

/** Whoever follows nobody is shown every suggestion; the others two, above their list. */
export function ownEntries(followings: FollowListRow[], suggested: FollowListRow[]): Entry[] {
  // With 3 followings and 5 suggestions the result has 7 entries: the header, 2 suggestions, the
  // divider and the 3 followings.
  const suggestions = suggested.map((row): Entry => ({ kind: 'recommendRozozaSection', row }));
  if (followings.length === 0) return [{ kind: 'listEmptyText' }, ...suggestions];
  return [
    { kind: 'recommendHeader' },
    ...suggestions.slice(0, SHOWN_SUGGESTIONS),
    { kind: 'divider' },
    ...followingEntries(followings),
  ];
}
