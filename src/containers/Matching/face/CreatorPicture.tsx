/*
 * Draws a round creator picture of the given size, with the default profile image as its fallback.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { WebCacheImage } from '@/components/Pictures';
import { images } from '@/theme/images';

export function CreatorPicture({
  uri,
  size,
  style,
}: {
  uri: string;
  size: number;
  style?: StyleProp<ImageStyle>;
}) {
  // The caller's style comes last and so wins.
  const round = [{ width: size, height: size, borderRadius: size / 2 }, style];
  return (
    <WebCacheImage
      source={{ uri }}
      style={round}
      fallback={<Image source={images.icon_default_profile_img} style={round} />}
    />
  );
}
