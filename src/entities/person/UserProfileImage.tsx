import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { CachedImage } from '@/components/Pictures';
import { images } from '@/theme/images';
import type { UserIcon } from './userIcon';

interface UserProfileImageProps {
  user: Pick<UserIcon, 'image'>;
  /** Size and shape. */
  style?: StyleProp<ViewStyle>;
  /** The place in a list: pictures further down load later. */
  index?: number;
}

/** The default picture shows until, or unless, the person's own has loaded. */
export const UserProfileImage = ({ user, style, index = 0 }: UserProfileImageProps) => (
  <View style={[styles.clipped, style]}>
    <CachedImage source={images.default_profile} style={StyleSheet.absoluteFill} />
    <CachedImage
      source={{ ...user.image, priority: getImagePriorityWithIndex(index) }}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
