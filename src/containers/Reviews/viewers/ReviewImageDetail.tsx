/*
 * Shows review pictures on a full screen, with a card about the review that each belongs to. The
 * route's items become the pages of `MediaPager`, `usePlayback` keeps the current index, and the
 * item at that index decides which review is loaded. A page draws its `FoldingCard` only if the
 * loaded review has the page's id, so during a swipe no page carries the words of another review.
 * If loading fails, a retry appears over the pictures, which stay in view.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { needed } from '@/api/graphql/answer';
import { userReviewDetail } from '@/api/graphql/reviews';
import { Gradient } from '@/components/Drawing/Gradient';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { TouchArea } from '@/components/Layout';
import type { ScreenProps } from '@/components/screens';
import type { OptionLook } from '@/entities/review/parts';
import type { Review } from '@/entities/review/record';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, isIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ReviewsFailed } from '../parts/DarkPage';
import { MediaPager, type MediaPage } from './MediaPager';
import { ReviewShortCard } from './ReviewShortCard';
import { usePlayback } from './usePlayback';

export interface ReviewImageItem extends MediaPage {
  shopId: number;
  goodsNo: number;
  /** Of the review. */
  id: number | string;
  /** "video", or anything else for a photo. */
  type?: string;
  option?: OptionLook;
}

export default function ReviewImageDetail({ route }: ScreenProps<'ReviewImagePages'>) {
  const { items = [], initItem } = route.params;
  const { shopId = 0, goodsNo = 0, id = 0, uri } = initItem ?? {};
  const navigation = useNavigation();
  // The id alone is not enough, as one review can have several pictures. Without a match
  // `findIndex` gives -1, which becomes 0, the first page.
  const startIndex = Math.max(
    0,
    items.findIndex((item) => item.id === id && item.uri === uri),
  );
  const { index, ...pager } = usePlayback(startIndex);
  // Both ids default to 0 when the route has no `initItem`; then nothing is loaded and the effect
  // below leaves the screen.
  const hasCosmetic = shopId !== 0 && goodsNo !== 0;
  useEffect(() => {
    if (!hasCosmetic) navigation.goBack();
  }, [hasCosmetic, navigation]);

  // The review of the page that shows: the pictures of a cosmetic come from many writers.
  const shown = items[index];
  // The last argument is the review's id, so it stays the same between two pictures of one review.
  // An empty answer becomes null, and then no card is drawn.
  const {
    data: review,
    hasFailed,
    retry,
  } = useLoad(
    async () =>
      hasCosmetic && shown
        ? ((await needed(userReviewDetail(shown.shopId, shown.goodsNo, Number(shown.id))))[0] ?? null)
        : null,
    `${shown?.id}`,
  );

  // `videoUrl` is passed on only for items of type "video", since the pager takes any page that
  // has one for a video. An item's id may be a string, and '9' would not equal 9 without `Number`.
  // The failure notice and the close button come after the pager so that they lie on top of it.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar hidden />
      <MediaPager
        {...pager}
        pages={items.map((item) => ({
          ...item,
          videoUrl: item.type === 'video' ? item.videoUrl : undefined,
        }))}
        startIndex={startIndex}
        renderOver={(item) => review?.id === Number(item.id) && <FoldingCard item={item} review={review} />}
      />
      {hasFailed && (
        <View style={styles.failure}>
          <ReviewsFailed onRetry={retry} />
        </View>
      )}
      <Pressable
        role="button"
        aria-label={t('close')}
        hitSlop={layout.hitSlop}
        onPress={() => navigation.goBack()}
        style={styles.close}
      >
        <Image source={images.icon_closeButton_40_white} style={styles.cross} />
      </Pressable>
    </View>
  );
}

function FoldingCard({
  item: { shopId, goodsNo, id, option },
  review,
}: {
  item: ReviewImageItem;
  review: Review;
}) {
  const navigation = useNavigation();
  // Kept in the card, so it is false again when the card of another review is mounted.
  const [isFolded, setFolded] = useState(false);
  return (
    <Gradient colors={['#00000000', '#000000aa']} direction="down" style={styles.card}>
      <TouchArea hitSlop={unit2x(10)} onPress={() => setFolded(!isFolded)}>
        <ReviewShortCard
          userReview={review}
          shopId={shopId}
          goodsNo={goodsNo}
          option={option}
          onImageClick={isFolded}
          onClickGotoDetail={() => navigation.navigate('RozozaReviewDetail', { shopId, goodsNo, id })}
        />
      </TouchArea>
    </Gradient>
  );
}

/**
 * `card`, `failure` and `close` are absolute and take no room from the pager. `box-none` lets
 * touches beside the failure notice's own content reach the pictures beneath.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: unit2x(isIPhoneX() ? 30 : 0), backgroundColor: color.black },
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: unit2x(3),
    paddingTop: unit2x(20),
    paddingBottom: unit2x(11),
  },
  failure: { position: 'absolute', left: 0, right: 0, bottom: unit2x(-50), pointerEvents: 'box-none' },
  close: { position: 'absolute', top: unit2x(44), right: unit2x(12) },
  cross: { width: unit2x(40), height: unit2x(40) },
});
