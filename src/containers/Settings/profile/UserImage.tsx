/*
 * Shows the round profile picture as a button, with a camera badge when the photo may be changed.
 * Choosing and storing a photo is left to the callback.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

interface UserImageProps {
  profile: { uri: string };
  onClickChangeProfile: () => void;
  /**
   * Left out, it counts as true. False disables the press and hides the badge together, so the
   * picture never looks editable when it isn't.
   */
  canChangeProfilePhoto?: boolean;
}

export const UserImage = ({
  profile,
  onClickChangeProfile,
  canChangeProfilePhoto = true,
}: UserImageProps) => (
  <Pressable
    role="button"
    aria-label={t('changeProfilePic')}
    disabled={!canChangeProfilePhoto}
    onPress={onClickChangeProfile}
    style={styles.place}
  >
    <UserProfileImage user={{ image: { ...profile, cache: 'web' } }} style={styles.circle} />
    {canChangeProfilePhoto && <Image source={images.icon_20_camera} style={styles.badge} />}
  </Pressable>
);

/**
 * The radius of 35 is half of 70, which makes the picture a circle. The negative offsets let the
 * badge stick out 2 units past the corner.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginTop: unit2x(24) },
  circle: { width: unit2x(70), height: unit2x(70), borderRadius: unit2x(35) },
  badge: {
    position: 'absolute',
    right: unit2x(-2),
    bottom: unit2x(-2),
    width: unit2x(24),
    height: unit2x(24),
  },
});
