import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { WebCacheImage } from '@/components/Pictures';
import { centred, editPhoto } from '@/platform/photos';
import { images } from '@/theme/images';
import { PHOTO_SIDE } from './model';

/** The centred square of a photo, as the analysis takes it; nothing if it can't be cut. */
export const cropImage = (uri: string) =>
  editPhoto(uri, { crop: centred(), size: { width: PHOTO_SIDE, height: PHOTO_SIDE } }).then(
    (square) => square.uri,
    () => undefined,
  );

export function CreatorPicture({
  uri,
  size,
  style,
}: {
  uri: string;
  size: number;
  style?: StyleProp<ImageStyle>;
}) {
  const round = [{ width: size, height: size, borderRadius: size / 2 }, style];
  return (
    <WebCacheImage
      source={{ uri }}
      style={round}
      fallback={<Image source={images.icon_default_profile_img} style={round} />}
    />
  );
}
