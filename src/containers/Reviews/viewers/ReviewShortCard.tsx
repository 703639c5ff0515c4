/*
 * Draws a strip of review details in dark style: the writer with the rating line, a button that
 * calls onClickGotoDetail, and below them the option and the review text. The parent holds all the
 * state, and this card just reflects its props. When onImageClick is truthy the lower half is left
 * out and the writer's row with its button stays.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  ReviewOptionChip,
  ReviewRatingLine,
  ReviewText,
  ReviewWriter,
  type OptionLook,
} from '@/entities/review/parts';
import type { Review } from '@/entities/review/record';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

interface ReviewShortCardProps {
  userReview: Review;
  /**
   * Together with goodsNo this is not read by name here: both stay in the rest props and are
   * spread onto the option chip.
   */
  shopId: number;
  goodsNo: number;
  /**
   * Null, undefined and an object without keys all leave out the option line, label included, so
   * the label never stands without a chip.
   */
  option?: OptionLook | null;
  /** Folded: only the writer's row shows. */
  onImageClick?: boolean;
  onClickGotoDetail?: () => void;
}

/** A review in short, over its full-screen media. */
export const ReviewShortCard = memo(function ReviewShortCard({
  userReview: review,
  option,
  onImageClick,
  onClickGotoDetail,
  ...cosmetic
}: ReviewShortCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.profile}>
        <ReviewWriter review={review} isDark opensProfile={false}>
          <ReviewRatingLine review={review} />
        </ReviewWriter>
        <Pressable role="button" onPress={onClickGotoDetail} style={styles.button}>
          <Text style={styles.text}>{t('rozozaReview/showOriginReview')}</Text>
        </Pressable>
      </View>
      {!onImageClick && (
        <View style={styles.body}>
          {option && Object.keys(option).length > 0 && (
            <View style={styles.option}>
              <Text style={styles.text}>{`${t('searchText20')} : `}</Text>
              <ReviewOptionChip {...cosmetic} chasu={review.chasu} option={option} numberOfLines={2} isDark />
            </View>
          )}
          <ReviewText text={review.text} numberOfLines={2} isDark />
        </View>
      )}
    </View>
  );
});

/**
 * The button's radius is half its height (16 of 32), which gives it fully round ends.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: unit2x(15), gap: unit2x(8) },
  profile: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: unit2x(10) },
  button: {
    height: unit2x(32),
    paddingHorizontal: unit2x(12),
    justifyContent: 'center',
    borderRadius: unit2x(16),
    borderWidth: 1,
    borderColor: color.white,
  },
  body: { marginLeft: unit2x(46), gap: unit2x(4) },
  option: { flexDirection: 'row', alignItems: 'center', gap: unit2x(2) },
  text: { ...font.baseR26, color: color.white },
});
