/*
 * Draws the video card of the header: a line of text, the video or its still picture, and a link
 * to the video tab. The parent decides through isPlaying whether the video is wanted, and this
 * card adds its own conditions before it mounts the player. A press on the play button only
 * reports to the parent, which then hands down the new isPlaying.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { InViewPort } from '@/components/AdTracking';
import { CachedImage } from '@/components/Pictures';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';
import type { OnClickHeaderContent } from '../model/tabs';
import { VideoPlayButton } from '../videos/timeJump';
import { stillOf, type GoodsVideoRow } from '../videos/useNewCosmeticsVideo';

interface HeaderVideoProps {
  bgColor: string;
  videoInfo: GoodsVideoRow;
  /** Behind reviews the video starts when it is scrolled to; without any it has a button. */
  hasReview: boolean;
  /**
   * The parent's wish; the player also needs the screen to be shown and its place to be in view.
   */
  isPlaying: boolean;
  onPlay: () => void;
  onClickHeaderContent: OnClickHeaderContent;
}

/**
 * Shared by the player, the still and the view around them, so swapping one for the other does not
 * move the rest of the card.
 */
const PLAYER = { height: unit2x(146) };

export function NewCosmeticsHeaderVideoItem({
  bgColor,
  videoInfo,
  hasReview,
  isPlaying,
  onPlay,
  onClickHeaderContent,
}: HeaderVideoProps) {
  const isFocused = useIsShown();
  // Starts as true because visibility is not watched until isPlaying is set; with false, the
  // player would have to wait for a first report.
  const [isVisible, setVisible] = useState(true);
  const { movUrl: videoId, memId, movId } = videoInfo.video;
  // A video without a start time begins at 0. The link passes on the same second.
  const sec = videoInfo.sec ?? 0;
  // When one of the three conditions fails, the player is unmounted and the still returns; once
  // they hold again, a new player starts from sec, not from where the old one stopped.
  return (
    <View style={[styles.card, { backgroundColor: bgColor }]}>
      <Text style={styles.text}>{t('cosmetics/header/video/desc')}</Text>
      <InViewPort delay={300} disabled={!isPlaying} onChange={setVisible} style={PLAYER}>
        {isFocused && isPlaying && isVisible ? (
          <YouTubePlayerAdapter
            customControls
            simpleUI
            play
            isVisibleController={false}
            videoId={videoId}
            start={sec}
            style={PLAYER}
          />
        ) : (
          <>
            <CachedImage source={{ uri: stillOf(videoInfo) }} style={PLAYER} />
            {!hasReview && (
              <Pressable role="button" onPress={onPlay} style={styles.play}>
                <VideoPlayButton />
              </Pressable>
            )}
          </>
        )}
      </InViewPort>
      <Pressable
        role="button"
        hitSlop={layout.largeHitSlop}
        onPress={() => onClickHeaderContent('youtubeReview', { sec, videoId, memId, movId })}
        style={styles.link}
      >
        <Text style={styles.more}>{t('cosmetics/header/more/video/title')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: unit2x(260),
    justifyContent: 'space-between',
    paddingVertical: unit2x(32),
    borderRadius: unit2x(8),
    overflow: 'hidden',
  },
  text: { ...font.baseB30, ...line2x(22), color: color.gray_850, textAlign: 'center' },
  play: { position: 'absolute', right: unit2x(12), bottom: unit2x(12) },
  link: { alignSelf: 'center' },
  more: { ...font.baseM26, color: color.gray_700, textDecorationLine: 'underline' },
});
