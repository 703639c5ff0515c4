// oxlint-disable-next-line no-restricted-imports -- everybody else takes it from here
import { Image } from 'expo-image';
import { useEffect, useReducer } from 'react';
import { memo } from '@/platform/memo';
import type { CachedImageProps, RemoteImage } from './contract';
import { editionOf, revalidate } from './editions';
import { useNextTry } from './nextTry';
import { useNewestAddress } from './renewals';

export type { CachedImageProps, ImageSource, RemoteImage } from './contract';

/** A phone's cache keeps a picture for good, so one that may change is filed under its edition. */
function useCacheKey(uri: string | undefined) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!uri) return;
    const { since } = editionOf(uri);
    void revalidate(uri).then(() => editionOf(uri).since !== since && redraw());
  }, [uri]);
  return uri && `${uri} ${editionOf(uri).since}`;
}

/** How the library writes a refusal; it names no status when no answer came. */
const REFUSED = /status code: 4/;

// Screen readers read out the address of a picture that says nothing about itself.
const silent = { accessibilityLabel: '' };

/** A picture that is kept on the device. */
export const CachedImage = memo(function CachedImage({ source, ...given }: CachedImageProps) {
  const props = { ...silent, ...given };
  const {
    uri: address,
    priority,
    cache,
  }: Partial<RemoteImage> = (typeof source === 'object' && source) || {};
  const uri = useNewestAddress(address);
  const { tries, onLost } = useNextTry(uri);
  const cacheKey = useCacheKey(cache === 'web' && uri?.startsWith('http') ? uri : undefined);
  // The keys: a row of a list that is used again must not show the picture before its own.
  if (typeof source === 'number') return <Image recyclingKey={String(source)} {...props} source={source} />;
  return (
    <Image
      key={tries}
      recyclingKey={uri}
      {...props}
      source={uri ? { uri, cacheKey } : null}
      priority={priority}
      onError={({ error }) => {
        onLost(REFUSED.test(error));
        props.onError?.();
      }}
    />
  );
});
