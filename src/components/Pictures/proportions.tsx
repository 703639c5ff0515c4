import { queryOptions, useQueries, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getImageSize } from '@/api/media/images';
import { CachedImage, type CachedImageProps, type RemoteImage } from './CachedImage';

const DAY = 86_400_000;

/** How long what lies below pictures waits for their sizes, in milliseconds. */
const PATIENCE = 2000;

/** The query for a picture's width by its height. It is measured once a day. */
export const aspectRatio = (uri: string | null | undefined) =>
  queryOptions({
    queryKey: ['AutoHeightFastIamge', uri],
    async queryFn() {
      const { width, height } = await getImageSize(uri!);
      if (!width || !height) throw new Error('The picture is empty');
      return width / height;
    },
    enabled: !!uri,
    retry: false,
    networkMode: 'always',
    staleTime: DAY,
    gcTime: DAY,
  });

export const useAspectRatio = (uri: string | undefined) => useQuery(aspectRatio(uri)).data;

type Uris = readonly (string | null | undefined)[];

/** Which of the pictures are being measured. */
export function useComing(uris: Uris) {
  const wanted = [...new Set(uris)].filter((uri) => !!uri);
  const answers = useQueries({ queries: wanted.map((uri) => aspectRatio(uri)) });
  return wanted.filter((_, place) => answers[place]?.isLoading);
}

/**
 * How many rows can be shown, from the top: a picture that isn't measured would push those below it from under the
 * finger. Each row names its pictures.
 */
export function useStandingRows(rows: readonly Uris[]) {
  const coming = useComing(rows.flat());
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const first = rows.findIndex((uris) => uris.some((uri) => coming.includes(uri)));
  const standing = isPatient && first >= 0 ? first : rows.length;
  // A shown picture that failed is measured once more.
  const [shown, setShown] = useState(standing);
  if (standing > shown) setShown(standing);
  return Math.max(standing, shown);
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
