import { useEffect, useState } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';
import { attachWebCache } from '@/store/webCache';
import { unit2x } from '@/theme';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage } from './CachedImage';

interface DynamicHeightImageProps extends ViewProps {
  uri?: string | null;
  /** How far the picture hangs over its place, which hides the seam between two of them. */
  additionalHeight?: number;
  showLoadingSpinner?: boolean;
  useBuiltInImageComponent?: boolean;
}

/** A picture as wide as its place and as high as its own proportions ask. */
export function DynamicHeightImage({
  uri,
  additionalHeight = 0,
  showLoadingSpinner = false,
  useBuiltInImageComponent = false,
  style,
  ...props
}: DynamicHeightImageProps) {
  const ratio = useHeightRatio(uri);
  const [width, setWidth] = useState(0);

  if (!uri || !ratio) {
    return showLoadingSpinner ? (
      <View style={styles.loading}>
        <LoadingSpinner size="small" />
      </View>
    ) : null;
  }
  const height = width * ratio;
  const picture = { width: '100%', height: height + additionalHeight } as const;
  return (
    <View
      // Not the spinner's view again: browsers watch the layout only of views that had a handler from the start.
      key="picture"
      {...props}
      style={[{ height }, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {useBuiltInImageComponent ? (
        <Image source={{ uri }} style={picture} />
      ) : (
        <CachedImage source={attachWebCache({ uri, priority: 'normal' as const })} style={picture} />
      )}
    </View>
  );
}

function useHeightRatio(uri: string | null | undefined) {
  const [ratio, setRatio] = useState<number>();
  useEffect(() => {
    if (!uri) return undefined;
    let isCurrent = true;
    const measured = (width: number, height: number) => {
      if (isCurrent && width) setRatio(height / width);
    };
    Image.getSize(uri, measured, () => {});
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return ratio;
}

const styles = StyleSheet.create({ loading: { height: unit2x(150), justifyContent: 'center' } });
