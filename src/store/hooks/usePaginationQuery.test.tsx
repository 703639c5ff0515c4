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
