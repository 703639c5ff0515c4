/*
 * Turns presses on chapters, play buttons and skip buttons into seeks of the player, and keeps the
 * chapter bar's mark and the selected cosmetic in step with them. Chapter jumps pass through
 * `playFrom`, which refuses once the video has failed, so a refused jump leaves mark and selection
 * alone. The caller must attach `youtubeViewer` to the player; without a player a seek does
 * nothing.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { Chapter } from '@/api/endpoints/videos';
import { logEvent } from '@/api/logging/analytics';
import { actionTypes, clientAction } from '@/entities/mission/context';
import { stickerAction } from '@/entities/mission/stickers';
import { setSelectedGoods } from '@/store/actions';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import type { SelectedGoodsState } from '@/store/slices/videos';
import { iosHaptic } from '@/store/utils/platform';
import type { YouTubePlayerHandle } from '@/video-player';
import {
  bookmarkOf,
  goodsKey,
  initGoodsFocus,
  movKey,
  type VideoDetailData,
  type VideoDetailParams,
} from './model';

/** Moves the player, and keeps what is marked for it: the start, a chapter or a cosmetic. */
export function useTimeJumps(detail: VideoDetailData, params: VideoDetailParams) {
  const youtubeViewer = useRef<YouTubePlayerHandle>(null);
  const [first] = useState(() => initGoodsFocus(detail, params));
  // A start at 0 without a chapter marks the head button. A named chapter at 0 marks its own
  // button instead, and a start at 45 without a chapter marks none.
  const [mark, setMark] = useState({
    isStart: first.start === 0 && !first.chapter,
    selectedBookmark: first.chapter && bookmarkOf(first.chapter),
  });
  const [videoPlayError, setPlayError] = useState(false);

  // The selection is one for the whole app, so each page brings its own along whenever it shows.
  const selection = useRef<SelectedGoodsState>({
    goodsNo: first.goods && goodsKey(first.goods),
    sec: first.goods?.sec,
  });
  useFocusEffect(
    useCallback(() => {
      dispatchStore(setSelectedGoods(selection.current.goodsNo, selection.current.sec));
      return () => {
        // Keeps what was selected last, so coming back from another video restores that choice and
        // not the one the page opened with.
        selection.current = getRootStoreState()?.selectedGoods ?? {};
      };
    }, []),
  );

  const moveTime = (sec: number) => youtubeViewer.current?.seekTo(sec, true);
  /** Whoever presses a play button wants to see it play. False when the video can't. */
  function playFrom(sec: number) {
    if (videoPlayError) return false;
    moveTime(sec);
    youtubeViewer.current?.play?.();
    return true;
  }

  function jumpTo(chapter?: Chapter) {
    // A call without a chapter is the head button and goes to second 0.
    if (!playFrom(chapter?.sec ?? 0)) return;
    setMark({ isStart: !chapter, selectedBookmark: chapter && bookmarkOf(chapter) });
    // Only one thing is marked at a time: a chapter drops the cosmetic, just as
    // `clickProdTimeJump` drops the chapter.
    dispatchStore(setSelectedGoods());
    iosHaptic();
  }

  /** False when the video can't play. */
  function clickHorizonTimeJp(chapter: Chapter) {
    // Checked here too because `jumpTo` does not tell whether it jumped, and a refused press must
    // not earn a sticker or be logged.
    if (videoPlayError) return false;
    jumpTo(chapter);
    void stickerAction('video_timejump');
    clientAction(actionTypes.VIDEO_TIMEJUMP);
    logEvent('click_timejump', {
      user_id: String(getUserId()),
      mov_id: movKey(params.item),
      sec: chapter.sec,
      mov_name: detail.video.title,
      ce_name: 'click_timejump',
      bc_id: String(params.item.memId),
      bc_name: detail.video.nm,
      timejump_play: chapter.sepNm,
    });
    return true;
  }

  async function forwardSec(delta: number) {
    const now = await youtubeViewer.current?.getCurrentTime();
    // Skipping back stops at the beginning: 10 back from second 4 gives -6, which becomes 0. No
    // upper limit is applied here. It only seeks and does not ask the player to play.
    if (now !== undefined) moveTime(Math.max(0, now + delta));
  }

  return {
    youtubeViewer,
    first,
    videoPlayError,
    onPlayError: () => setPlayError(true),
    retryPlaying: () => setPlayError(false),
    playFrom,
    clickProdTimeJump: () => setMark({ isStart: false, selectedBookmark: undefined }),
    bar: {
      ...mark,
      clickHeadTimeJp: () => jumpTo(),
      clickHorizonTimeJp,
      forwardSec: (delta: number) => void forwardSec(delta),
    },
  };
}
