/*
 * Reads the device's photo library in two steps: first the albums with a cover each, then the
 * photos of one album in pages. An album's `groupName` links the two, as it is the id by which the
 * second step reads; without it the whole library is read.
 */
import { useRef } from 'react';
import { logError } from '@/api/logging/errors';
import { photoLibrary, type AssetType, type LibraryItem } from '@/platform/photos';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';

export type LibraryAsset = LibraryItem;

/**
 * Goes by presence, so a duration of 0 still makes a video.
 */
export const isVideoAsset = (asset: LibraryAsset) => asset.playableDuration !== undefined;

export interface PhotoAlbum {
  groupType: 'All' | 'Album';
  /** The library's own name for it; the whole library has none. */
  groupName?: string;
  displayName: string;
  count?: number;
  image?: { uri?: string };
}

export const createDefaultAlbum = (): PhotoAlbum => ({ groupType: 'All', displayName: t('album/allPhoto') });

/**
 * Reads a single item; an empty result leaves `uri` undefined instead of failing.
 */
const coverOf = async (album?: string) => ({
  uri: (await photoLibrary.read({ first: 1, album })).items[0]?.uri,
});

/** All photos, then the albums that hold some. An album whose cover can't be read is left out. */
export async function loadAlbum(): Promise<PhotoAlbum[]> {
  // Covers are read side by side, yet the albums keep the library's order.
  const albums = await Promise.all(
    (await photoLibrary.albums())
      .filter(({ count }) => count > 0)
      .map(async ({ id, title, count }): Promise<PhotoAlbum[]> => {
        try {
          return [{ groupType: 'Album', groupName: id, displayName: title, count, image: await coverOf(id) }];
        } catch (error) {
          logError('loadAlbum_faild', error);
          // The empty list vanishes in `flat()` below.
          return [];
        }
      }),
  );
  // This cover is read outside the `try`, so its failure rejects the whole load.
  return [{ ...createDefaultAlbum(), image: await coverOf() }, ...albums.flat()];
}

const PAGE = 50;

/** One album, page by page. */
export function useReviewImages({ groupName }: PhotoAlbum, assetType: AssetType = 'All') {
  const cursor = useRef<string>(undefined);
  return usePaginationQuery<LibraryAsset>(
    async (page) => {
      // Page 1 ignores the old cursor, which may belong to another album. Later pages must be
      // asked for in order.
      const after = page === 1 ? undefined : cursor.current;
      const found = await photoLibrary.read({ first: PAGE, after, album: groupName, assetType });
      cursor.current = found.endCursor;
      return { response: found.items, isEnd: !found.hasNextPage };
    },
    { refreshDependencies: [groupName, assetType] },
  );
}
