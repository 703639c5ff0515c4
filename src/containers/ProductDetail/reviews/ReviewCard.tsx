/*
 * Draws a full review: its author, media, rating, text, tags and date, with a small menu at the
 * end. The parts without content, such as media or user tags, are left out. The card decides which
 * menu entry fits the review, but carrying it out is up to the caller's callback, while a press on
 * a medium opens the media screen from here.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { LightReviewTags } from '@/entities/review/parts';
import type { ReviewMediaItem } from '@/entities/review/reviewWithLike';
import { getDotFormattedDate } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { TabReview } from '../page/reviewTab';
import { MediaThumbnail } from './MediaThumbnail';
import { Rating } from './ReviewSummary';

function MediaStrip({ media }: { media: ReviewMediaItem[] }) {
  // The whole list goes along with the pressed item, so the media screen receives the review's
  // other pictures too and knows where to begin.
  const open = useDebouncedPress((initItem: ReviewMediaItem) =>
    navigation.push('ReviewMediaDetail', { reviewUploadFiles: media, initItem }),
  );
  // The strip's negative margin of 15 cancels the card's padding, and its content gets the same 15
  // back. At rest the first picture lines up with the text, yet scrolling runs to the card's
  // edges. A single picture is 330 wide, several are 250 each.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.wide}
      contentContainerStyle={styles.strip}
    >
      {media.map((item, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={t('productDetail/reviewMedia', index + 1)}
          onPress={() => open(item)}
        >
          <MediaThumbnail item={item} width={unit2x(media.length === 1 ? 330 : 250)} height={unit2x(250)} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** Reviews that earned something can't be deleted here. */
function menuLabelOf({ isMyReview, type }: TabReview) {
  // Someone else's review can be reported, whatever its type.
  if (!isMyReview) return t('report');
  // One's own review gets a label only if its type is normal. For one's own product review the
  // result is undefined, and the card then draws no menu.
  return type === 'normal' ? t('delete') : undefined;
}

interface ReviewCardProps {
  review: TabReview;
  /**
   * Left out, the text is shown in full, since React Native sets no limit on lines without a
   * number.
   */
  contentNumberOfLines?: number;
  /**
   * Called without arguments for reporting and deleting alike, so the caller has to tell the two
   * apart from the same review.
   */
  onClickMenu?: () => void;
  /** On any ground but a light one the author's name is white. */
  theme?: string;
}

export function ReviewCard({ review, contentNumberOfLines, onClickMenu, theme = 'light' }: ReviewCardProps) {
  const { user, option, hashTags } = review;
  // This must be compared with undefined further down, because that is what hides the menu
  // together with its separating dot.
  const menuLabel = menuLabelOf(review);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <UserProfileImage user={user} style={styles.face} />
        <View style={layout.flex}>
          <Text style={[styles.name, theme !== 'light' && styles.onDark]}>{user.name}</Text>
          {Boolean(user.tag?.length) && (
            <Text numberOfLines={1} style={styles.small}>
              {user.tag?.join(' ')}
            </Text>
          )}
        </View>
      </View>
      {review.images.length > 0 && <MediaStrip media={review.images} />}
      <View style={styles.row}>
        {review.type === 'product' && (
          <Image
            role="img"
            source={images.productReview}
            aria-label={t('productDetail/purchasedReview')}
            resizeMode="contain"
            style={styles.badge}
          />
        )}
        <Rating rating={review.rating} />
        {option && <CosmeticOptionIcon option={option} />}
      </View>
      <Text numberOfLines={contentNumberOfLines} style={styles.text}>
        {review.text}
      </Text>
      <LightReviewTags hashTags={hashTags} />
      <View style={layout.flexRow}>
        <Text style={styles.small}>{getDotFormattedDate(review.date)}</Text>
        {menuLabel !== undefined && (
          <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickMenu}>
            <Text style={styles.small}>{` · ${menuLabel}`}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The padding of the card, the margin of the wide strip and the padding of its content all use 15.
 * They have to change together, or the media no longer line up with the text.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(18), rowGap: unit2x(10) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(8) },
  face: { width: unit2x(34), height: unit2x(34), borderRadius: unit2x(17) },
  name: { ...font.baseB26, lineHeight: unit2x(18), color: color.defaultFontColor },
  onDark: { color: color.white },
  small: { ...font.baseR24, lineHeight: unit2x(17), color: color.gray_400 },
  wide: { marginHorizontal: unit2x(-15) },
  strip: { paddingHorizontal: unit2x(15), columnGap: unit2x(6) },
  badge: { width: unit2x(48), height: unit2x(18) },
  text: { ...font.baseR28, lineHeight: unit2x(21), color: color.defaultFontColor },
});
