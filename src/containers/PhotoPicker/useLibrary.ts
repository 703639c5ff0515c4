import { useCallback, useEffect, useRef, useState } from 'react';
import { photoLibrary, type AssetType, type LibraryItem } from '@/platform/photos';
import { usePagination } from '@/store/hooks/usePagination';
import { getDeviceLevel } from '@/store/session';

const PAGE = 60;
/** Weak phones run out of memory beyond this. */
const MOST_ON_WEAK_PHONES = 540;

/** The phone's library, page by page. */
export function useLibrary(assetType: AssetType) {
  const { read, isEnd } = usePagination();
  /** Nothing until the first read has ended. */
  const [items, setItems] = useState<LibraryItem[]>();
  const [hasFailed, setFailed] = useState(false);
  const cursor = useRef<string>(undefined);

  const loadPage = useCallback(async () => {
    setFailed(false);
    // With nothing to show yet, a new try looks like the first one.
    setItems((old) => (old?.length ? old : undefined));
    try {
      const page = await read(async () => {
        const { items, hasNextPage, endCursor } = await photoLibrary.read({
          first: PAGE,
          after: cursor.current,
          assetType,
        });
        cursor.current = endCursor ?? cursor.current;
        return { response: items, isEnd: !hasNextPage };
      });
      setItems((old = []) => [...old, ...(page ?? [])]);
    } catch {
      setFailed(true);
      setItems((old = []) => old);
    }
  }, [read, assetType]);

  useEffect(() => {
    void loadPage();
  }, [loadPage]);

  const isFull = getDeviceLevel() === 'low' && (items?.length ?? 0) >= MOST_ON_WEAK_PHONES;
  return { items, hasFailed, hasMore: !isEnd() && !isFull, loadPage };
}
