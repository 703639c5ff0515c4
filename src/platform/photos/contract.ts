/** A photo or video of the phone's library. */
export interface LibraryItem {
  /** Tells it from all others. */
  uri: string;
  width: number;
  height: number;
  /** In bytes; null when the phone doesn't tell. */
  fileSize: number | null;
  /** Only videos have it: their length in seconds. */
  playableDuration?: number;
}

export type AssetType = 'Photos' | 'Videos' | 'All';

interface LibraryQuery {
  /** The most items of a page. */
  first: number;
  /** The end cursor of the page before. */
  after?: string;
  assetType?: AssetType;
  /** The id of an album; without it the whole library. */
  album?: string;
}

interface LibraryPage {
  items: LibraryItem[];
  hasNextPage: boolean;
  endCursor?: string;
}

export interface Album {
  id: string;
  title: string;
  count: number;
}

export interface PhotoLibrary {
  /** The newest come first. Needs the permission to read photos. */
  read: (query: LibraryQuery) => Promise<LibraryPage>;
  albums: () => Promise<Album[]>;
  /** Puts a copy of a photo on top of the library. */
  save: (uri: string) => Promise<void>;
}

/** In pixels. */
export interface CropFrame {
  width: number;
  height: number;
  /** Draws the frame as a circle; the picture stays a rectangle. */
  circle?: boolean;
}

export interface PhotoOptions {
  /** Lets the person choose the part of the picture that stays. */
  crop?: CropFrame;
  /** Wider pictures are made smaller, in pixels. */
  maxWidth?: number;
  /** The person is done, and sees the app again while the copies are made. */
  onChosen?: () => void;
}

/** A copy for the app: photos as JPEG. */
export interface PickedFile {
  uri: string;
  /** In bytes; null when the phone doesn't tell. */
  fileSize: number | null;
}

/** The phone's own screens for choosing and taking pictures. None chosen: the person changed their mind. */
export interface PhotoPickers {
  /** With a crop only one photo can be chosen. */
  pickPhotos: (options: PhotoOptions & { limit: number }) => Promise<PickedFile[]>;
  pickVideo: () => Promise<PickedFile | undefined>;
  /** Rejects with `NoAccessError` when the app may not use the camera. */
  takePhoto: (options: PhotoOptions) => Promise<PickedFile | undefined>;
}

export class NoAccessError extends Error {
  override name = 'NoAccessError';
}
