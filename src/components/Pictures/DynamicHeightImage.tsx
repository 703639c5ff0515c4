import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';
import { queryClient } from '@/store/queryCache';
import { attachWebCache } from '@/store/webCache';
import { unit2x } from '@/theme';
import { LoadingSpinner, RetryButton } from '../Loading';
import { CachedImage } from './CachedImage';
import { aspectRatio, fitOf } from './proportions';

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
  const {
    data: ratio,
    isError,
    refetch,
  } = useQuery({ ...aspectRatio(uri), placeholderData: keepPreviousData }, queryClient);
  const [width, setWidth] = useState(0);

  if (!uri || !ratio) {
    return showLoadingSpinner ? (
      <View style={styles.loading}>
        {isError ? <RetryButton onPress={() => void refetch()} /> : <LoadingSpinner size="small" />}
      </View>
    ) : null;
  }
  const height = width / ratio;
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
        <CachedImage
          source={attachWebCache({ uri, priority: 'normal' as const })}
          contentFit={fitOf(ratio)}
          style={picture}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: unit2x(150), alignItems: 'center', justifyContent: 'center' },
});
