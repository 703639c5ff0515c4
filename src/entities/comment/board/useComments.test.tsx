/*
 * Checks that a board opened in its middle keeps its rows through a failed reload, and that a
 * retry brings back the same range with a like made meanwhile. The mocked server holds 100
 * comments, and `commentsChanged` starts the reload as a screen would.
 */
import { act, renderHook } from '@testing-library/react-native';
import { graphqlApi } from '@/api/graphql';
import { commentsChanged } from '../changes';
import { useComments } from './useComments';

jest.mock('@/api/graphql', () => ({
  ...jest.requireActual('@/api/graphql/answer'),
  graphqlApi: { commentList: jest.fn(), commentCount: jest.fn() },
}));
jest.mock('@/store/hooks/state', () => ({ useAppSelector: () => ({}) }));
const commentList = jest.mocked(graphqlApi.commentList);
type Page = Awaited<ReturnType<typeof graphqlApi.commentList>>;

test('what shows of a board stays until as many rows have come anew, from where they begin', async () => {
  const stored = Array.from({ length: 100 }, (_, place) => ({
    idx: place + 1,
    useYn: 'Y',
    likeMe: 0,
    likes: 0,
  }));
  // Page 0 begins at the pivot: for 41 it gives places 40 to 69, and page −1 gives 10 to 39.
  // `Math.max` is needed because `slice` counts negative places from the end.
  commentList.mockImplementation(async ({ page, idx }) => {
    const from = stored.findIndex((comment) => comment.idx === idx) + page * 30;
    return stored.slice(Math.max(0, from), Math.max(0, from + 30)) as Page;
  });
  const { result } = renderHook(() => useComments(161, '1'));
  await act(async () => result.current.resetComments(41));
  await act(async () => result.current.loadNextPage(false));
  const shown = stored.slice(10, 70);
  expect(result.current.commentList).toEqual(shown);

  stored[60] = { ...stored[60]!, useYn: 'R' };
  // Two requests fail: the look in front of the pivot and the first page of the reload.
  commentList.mockResolvedValueOnce(undefined).mockResolvedValueOnce(undefined);
  await act(async () => commentsChanged(161));
  expect(result.current.pages.isError).toBe(true);
  expect(result.current.commentList).toEqual(shown);

  const liked = stored.with(40, { ...stored[40]!, likeMe: 1, likes: 1 });
  // The like comes while the retry is under way, and the rows being read don't know of it.
  await act(async () => {
    result.current.pages.retry();
    result.current.setLike(41, true);
  });
  expect(result.current.commentList).toEqual(liked.slice(10, 70));
  expect(result.current.isExistRecentComments).toBe(true);
  await act(async () => result.current.pages.loadNextQuery());
  expect(result.current.commentList).toEqual(liked.slice(10));
});
