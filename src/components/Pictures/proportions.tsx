import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getImageSize } from '@/api/media/images';
import { useLoad } from '@/store/hooks/useLoad';
import { queryClient } from '@/store/queryCache';
import { yieldFor } from '@/store/utils/wait';
import { CachedImage, type CachedImageProps, type RemoteImage } from './CachedImage';

const DAY = 86_400_000;

/** How long what lies below pictures waits for their sizes, in milliseconds. */
const PATIENCE = 5000;

const aspectRatio = (uri = '') => ({
  queryKey: ['AutoHeightFastIamge', uri],
  async queryFn() {
    const { width, height } = await getImageSize(uri);
    if (!width || !height) throw new Error('The picture is empty');
    return width / height;
  },
  staleTime: DAY,
  gcTime: DAY,
});

/** A picture's width by its height, once it is known. It is measured once a day. */
export const useAspectRatio = (uri: string | undefined) =>
  useQuery({ ...aspectRatio(uri), enabled: !!uri }).data;

export const measureAspectRatio = (uri: string) => queryClient.fetchQuery(aspectRatio(uri));
export const knownAspectRatio = (uri: string) => queryClient.getQueryData<number>(aspectRatio(uri).queryKey);

/** Whether the pictures are measured. Before that, they would push what lies below them from under the finger. */
export function useAreMeasured(uris: readonly (string | null | undefined)[]) {
  const wanted = uris.filter((uri) => typeof uri === 'string' && uri !== '') as string[];
  const { isLoading } = useLoad(
    async () => {
      await Promise.race([Promise.allSettled(wanted.map(measureAspectRatio)), yieldFor(PATIENCE)]);
      return true;
    },
    !wanted.every(knownAspectRatio) && wanted.join(' '),
  );
  return !isLoading;
}

/**
 * Android closes the app over a picture of more than 100 MB. The library makes one smaller only where it may stretch
 * it, which nobody sees in a place of the same proportions.
 */
export const fitOf = (ratio = 1) => (ratio < 0.1 ? 'fill' : 'cover');

/** Give it a width. It takes no room until its proportions are known. */
export function AutoHeightFastImage({ style, ...props }: CachedImageProps & { source: RemoteImage }) {
  const aspectRatio = useAspectRatio(props.source.uri);
  return <CachedImage contentFit={fitOf(aspectRatio)} {...props} style={[style, { aspectRatio }]} />;
}

/** A picture as high as its place makes it, and as wide as its own proportions ask. */
export function DynamicWidthImage({ uri, style, ...props }: ViewProps & { uri?: string }) {
  const ratio = useAspectRatio(uri);
  const [height, setHeight] = useState(0);
  if (!uri || !ratio) return null;
  return (
    <View
      {...props}
      style={[{ width: height * ratio }, style]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <CachedImage source={{ uri }} style={StyleSheet.absoluteFill} />
    </View>
  );
}
