/*
 * Runs the list hook and `commandPost` against a mocked API. Covered are the size of the first
 * load and the merging of repeats, the second reading of a post changed out of sight, the guard
 * against a doubled deletion, and the removal of a row after the server agrees.
 */
import { act, renderHook } from '@testing-library/react-native';
import { graphqlApi } from '@/api/graphql';
import { ShownWhile } from '@/store/hooks/useIsShown';
import { postsChanged } from './changes';
import { commandPost } from './menus';
import { useFeedList } from './useFeedList';

jest.mock('@/api/graphql', () => ({
  ...jest.requireActual('@/api/graphql/answer'),
  graphqlApi: {
    listMyFeeds: jest.fn(),
    oneFeeds: jest.fn(),
    commandFeeds: jest.fn(),
    detailFeeds: jest.fn(),
  },
}));
const { listMyFeeds, oneFeeds, commandFeeds } = jest.mocked(graphqlApi);

const posts = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ feed: { id: from + index } })) as never;
const owner = { nick: '초코' };

// This clears the recorded calls but keeps the mocked answers, so each test sets the answers it
// depends on.
beforeEach(() => jest.clearAllMocks());

test('the first load brings three pages, and what comes twice stands once', async () => {
  // The first answer holds ids 1 to 60, as many as asked for, so the list goes on. The second
  // holds 60 and 61, fewer than 20, and ends it; id 60 came twice, which leaves 61 rows.
  listMyFeeds.mockResolvedValueOnce(posts(1, 60)).mockResolvedValue(posts(60, 2));
  const { result } = renderHook(() => useFeedList(7, owner));
  await act(async () => {});
  // The second round must send nothing, since the list has ended by then.
  for (let times = 0; times < 2; times += 1) await act(() => result.current.pages.loadNextQuery());
  expect(listMyFeeds.mock.calls.map(([page, size]) => [page, size])).toEqual([
    [1, 60],
    [4, 20],
  ]);
  expect(result.current.pages).toMatchObject({ isEnded: true, data: { length: 61 } });
});

test('a post that changed behind another screen is read again on the return', async () => {
  listMyFeeds.mockResolvedValue(posts(1, 1));
  oneFeeds.mockResolvedValue({ feed: { id: 1, likes: 9 } } as never);
  let isShown = true;
  const { result, rerender } = renderHook(() => useFeedList(7, owner), {
    wrapper: ({ children }) => <ShownWhile isShown={isShown}>{children}</ShownWhile>,
  });
  await act(async () => {});
  isShown = false;
  rerender({});
  act(() => postsChanged({ id: 1 }));
  expect(oneFeeds).not.toHaveBeenCalled();

  // Any further list request stays pending, so the 9 likes can only come from `oneFeeds`.
  listMyFeeds.mockReturnValue(new Promise(() => {}));
  isShown = true;
  await act(async () => rerender({}));
  expect(result.current.pages.data?.[0]?.feed).toMatchObject({ likes: 9 });
});

test('a post is not deleted again while the first answer is on its way', async () => {
  commandFeeds.mockResolvedValue(true);
  // All three start together: the second call for id 1 answers false without a request of its own.
  const answers = await Promise.all([1, 1, 2].map((id) => commandPost(id, 'delete')));
  expect(answers).toEqual([true, false, true]);
  expect(commandFeeds).toHaveBeenCalledTimes(2);
});

test('a post leaves the lists that show it once the server has deleted it', async () => {
  listMyFeeds.mockResolvedValue(posts(1, 2));
  const { result } = renderHook(() => useFeedList(7, owner));
  await act(async () => {});
  const ids = () => result.current.pages.data?.map(({ feed }) => feed.id);
  // The first deletion is refused and both rows stay; the second is accepted and row 1 goes.
  commandFeeds.mockResolvedValueOnce(false).mockResolvedValue(true);
  await act(() => commandPost(1, 'delete'));
  expect(ids()).toEqual([1, 2]);
  await act(() => commandPost(1, 'delete'));
  expect(ids()).toEqual([2]);
});
