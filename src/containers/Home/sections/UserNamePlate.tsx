/*
 * Shows a person as a round picture with a name, in three layers. The innermost one only draws, so
 * it can sit inside something that is already pressable. The next wraps it in a link to the
 * profile, and the card sets that link below a thumbnail with a press action of its own. Size and
 * theme travel down unchanged to the drawing layer, which holds their defaults.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage, type RemoteImage } from '@/components/Pictures';
import type { UserIcon } from '@/entities/person/userIcon';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { gotoUserProfile } from '@/shared/links/helpers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { c, font, getHitslop, unit2x } from '@/theme';

interface UserNamePlateProps {
  user: UserIcon;
  /** "dark" lies over pictures. */
  theme?: 'dark' | 'light';
  size?: 'mid' | 'small';
}

/** A person's picture and name, for a place that is pressed as a whole. */
export function NamePlate({ user, theme = 'dark', size = 'mid' }: UserNamePlateProps) {
  // Selects the picture and the text style together. The pictures are 26 or 20 wide with a radius
  // of half that, which makes them round. A long name shrinks and is cut to one line, because the
  // plate is held to its parent's width.
  const isMid = size === 'mid';
  return (
    <View style={styles.plate}>
      <UserProfileImage user={user} style={isMid ? styles.picture : styles.smallPicture} />
      <Text
        numberOfLines={1}
        style={[isMid ? styles.name : styles.smallName, theme === 'dark' ? c.white : c.defaultFontColor]}
      >
        {user.name}
      </Text>
    </View>
  );
}

/** The plate that leads to the person's profile. */
export function UserNamePlate(plate: UserNamePlateProps) {
  const navigation = useNavigation();
  // The link is as wide as its content, not its parent, so the space beside a short name does not
  // lead to the profile beyond what hitSlop adds.
  return (
    <Pressable
      role="link"
      hitSlop={getHitslop(10, 10, 10, 10)}
      onPress={() => gotoUserProfile(plate.user, navigation)}
      style={styles.link}
    >
      <NamePlate {...plate} />
    </Pressable>
  );
}

interface CardProps {
  thumbnail: RemoteImage;
  user: UserIcon;
  /**
   * Runs on a press of the card outside the name plate. The plate is drawn after the absolutely
   * filled Pressable and lies above it, so a press on the name goes to the profile instead. The
   * debouncing hook sits inside the JSX and must stay unconditional, also when this is left out.
   */
  onClick?: () => void;
}

/** A small picture over the plate of whoever posted it. */
export const Card = ({ thumbnail, user, onClick }: CardProps) => (
  <View style={styles.card}>
    <Pressable
      role="button"
      aria-label={user.name}
      onPress={useDebouncedPress(onClick)}
      style={StyleSheet.absoluteFill}
    >
      <CachedImage source={thumbnail} style={styles.thumbnail} />
    </Pressable>
    <UserNamePlate user={user} theme="light" size="small" />
  </View>
);

/**
 * The card is 28 higher than its thumbnail (168 against 140), and justifyContent pushes the plate
 * with its 20 high picture down into that strip.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
  plate: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%' },
  picture: { width: unit2x(26), height: unit2x(26), borderRadius: unit2x(13) },
  smallPicture: { width: unit2x(20), height: unit2x(20), borderRadius: unit2x(10) },
  name: { ...font.baseR28, flexShrink: 1, marginLeft: unit2x(8) },
  smallName: { ...font.baseR26, flexShrink: 1, marginLeft: unit2x(4) },
  card: { width: unit2x(140), height: unit2x(168), justifyContent: 'flex-end' },
  thumbnail: { width: unit2x(140), height: unit2x(140), borderRadius: unit2x(5) },
});
