import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { Icon } from '@/components/Pictures/Icon';
import { getReviewThumbnail, toColumns, type ShownReview } from '../model/reviews';
import { FastImageWithColorPlaceholder } from './FastImageWithColorPlaceholder';

interface HeaderReviewsProps {
  reviews: readonly ShownReview[];
  onClickReviewItem: (reviewId: number) => void;
}

export function NewCosmeticsHeaderReviewItem({ reviews, onClickReviewItem }: HeaderReviewsProps) {
  const isAlone = reviews.length === 1;
  const columns = isAlone ? [reviews] : toColumns(reviews);
  const last = isAlone ? undefined : columns.at(-1)?.at(-1);
  return columns.map((column) => (
    <View key={column[0]?.id} style={styles.column}>
      {column.map((review) => {
        const { id, video, images, thumbnails } = review;
        return (
          <Pressable
            key={id}
            role="button"
            aria-label={t(review === last ? 'cosmetics/header/review/more/title' : 'review/media/image')}
            onPress={() => onClickReviewItem(id)}
            style={styles.tile}
          >
            <FastImageWithColorPlaceholder
              source={getReviewThumbnail(
                video,
                isAlone ? [...images, ...thumbnails] : [...thumbnails, ...images],
              )}
              style={isAlone ? styles.large : styles.small}
            />
            {!isAlone && thumbnails.length + video.length > 1 && (
              <Icon name="icon_image_more" size={18} style={styles.mark} />
            )}
            <View style={[styles.frame, layout.center, review === last && styles.veil]}>
              {review === last && <Text style={styles.more}>{t('cosmetics/header/review/more/title')}</Text>}
            </View>
          </Pressable>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  column: { gap: unit2x(10) },
  tile: { borderRadius: unit2x(8), overflow: 'hidden' },
  large: { width: unit2x(320), height: unit2x(320) },
  small: { width: unit2x(155), height: unit2x(155) },
  mark: { position: 'absolute', top: unit2x(8), right: unit2x(8) },
  frame: { ...StyleSheet.absoluteFill, borderRadius: unit2x(8), borderWidth: 1, borderColor: color.alpha_5 },
  veil: { backgroundColor: 'rgba(0,0,0,0.5)' },
  more: { ...font.baseB28, color: color.white, textDecorationLine: 'underline' },
});
