/*
 * Stacks a picture, an optional video, a foreground and a caption inside one pressable frame.
 * Later children paint over earlier ones, so the picture shows wherever the video paints nothing,
 * and the caption stays on top. Foreground and caption appear together or not at all. The frame
 * takes the touches itself, and presses pass through a debounced handler.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Cover, FollowAnimator, type NormalizedScroll } from '@/components/Parallax';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import type { ResizeMode } from '@/platform/video';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, unit2x } from '@/theme';
import { DirectVideoPlayer } from './direct/DirectVideoPlayer';

interface ThumbnailProps {
  backgroundSource: ImageSource;
  /**
   * Without an address no player is mounted and the picture stands alone.
   */
  backgroundVideoUri?: string | null;
  backgroundVideoPause?: boolean;
  videoResizeMode?: ResizeMode;
  onVideoEnd?: () => void;
  /** Of the video. */
  width?: number;
  /**
   * Width and height reach the player only; the frame takes its size from its style and parent.
   */
  height?: number;
  /**
   * Handed to the caption's animator, so it has no effect without a caption.
   */
  normalizedScroll?: NormalizedScroll;
  /** The caption. */
  coverComponent?: ReactNode;
  /** Between picture and caption; null for nothing. */
  foregroundComponent?: ReactNode;
  onClick?: () => void;
  /** What a screen reader calls a picture without a caption. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  isHighPriority?: boolean;
}

/** A picture, or a muted video over it, that fills its place, with a caption at its foot. */
export function Thumbnail({
  backgroundSource,
  backgroundVideoUri,
  backgroundVideoPause = false,
  videoResizeMode,
  onVideoEnd,
  width = unit2x(330),
  height = unit2x(330),
  normalizedScroll,
  coverComponent,
  foregroundComponent = <Cover />,
  onClick,
  label,
  style,
  isHighPriority = false,
}: ThumbnailProps) {
  // Only an object can be given a priority; anything else is passed on unchanged.
  const source =
    typeof backgroundSource === 'object'
      ? { ...backgroundSource, priority: isHighPriority ? ('high' as const) : ('normal' as const) }
      : backgroundSource;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={useDebouncedPress(onClick)}
      style={[styles.frame, Boolean(coverComponent) && styles.ground, style]}
    >
      <CachedImage source={source} style={StyleSheet.absoluteFill} />
      {backgroundVideoUri ? (
        <View style={StyleSheet.absoluteFill}>
          <DirectVideoPlayer
            uri={backgroundVideoUri}
            style={[styles.video, { width, height }]}
            pauseVideo={backgroundVideoPause}
            resizeMode={videoResizeMode}
            onEnd={onVideoEnd}
          />
        </View>
      ) : null}
      {Boolean(coverComponent) && (
        <>
          <View style={StyleSheet.absoluteFill}>{foregroundComponent}</View>
          <FollowAnimator normalizedAnimation={normalizedScroll} max={unit2x(660)}>
            {coverComponent}
          </FollowAnimator>
        </>
      )}
    </Pressable>
  );
}

/**
 * The flex-end puts the caption at the foot, because the other layers are positioned absolutely
 * and take no room. With box-only, touches on the video or caption count as the frame's, so
 * controls placed inside them wouldn't respond.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: unit2x(20),
    paddingBottom: unit2x(30),
    overflow: 'hidden',
    pointerEvents: 'box-only',
  },
  // Captions are white, also before the picture comes.
  ground: { backgroundColor: color.gray_700 },
  video: { backgroundColor: 'transparent' },
});
