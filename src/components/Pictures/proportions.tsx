import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getImageSize } from '@/api/media/images';
import { CachedImage, type CachedImageProps, type RemoteImage } from './CachedImage';

const DAY = 86_400_000;

async function measure(uri: string) {
  const { width, height } = await getImageSize(uri);
  return width / height;
}

/** A picture's width by its height, once it is known. It is measured once a day. */
export const useAspectRatio = (uri: string | undefined) =>
  useQuery({
    queryKey: ['AutoHeightFastIamge', uri],
    queryFn: uri ? () => measure(uri) : skipToken,
    staleTime: DAY,
    gcTime: DAY,
  }).data;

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
