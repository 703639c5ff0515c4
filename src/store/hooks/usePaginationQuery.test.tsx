/*
 * Runs `usePaginationQuery` against fake servers, most of which log the pages they are asked for,
 * and checks what a screen would show along with what was read for it. The first tests give no
 * key, so their reads follow `refresh` and `refreshDependencies`. The later ones give a
 * `queryKey`; there the query cache and whether the screen is in front decide. Those share one
 * `queryClient`, so each of them clears it at its end.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { outdate, queryClient } from '../queryCache';
import { ShownWhile } from './useIsShown';
import { usePaginationQuery } from './usePaginationQuery';

test('a list loads once it may, anew with every new condition, and always asks for the newest', async () => {
  const asked: string[] = [];
  const useSearch = ({ word, refresh }: { word: string; refresh: boolean }) =>
    usePaginationQuery(
      async (page) => {
        asked.push(`${word} ${page}`);
        return { response: [`${word} ${page}`], isEnd: false };
      },
      { initPageNumber: -1, refresh, refreshDependencies: [word] },
    );
  const { result, rerender } = renderHook(useSearch, { initialProps: { word: '', refresh: false } });
  expect(result.current).toMatchObject({ data: null, isLoading: true, refreshLoading: true });
  // Comes from the first draw, with an empty word and `refresh` false. It asks for nothing now,
  // yet must read 틴트 later, because the handlers look up the newest conditions when they are
  // called.
  const keptHandler = result.current.loadNextQuery;
  await act(keptHandler);
  expect(asked).toEqual([]);

  // The second pass changes neither the word nor `refresh`, so 립 is read once. Pages start at 0
  // here, one after the `initPageNumber` of -1.
  for (const word of ['립', '립', '틴트']) await act(async () => rerender({ word, refresh: true }));
  await act(keptHandler);
  expect(asked).toEqual(['립 0', '틴트 0', '틴트 1']);
  expect(result.current).toMatchObject({
    data: ['틴트 0', '틴트 1'],
    isLoading: false,
    refreshLoading: false,
  });
});

test('no draw shows rows under a choice that they do not answer, and a retry asks for what is missing', async () => {
  const asked: string[] = [];
  // `delete` tells whether the entry was still there, so each of these pages fails the first time
  // and answers the second.
  const refused = new Set(['눈 1', '입술 2']);
  const draws: string[] = [];
  const { result, rerender } = renderHook(
    (tab: string) => {
      const list = usePaginationQuery(
        async (page) => {
          asked.push(`${tab} ${page}`);
          if (refused.delete(`${tab} ${page}`)) throw new Error('offline');
          return { response: [`${tab} ${page}`], isEnd: false };
        },
        { refreshDependencies: [tab] },
      );
      // Logs every draw, since wrong rows in the one draw before the effect runs would not show in
      // the final result.
      draws.push(`${tab}: ${list.data?.join() ?? (list.hasFailed ? 'failed' : 'loading')}`);
      return list;
    },
    { initialProps: '입술' },
  );
  await act(async () => {});
  await act(async () => result.current.loadNextQuery());
  // Page 2 has just failed, so the end of the list asks for nothing. `hasFailed` stays false while
  // page 1 is there to show.
  await act(async () => result.current.loadNextQuery());
  expect([asked, result.current.hasFailed]).toEqual([['입술 1', '입술 2'], false]);
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ data: ['입술 1', '입술 2'], isError: false });

  await act(async () => rerender('눈'));
  expect(draws.filter((draw) => draw.startsWith('눈') && draw.includes('입술'))).toEqual([]);
  expect(result.current).toMatchObject({ data: null, hasFailed: true });
  await act(async () => result.current.retry());
  // The first three requests were 입술 1, 입술 2 and the retry of 입술 2.
  expect(asked.slice(3)).toEqual(['눈 1', '눈 1']);
  expect(result.current).toMatchObject({ data: ['눈 1'], hasFailed: false });
});

test('a list that is read anew on return keeps its place, also when that fails', async () => {
  const asked: number[] = [];
  // Pages count from 1 here, so 0 refuses none.
  const server = { rows: 'v1', refuses: 0 };
  const { result, rerender } = renderHook(
    (refresh: boolean) =>
      usePaginationQuery(
        async (page) => {
          asked.push(page);
          if (page === server.refuses) throw new Error('offline');
          return { response: [`${server.rows} ${page}`], isEnd: page === 3 };
        },
        { refresh },
      ),
    { initialProps: true },
  );
  const leaveAndReturn = async () => {
    // Each value needs an `act` of its own: the effect has to see `refresh` false before true
    // counts as a change.
    for (const refresh of [false, true]) await act(async () => rerender(refresh));
  };
  await act(async () => {});
  await act(async () => result.current.loadNextQuery());

  Object.assign(server, { rows: 'v2', refuses: 2 });
  await leaveAndReturn();
  // Page 1 came as v2 and page 2 was refused. The old rows stay whole instead of being mixed with
  // the new.
  expect(result.current).toMatchObject({ data: ['v1 1', 'v1 2'], isError: true, hasFailed: false });
  await act(async () => result.current.loadNextQuery());
  expect(asked.splice(0)).toEqual([1, 2, 1, 2]);

  server.refuses = 0;
  // What failed was a reload, so the retry starts again at page 1. It reads 1 and 2, and the next
  // call adds 3.
  await act(async () => result.current.retry());
  await act(async () => result.current.loadNextQuery());
  expect(result.current).toMatchObject({ data: ['v2 1', 'v2 2', 'v2 3'], isError: false, isEnded: true });

  // Back at the top.
  result.current.place.current = () => 0.2;
  // Until now `place` was unset, which counts as 1, so all pages were read again. At 0.2 the
  // reload stops after page 1, and the rows of pages 2 and 3 go.
  await leaveAndReturn();
  expect([result.current.data, asked]).toEqual([['v2 1'], [1, 2, 3, 1]]);
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(1));

test('a kept list opens with its first page, and reads anew what it had only after a write', async () => {
  const asked: number[] = [];
  const server = { rows: 'v1', isClosed: false };
  const fetchPage = async (page: number) => {
    asked.push(page);
    if (server.isClosed) throw new Error('closed');
    return { response: [`${server.rows} ${page}`], isEnd: page === 3 };
  };
  const open = () => {
    // Every opened screen has its own flag, so hiding the lower one leaves the upper in front. The
    // wrapper reads it while drawing, so `show` sets it before it draws again.
    let isShown = true;
    const wrapper = ({ children }: PropsWithChildren) => (
      <ShownWhile isShown={isShown}>{children}</ShownWhile>
    );
    const screen = renderHook(() => usePaginationQuery(fetchPage, { queryKey: ['likes'] }), { wrapper });
    const show = (isInFront: boolean) => {
      isShown = isInFront;
      screen.rerender({});
    };
    return { ...screen, show };
  };
  const { result, show } = open();
  await settle();
  await act(async () => {
    void result.current.loadNextQuery();
    void result.current.loadNextQuery();
  });
  await settle();
  expect(result.current).toMatchObject({ data: ['v1 1', 'v1 2'], isEnded: false });

  // Another screen with the same list, above this one.
  show(false);
  const upper = open();
  expect(upper.result.current.data).toEqual(['v1 1']);
  // The upper screen reads page 1 anew, which is the last 1 in the log. The lower one reads
  // nothing on return, as no write has outdated its rows.
  await settle();
  show(true);
  await settle();
  expect([result.current.data, asked.splice(0)]).toEqual([
    ['v1 1', 'v1 2'],
    [1, 2, 1],
  ]);
  upper.unmount();

  show(false);
  server.rows = 'v2';
  // The only screen left is hidden, so the outdated list waits. Once shown, it reads both pages
  // that it had.
  await act(() => outdate(['likes']));
  expect(asked).toEqual([]);
  show(true);
  await settle();
  expect([result.current.data, asked.splice(0)]).toEqual([
    ['v2 1', 'v2 2'],
    [1, 2],
  ]);

  server.isClosed = true;
  await act(async () => result.current.loadNextQuery());
  // Asks for nothing after the failure, so the log holds 3 twice: this failure and the retry.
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

test('a kept list whose first page held no rows to show is loading when it opens again, not empty', async () => {
  const open = () =>
    renderHook(() =>
      usePaginationQuery(async (page) => ({ response: page === 1 ? [] : [page], isEnd: page === 2 }), {
        queryKey: ['followers'],
      }),
    );
  const first = open();
  await settle();
  // Nobody called `loadNextQuery`: after an empty page 1 the list went on to page 2 by itself.
  expect(first.result.current.data).toEqual([2]);
  first.unmount();
  // The kept first page has no rows but isn't the end, so it can't stand for an empty list.
  expect(open().result.current).toMatchObject({ data: null, isLoading: true });
  // Lets the second screen finish its reads before the cache is cleared.
  await settle();
  queryClient.clear();
});

test('who leaves a folder before its rows have come finds no others in it later', async () => {
  const fetchPage = async (folder: string) => {
    // 눈 is not used here: `lips` takes 100 ms and `eyes` 10, so the answer for the folder that was
    // left comes last.
    await new Promise((resolve) => setTimeout(resolve, folder === 'lips' ? 100 : 10));
    return { response: [folder], isEnd: true };
  };
  const open = (initialProps: string) =>
    renderHook(
      (folder: string) => usePaginationQuery(() => fetchPage(folder), { queryKey: ['folder', folder] }),
      { initialProps },
    );
  const { rerender } = open('lips');
  rerender('eyes');
  await act(() => jest.advanceTimersByTimeAsync(200));
  // The data is taken before the clock moves again, so it can only come from the cache. The late
  // `lips` answer was kept under neither key.
  expect([open('lips'), open('eyes')].map(({ result }) => result.current.data)).toEqual([null, ['eyes']]);
  queryClient.clear();
});
