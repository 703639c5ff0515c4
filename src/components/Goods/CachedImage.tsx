// oxlint-disable-next-line no-restricted-imports -- everybody else takes it from here
import { Image, type ImageProps } from 'expo-image';
import type { PackagedImage } from '@/theme/images';

export interface RemoteImage {
  uri: string;
  priority?: 'low' | 'normal' | 'high';
  /** "web": the picture may change behind its address. */
  cache?: 'web';
}

export type ImageSource = PackagedImage | RemoteImage;

export interface CachedImageProps extends Omit<ImageProps, 'source' | 'placeholder' | 'priority'> {
  source: ImageSource | null | undefined;
}

// A browser asks the server by itself whether a picture has changed. A phone's cache keeps it for good, so
// there such a picture is filed under the day and fetched anew on the next one.
const today = () => new Date().toDateString();

// Screen readers read out the address of a picture that says nothing about itself.
const silent = { accessibilityLabel: '' };

/** A picture that is kept on the device. */
export function CachedImage({ source, ...given }: CachedImageProps) {
  const props = { ...silent, ...given };
  if (typeof source !== 'object' || !source || 'width' in source) return <Image {...props} source={source} />;
  const { uri, priority, cache } = source;
  const file = cache === 'web' ? { uri, cacheKey: `${uri} ${today()}` } : { uri };
  // A row of a list that is used again must not show the picture before its own.
  return <Image recyclingKey={uri} {...props} source={uri ? file : null} priority={priority} />;
}
