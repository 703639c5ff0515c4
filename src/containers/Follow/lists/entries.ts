import type { FollowListRow } from '@/entities/person/follow';
import { uniqueBy } from '@/store/utils/lists';

export const SHOWN_SUGGESTIONS = 2;

export const idOf = ({ user }: FollowListRow) => user.userId;

/** A follow or unfollow in the own list since it was read. */
export type Change = { row: FollowListRow; isFollowing: boolean };

export const withChanges = (rows: FollowListRow[], changes: readonly Change[]) =>
  changes.reduce(
    (list, { row, isFollowing }) =>
      isFollowing
        ? uniqueBy([{ ...row, user: { ...row.user, isFriend: true } }, ...list], idOf)
        : list.filter((other) => idOf(other) !== idOf(row)),
    rows,
  );

export type Entry =
  | { kind: 'listEmptyText' | 'recommendHeader' | 'divider' }
  | { kind: 'recommendRozozaSection' | 'following'; row: FollowListRow };

export const followingEntries = (rows: FollowListRow[]) =>
  rows.map((row): Entry => ({ kind: 'following', row }));

/** Whoever follows nobody is shown every suggestion; the others two, above their list. */
export function ownEntries(followings: FollowListRow[], suggested: FollowListRow[]): Entry[] {
  const suggestions = suggested.map((row): Entry => ({ kind: 'recommendRozozaSection', row }));
  if (followings.length === 0) return [{ kind: 'listEmptyText' }, ...suggestions];
  return [
    { kind: 'recommendHeader' },
    ...suggestions.slice(0, SHOWN_SUGGESTIONS),
    { kind: 'divider' },
    ...followingEntries(followings),
  ];
}
