// oxlint-disable-next-line no-restricted-imports -- everybody else takes it from here
import { Image } from 'expo-image';
import { memo } from 'react';
import type { CachedImageProps, RemoteImage } from './contract';

export type { CachedImageProps, ImageSource, RemoteImage } from './contract';

// A phone's cache keeps a picture for good, so one that may change is filed under the day and fetched anew on
// the next one.
const today = () => new Date().toDateString();

// Screen readers read out the address of a picture that says nothing about itself.
const silent = { accessibilityLabel: '' };

/** A picture that is kept on the device. */
export const CachedImage = memo(function CachedImage({ source, ...given }: CachedImageProps) {
  const props = { ...silent, ...given };
  // The keys: a row of a list that is used again must not show the picture before its own.
  if (typeof source === 'number') return <Image recyclingKey={String(source)} {...props} source={source} />;
  const { uri, priority, cache }: Partial<RemoteImage> = source ?? {};
  const file = cache === 'web' ? { uri, cacheKey: `${uri} ${today()}` } : { uri };
  return <Image recyclingKey={uri} {...props} source={uri ? file : null} priority={priority} />;
});
