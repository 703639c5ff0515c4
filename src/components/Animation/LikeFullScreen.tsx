/*
 * Keeps its child unseen over the parent until the holder of the ref calls show(). The tween then
 * springs the child up and fades it out again, so the caller has nothing to hide afterwards. A
 * second show() during a run starts again from scale 0.
 */
import { useImperativeHandle, type ReactElement, type Ref } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { useFullScreenLikeTween } from './likeTweeners';

export type LikeFullScreenHandle = { show: () => void };

/** Lies over its parent, and lets an icon spring up in the middle when something is liked. */
export function LikeFullScreen({
  ref,
  children,
}: {
  ref: Ref<LikeFullScreenHandle>;
  children: ReactElement;
}) {
  const { getStyle, playShow } = useFullScreenLikeTween();
  useImperativeHandle(ref, () => ({ show: playShow }));
  return (
    <View aria-hidden style={styles.layer}>
      <Animated.View style={getStyle()}>{children}</Animated.View>
    </View>
  );
}

export const LikeFullScreenHeartIcon = ({ customImage }: { customImage?: PackagedImage }) => (
  <Image source={customImage ?? images.zzim_on_big} style={styles.icon} />
);

/**
 * Without pointerEvents the layer would take touches meant for the parent, even while its child is
 * transparent.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...layout.center, pointerEvents: 'none' },
  icon: { width: unit2x(100), height: unit2x(100) },
});
