/*
 * Draws the menu button of a review and, on a press, passes on whether the review may be changed
 * and whether its video conversion has ended. It opens nothing itself.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { canDeleteReview, canModifyReview, type Review } from '@/entities/review/record';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, layout } from '@/theme';

interface ReviewMenuButtonProps {
  review: Pick<Review, 'userId'> & Parameters<typeof canModifyReview>[0];
  isEndedConvert: boolean;
  onPress: (isModify: boolean, isEndedConvert: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Not there on an own review with which nothing can be done any more. */
export function ReviewMenuButton({ review, isEndedConvert, onPress, style }: ReviewMenuButtonProps) {
  const isModify = canModifyReview(review);
  const isOwn = isMe(review.userId);
  // All four conditions must hold to hide the button. An own review whose video is still
  // converting keeps it, and so does another person's review, whatever the two permissions say.
  if (isOwn && !isModify && !canDeleteReview(review) && isEndedConvert) return null;
  return (
    <Pressable
      role="button"
      aria-label={t('review/menu')}
      hitSlop={layout.hitSlop}
      onPress={() => onPress(isModify, isEndedConvert)}
      style={style}
    >
      <Icon name="ic_24_etc_white" size={24} tintColor={color.gray6} />
    </Pressable>
  );
}
