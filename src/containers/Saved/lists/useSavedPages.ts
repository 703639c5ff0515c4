import type { QueryKey } from '@tanstack/react-query';
import { useKeptPages } from '@/store/hooks/useKeptPages';

/** A list of what somebody has saved. It ends at the first page shorter than its size. */
export const useSavedPages = <Row>(
  queryKey: QueryKey,
  size: number,
  read: (page: number, size: number) => Promise<Row[]>,
  isShown: boolean,
) =>
  useKeptPages(
    queryKey,
    async (page) => {
      const response = await read(page, size);
      return { response, isEnd: response.length < size };
    },
    { isShown },
  );
