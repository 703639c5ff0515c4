/*
 * Draws one review as a card: writer and date, media, rating with option, text, tags, and a last
 * row with the like and the menu. The parts a review lacks are left out rather than shown empty.
 * Liking, opening the profile and opening media are handled inside the card, while the menu is
 * left to the owner through a callback. The theme sets the colour of the main text and is passed
 * on to the like button.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ReadMoreText } from '@/components/ReadMore';
import { getFontColor } from '@/components/TabBar/style';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { useInstantReviewLike } from '@/entities/review/likes';
import { MediaTile, openReviewMedia } from '@/entities/review/media/MediaTile';
import { largeTile, MediaStrip } from '@/entities/review/media/strips';
import { ReviewTags } from '@/entities/review/parts';
import { Like, type ReviewTheme } from '@/entities/review/ReviewLikes';
import type { ReviewMediaItem, ReviewWithLike } from '@/entities/review/reviewWithLike';
import { goToYourQiv } from '@/shared/links/helpers';
import { getDotFormattedDate } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Picks the word on the menu button, and with undefined removes the button. Another person's
 * review can be reported; one's own can be deleted if its type is 'normal', and one's own of any
 * other type, such as 'product', offers nothing.
 */
function menuLabelOf({ userId, type }: ReviewWithLike) {
  if (!isMe(userId)) return t('report');
  return type === 'normal' ? t('delete') : undefined;
}

interface ReviewCardProps {
  review: ReviewWithLike;
  /**
   * Falls back to 'light', so a dark list has to pass its theme itself.
   */
  theme?: ReviewTheme;
  /**
   * Called when the report or delete label is pressed. The label does not depend on it: without a
   * handler the word is still drawn, and a press does nothing.
   */
  onClickMenu?: () => void;
}

/** A review in the list of a shop product's cosmetics. */
export function ReviewCard({ review, theme = 'light', onClickMenu }: ReviewCardProps) {
  // The media list may be empty and the option may be missing; the markup checks both. A single
  // picture also turns off the strip's bounce, since there is nothing to scroll to.
  const { user, images: media, option } = review;
  const navigation = useNavigation();
  // toggleLike is split off because Like expects it as onPress; the remaining fields are spread
  // into Like unchanged, so their names have to match its props.
  const { toggleLike, ...like } = useInstantReviewLike(review);
  // Profile and media both open through useDebouncedPress, as each press leads away from the card;
  // the like toggle is wired directly.
  const openProfile = useDebouncedPress(() => goToYourQiv(navigation, review.userId));
  // The whole media list goes along with the pressed item, so the viewer knows its neighbours as
  // well.
  const openMedia = useDebouncedPress((item: ReviewMediaItem) => openReviewMedia(media, item));
  // Compared with undefined in the markup below, so that only a missing label hides the button.
  const menuLabel = menuLabelOf(review);
  // The colour comes from the theme and follows the base style, so it wins over any colour set
  // there. The rating appends its number font after this pair, and prints one decimal: 4 becomes
  // "4.0".
  const text = [styles.text, getFontColor(theme)];

  return (
    <View role="article" style={styles.card}>
      <View style={styles.row}>
        <Pressable role="link" aria-label={user.name} onPress={() => openProfile()}>
          <UserProfileImage user={user} style={styles.face} />
        </Pressable>
        <View style={layout.flex}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={[text, layout.flex]}>
              {user.name}
            </Text>
            <Text style={styles.grey}>{getDotFormattedDate(review.date)}</Text>
          </View>
          <Text numberOfLines={1} style={styles.grey}>
            {user.tag?.join(' ')}
          </Text>
        </View>
      </View>
      {media.length > 0 && (
        <MediaStrip reviewId={review.reviewId} bounces={media.length > 1}>
          {media.map((item, index) => (
            <MediaTile
              key={index}
              entry={item}
              style={largeTile(media.length)}
              playSize={50}
              veil="rgba(0, 0, 0, 0.3)"
              onPress={() => openMedia(item)}
            />
          ))}
        </MediaStrip>
      )}
      <View style={styles.row}>
        <View style={styles.rating}>
          {review.type === 'product' && (
            <Image
              role="img"
              source={images.productReview}
              aria-label={t('orderReview')}
              style={styles.badge}
            />
          )}
          <Image source={images.ic_28_star_yellow} style={styles.star} />
          <Text style={[text, font.numberB26]}>{review.rating.toFixed(1)}</Text>
        </View>
        {option && (
          <CosmeticOptionIcon option={option} iconStyle={styles.swatch} optionNameStyle={styles.grey} />
        )}
      </View>
      <ReadMoreText owner={review.reviewId} style={text}>
        {review.text}
      </ReadMoreText>
      {review.hashTags.length > 0 && <ReviewTags hashTags={review.hashTags} />}
      <View style={styles.row}>
        <Like {...like} theme={theme} onPress={toggleLike} />
        <Text style={[styles.grey, layout.flex]}>{t('review/like')}</Text>
        {menuLabel !== undefined && (
          <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickMenu}>
            <Text style={styles.grey}>{menuLabel}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The face and the swatch are circles because their radius is half their side, 18 of 36 and 6 of
 * 12; change both numbers together. The line between two reviews is the bottom border of each
 * card.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(20),
    paddingBottom: unit2x(26),
    gap: unit2x(10),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_900,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(10) },
  face: { width: unit2x(36), height: unit2x(36), borderRadius: unit2x(18) },
  text: { ...font.baseR28, ...line2x(21) },
  grey: { ...font.baseR24, color: color.gray6 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  badge: { width: unit2x(52), height: unit2x(20), marginRight: unit2x(1) },
  star: { width: unit2x(11), height: unit2x(11) },
  swatch: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
});
