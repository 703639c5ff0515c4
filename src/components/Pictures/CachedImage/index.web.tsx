import { StyleSheet, View } from 'react-native';
import { memo } from '@/platform/memo';
import type { CachedImageProps, RemoteImage } from './contract';
import { useNextTry } from './nextTry';
import { useNewestAddress } from './renewals';

const filling = { position: 'absolute', width: '100%', height: '100%' } as const;

/**
 * A browser keeps pictures by itself, as the server says. The library's own view draws each new picture
 * several times over, which a fast list has no time for.
 */
export const CachedImage = memo(function CachedImage({
  source,
  style,
  contentFit = 'cover',
  onLoad,
  onError,
  onLoadEnd,
  ...props
}: CachedImageProps) {
  const { uri: address, priority = 'normal' }: Partial<RemoteImage> =
    (typeof source === 'object' && source) || {};
  const uri = useNewestAddress(address);
  const { tries, onLost } = useNextTry(uri);
  return (
    <View {...props} style={[styles.frame, style]}>
      {Boolean(uri) && (
        <img
          // A row of a list that is used again must not show the picture before its own.
          key={`${uri} ${tries}`}
          src={uri}
          alt=""
          fetchPriority={priority === 'normal' ? 'auto' : priority}
          draggable={false}
          style={{ ...filling, objectFit: contentFit }}
          onLoad={() => {
            onLoad?.();
            onLoadEnd?.();
          }}
          onError={({ currentTarget }) => {
            // Browsers would draw a torn picture in its place.
            currentTarget.hidden = true;
            onLost();
            onError?.();
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
