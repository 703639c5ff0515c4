/*
 * Draws one video row: a still that a tap turns into a player, with the creator, the title and the
 * marks below. Whether it plays is decided by the parent, so a tap is logged and reported upwards,
 * and the row changes when isPlaying comes back true. The player starts at the row's moment under
 * a short animation, and reports when it has been scrolled out of sight so that the parent can
 * stop it. The helpful mark, the scrap and the link to the full video get their state and handlers
 * from useVideoActions.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { InViewPort } from '@/components/AdTracking';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';
import { onClickVideoItemLogEvent, type Subject } from '../model/logs';
import { CosmeticVideoPlayAnimation, VideoPlayButton } from './timeJump';
import { stillOf, type GoodsVideoRow } from './useNewCosmeticsVideo';
import { useVideoActions } from './useVideoActions';
import { VideoMark } from './VideoMark';

/**
 * Goes into the log of a tap on the still and, through useVideoActions, into the logs of the two
 * marks.
 */
const PLACE = 'CosmeticsDetail';
/**
 * Shared by the still and the player, so the row keeps its height when one replaces the other and
 * the rows below don't jump.
 */
const PLAYER = { height: unit2x(202) };

interface VideoItemProps {
  item: GoodsVideoRow;
  subject: Subject;
  isPlaying: boolean;
  onClickVideoItem: () => void;
  onScrolledAway: () => void;
}

export function NewCosmeticsVideoItem({
  item,
  subject,
  isPlaying,
  onClickVideoItem,
  onScrolledAway,
}: VideoItemProps) {
  // Called outside the branch between still and player, so the marks work the same whether or not
  // the video plays.
  const actions = useVideoActions(item, subject, PLACE);
  // Only reports the tap. The still stays until the parent has made this row the playing one.
  function play() {
    onClickVideoItemLogEvent(subject, item.video, PLACE);
    onClickVideoItem();
  }

  // Player is mounted only while isPlaying is true, so each start begins with fresh state: the
  // animation shows again and the row counts as not yet seen. An option without a name gives the
  // player the cosmetic's name as its title and leaves the label off the still. A helpful count of
  // 0 is left out of the visible text instead of being written as a zero.
  return (
    <View role="article">
      {isPlaying ? (
        <Player
          item={item}
          title={subject.optionName || subject.cosmetic.goodsNm}
          onScrolledAway={onScrolledAway}
        />
      ) : (
        <Pressable role="button" aria-label={`${t('timejump')} ${item.video.movNm}`} onPress={play}>
          <CachedImage source={{ uri: stillOf(item) }} style={[PLAYER, styles.still]} />
          {!!subject.optionName && (
            <Text numberOfLines={1} style={styles.option}>
              {subject.optionName}
            </Text>
          )}
          <View style={styles.play}>
            <VideoPlayButton />
          </View>
        </Pressable>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          <Text style={styles.creator}>{item.memNm} </Text>
          {item.video.movNm}
        </Text>
        <View style={styles.actions}>
          <VideoMark
            kind="useful"
            size={20}
            tintColor={color.gray_700}
            isOn={actions.isHelpful}
            count={actions.helpfulCount}
            onPress={actions.onClickHelpfulIcon}
            style={styles.action}
          >
            <Text style={styles.label}>{`${t('cosmetics/video/useful')} ${actions.helpfulCount || ''}`}</Text>
          </VideoMark>
          <VideoMark
            kind="scrap"
            size={20}
            tintColor={color.gray_700}
            isOn={actions.isZZimed}
            onPress={actions.onClickZZim}
            style={styles.action}
          >
            <Text style={styles.label}>{t('cosmetics/video/scrap')}</Text>
          </VideoMark>
          <Pressable
            role="link"
            hitSlop={layout.hitSlop}
            onPress={actions.onClickFullVideo}
            style={[styles.action, styles.last]}
          >
            <Icon name="ic_etc_full_dark" size={14} tintColor={color.gray_700} />
            <Text style={styles.label}>{t('cosmeticsDetail/youtuberReview/showFullVideo')}</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/** Ends when its middle, having been in the window, has left it. */
function Player({
  item,
  title,
  onScrolledAway,
}: Pick<VideoItemProps, 'item' | 'onScrolledAway'> & { title: string }) {
  // True from the start, so the animation covers the player at once. Its time-out sets this to
  // false, which takes the cover away.
  const [isJumping, setJumping] = useState(true);
  // Guards against ending too early: a report of "not visible" before the middle has ever been in
  // the window is ignored. Of the reports false, true, false, only the last one ends the player.
  const [wasSeen, setSeen] = useState(false);
  // The thing watched is a one-by-one view at half the player's height, 101 of its 202 units down,
  // so the video goes on while less than half of it is scrolled away. That view takes no touches.
  // A row without a moment starts at second 0.
  return (
    <View style={PLAYER}>
      <YouTubePlayerAdapter
        customControls
        simpleUI
        play
        videoId={item.video.movUrl}
        start={item.sec ?? 0}
        style={PLAYER}
      />
      {isJumping && <CosmeticVideoPlayAnimation title={title} onTimeOut={() => setJumping(false)} />}
      <InViewPort
        delay={300}
        style={styles.middle}
        onChange={(isVisible) => (isVisible ? setSeen(true) : wasSeen && onScrolledAway())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  still: { backgroundColor: color.gray_50 },
  middle: { position: 'absolute', top: '50%', width: 1, height: 1, pointerEvents: 'none' },
  play: { position: 'absolute', right: unit2x(12), bottom: unit2x(12) },
  option: {
    ...font.baseM24,
    position: 'absolute',
    top: unit2x(12),
    left: unit2x(15),
    maxWidth: unit2x(240),
    paddingHorizontal: unit2x(8),
    paddingVertical: unit2x(4),
    overflow: 'hidden',
    borderRadius: unit2x(4),
    color: color.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  texts: {
    gap: unit2x(12),
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(12),
    paddingBottom: unit2x(28),
  },
  title: { ...font.baseR26, ...line2x(19), color: color.gray_850 },
  creator: { color: color.primary_skyblue },
  actions: { flexDirection: 'row', gap: unit2x(16) },
  action: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  last: { marginLeft: 'auto' },
  label: { ...font.baseM26, color: color.gray_700 },
});
