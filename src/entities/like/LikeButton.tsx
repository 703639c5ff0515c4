/*
 * Draws two buttons of the same size that can stand side by side, one for liking and one with a
 * free label. Neither keeps state: `LikeButton` shows the `isLiked` it is given and only reports
 * the press, so the caller must change the value for the look to follow.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { Like } from '@/components/Animation';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Half a row wide: pink while it invites a like, quiet with a heart once it has one. */
export const LikeButton = ({ isLiked, onPress }: { isLiked: boolean; onPress: () => void }) => (
  <Pressable
    role="checkbox"
    aria-checked={isLiked}
    style={[styles.button, !isLiked && styles.filled]}
    onPress={onPress}
  >
    {isLiked && (
      <Like
        isOn
        firstPlay
        onComponent={<Image source={images.icon_like_pink} style={styles.heart} />}
        offComponent={null}
      />
    )}
    <Text style={[styles.label, !isLiked && c.white]}>{t(isLiked ? 'BC/unLike' : 'BC/like')}</Text>
  </Pressable>
);

/** What stands beside it. */
export const OutlinedButton = ({
  label,
  icon,
  onPress,
}: {
  label: string;
  /**
   * Stands before the label; without it the label is centred alone.
   */
  icon?: ReactNode;
  onPress: () => void;
}) => (
  <Pressable role="button" style={styles.button} onPress={onPress}>
    {icon}
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * `filled` comes after `button` in the style list, so its border colour wins. The border stays in
 * both states, which keeps the size the same.
 */
const styles = StyleSheet.create({
  button: {
    ...layout.flexRow,
    justifyContent: 'center',
    width: unit2x(164),
    height: unit2x(36),
    gap: unit2x(4),
    borderRadius: unit2x(6),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  filled: { borderColor: color.primary_pink, backgroundColor: color.primary_pink },
  heart: { width: unit2x(18), height: unit2x(18) },
  label: { ...font.baseB28, color: color.gray_800 },
});
