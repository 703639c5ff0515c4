import { File } from 'expo-file-system';
import {
  getAlbumsAsync,
  getAssetsAsync,
  MediaType,
  requestPermissionsAsync,
  saveToLibraryAsync,
  type MediaTypeValue,
} from 'expo-media-library/legacy';
import { deviceInfo } from '../deviceInfo';
import type { AssetType, PhotoLibrary } from './contract';

const mediaTypes: Record<AssetType, MediaTypeValue[]> = {
  Photos: [MediaType.photo],
  Videos: [MediaType.video],
  All: [MediaType.photo, MediaType.video],
};

/** The library puts the bare path into its addresses. */
const encoded = (uri: string) => encodeURI(uri).replaceAll('#', '%23').replaceAll('?', '%3F');

function sizeOf(uri: string) {
  try {
    return new File(uri).size;
  } catch {
    return null;
  }
}

// The library wants the right to write as well before Android 13, which grants it with the right to read.
const prepare = async () => {
  if (deviceInfo.apiLevel() < 33) await requestPermissionsAsync();
};

export const photoLibrary: PhotoLibrary = {
  async read({ first, after, assetType = 'Photos', album }) {
    await prepare();
    const mediaType = mediaTypes[assetType];
    // Screenshots and downloads have no time of their own at which they were taken.
    const page = await getAssetsAsync({ first, after, album, mediaType, sortBy: 'modificationTime' });
    return {
      items: page.assets.map(({ width, height, duration, mediaType: kind, ...asset }) => {
        const uri = encoded(asset.uri);
        return {
          uri,
          width,
          height,
          fileSize: sizeOf(uri),
          playableDuration: kind === MediaType.video ? duration : undefined,
        };
      }),
      hasNextPage: page.hasNextPage,
      endCursor: page.endCursor,
    };
  },
  async albums() {
    await prepare();
    return (await getAlbumsAsync()).map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
  },
  async save(uri) {
    await prepare();
    await saveToLibraryAsync(uri);
  },
};
