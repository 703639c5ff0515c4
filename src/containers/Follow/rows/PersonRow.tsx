/*
 * Lays out a person as a picture, a name with an optional badge, a line of description and
 * whatever button the caller passes as children. It serves members and people who are not members
 * alike, and a partner's name and picture go before the member's own. Presses on the person are
 * debounced here; the button handles its own.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { getProfileImgUri } from '@/store/urls/content';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * An empty string counts as missing for both fields, since the row chooses with `||`. A partner
 * with a name but no picture therefore appears with the partner's name and the member's picture.
 */
export type Partner = { memNm?: string | null; memImg?: string | null };

interface PersonRowProps {
  /** Whoever is no member has none, and no picture. */
  userId?: number;
  nickname: string;
  /** Its name and picture take the place of the member's. */
  partner?: Partner | null;
  hasBadge?: boolean;
  /**
   * In design units, scaled by `unit2x` when drawn. It sets both width and height, so the badge is
   * square.
   */
  badgeSize?: number;
  description?: string | null;
  onPress?: () => void;
  /** The button. */
  children?: ReactNode;
}

export function PersonRow({
  userId,
  nickname,
  partner,
  hasBadge,
  badgeSize = 12,
  description,
  onPress,
  children,
}: PersonRowProps) {
  // Called even if there is no `onPress`, because a hook must not depend on a condition. The
  // result is then left unused.
  const press = useDebouncedPress(onPress, debounceDefaultTime());
  // Built once and placed in a pressable or a plain view below, so both forms look the same.
  // Without a `userId` no picture address can be made, and the default face is shown. Line breaks
  // in the description become spaces: it has a single line, and 'a\nb' would otherwise lose its
  // second part.
  const person = (
    <>
      {userId ? (
        <UserProfileImage
          user={{ image: { uri: partner?.memImg || getProfileImgUri(userId), cache: 'web' } }}
          style={styles.face}
        />
      ) : (
        <Image source={images.default_profile} style={styles.face} />
      )}
      <View style={styles.words}>
        <View style={layout.flexRow}>
          <Text numberOfLines={2} style={styles.name}>
            {partner?.memNm || nickname}
          </Text>
          {hasBadge && (
            <Image
              source={images.icon_partner}
              style={[styles.badge, { width: unit2x(badgeSize), height: unit2x(badgeSize) }]}
            />
          )}
        </View>
        {!!description && (
          <Text numberOfLines={1} style={styles.description}>
            {description.replaceAll('\n', ' ')}
          </Text>
        )}
      </View>
    </>
  );
  // The children stand beside the pressable, not inside it, so a press on the button does not open
  // the person as well.
  return (
    <View role="article" style={styles.row}>
      {onPress ? (
        <Pressable role="link" onPress={press} style={styles.person}>
          {person}
        </Pressable>
      ) : (
        <View style={styles.person}>{person}</View>
      )}
      {children}
    </View>
  );
}

/**
 * The row's height is fixed at 75 units around a face of 60, so a long name cannot stretch it; the
 * name is cut after two lines instead. The radius of 30 is half the face's size, which makes it
 * round. If the size changes, the radius has to follow.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(9.5), height: unit2x(75), paddingHorizontal: unit2x(12) },
  person: { ...layout.flexRow, flex: 1, gap: unit2x(10) },
  face: { ...layout.thumbBorder, width: unit2x(60), height: unit2x(60), borderRadius: unit2x(30) },
  words: { flex: 1, gap: unit2x(3) },
  name: { ...font.baseB28, ...line2x(18), flexShrink: 1, color: color.gray_800 },
  badge: { marginLeft: unit2x(4) },
  description: { ...font.baseR26, color: color.gray_400 },
});
