/*
 * Plays the phone's photo library in a browser, with one array, `samples`, behind reading,
 * counting and adding. Entries are light until `read` loads those of the page it returns, so a
 * photo is painted only when somebody reaches it. Added files go to the front of the same array
 * and are found by the next read.
 */
import { steerable } from '@/config/overrides';
import { settings } from '@/config/settings';
import type { Album, LibraryItem, PhotoLibrary } from '../contract';
import { addressOf } from './jpeg';
import { libraryState } from './libraryState';
import { isSelfie, paintPhoto } from './paintPhoto';

const PHOTOS = 68;

interface Sample {
  id: string;
  isVideo: boolean;
  album: string;
  load: () => Promise<LibraryItem>;
}

const albums = { camera: '카메라', selfies: '셀카' };

/** Sizes that the library only claims: nothing so heavy lies in the app. */
const claimedSizes = new Map<number, number | null>([
  [11, null],
  [12, 15_000_000],
  [13, 20_000_000],
  [14, 20_000_001],
]);

/** Made when it is first looked at, and kept. */
function once<Value>(make: () => Promise<Value>) {
  // Keeps the promise, not its value, so two reads at the same time share one painting and one
  // address.
  let made: Promise<Value> | undefined;
  return () => (made ??= make());
}

const photo = (place: number): Sample => ({
  id: `photo-${place}`,
  isVideo: false,
  album: isSelfie(place) ? albums.selfies : albums.camera,
  load: once(async () => {
    const { blob, width, height } = await paintPhoto(place);
    // Three cases: a number is claimed as it is, null is passed on as an unknown size, and
    // undefined means that nothing is claimed and the real size counts. That is why `??` would not
    // do here.
    const claimed = claimedSizes.get(place);
    return { uri: addressOf(blob), width, height, fileSize: claimed === undefined ? blob.size : claimed };
  }),
});

/**
 * The duration follows from the claimed size: 24,000,000 gives 12 and 180,000,000 gives 90.
 */
const video = (name: string, fileSize: number): Sample => ({
  id: name,
  isVideo: true,
  album: albums.camera,
  load: async () => ({
    uri: `${settings.CONTENT_URL}/video/${name}`,
    width: 720,
    height: 1280,
    fileSize,
    playableDuration: fileSize / 2_000_000,
  }),
});

/** A release begins with an empty library. */
const samples: Sample[] = steerable
  ? Array.from({ length: PHOTOS }, (_, place) => photo(place)).toSpliced(
      4,
      0,
      video('VID_2001.mp4', 24_000_000),
      video('VID_2002.mp4', 180_000_000),
    )
  : [];

/** Puts a file of this computer on top of the library. */
export async function addFile(file: Blob, extension?: string) {
  const isVideo = file.type.startsWith('video/');
  const uri = addressOf(file, extension);
  // A picture that cannot be decoded rejects here, before it enters the library. Videos are not
  // measured and get zeros.
  const { width, height } = isVideo ? { width: 0, height: 0 } : await createImageBitmap(file);
  const item = { uri, width, height, fileSize: file.size, playableDuration: isVideo ? 0 : undefined };
  // The address doubles as the id, since each call makes a new one.
  samples.unshift({ id: uri, isVideo, album: albums.camera, load: async () => item });
  return item;
}

export const photoLibrary: PhotoLibrary = {
  async read({ first, after, assetType = 'Photos', album }) {
    // Each failing read uses up one failure, so trying again succeeds once they are spent.
    if (libraryState.failures > 0) {
      libraryState.failures -= 1;
      throw new Error('The photo library could not be read');
    }
    const found = samples.filter(
      (sample) =>
        !libraryState.empty &&
        (assetType === 'All' || sample.isVideo === (assetType === 'Videos')) &&
        (!album || sample.album === album),
    );
    // Without a cursor findIndex gives -1, so the page starts at 0; after the entry at 11 it
    // starts at 12. An id that is not found also starts over. As cursors are ids, a file added in
    // front between two reads repeats or skips nothing.
    const start = found.findIndex(({ id }) => id === after) + 1;
    const page = found.slice(start, start + first);
    const items: LibraryItem[] = [];
    // One at a time, so that the page can answer a press in between.
    for (const { load } of page) items.push(await load());
    return {
      items,
      hasNextPage: start + first < found.length,
      endCursor: page.at(-1)?.id,
    };
  },

  async albums() {
    return Object.values(albums).map((title): Album => {
      const count = samples.filter(({ album }) => album === title).length;
      // The title is also the id, because `read` compares its `album` with the titles in the
      // samples.
      return { id: title, title, count };
    });
  },

  async save(uri) {
    await addFile(await (await fetch(uri)).blob());
  },
};
