/*
 * Draws a pressable card with a person's round picture, name and up to two tags, plus the rank if
 * there is one. The same `index` is printed as the rank and passed to `UserProfileImage`, where it
 * sets how early the picture loads.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, line2x, unit2x } from '@/theme';
import type { UserIcon } from './userIcon';
import { UserProfileImage } from './UserProfileImage';

interface UserCardProps {
  user: UserIcon;
  /** The rank, where the card stands in a ranking. */
  index?: number;
  onClick: () => void;
}

/**
 * The tags 'a', 'b' and 'c' become "#a" and "#b" on two lines; the third is dropped. Calling the
 * hook inside the JSX is allowed, since it runs on every render.
 */
export const UserCard = ({ user, index, onClick }: UserCardProps) => (
  <Pressable role="link" onPress={useDebouncedPress(onClick)} style={styles.card}>
    <UserProfileImage user={user} index={index} style={styles.face} />
    <Text numberOfLines={1} style={styles.name}>
      {user.name}
    </Text>
    <Text numberOfLines={2} style={styles.tags}>
      {user.tag
        ?.slice(0, 2)
        .map((tag) => `#${tag}`)
        .join('\n')}
    </Text>
    {index !== undefined && <Text style={styles.rank}>{index}</Text>}
  </Pressable>
);

/**
 * `tags` keeps its height of two 16 lines even without tags, so names stay level across
 * neighbouring cards.
 */
const styles = StyleSheet.create({
  card: {
    width: unit2x(140),
    height: unit2x(186),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: unit2x(10),
  },
  face: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(40) },
  name: { ...font.baseB26, marginTop: unit2x(12), marginBottom: unit2x(6), color: color.gray_800 },
  tags: { ...font.baseR26, ...line2x(16), height: unit2x(32), textAlign: 'center', color: color.gray_400 },
  rank: { ...font.baseB50, position: 'absolute', top: unit2x(6), left: unit2x(12), color: color.gray_800 },
});
