import { useEffect, useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { filterInvalidUser, getOffset, type FollowListRow } from '@/entities/person/follow';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { uniqueBy } from '@/store/utils/lists';
import { idOf, withChanges, type Change } from './entries';

const PAGE_SIZE = 20;

export interface Renewal {
  /** The list loads anew when this turns true, */
  shouldRenew: boolean;
  /** and tells when it has. */
  onRenewList: () => void;
}

type Read = (offset: number, limit: number) => Promise<FollowListRow[]>;

function useUserPages(read: Read, { shouldRenew, onRenewList }: Renewal) {
  const list = usePaginationQuery(
    async (page) => {
      const rows = await read(getOffset(page, PAGE_SIZE), PAGE_SIZE);
      if (page === 1 && shouldRenew) onRenewList();
      return { response: uniqueBy(filterInvalidUser(rows), idOf), isEnd: rows.length < PAGE_SIZE };
    },
    {},
    (old, next) => uniqueBy([...(old ?? []), ...next], idOf),
  );
  const { reload } = list;
  useEffect(() => {
    if (shouldRenew) void reload();
  }, [shouldRenew, reload]);
  return list;
}

export const useFollowerlist = (userId: number, renewal: Renewal) =>
  useUserPages((offset, limit) => needed(graphqlApi.listOtherFollower(userId, offset, limit)), renewal);

export const useRecommandedRozozalist = (isWanted: boolean) =>
  useFreshRead<FollowListRow[]>(() => graphqlApi.suggestFollowings(0, 200), isWanted);

/** On the own list a follow or unfollow shows at once, without a new reading. */
export function useFollowinglist(userId: number, isMylist: boolean, renewal: Renewal) {
  const [changes, setChanges] = useState<Change[]>([]);

  const list = useUserPages(async (offset, limit) => {
    // The server's list has grown or shrunk in front of the pages to come.
    const shift = changes.reduce((sum, { isFollowing }) => sum + (isFollowing ? 1 : -1), 0);
    const rows = await graphqlApi.listOtherFollowing(userId, offset && Math.max(0, offset + shift), limit);
    if (!rows) {
      if (offset === 0) logError('FollowingList loadAllListItems', 'no list');
      throw new Error('The followings did not come');
    }
    if (offset === 0) setChanges([]);
    return rows;
  }, renewal);

  const suggested = useRecommandedRozozalist(isMylist && !list.isLoading);
  const followinglist = withChanges(list.data ?? [], changes);
  const taken = new Set([...followinglist, ...changes.map(({ row }) => row)].map(idOf));

  const note = (change: Change) => isMylist && setChanges((old) => [...old, change]);

  return {
    ...list,
    followinglist,
    recommandedRozozalist: suggested.data?.filter((row) => !taken.has(idOf(row))) ?? [],
    isLoading: list.isLoading || (isMylist && !suggested.data && !suggested.hasFailed),
    appendFollowingUser: (row: FollowListRow) => note({ row, isFollowing: true }),
    removeFollowingUser: (row: FollowListRow) => note({ row, isFollowing: false }),
  };
}
