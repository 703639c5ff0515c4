import { useState } from 'react';
import { CachedImage, type CachedImageProps } from '@/components/Pictures';
import { color } from '@/theme';

/** A picture whose place is filled with a colour until it has loaded, or failed to. */
export function FastImageWithColorPlaceholder({
  backgroundColor = color.gray_50,
  style,
  ...props
}: CachedImageProps & { backgroundColor?: string }) {
  const [hasEnded, setEnded] = useState(false);
  return (
    <CachedImage
      {...props}
      style={[style, !hasEnded && { backgroundColor }]}
      onLoadEnd={() => setEnded(true)}
    />
  );
}
