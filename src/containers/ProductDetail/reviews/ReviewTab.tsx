/*
 * Shows the reviews of a product that may hold several cosmetics, one group at a time. The
 * selected index picks a group, and that group's reviews become the cards. Pressing a card or the
 * button under the list leads to the same page, which receives the cosmetics of all the groups.
 * The cards share one menu modal, opened through a ref with the data of the review whose menu was
 * pressed.
 */
import { Fragment, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { NothingHere } from '@/components/Page';
import { GoodsSelector } from '@/entities/review/GoodsSelector';
import { ReviewMenuModal, type ReviewMenuHandle } from '@/entities/review/menu/ReviewMenuModal';
import { canShowReviewStatistics, ReviewStatistics } from '@/entities/review/ReviewStatistics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import type { ReviewTabData, TabReview } from '../page/reviewTab';
import { ReviewCard } from './ReviewCard';

interface ReviewTabProps extends Pick<ReviewTabData, 'reviewGroups' | 'reviewMeta'> {
  /**
   * Runs just before the full review page is pushed, whether a card or the button below was
   * pressed.
   */
  onClickReview: () => void;
  /** A review was deleted. */
  onChangeReview?: () => unknown;
}

const Empty = () => <NothingHere title={t('empty/productDetail/review')} />;

/**
 * With two or more groups the head holds the selector and the chosen name. With one or none it
 * holds the statistics instead, and those appear only if canShowReviewStatistics accepts the meta
 * data.
 */
export function ReviewTab({ reviewGroups, reviewMeta, onClickReview, onChangeReview }: ReviewTabProps) {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const menu = useRef<ReviewMenuHandle>(null);
  // An index past the end falls back to the first group, for example index 2 once only two groups
  // are left. Without groups this is undefined, so the list below is empty and the empty notice is
  // shown.
  const group = reviewGroups[selectedIndex] ?? reviewGroups[0];
  const reviews = group?.reviews ?? [];

  // Passes the ids of all groups, not just the chosen one.
  const gotoReviewsPage = () =>
    navigation.push('MultiGoodsReviews', { cosmeticsIds: reviewGroups.map(({ cosmetics }) => cosmetics.id) });
  const handleClickReview = useDebouncedPress(() => {
    onClickReview();
    gotoReviewsPage();
  });
  // The third argument needs both conditions: an own review of type 'normal' gives true, while an
  // own review of another type or somebody else's gives false.
  const handleClickReviewMenu = useDebouncedPress(({ reviewId, isMyReview, type, userId }: TabReview) =>
    menu.current?.open(reviewId, isMyReview, isMyReview && type === 'normal', userId, false, true),
  );

  return (
    <View>
      {reviewGroups.length > 1 ? (
        <View style={styles.head}>
          <GoodsSelector
            cosmetics={reviewGroups.map(({ cosmetics }) => cosmetics)}
            selectedIndex={selectedIndex}
            onSelectIndex={setSelectedIndex}
          />
          <Text numberOfLines={1} style={styles.chosen}>
            {group?.cosmetics.name}
          </Text>
        </View>
      ) : (
        canShowReviewStatistics(reviewMeta) && (
          <View style={styles.head}>
            <ReviewStatistics reviewMeta={reviewMeta} isWhiteTheme />
          </View>
        )
      )}
      {reviews.map((review, index) => (
        <Fragment key={review.reviewId}>
          {index > 0 && <Separator />}
          <Pressable role="link" onPress={handleClickReview}>
            <ReviewCard
              review={review}
              contentNumberOfLines={1}
              onClickMenu={() => handleClickReviewMenu(review)}
            />
          </Pressable>
        </Fragment>
      ))}
      {reviews.length === 0 ? (
        <Empty />
      ) : (
        <Pressable role="button" onPress={handleClickReview} style={styles.more}>
          <Text style={styles.moreText}>{t('goodsDetail/more/rozozaReview')}</Text>
        </Pressable>
      )}
      <ReviewMenuModal ref={menu} onModify={onChangeReview} />
    </View>
  );
}

/**
 * Spread into both the name box and the button, so that their edges line up; a change here moves
 * both.
 */
const outlined = {
  marginHorizontal: unit2x(15),
  borderRadius: unit2x(6),
  borderWidth: 1,
  borderColor: color.gray_150,
};

const styles = StyleSheet.create({
  head: { paddingTop: unit2x(18), rowGap: unit2x(12) },
  chosen: {
    ...outlined,
    ...font.baseM26,
    paddingHorizontal: unit2x(12),
    paddingVertical: unit2x(10),
    color: color.gray_800,
  },
  more: {
    ...outlined,
    height: unit2x(44),
    marginBottom: unit2x(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreText: { ...font.baseB28, color: color.gray_800 },
});
