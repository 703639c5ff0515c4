import { useCallback, useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { photoLibrary, type AssetType, type LibraryItem } from '@/platform/photos';
import { t } from '@/store/texts';

export type LibraryAsset = LibraryItem;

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

const coverOf = async (album?: string) => ({
  uri: (await photoLibrary.read({ first: 1, album })).items[0]?.uri,
});

/** All photos, then the albums that hold some. An album whose cover can't be read is left out. */
export async function loadAlbum(): Promise<PhotoAlbum[]> {
  const albums = await Promise.all(
    (await photoLibrary.albums())
      .filter(({ count }) => count > 0)
      .map(async ({ id, title, count }): Promise<PhotoAlbum[]> => {
        try {
          return [{ groupType: 'Album', groupName: id, displayName: title, count, image: await coverOf(id) }];
        } catch (error) {
          logError('loadAlbum_faild', error);
          return [];
        }
      }),
  );
  return [{ ...createDefaultAlbum(), image: await coverOf() }, ...albums.flat()];
}

const PAGE = 50;

/** One album, page by page. Its owner asks for the first page too; a page that failed is asked for again. */
export function useReviewImages({ groupName }: PhotoAlbum, assetType: AssetType = 'All') {
  /** Nothing until the first page has come. */
  const [photos, setPhotos] = useState<LibraryAsset[]>();
  const [hasFailed, setFailed] = useState(false);
  const paging = useRef<{ cursor?: string; isEnd?: boolean; isReading?: boolean }>({});

  const readNext = useCallback(async () => {
    const { cursor, isEnd, isReading } = paging.current;
    if (isEnd || isReading) return;
    paging.current.isReading = true;
    setFailed(false);
    try {
      const page = await photoLibrary.read({ first: PAGE, after: cursor, album: groupName, assetType });
      paging.current = { cursor: page.endCursor, isEnd: !page.hasNextPage };
      setPhotos((old = []) => [...old, ...page.items]);
    } catch {
      paging.current.isReading = false;
      setFailed(true);
    }
  }, [groupName, assetType]);

  return { photos, hasFailed, readNext };
}
