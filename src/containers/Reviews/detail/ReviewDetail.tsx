/*
 * Loads one review by shop, goods and id, and shows it with a like bar and a menu. Until the
 * review is there, a waiting page with a retry stands in its place. The menu is opened through a
 * ref and receives what the reader may do with this review. Modifying from the menu and the hook
 * that watches the writer share one way out, leaveRemoved.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useCloseWithWriter } from '@/entities/person/useCloseWithWriter';
import { toReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import { ReviewMenuModal, type ReviewMenuHandle } from '@/entities/review/menu/ReviewMenuModal';
import { canDeleteReview, canModifyReview, filterReviewUploadFiles } from '@/entities/review/record';
import { useScreen } from '@/store/navigation/screen';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { DarkPage } from '../parts/DarkPage';
import { LikeBar } from './LikeBar';
import { ReviewDetailCard } from './ReviewDetailCard';
import { useReviewDetail } from './useReviewDetail';

export default function ReviewDetail({ route }: ScreenProps<'RozozaReviewDetail'>) {
  // The id may arrive as a string, so loading uses Number(id), while the like bar gets it in its
  // original form for the log.
  const { shopId = 0, goodsNo = 0, id = 0 } = route.params;
  const navigation = useNavigation();
  const screen = useScreen();
  const menu = useRef<ReviewMenuHandle>(null);
  const { review, option, hasFailed, reload } = useReviewDetail(shopId, goodsNo, Number(id));
  const title = t('rozozaReview/detailTitle');

  function leaveRemoved() {
    const routes = navigation.getState()?.routes ?? [];
    // Looks up the screen directly under this one by route key. With a list, ReviewImagePages and
    // this page on the stack, this page is at index 2, the viewer at 1, and two screens are left.
    // If this page is the first, index -1 gives undefined and one step is taken.
    const below = routes[routes.findIndex(({ key }) => key === route.key) - 1];
    // The viewer would go on showing its pictures; lists read theirs again.
    screen.goBack(below?.name === 'ReviewImagePages' ? 2 : 1);
  }
  // Must stay above the early return below, as hooks have to run on each render. The writer's id
  // is undefined until the review has loaded.
  useCloseWithWriter(review?.userId, leaveRemoved);

  if (!review) {
    return (
      <DarkPage title={title}>
        <Waiting isDark error={hasFailed} onRetry={reload} />
      </DarkPage>
    );
  }

  const files = filterReviewUploadFiles(review.images ?? [], review.video ?? [], review.thumbnails ?? []);
  const isMyReview = isMe(review.userId);
  // Another person's review always gets the menu button. One's own gets it only while it can still
  // be modified.
  const showRightButton = !isMyReview || canModifyReview(review);
  const openMenu = () =>
    menu.current?.open(
      review.id,
      isMyReview,
      canDeleteReview(review),
      review.userId,
      true,
      true,
      toReviewModifyOptions(review, option),
    );

  return (
    <DarkPage title={title} onClickRightButton={showRightButton ? openMenu : undefined}>
      <ReviewDetailCard
        userReview={review}
        option={option}
        shopId={shopId}
        goodsNo={goodsNo}
        reviewImages={files.uploadImages}
        reviewVideo={files.uploadVideos}
        reviewThumbnails={files.uploadThumbnails}
      />
      <LikeBar review={review} openedAs={id} />
      <ReviewMenuModal ref={menu} onModify={leaveRemoved} />
    </DarkPage>
  );
}
