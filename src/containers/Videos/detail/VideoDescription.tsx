/*
 * Shows the creator, the title with its expandable view count, the buttons for scrap, comments and
 * share, and a preview of one comment. The scrap mark combines the loaded video with a shared
 * switch, so it follows a toggle without a reload. The comment button and the preview both call
 * the same `showComments`. The measured width of the two counted buttons decides on which side of
 * the share button its hint is placed.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { VideoRow } from '@/api/endpoints/videos';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { HeaderIcon } from '@/components/Header';
import { redDotNames } from '@/components/RedDot';
import { TooltipTweenView } from '@/components/Tooltip';
import type { Comment } from '@/entities/comment/comment';
import { videoLikes } from '@/entities/like/switches';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { countWith } from '@/store/hooks/switch';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { labelWithCount, toCommaNumber, unitNumber } from '@/store/utils/text';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { scrapOf, showSharePopup, toggleScrap } from './actions';
import { GreenViewComment } from './GreenViewComment';
import type { VideoDetailParams } from './model';

interface VideoDescriptionProps {
  params: VideoDetailParams;
  video: VideoRow;
  /**
   * May be missing; the preview row then disappears and the rest stays as it is.
   */
  comment?: Comment;
  /** The number of comments. */
  viewCount: number;
  showComments: () => void;
}

/** Beside wider counts the share button's hint would leave the screen. */
const WIDEST_FOR_HINT = unit2x(100);

/**
 * Draws nothing for 0. The comparison matters: `of && …` would return the number 0 itself, which
 * React Native does not accept outside a `Text`. 1234 appears as a number with commas.
 */
const Count = ({ of }: { of: number }) => of > 0 && <Text style={styles.count}>{toCommaNumber(of)}</Text>;

/** Who made the video, what it is called, and what people can do with it. */
export function VideoDescription({ params, video, comment, viewCount, showComments }: VideoDescriptionProps) {
  // Expanding lifts the limit of two lines on the title and adds the view count below it.
  const [isExpanded, setExpanded] = useState(false);
  // Is 0 until the first layout, so the hint starts out beside the button. It is measured again
  // when a count gets wider or narrower.
  const [countsWidth, setCountsWidth] = useState(0);
  // Exactly `unit2x(100)` still leaves the hint at the side. The hint is positioned absolutely, so
  // moving it does not change the measured width and cannot set off another round.
  const isHintBelow = countsWidth > WIDEST_FOR_HINT;
  // Describes this video's scrap for the switch, including the state that came with the data in
  // `isLike`.
  const scrap = scrapOf(params.item, video);
  const isScrapped = videoLikes.use(scrap);
  // Takes the loaded count together with the state at loading and the present state, since the
  // loaded number alone would not reflect a toggle made afterwards. The result feeds both the
  // button's label and the visible count, so they cannot differ.
  const scraps = countWith(video.likecnt, scrap.isLike, isScrapped);
  // The channel id comes from the route's item, while the name and the picture in the row come
  // from the loaded video.
  const openChannel = useDebouncedPress(() => navigation.push('Channel', { bcId: params.item.memId }));
  // The press handler discards the result with `void`, so nothing on the screen waits for the
  // popup.
  const share = useSingleRunCallback(() => showSharePopup(params.item, video));

  return (
    <View style={styles.block}>
      <Pressable role="link" style={styles.creator} onPress={openChannel}>
        <UserProfileImage user={{ image: { uri: video.img } }} style={styles.face} />
        <Text numberOfLines={1} style={styles.name}>
          {video.nm}
        </Text>
      </Pressable>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        style={styles.titleRow}
        onPress={() => setExpanded(!isExpanded)}
      >
        <View style={layout.flex}>
          <Text numberOfLines={isExpanded ? undefined : 2} style={styles.title}>
            {video.title}
          </Text>
          {isExpanded && (
            <Text style={styles.views}>
              {t('viewCount')} {unitNumber(video.youcnt)}
            </Text>
          )}
        </View>
        <Image
          source={isExpanded ? images.ic_8_expand_more_white_close : images.ic_8_expand_more_dark}
          style={styles.arrow}
        />
      </Pressable>
      <View style={styles.buttons}>
        <View style={styles.counted} onLayout={({ nativeEvent }) => setCountsWidth(nativeEvent.layout.width)}>
          <ToggleMark
            label={t('videoDetail/scrap')}
            count={scraps}
            isOn={isScrapped}
            on={images.ic_24_scrap_on}
            off={images.ic_24_scrap_dark}
            size={24}
            hitSlop={layout.hitSlop}
            style={styles.button}
            onPress={() => toggleScrap(params, video)}
          >
            <Count of={scraps} />
          </ToggleMark>
          <Pressable
            role="button"
            aria-label={labelWithCount(t('videoDetail/openComments'), viewCount)}
            hitSlop={layout.hitSlop}
            style={styles.button}
            onPress={showComments}
          >
            <Image source={images.icon_reply_dark} style={styles.icon} />
            <Count of={viewCount} />
          </Pressable>
        </View>
        <View>
          <HeaderIcon source={images.ic_24_url_dark} label={t('header/share')} onPress={() => void share()} />
          <TooltipTweenView
            name={redDotNames.videoUriCopyTooltip}
            style={[styles.hint, isHintBelow && styles.hintBelow]}
          >
            <View style={[styles.hintTail, isHintBelow && styles.tailAbove]} />
            <Text style={styles.hintText}>{t('videoDetail/shareHint')}</Text>
          </TooltipTweenView>
        </View>
      </View>
      <GreenViewComment comment={comment} showComments={showComments} />
    </View>
  );
}

/**
 * `buttons` has `zIndex: 1` because the hint reaches beyond its row and would otherwise be drawn
 * under the comment preview that follows. The hint's tail is a square turned by 45 degrees, half
 * hidden behind the box. Below the button, the hint starts at -130 and the tail at 137 inside it,
 * so the tail's left edge is 7 from the button's left and its middle 12. Change these two values
 * together.
 */
const styles = StyleSheet.create({
  block: { padding: unit2x(15), paddingTop: unit2x(18) },
  creator: { ...layout.flexRow, alignSelf: 'flex-start', maxWidth: '100%', gap: unit2x(4) },
  face: { width: unit2x(26), height: unit2x(26), borderRadius: unit2x(13) },
  name: { ...font.baseM26, flexShrink: 1, marginLeft: unit2x(2), color: color.gray_c },
  titleRow: { flexDirection: 'row', marginTop: unit2x(5), gap: unit2x(12) },
  title: { ...font.baseB32, ...line2x(23), color: color.white },
  views: { ...font.baseR24, marginTop: unit2x(4), color: color.gray6 },
  arrow: { width: unit2x(10), height: unit2x(10), marginTop: unit2x(7) },
  buttons: { ...layout.flexRow, marginTop: unit2x(14), gap: unit2x(20), zIndex: 1 },
  counted: { ...layout.flexRow, gap: unit2x(20) },
  button: { ...layout.flexRow, gap: unit2x(4) },
  icon: { width: unit2x(24), height: unit2x(24) },
  count: { ...font.numberM24, color: color.white },
  hint: {
    ...layout.center,
    position: 'absolute',
    left: unit2x(34),
    top: unit2x(-11),
    width: unit2x(186),
    height: unit2x(46),
    borderRadius: unit2x(10),
    backgroundColor: color.purple,
  },
  hintBelow: { left: unit2x(-130), top: unit2x(34) },
  hintTail: {
    position: 'absolute',
    left: unit2x(-4),
    width: unit2x(10),
    height: unit2x(10),
    transform: [{ rotate: '45deg' }],
    backgroundColor: color.purple,
  },
  tailAbove: { left: unit2x(137), top: unit2x(-4) },
  hintText: { ...font.baseM24, ...line2x(16), color: color.white, textAlign: 'center' },
});
