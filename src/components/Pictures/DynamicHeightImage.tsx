import { useState } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';
import { useLoad } from '@/store/hooks/useLoad';
import { attachWebCache } from '@/store/webCache';
import { unit2x } from '@/theme';
import { LoadingSpinner, RetryButton } from '../Loading';
import { CachedImage } from './CachedImage';
import { fitOf, knownAspectRatio, measureAspectRatio } from './proportions';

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
  const known = uri ? knownAspectRatio(uri) : undefined;
  const { latest, hasFailed, retry } = useLoad(() => measureAspectRatio(uri ?? ''), (!known && uri) || false);
  const ratio = known ?? latest;
  const [width, setWidth] = useState(0);

  if (!uri || !ratio) {
    return showLoadingSpinner ? (
      <View style={styles.loading}>
        {hasFailed ? <RetryButton onPress={retry} /> : <LoadingSpinner size="small" />}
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
