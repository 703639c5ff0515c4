/*
 * Puts a trend's content into a scrolling frame and connects the bar below it to likes, comments
 * and the apply button. A press on the like goes through the shared switch `trendLikes`; once the
 * server has taken it, the lists hear of the new count and a like plays the full screen icon.
 * Comments open from the bar or from a push named in the route params.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { CATEGORY_TREND_COMMENTS } from '@/api/graphql/boards';
import { logEvent } from '@/api/logging/analytics';
import { LikeFullScreen, type LikeFullScreenHandle } from '@/components/Animation';
import type { ScreenProps } from '@/components/screens';
import { useHideByScroll } from '@/components/Scroll';
import type { OnAddComment } from '@/entities/comment/board/types';
import { useCommentCount } from '@/entities/comment/board/useCommentCount';
import { getTrendCommentLikePushParamsFactory } from '@/entities/comment/likePush';
import { toastRefusal } from '@/shared/toasts';
import { countWith, createSwitch } from '@/store/hooks/switch';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { trendLikesChanged } from '../changes';
import { getTrendPostTypeForLog, type TrendRecord } from '../trend';
import { CommentBar, type ApplyProps, type LikeType } from './CommentBar';

const LikeFullScreenFireIcon = () => <Image source={images.fire_on_big} style={styles.bigIcon} />;
const LikeFullScreenThumbIcon = () => <Image source={images.reaction_on_big} style={styles.bigIcon} />;

const trendLikes = createSwitch<TrendRecord>({
  keyOf: ({ id }) => id,
  isOn: ({ likeMe }) => likeMe,
  // A falsy answer leads to a second read of the trend. If it was a like and the record now says
  // `likeMe: true`, the press counts as taken; if that read brings nothing either, it counts as
  // refused.
  send: async ({ id }, isOn) =>
    (await graphqlApi.likeTrend(id, isOn)) ||
    // Perhaps only the answer is missing.
    (await graphqlApi.detailTrend(id))?.likeMe === isOn,
});

/** The page follows the finger, the lists what the server took. */
function useTrendLike(trend: TrendRecord, onLiked: () => void) {
  const { id, contentType } = trend;
  // Starts from the record's own `likes` and `likeMe`, both for the number on the page and for the
  // one sent to the lists, so the two can't be counted differently.
  const likesWith = (isOn: boolean) => countWith(trend.likes, trend.likeMe, isOn);
  const likeMe = trendLikes.use(trend);
  function toggle() {
    const isLiked = trendLikes.press(trend, {
      onTaken(isOn) {
        // Taking a like back changes the count but plays nothing.
        if (isOn) onLiked();
        trendLikesChanged(id, likesWith(isOn));
      },
      onRefused: () => toastRefusal(t('error/share')),
    });
    // Hangs on what the press returned, not on `onTaken`, and leaves out the presses that take a
    // like back.
    if (isLiked)
      logEvent('Trend_click_lookforward', { post_id: id, post_type: getTrendPostTypeForLog(contentType) });
  }
  return { likeMe, likes: likesWith(likeMe), toggle };
}

/** Gives what opens the trend's comments. After a push about one of them they open by themselves, once. */
function useOpenComments(trendId: number, onAddComment: OnAddComment) {
  const screen = useNavigation();
  const { push, upIdx, bIdx } = useRoute<ScreenProps<'TrendDetail'>['route']>().params ?? {};
  // `start` is spread last, so what a push adds lies over the usual params.
  const open = (start?: object) =>
    navigation.navigate('Comments', {
      bbsId: trendId,
      category: CATEGORY_TREND_COMMENTS,
      onAddComment,
      likePushParamsFactory: getTrendCommentLikePushParamsFactory(trendId),
      ...start,
    });
  // An effect event reads the latest params and `onAddComment` without making them dependencies,
  // so a new callback doesn't run the effect again.
  const followPush = useEffectEvent(() => {
    // Clearing `push` changes a dependency of the effect, but its next run then stops at the
    // condition. Without this the comments could open again.
    screen.setParams({ push: undefined });
    // `upIdx` is the comment to start from. With `upIdx` 40 and `bIdx` 52 the push is about a
    // reply under 40; with 40 in both it is about the comment itself.
    open({ fromPush: true, pivotCommentIndex: upIdx, isPivotCommentReply: upIdx !== bIdx });
  });
  useEffect(() => {
    if (push && upIdx) followPush();
  }, [push, upIdx]);
  // Wrapped, because a press event handed to `open` would be spread into the params as `start`.
  return () => open();
}

interface TrendFrameProps extends ApplyProps {
  trend: TrendRecord;
  likeType: LikeType;
  onAddComment: OnAddComment;
  children: ReactNode;
}

/** What all trend pages share: their content scrolls under a bar with the like, the comments and the apply button. */
export function TrendFrame({ trend, likeType, onAddComment, children, ...apply }: TrendFrameProps) {
  const overlay = useRef<LikeFullScreenHandle>(null);
  const { isShow, update } = useHideByScroll();
  const like = useTrendLike(trend, () => overlay.current?.show());
  // While this is undefined the bar gets no number. After that 12 likes and 3 comments show as 15.
  const commentCount = useCommentCount(CATEGORY_TREND_COMMENTS, String(trend.id));
  const openComments = useOpenComments(trend.id, onAddComment);
  return (
    <View style={styles.frame}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={33}
        onScroll={({ nativeEvent }) => update(nativeEvent.contentOffset.y)}
      >
        {children}
      </ScrollView>
      <CommentBar
        {...apply}
        isShow={isShow}
        trendType={trend.contentType}
        likeType={likeType}
        likeMe={like.likeMe}
        likeCount={commentCount === undefined ? undefined : like.likes + commentCount}
        onClickLike={like.toggle}
        onClickComment={openComments}
      />
      <LikeFullScreen ref={overlay}>
        {likeType === 'like' ? <LikeFullScreenThumbIcon /> : <LikeFullScreenFireIcon />}
      </LikeFullScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  bigIcon: { width: unit2x(100), height: unit2x(100) },
});
