/*
 * Offers two pressable like counters for reviews: a bare one that shows just a number, and a
 * bordered one that also shows whether the reader likes the review. Neither keeps a count or a
 * state of its own; they draw what they are given and report the press, so the parent has to pass
 * the new values back.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export type ReviewTheme = 'light' | 'dark';

/**
 * Gives a text style to put in a style array, not a colour value.
 */
export const getFontColor = (theme: ReviewTheme) => (theme === 'light' ? c.defaultFontColor : c.white);

/** Shows the count only, not whose likes they are. */
export const ReviewLikes = ({
  likeCount,
  onClickLikeButton,
}: {
  likeCount: number;
  /**
   * Without it the row is disabled and serves as a mere display of the count.
   */
  onClickLikeButton?: () => void;
}) => (
  <Pressable
    role="button"
    aria-label={t('review/like/count', likeCount)}
    hitSlop={layout.hitSlop}
    disabled={!onClickLikeButton}
    onPress={onClickLikeButton}
    style={styles.row}
  >
    <Image source={images.ic_24_reaction_dark} tintColor={color.gray_400} style={styles.icon} />
    <Text style={[font.numberR26, c.gray_400]}>{likeCount}</Text>
  </Pressable>
);

interface LikeProps {
  theme?: ReviewTheme;
  /**
   * Decides the picture, the border and the checked state read out to screen readers. The count is
   * independent of it, so the parent must change both together.
   */
  liked: boolean;
  likeCount: number;
  onPress?: () => void;
}

/**
 * The icon is tinted in one case only, when not liked on the light theme. An undefined tint leaves
 * a picture its own colours, which the liked icon needs in both themes. The border follows `liked`
 * and the number follows the theme.
 */
export const Like = ({ theme = 'light', liked, likeCount, onPress }: LikeProps) => (
  <Pressable
    role="checkbox"
    aria-checked={liked}
    aria-label={t('review/like/count', likeCount)}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.row, styles.pill, liked ? bd.primary_pink : bd.gray_400]}
  >
    <Image
      source={liked ? images.icon_reaction_on : images.ic_24_reaction_dark}
      tintColor={!liked && theme === 'light' ? color.gray_400 : undefined}
      style={styles.icon}
    />
    <Text style={[font.numberR26, getFontColor(theme)]}>{likeCount}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  pill: { height: unit2x(30), paddingHorizontal: unit2x(8), borderRadius: unit2x(8), borderWidth: 1 },
  icon: { width: unit2x(16), height: unit2x(16) },
});
