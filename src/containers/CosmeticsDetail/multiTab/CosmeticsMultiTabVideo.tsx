/*
 * Shows the chosen moment of a video above the tabs, in a large or a small frame. A new jump
 * mounts the player if its video or start differs, and lays a title over it until the player
 * reports 'playing' or the title times out. The frame's height follows the jump and the size in an
 * animation, while the jump itself is owned by the parent, which clears it on close.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '@/components/Pictures/Icon';
import { useRedDot } from '@/components/RedDot/useRedDot';
import { ClosableHint } from '@/components/Tooltip/ClosableHint';
import { optionNameOf } from '@/entities/cosmetic/options/rules';
import type { GoodsDetailResult } from '@/entities/review/record';
import { INIT_VIDEO_PLAY_BACK_RATE } from '@/store/constants/cosmetics';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';
import { CosmeticVideoPlayAnimation as VideoReady } from '../videos/timeJump';
import { smallVideoHeight, videoHeight } from './model';

/** Each new record is a jump, also to the moment that plays already. */
export interface TimeJump {
  /**
   * Keys the title animation, so a jump to another row starts it anew.
   */
  key: string;
  videoId: string;
  videoStartTime: number;
  videoOptionId: number;
}

interface MultiTabVideoProps {
  goodsDetailResult: GoodsDetailResult;
  jump: TimeJump | undefined;
  /** A small player can be closed. */
  isLarge: boolean;
  onClickClose: () => void;
}

/** The player over the tabs. Without a video it takes no room. */
export function CosmeticsMultiTabVideo({
  goodsDetailResult: { detail },
  jump,
  isLarge,
  onClickClose,
}: MultiTabVideoProps) {
  const isFocused = useIsShown();
  const [playbackRate, setPlaybackRate] = useState(INIT_VIDEO_PLAY_BACK_RATE);
  // The last jump that has begun to play or timed out. It is compared by identity, so a new record
  // with equal values still counts as not arrived.
  const [arrived, setArrived] = useState<TimeJump>();
  const [showsHint, setHint] = useRedDot('showVideoPlay_newTooltip', true);

  // No jump gives 0, whatever isLarge says.
  const height = jump ? (isLarge ? videoHeight : smallVideoHeight) : 0;
  const heightAnimation = useSharedValue(0);
  // Going from large to small changes only this height and some props, not the player's key, so
  // the video is not mounted again.
  useEffect(() => heightAnimation.set(withTiming(height, { duration: 250 })), [height, heightAnimation]);
  const sized = useAnimatedStyle(() => ({ height: heightAnimation.get() }));
  // The player is unmounted while the screen is not shown. The jump, its arrival and the playback
  // rate are kept here, outside the player, and so are still there when it is mounted again.
  const isVideoPlaying = jump !== undefined && isFocused;
  // True while the title covers the player, that is, before the jump has arrived. With neither
  // set, undefined equals undefined and it is false.
  const isVideoReady = jump !== arrived;

  return (
    <Animated.View style={[styles.area, sized]}>
      {isVideoPlaying && (
        <>
          <YouTubePlayerAdapter
            key={`${jump.videoId}_${jump.videoStartTime}`}
            customControls
            simpleUI
            play
            videoId={jump.videoId}
            start={jump.videoStartTime}
            style={styles.player}
            heightAnimation={heightAnimation}
            showCloseButton={!isLarge}
            onClickClose={onClickClose}
            playbackRate={playbackRate}
            onPlayBackRate={setPlaybackRate}
            showControllerOptions={{ playBackRate: true }}
            onChangeState={(state) => state === 'playing' && setArrived(jump)}
          />
          {isVideoReady && (
            <VideoReady
              key={jump.key}
              title={optionNameOf(detail?.options ?? [], jump.videoOptionId) || (detail?.info?.goodsNm ?? '')}
              onTimeOut={() => {
                // Ends the title even if the player has not reported 'playing', so a slow video
                // does not keep it up.
                setArrived(jump);
                // An arrival through 'playing' does not do this, so the hint can return with the
                // next jump.
                setHint(false);
              }}
            />
          )}
          {isVideoReady && showsHint && (
            <ClosableHint position="videoPlay" top={146} left={85} onPress={() => setHint(false)} />
          )}
          {!isLarge && (
            <Pressable
              role="button"
              aria-label={t('CosmeticsDetail/Video/close')}
              hitSlop={layout.largeHitSlop}
              onPress={onClickClose}
              style={styles.close}
            >
              <Icon name="ic_12_delete_dark" size={12} />
            </Pressable>
          )}
        </>
      )}
    </Animated.View>
  );
}

/**
 * The player keeps its full height in style, and the area's hidden overflow cuts off what a
 * smaller frame leaves no room for.
 */
const styles = StyleSheet.create({
  area: { overflow: 'hidden', backgroundColor: color.black },
  player: { height: videoHeight },
  close: { position: 'absolute', right: unit2x(12), bottom: unit2x(12) },
});
