import { act, renderHook } from '@testing-library/react-native';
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
  const keptHandler = result.current.loadNextQuery;
  await act(keptHandler);
  expect(asked).toEqual([]);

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
      draws.push(`${tab}: ${list.data?.join() ?? (list.hasFailed ? 'failed' : 'loading')}`);
      return list;
    },
    { initialProps: '입술' },
  );
  await act(async () => {});
  await act(async () => result.current.loadNextQuery());
  await act(async () => result.current.loadNextQuery());
  expect([asked, result.current.hasFailed]).toEqual([['입술 1', '입술 2'], false]);
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ data: ['입술 1', '입술 2'], isError: false });

  await act(async () => rerender('눈'));
  expect(draws.filter((draw) => draw.startsWith('눈') && draw.includes('입술'))).toEqual([]);
  expect(result.current).toMatchObject({ data: null, hasFailed: true });
  await act(async () => result.current.retry());
  expect(asked.slice(3)).toEqual(['눈 1', '눈 1']);
  expect(result.current).toMatchObject({ data: ['눈 1'], hasFailed: false });
});
