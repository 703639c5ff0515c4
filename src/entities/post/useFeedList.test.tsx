import { act, renderHook } from '@testing-library/react-native';
import { graphqlApi } from '@/api/graphql';
import { contentRefresh } from '@/store/buses/refresh';
import { commandPost } from './menus';
import { isPost, useFeedList } from './useFeedList';

jest.mock('@/api/graphql', () => ({
  ...jest.requireActual('@/api/graphql/answer'),
  graphqlApi: { listFeeds: jest.fn(), oneFeeds: jest.fn(), commandFeeds: jest.fn() },
}));
const { listFeeds, oneFeeds, commandFeeds } = jest.mocked(graphqlApi);

const posts = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ feed: { id: from + index } })) as never;

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    60,
    [
      [1, 60],
      [4, 20],
    ],
    62,
  ],
  [59, [[1, 60]], 60],
])('after a first load of %i posts the list asks for %j', async (count, pages, entries) => {
  listFeeds.mockResolvedValueOnce(posts(1, count));
  listFeeds.mockResolvedValue(posts(60, 2));
  const { result } = renderHook(() => useFeedList(true));
  await act(() => result.current.resetFeeds());
  await act(() => result.current.loadNextFeeds());

  expect(listFeeds.mock.calls.map(([page, size]) => [page, size])).toEqual(pages);
  expect(result.current.feeds).toHaveLength(entries);
  expect(result.current.feeds.findIndex((entry) => !isPost(entry))).toBe(5);
});

test('a post that changed behind another screen is read again on the return', async () => {
  listFeeds.mockResolvedValue(posts(1, 1));
  oneFeeds.mockResolvedValue({ feed: { id: 1, likes: 9 } } as never);
  const { result, rerender } = renderHook((isFocused: boolean) => useFeedList(isFocused), {
    initialProps: false,
  });
  await act(() => result.current.resetFeeds());
  act(() => contentRefresh.refresh('feedMainOne', 1));
  expect(oneFeeds).not.toHaveBeenCalled();

  await act(async () => rerender(true));
  expect(result.current.feeds[0]?.feed).toMatchObject({ likes: 9 });
});

test('a post is not deleted again while the first answer is on its way', async () => {
  commandFeeds.mockResolvedValue({ commandFeeds: 1 });
  const answers = await Promise.all([1, 1, 2].map((id) => commandPost(id, 'delete')));
  expect(answers).toEqual([true, false, true]);
  expect(commandFeeds).toHaveBeenCalledTimes(2);
});
