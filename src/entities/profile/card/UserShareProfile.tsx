/*
 * Draws a fixed-size card: the title made from the nickname and a logo on the left, a round face
 * on the right. The face stacks two pictures, the default one below and the person's own above it,
 * so something is seen before the upper one has loaded or when it can't be.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { getMyProfileImgForUpdate } from '@/store/urls/content';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface UserShareProfileProps {
  partnerProfileImage?: string | null;
  userId: number;
  userNickName: string;
}

/** The picture that messengers show for a shared profile. A phone can't capture kept pictures: hence the plain ones. */
export function UserShareProfile({ partnerProfileImage, userId, userNickName }: UserShareProfileProps) {
  // `Date.now` is handed over uncalled, so React runs it for the first render only. The number
  // then holds for as long as the card is mounted; calling it in the body would hand a new version
  // to the address on each render.
  const [version] = useState(Date.now);
  // With `||` an empty string falls through to the built address just as null and undefined do.
  const uri = partnerProfileImage || getMyProfileImgForUpdate(userId, version);
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text style={styles.title}>{t('share/profile/title', userNickName)}</Text>
        <Image source={images.logo_pink} resizeMode="contain" style={styles.mark} />
      </View>
      <View style={styles.face}>
        <Image source={images.default_profile} style={styles.picture} />
        <Image source={{ uri }} style={styles.picture} />
      </View>
    </View>
  );
}

/**
 * The radius of 90 is half the side of 180, which together with the hidden overflow cuts the face
 * to a circle. Both pictures are absolute and fill it, so the later one covers the earlier.
 */
const styles = StyleSheet.create({
  card: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    width: unit2x(600),
    height: unit2x(314),
    paddingVertical: unit2x(60),
    paddingHorizontal: unit2x(40),
    backgroundColor: color.gray_900,
  },
  words: { alignSelf: 'stretch', justifyContent: 'space-between' },
  title: { ...font.baseB60, ...line2x(48), width: unit2x(310), color: color.white },
  mark: { width: unit2x(127), height: unit2x(23) },
  face: {
    width: unit2x(180),
    height: unit2x(180),
    borderRadius: unit2x(90),
    borderWidth: unit2x(0.5),
    borderColor: color.alpha_5,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
