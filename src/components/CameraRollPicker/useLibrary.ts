/*
 * Reads the phone's photos in pages of 60, and passes the cursor of each read on to the next.
 */
import { useRef } from 'react';
import { photoLibrary, type AssetType, type LibraryItem } from '@/platform/photos';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getDeviceLevel } from '@/store/session';

const PAGE = 60;
/** Weak phones run out of memory beyond this. */
const MOST_PAGES_ON_WEAK_PHONES = 9;

/** The phone's library, page by page. */
export function useLibrary(assetType: AssetType) {
  // Kept in a ref, as a new cursor needn't cause a draw.
  const cursor = useRef<string>(undefined);
  return usePaginationQuery<LibraryItem>(
    async (page) => {
      // Page 1 starts afresh, so a cursor from an earlier run isn't reused.
      const after = page === 1 ? undefined : cursor.current;
      const { items, endCursor, hasNextPage } = await photoLibrary.read({ first: PAGE, after, assetType });
      cursor.current = endCursor ?? after;
      // On weak phones page 9 is the last, after at most 540 photos.
      const isFull = getDeviceLevel() === 'low' && page >= MOST_PAGES_ON_WEAK_PHONES;
      return { response: items, isEnd: !hasNextPage || isFull };
    },
    { refreshDependencies: [assetType] },
  );
}
