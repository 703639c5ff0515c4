/*
 * Draws the dark band of popular reviews: a title with the category chip in its middle, a
 * horizontal row of cards and the sheet for choosing a category. Reviews, category and reading
 * state all come in as props; the component itself holds only refs to the sheet and the row. A
 * choice in the sheet goes up through onClickCategory, and the new reviews come back down as
 * props. When there are no cards, NoReviews takes their place.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { LoadingSpinner, RetryButton } from '@/components/Loading';
import { CachedImage, FastImageWithPlaceholder } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { REVIEW_FEED_TAB, type ReviewCategoryTab } from '@/entities/review/feedTabs';
import { contentCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { PopReviewCategoryModal } from './PopReviewCategoryModal';
import type { FeedHomeReviewItem, PopReviews } from './popReviews';

/**
 * One card: picture, small cosmetic image, brand and the first lines of the text. The index
 * matters only for the loading priority of the picture.
 */
function PopReviewItem({ review, index }: { review: FeedHomeReviewItem; index: number }) {
  const { shopId, goodsNo, reviewId, imageUri, videoThumbnailUri } = review;
  // Debounced because push adds a new page on each call, even when the same review is already
  // open.
  const open = useDebouncedPress(() =>
    navigation.push('RozozaReviewDetail', { shopId, goodsNo, id: reviewId }),
  );
  // A review's own image goes first; the video counts only without one. With both present, the
  // image is shown and the play icon is left out.
  const video = imageUri ? null : videoThumbnailUri;
  const uri = video ? makeReviewVideoThumbnail(video) : makeReviewImageUrl(imageUri ?? '');
  return (
    <Pressable role="link" onPress={open} style={styles.card}>
      <View style={styles.box}>
        <FastImageWithPlaceholder
          source={{ uri, priority: getImagePriorityWithIndex(index) }}
          placeholder={images.icon_review_skeleton}
          style={styles.photo}
        />
        {!!video && <Image source={images.icon_40_px_play} style={styles.play} />}
        <CachedImage source={{ uri: review.cosmeticImageUrl }} style={styles.cosmetic} />
      </View>
      <Text numberOfLines={1} style={styles.brand}>
        {review.brandNm}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {review.reviewText}
      </Text>
    </Pressable>
  );
}

/** In place of the cards. */
function NoReviews({ isLoading, hasFailed, retry }: Pick<PopReviews, 'isLoading' | 'hasFailed' | 'retry'>) {
  // Loading is looked at before failure, so a retry shows the spinner in place of the old message
  // if isLoading is set again.
  if (isLoading) return <LoadingSpinner size="small" customStyle={styles.rest} />;
  // Failure and an empty result share this box, but only a failure is announced as an alert and
  // gets the retry button.
  return (
    <View role={hasFailed ? 'alert' : undefined} style={styles.rest}>
      <Text style={styles.message}>{t(hasFailed ? 'feed/popReviews/failed' : 'feed/popReviews/none')}</Text>
      {hasFailed && <RetryButton onPress={retry} isDark />}
    </View>
  );
}

/**
 * The props that aren't named, among them isLoading, hasFailed and retry, stay together in reading
 * and go on to NoReviews as they are.
 */
export function PopReview({ reviews, currentPopReviewCategory, onClickCategory, ...reading }: PopReviews) {
  // The title comes from the common codes in the store and is undefined until they are there. It
  // has two parts, cdEtc2 before the chip and cdEtc3 after it.
  const title = useAppSelector((state) => state.commonCode[contentCode.feedHomeReviewThemeTitle]?.[0]);
  const sheet = useRef<{ open: () => void }>(null);
  const row = useRef<ScrollView>(null);

  // The row jumps back to its start, or the next category would open at the place to which the
  // last one had been scrolled. It does so without animation, as the cards are about to change.
  function choose(chosen: ReviewCategoryTab) {
    onClickCategory(chosen);
    row.current?.scrollTo({ x: 0, animated: false });
  }
  const onClickFilterPopReview = () => sheet.current?.open();

  // A chosen category without reviews keeps its chip, or there would be no way back to the others.
  const isEmpty = reviews.length === 0 && !reading.isLoading && !reading.hasFailed;
  // With no reviews, tabIndex 0 hides the whole band, while tabIndex 2 keeps it with the message.
  // Loading and failure keep it for every category, because isEmpty is false then. The hooks all
  // stand above this return, as they must.
  if (isEmpty && currentPopReviewCategory.tabIndex === 0) return null;
  // The ScrollView stays mounted without cards too, so its ref is there whenever a category is
  // chosen. NoReviews follows it and fills the height.
  return (
    <View style={styles.band}>
      <View style={styles.titleRow}>
        <RichText text={title?.cdEtc2} style={styles.title} />
        <Pressable role="button" onPress={onClickFilterPopReview} style={styles.chip}>
          <Text style={styles.chipText}>{currentPopReviewCategory.tabName}</Text>
          <Image source={images.ic_8_expand_more} style={styles.unfold} />
        </Pressable>
        <RichText text={title?.cdEtc3} style={styles.title} />
      </View>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {reviews.map((review, index) => (
          <PopReviewItem key={review.reviewId} review={review} index={index} />
        ))}
      </ScrollView>
      {reviews.length === 0 && <NoReviews {...reading} />}
      <PopReviewCategoryModal
        ref={sheet}
        categoryList={REVIEW_FEED_TAB()}
        currentPopReviewCategory={currentPopReviewCategory}
        onClickCategory={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: unit2x(20), paddingBottom: unit2x(30), backgroundColor: color.gray_900 },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: unit2x(6),
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(20),
  },
  title: { ...font.baseB32, color: color.white },
  chip: {
    height: unit2x(36),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(18),
    backgroundColor: color.white,
  },
  chipText: { ...font.baseB32, color: color.gray_850 },
  unfold: { width: unit2x(8), height: unit2x(8) },
  cards: { gap: unit2x(14), paddingLeft: unit2x(15), paddingRight: unit2x(19) },
  card: { width: unit2x(144) },
  rest: { ...layout.center, height: unit2x(218), gap: unit2x(20) },
  message: { ...font.baseR28, color: color.white },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: unit2x(8),
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  photo: { width: unit2x(144), height: unit2x(160) },
  play: { position: 'absolute', width: unit2x(30), height: unit2x(30) },
  cosmetic: {
    position: 'absolute',
    left: unit2x(8),
    bottom: unit2x(8),
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(4),
    backgroundColor: color.white,
  },
  brand: { ...font.baseB24, ...line2x(16), marginBottom: unit2x(2), color: color.white },
  text: { ...font.baseR24, ...line2x(16), color: color.white },
});
