import { graphqlApi, needed } from '@/api/graphql';
import { peopleChanged } from './changes';
import { getOffset } from './follow';

const PAGE_SIZE = 50;

/** One page of those whom the signed-in person has blocked. */
export async function fetchBlocked(page: number) {
  const response = await needed(graphqlApi.listBlockingUser(getOffset(page, PAGE_SIZE), PAGE_SIZE));
  return { response, isEnd: response.length < PAGE_SIZE };
}

/** The ids of all of them. */
export async function blockedIds(page = 1): Promise<number[]> {
  const { response, isEnd } = await fetchBlocked(page);
  return [...response.map(({ userId }) => userId), ...(isEnd ? [] : await blockedIds(page + 1))];
}

const isFree = (userId: number) =>
  blockedIds().then(
    (ids) => !ids.includes(userId),
    () => false,
  );

/** Tells whether the server lifted the block. Perhaps only the answer is missing. */
export async function unblockUser(userId: number) {
  const isDone = (await graphqlApi.unblockUser(userId)) || (await isFree(userId));
  if (isDone) peopleChanged();
  return isDone;
}
