/*
 * Lays out the page of one video: header and player stay on top, the chapter bar sits under them,
 * and the description, cosmetics and related videos scroll below. `useTimeJumps` owns the player's
 * handle and marks, `useLatestComment` the newest comment and the count, and the page hands their
 * results down to its children. The height measured under the player sizes both the product popup
 * and the comments.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VideoGoods } from '@/api/endpoints/videos';
import { logEvent } from '@/api/logging/analytics';
import type { OnAddComment, OnClickLike } from '@/entities/comment/board/types';
import { getContentsLog } from '@/entities/comment/contents';
import { TargetBanner } from '@/entities/video/TargetBanner';
import { color, getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { SlideComments } from '../comments/SlideComments';
import { ProductsPopup } from '../goods/ProductsPopup';
import { UsedGoods } from '../goods/UsedGoods';
import { movKey, type VideoDetailData, type VideoDetailParams } from './model';
import { RelatedVideos } from './RelatedVideos';
import { TimeBookmark } from './TimeBookmark';
import { useLatestComment } from './useLatestComment';
import { useTimeJumps } from './useTimeJumps';
import { VideoDescription } from './VideoDescription';
import { VideoHeader } from './VideoHeader';
import { VideoViewer } from './VideoViewer';

const handleClickCommentLike: OnClickLike = (other_id, other_name) =>
  logEvent('click_recommend_usercontents', { other_id, other_name, type: 'video_comment' });

export function VideoPage({ detail, params }: { detail: VideoDetailData; params: VideoDetailParams }) {
  const { item } = params;
  const { video } = detail;
  // `first` is worked out once, so the second to start at and the cosmetic to scroll to stay the
  // same through later renders.
  const { youtubeViewer, first, bar, ...jumps } = useTimeJumps(detail, params);
  const latest = useLatestComment(item);
  // Zero until the area under the player has been laid out. Until then the comments are not
  // mounted and the header stays whole, so a link to a comment also gets its measure with the full
  // header in place.
  const [slideModalHeight, setSlideModalHeight] = useState(0);
  // Undefined until the comments are first asked for; a link to one of them does so.
  const [isShowComments, setShowComments] = useState(item.pivotCommentIndex ? true : undefined);
  // Measuring stops while this is true. The shrunken header makes the area below taller, and
  // taking that height would stretch the comments as well.
  const areCommentsUp = !!isShowComments && slideModalHeight > 0;

  const scroller = useRef<ScrollView>(null);
  // Holds the cosmetic that the page still has to scroll to, and is emptied after the first
  // scroll, so that a later layout does not pull the reader back.
  const goodsToShow = useRef(first.goods);
  function showFirstGoods(goods: VideoGoods, y: number) {
    // Compared by identity: `first.goods` was picked out of `detail.goodslist`, so `UsedGoods`
    // must report that very object. A copy with equal fields would not match.
    if (goods !== goodsToShow.current) return;
    goodsToShow.current = undefined;
    scroller.current?.scrollTo({ y: y - unit2x(120) });
  }

  const handleAddComment: OnAddComment = (_isRoot, contents) => {
    // Not awaited, so the log below goes out at once while the description gets its new comment
    // and count.
    void latest.reload();
    const about = { mov_id: movKey(item), mov_name: video.title, place: 'VideoDetail' };
    logEvent('write_comment', { ...about, ...getContentsLog(contents) });
  };

  return (
    <View style={styles.page}>
      <VideoHeader isShowComments={areCommentsUp} />
      <VideoViewer
        ref={youtubeViewer}
        videoId={video.url}
        start={first.start}
        videoPlayError={jumps.videoPlayError}
        onError={jumps.onPlayError}
        onRetry={jumps.retryPlaying}
      />
      <View
        style={layout.flex}
        onLayout={({ nativeEvent: { layout: below } }) => {
          // The room that the header gives up for the comments goes to the chapters, which stay in view.
          if (!areCommentsUp && below.height > 0) setSlideModalHeight(below.height);
        }}
      >
        <TimeBookmark seclist={detail.seclist} {...bar} />
        <ScrollView
          ref={scroller}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <VideoDescription
            params={params}
            video={video}
            comment={latest.comment}
            viewCount={latest.count}
            showComments={() => setShowComments(true)}
          />
          <UsedGoods
            id={item}
            detailData={detail}
            playFrom={jumps.playFrom}
            clickProdTimeJump={jumps.clickProdTimeJump}
            onPlaced={showFirstGoods}
          />
          <RelatedVideos memId={item.memId} movId={item.movId} />
        </ScrollView>
      </View>
      <ProductsPopup video={item} slideModalHeight={slideModalHeight} />
      {isShowComments !== undefined && slideModalHeight > 0 && (
        <SlideComments
          params={params}
          toHeight={slideModalHeight}
          isVisible={isShowComments}
          onClose={() => setShowComments(false)}
          onAddComment={handleAddComment}
          onChangeCommentCount={latest.followCount}
          onClickLike={handleClickCommentLike}
        />
      )}
      <TargetBanner />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_900 },
  content: { paddingBottom: unit2x(30) + getBottomSpaceForIPhoneX() },
});
