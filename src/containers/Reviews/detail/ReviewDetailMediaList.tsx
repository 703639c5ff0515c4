/*
 * Shows the media of a review as square slides in a carousel, with a "page/count" badge in the
 * corner when there is more than one. The carousel reports its index to the page state, which only
 * the badge reads. A tap on a slide passes the entry's type, file name and zero-based index to the
 * caller, which decides what opens.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { Carousel } from '@/components/Carousel';
import { MediaTile } from '@/entities/review/media/MediaTile';
import { fileNameOf, type ReviewMediaEntry } from '@/entities/review/record';
import { color, font, unit2x } from '@/theme';

interface ReviewDetailMediaListProps {
  mediaList: ReviewMediaEntry[];
  onClickReviewMedia: (type: ReviewMediaEntry['type'], name: string, index: number) => void;
}

/**
 * Shared by the carousel and its slides, so that one slide fills the carousel exactly; change both
 * together.
 */
const SIZE = unit2x(360);

export function ReviewDetailMediaList({ mediaList, onClickReviewMedia }: ReviewDetailMediaListProps) {
  // Counts from 1 while the carousel counts from 0: index 2 of 5 entries gives "3/5".
  const [page, snapToPageNumber] = useState(1);
  return (
    <View>
      <Carousel
        data={mediaList}
        width={SIZE}
        height={SIZE}
        loop={false}
        onIndexChange={(index) => snapToPageNumber(index + 1)}
        renderItem={({ item, index }) => (
          <MediaTile
            entry={item}
            style={styles.slide}
            playSize={30}
            priority={getImagePriorityWithIndex(index, item.type === 'image' ? 1 : 3)}
            onPress={() => onClickReviewMedia(item.type, fileNameOf(item), index)}
          />
        )}
      />
      {mediaList.length > 1 && <Text style={styles.badge}>{`${page}/${mediaList.length}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { width: SIZE, height: SIZE, backgroundColor: color.gray_50 },
  badge: {
    ...font.numberR24,
    position: 'absolute',
    top: unit2x(12),
    right: unit2x(12),
    paddingHorizontal: unit2x(10),
    paddingVertical: unit2x(4),
    borderRadius: unit2x(12),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
