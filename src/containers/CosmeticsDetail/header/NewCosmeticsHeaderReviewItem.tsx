/*
 * Shows the photo reviews of the header as picture tiles. A single review becomes one large tile;
 * otherwise the reviews are split into columns of small tiles, and the final one is covered with a
 * text that invites to see more. A tap on a tile, the covered one included, opens the review tab
 * at that tile's review.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { getReviewThumbnail, toColumns, type ShownReview } from '../model/reviews';
import type { OnClickHeaderContent } from '../model/tabs';
import { FastImageWithColorPlaceholder } from './FastImageWithColorPlaceholder';

interface HeaderReviewsProps {
  reviews: readonly ShownReview[];
  onClickHeaderContent: OnClickHeaderContent;
}

/** One review fills the height; more stand in pairs. */
export function NewCosmeticsHeaderReviewItem({ reviews, onClickHeaderContent }: HeaderReviewsProps) {
  const onClickReviewItem = (reviewId: number) => onClickHeaderContent('rozozaReview', { reviewId });
  const [first, second] = reviews;
  // Past this test there is exactly one review. An empty list also takes the grid path, since it
  // has no first review to enlarge.
  if (!first || second) {
    return (
      <ReviewGridItems
        gridItems={toColumns(reviews)}
        moreText={t('cosmetics/header/review/more/title')}
        onClickReviewItem={onClickReviewItem}
      />
    );
  }
  return <Tile isLarge review={first} onPress={() => onClickReviewItem(first.id)} />;
}

interface GridProps {
  gridItems: readonly (readonly ShownReview[])[];
  /** Lies over the last tile. */
  moreText: string;
  onClickReviewItem: (reviewId: number) => void;
}

function ReviewGridItems({ gridItems, moreText, onClickReviewItem }: GridProps) {
  // Taken from the grid itself, so the comparison by identity below finds it. With columns [a, b]
  // and [c, d], d gets the text; an empty grid gives undefined.
  const last = gridItems.at(-1)?.at(-1);
  // The columns are returned without a view around them, so they become direct children of the
  // scrolled row and are spaced by its gap. The first review's id is the key and must differ
  // between columns.
  return gridItems.map((column) => (
    <View key={column[0]?.id} style={styles.column}>
      {column.map((review) => (
        <Tile
          key={review.id}
          review={review}
          cover={review === last ? moreText : undefined}
          onPress={() => onClickReviewItem(review.id)}
        />
      ))}
    </View>
  ));
}

interface TileProps {
  review: ShownReview;
  isLarge?: boolean;
  /**
   * Text laid over a darkened picture; it also replaces the spoken label.
   */
  cover?: string;
  onPress: () => void;
}

/**
 * A large tile tries the full images first, a small one the thumbnails. The icon on a small tile
 * means there is more to see: one thumbnail and one video make 2, which is enough.
 */
const Tile = ({ review: { video, images, thumbnails }, isLarge, cover, onPress }: TileProps) => (
  <Pressable
    role="button"
    aria-label={cover ?? t('review/media/image')}
    onPress={onPress}
    style={styles.tile}
  >
    <FastImageWithColorPlaceholder
      source={getReviewThumbnail(video, isLarge ? [...images, ...thumbnails] : [...thumbnails, ...images])}
      style={isLarge ? styles.large : styles.small}
    />
    {!isLarge && thumbnails.length + video.length > 1 && (
      <Icon name="icon_image_more" size={18} style={styles.mark} />
    )}
    <View style={[styles.frame, layout.center, !!cover && styles.veil]}>
      {!!cover && <Text style={styles.more}>{cover}</Text>}
    </View>
  </Pressable>
);

/**
 * Two small tiles and the gap, 155 + 10 + 155, add up to the 320 of a large tile and of the header
 * row.
 */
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
