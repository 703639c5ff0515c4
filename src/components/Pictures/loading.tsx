import { isValidElement, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { attachWebCache } from '@/store/webCache';
import { CachedImage, type CachedImageProps, type ImageSource } from './CachedImage';

/** A picture with another one over it until it has loaded, or failed to. */
export function FastImageWithPlaceholder({
  placeholder,
  ...props
}: CachedImageProps & { placeholder?: ImageSource }) {
  const [isLoading, setLoading] = useState(true);
  const end = () => setLoading(false);
  return (
    <View>
      <CachedImage {...props} onLoad={end} onError={end} />
      {isLoading && placeholder && <CachedImage source={placeholder} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/** A picture that may change behind its address, and what stands in when it can't be loaded. */
export function WebCacheImage({
  source,
  fallback,
  onError,
  ...props
}: CachedImageProps & { fallback?: ReactNode }) {
  // Rows of a list are used again for other pictures, which deserve a try of their own.
  const address = typeof source === 'object' ? source?.uri : source;
  const [failed, setFailed] = useState<typeof address>();
  if (failed !== undefined && failed === address && isValidElement(fallback)) return fallback;
  return (
    <CachedImage
      {...props}
      source={attachWebCache(source)}
      onError={() => {
        setFailed(address);
        onError?.();
      }}
    />
  );
}
