/*
 * Shows a person's round profile picture in a thin ring. A partner's picture comes first;
 * otherwise the address is built from the user id, for the own picture together with its version.
 */
import { StyleSheet, View } from 'react-native';
import type { RemoteImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { getMyProfileImgForUpdate, getProfileImgUri } from '@/store/urls/content';
import { color, layout, unit2x } from '@/theme';
import { UserProfileImage } from '../../person/UserProfileImage';

interface ProfileImageProps {
  userId: number;
  /** The version of the own picture. */
  profile?: number | string;
  partnerProfile?: { memImg?: string | null } | null;
  isMyQiv?: boolean;
  /** In points of the design. */
  size?: number;
}

/**
 * Half the size as radius makes the square a circle.
 */
const circle = (size: number) => ({
  width: unit2x(size),
  height: unit2x(size),
  borderRadius: unit2x(size / 2),
});

export const ProfileImage = memo(function ProfileImage({
  userId,
  profile = 0,
  partnerProfile,
  isMyQiv = true,
  size = 70,
}: ProfileImageProps) {
  // `??` passes over null and undefined only. The version matters just for the own picture without
  // a partner's.
  const image: RemoteImage = isMyQiv
    ? { uri: partnerProfile?.memImg ?? getMyProfileImgForUpdate(userId, profile) }
    : { uri: partnerProfile?.memImg ?? getProfileImgUri(userId), cache: 'web' };
  // The ring is 2 larger than the picture, 72 around 70, which leaves room for the border.
  return (
    <View style={[styles.ring, circle(size + 2)]}>
      <UserProfileImage user={{ image }} style={circle(size)} />
    </View>
  );
});

const styles = StyleSheet.create({ ring: { ...layout.center, borderWidth: 1, borderColor: color.alpha_15 } });
