/*
 * Reads the followers and followings of a person page by page, and the suggestions of whom to
 * follow. Each page is cleaned before the pagination query merges it with the earlier ones. The
 * first page of a person's own followings brings the suggestions along, and the hook then filters
 * them against everybody it has seen in the list.
 */
import { useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { filterInvalidUser, getOffset, type FollowListRow } from '@/entities/person/follow';
import { followsKey } from '@/entities/person/keys';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQuery, withoutRepeats } from '@/store/hooks/usePaginationQuery';
import { uniqueBy } from '@/store/utils/lists';
import { idOf } from './entries';

const PAGE_SIZE = 20;

/**
 * The end is judged by the raw rows, before invalid and repeated users are dropped. If 20 rows
 * come and 3 are dropped, 17 are shown and `isEnd` is still false; counting the 17 would end the
 * list too early.
 */
const toPage = (rows: FollowListRow[]) => ({
  response: uniqueBy(filterInvalidUser(rows), idOf),
  isEnd: rows.length < PAGE_SIZE,
});
/**
 * `toPage` removes repeats within one page; this does so across pages, where a shifting list can
 * bring somebody twice.
 */
const merge = withoutRepeats(idOf);

export const useFollowerlist = (userId: number) =>
  usePaginationQuery(
    async (page) =>
      toPage(await needed(graphqlApi.listOtherFollower(userId, getOffset(page, PAGE_SIZE), PAGE_SIZE))),
    { queryKey: followsKey(userId, 'followers') },
    merge,
  );

const suggestFollowings = () => graphqlApi.suggestFollowings(0, 200);

export const useRecommandedRozozalist = () => useFreshRead<FollowListRow[]>(suggestFollowings);

/** The own list comes with suggestions whom else to follow: nobody who is in it, or has just left it. */
export function useFollowinglist(userId: number, isMylist: boolean) {
  // Pages count from 1. The suggestions are fetched after the rows of page 1 and not again for
  // later pages.
  async function fetchPage(page: number) {
    const rows = await graphqlApi.listOtherFollowing(userId, getOffset(page, PAGE_SIZE), PAGE_SIZE);
    // Throwing makes this a failed page. An empty page would have fewer than 20 rows and pass for
    // the end of the list.
    if (!rows) {
      if (page === 1) logError('FollowingList loadAllListItems', 'no list');
      throw new Error('The followings did not come');
    }
    return { ...toPage(rows), suggested: isMylist && page === 1 ? await suggestFollowings() : undefined };
  }
  // `isMylist` is part of the key because it changes what is fetched: pages cached without
  // suggestions must not serve the own list.
  const queryKey = followsKey(userId, 'followings', String(isMylist));
  const list = usePaginationQuery(fetchPage, { queryKey }, merge);
  const followinglist = list.data ?? [];
  // IDs are added and never removed, so somebody unfollowed a moment ago does not jump up into the
  // suggestions.
  const [taken, setTaken] = useState<ReadonlySet<number>>(new Set());
  const others = followinglist.map(idOf).filter((id) => !taken.has(id));
  // Sets state while rendering, which React allows for a component's own state if it settles. The
  // condition makes it settle: on the next pass the new IDs are in `taken`, `others` is empty and
  // nothing is set.
  if (others.length > 0) setTaken(new Set([...taken, ...others]));
  return {
    ...list,
    followinglist,
    recommandedRozozalist: list.first?.suggested?.filter((row) => !taken.has(idOf(row))) ?? [],
  };
}
