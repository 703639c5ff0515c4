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
    try {
      // Does nothing while another page is on its way, or after the last one.
      await read(async () => {
        setFailed(false);
        // With nothing to show yet, a new try looks like the first one.
        setItems((old) => (old?.length ? old : undefined));
        const page = await photoLibrary.read({ first: PAGE, after: cursor.current, assetType });
        cursor.current = page.endCursor ?? cursor.current;
        setItems((old = []) => [...old, ...page.items]);
        return { isEnd: !page.hasNextPage };
      });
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
