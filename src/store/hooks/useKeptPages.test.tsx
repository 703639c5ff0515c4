/*
 * Checks `useKeptPages` against a fake server that logs each page it is asked for, so that the
 * rows and the reads behind them are checked together. One scenario runs through in order, and
 * each stage starts from the rows and the cache that the one before has left. `asked.splice(0)`
 * empties the log between stages.
 */
import { act, renderHook } from '@testing-library/react-native';
import { outdate, queryClient } from '../queryCache';
import { useKeptPages } from './useKeptPages';

/**
 * TanStack Query tells components of its results from a zero-delay timer, so the fake clock has to
 * move.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1));

test('a kept list opens with its first page, and reads anew what it had only after a write', async () => {
  const asked: number[] = [];
  const server = { rows: 'v1', isClosed: false };
  const fetchPage = async (page: number) => {
    asked.push(page);
    if (server.isClosed) throw new Error('closed');
    return { response: [`${server.rows} ${page}`], isEnd: page === 3 };
  };
  const open = () =>
    renderHook(({ isShown }: { isShown: boolean }) => useKeptPages(['likes'], fetchPage, { isShown }), {
      initialProps: { isShown: true },
    });
  const lower = open();
  const { result, rerender } = lower;
  await settle();
  // Both calls see the same pages. The first marks them as asked for, so page 2 is read once.
  await act(async () => {
    result.current.loadNextQuery();
    result.current.loadNextQuery();
  });
  await settle();
  expect(result.current).toMatchObject({ data: ['v1 1', 'v1 2'], isEnded: false });

  // Another screen with the same list, above this one.
  rerender({ isShown: false });
  const upper = open();
  expect(upper.result.current.data).toEqual(['v1 1']);
  await settle();
  rerender({ isShown: true });
  await settle();
  expect([result.current.data, asked.splice(0)]).toEqual([
    ['v1 1', 'v1 2'],
    [1, 2, 1],
  ]);
  upper.unmount();

  rerender({ isShown: false });
  server.rows = 'v2';
  await act(() => outdate(['likes']));
  expect(asked).toEqual([]);
  rerender({ isShown: true });
  await settle();
  expect([result.current.data, asked.splice(0)]).toEqual([
    ['v2 1', 'v2 2'],
    [1, 2],
  ]);

  server.isClosed = true;
  await act(async () => result.current.loadNextQuery());
  // Dropped, as these pages were asked for already: the two 3s below are the failure and its
  // retry.
  await act(async () => result.current.loadNextQuery());
  expect(result.current).toMatchObject({ data: ['v2 1', 'v2 2'], isError: true, hasFailed: false });
  server.isClosed = false;
  await act(async () => result.current.retry());
  await settle();
  expect([result.current.data, asked]).toEqual([
    ['v2 1', 'v2 2', 'v2 3'],
    [3, 3],
  ]);
  expect(result.current).toMatchObject({ isEnded: true, isError: false });
  queryClient.clear();
});
