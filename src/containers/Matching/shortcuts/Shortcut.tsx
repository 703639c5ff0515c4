/*
 * Draws one shortcut, which is a small tile with its name below or a large card with a picture, a
 * film and a name bar. Its position and size follow two shared values, the ring's place and the
 * expansion, inside animated styles, so dragging needs no React render. `expand` in turn decides
 * at once which parts are mounted. A press on the card or on the name opens the same link.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { WebCacheImage } from '@/components/Pictures';
import { VideoView } from '@/platform/video';
import { moveToLink } from '@/shared/links';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';
import { isValidVideoUri } from '@/store/validators';
import { color, font, layout, unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';
import { distanceOf, frameOf, SHORTCUT_WIDTH } from './geometry';

/**
 * Worked out once, so that the animated styles only multiply by a plain number.
 */
const POINT = unit2x(1);

/** The local content network has no https. */
const isPlayable = (uri: string) =>
  isValidVideoUri(uri) || (uri.startsWith(`${Cloudfront}/`) && uri.endsWith('.mp4'));

interface ShortcutDefinition {
  icon: PackagedImage;
  /** A text key. */
  nickName: string;
  /**
   * Shown as it stands, unlike `nickName`, which goes through `t`.
   */
  fullName: string;
  link: string;
}

export interface ShortcutProps {
  index: number;
  count: number;
  place: SharedValue<number>;
  /**
   * From 0, a tile, to 1, a card. It moves gradually, while `expand` switches in one step.
   */
  progressExpansion: SharedValue<number>;
  expand: boolean;
  /** May play its film. */
  focused: boolean;
  image?: string;
  video?: string;
  /**
   * Called when the film is over; the carousel then turns to the next card.
   */
  onPlayEnd: () => void;
}

export function Shortcut({
  data: { icon, nickName, fullName, link },
  index,
  count,
  place,
  progressExpansion,
  expand,
  focused,
  image,
  video,
  onPlayEnd,
}: ShortcutProps & { data: ShortcutDefinition }) {
  const frame = useAnimatedStyle(() => {
    const distance = distanceOf(index, place.get(), count);
    const { left, scale, width, height } = frameOf(distance, progressExpansion.get());
    // Sizes and offsets from `frameOf` are in design units and need `POINT`; `scale` is a bare
    // factor. The `zIndex` grows with the distance, so a card at 1 (index 3) lies over one at -1
    // (index 1).
    return {
      width: width * POINT,
      height: height * POINT,
      zIndex: Math.round(distance + 2),
      transform: [{ translateX: left * POINT }, { scale }],
    };
  });
  // The name is mounted only while folded, so it fades in on folding but vanishes at once on
  // opening.
  const fading = useAnimatedStyle(() => ({ opacity: 1 - progressExpansion.get() }));
  const growing = useAnimatedStyle(() => ({
    opacity: progressExpansion.get(),
    transform: [{ scale: progressExpansion.get() }],
  }));

  const open = () => moveToLink(link, { type: expand ? 'Video' : 'Shortcut' });

  // Icon, picture and film lie on one another, so whatever is missing leaves the layer below
  // visible. The film mounts only on the focused, expanded card, and ignores touches so that they
  // reach the `Pressable`. The name stands outside the card because the card clips its content,
  // and is hidden from screen readers as the card already has it as its label.
  return (
    <Animated.View style={[styles.frame, frame]}>
      <Pressable
        role="button"
        aria-label={expand ? fullName : t(nickName)}
        style={styles.card}
        onPress={open}
      >
        <Image source={icon} style={styles.icon} />
        {expand && image && <WebCacheImage source={{ uri: image }} style={StyleSheet.absoluteFill} />}
        {expand && focused && video && isPlayable(video) && (
          <VideoView
            source={{ uri: video }}
            muted
            volume={0}
            resizeMode="cover"
            style={styles.film}
            onEnd={onPlayEnd}
          />
        )}
        {expand && (
          <Animated.View style={[styles.bar, growing]}>
            <Text numberOfLines={1} style={styles.fullName}>
              {fullName}
            </Text>
          </Animated.View>
        )}
      </Pressable>
      {!expand && (
        <Animated.Text aria-hidden onPress={open} style={[styles.nickName, fading]}>
          {t(nickName)}
        </Animated.Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0 },
  card: {
    ...layout.center,
    flex: 1,
    overflow: 'hidden',
    borderRadius: unit2x(20),
    backgroundColor: color.white,
  },
  icon: { width: unit2x(SHORTCUT_WIDTH - 12), height: unit2x(SHORTCUT_WIDTH - 12) },
  film: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: {
    ...layout.center,
    position: 'absolute',
    left: unit2x(14),
    right: unit2x(14),
    bottom: unit2x(14),
    height: unit2x(44),
    borderRadius: unit2x(22),
    backgroundColor: color.white,
  },
  fullName: { ...font.baseB28, color: color.black3 },
  nickName: {
    ...font.baseM24,
    position: 'absolute',
    top: '100%',
    left: unit2x(-10),
    right: unit2x(-10),
    marginTop: unit2x(8),
    color: color.white,
    textAlign: 'center',
  },
});
