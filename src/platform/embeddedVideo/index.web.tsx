import { useEffect, useEffectEvent, useImperativeHandle, useState, useSyncExternalStore } from 'react';
import { Image, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { settings } from '@/config/settings';
import { backKey } from '../backKey';
import { createClock } from './clock';
import type { EmbeddedVideoProps } from './contract';

export type * from './contract';

const digits = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');

/** Stands in for the video site's player, which a browser on a desk may not reach: the video's still under a running clock. */
export function EmbeddedVideo({
  videoId,
  height,
  play,
  mute = false,
  playbackRate = 1,
  preventFullScreen = false,
  ref,
  ...props
}: EmbeddedVideoProps) {
  const [clock] = useState(() => createClock({ start: props.start, end: props.end, preventFullScreen }));
  const { state, error, time, duration, isFullscreen } = useSyncExternalStore(clock.listen, clock.read);

  useEffect(() => clock.attend(), [clock]);
  useEffect(() => (play ? clock.run() : undefined), [clock, play]);
  useEffect(() => clock.setPlaying(play), [clock, play]);
  useEffect(() => clock.setRate(playbackRate), [clock, playbackRate]);
  useImperativeHandle(
    ref,
    () => ({
      seekTo: clock.seekTo,
      getCurrentTime: async () => clock.read().time,
      getDuration: async () => clock.read().duration,
    }),
    [clock],
  );

  const tell = useEffectEvent((how: (listener: typeof props) => void) => how(props));
  useEffect(() => tell((listener) => listener.onReady?.()), []);
  useEffect(() => tell((listener) => listener.onChangeState?.(state)), [state]);
  useEffect(() => {
    if (error) tell((listener) => listener.onError?.(error));
  }, [error]);
  useEffect(() => {
    if (!isFullscreen) return undefined;
    tell((listener) => listener.onChangeFullscreen?.(true));
    const removeHandler = backKey.addHandler(() => {
      clock.leaveFullscreen();
      return true;
    });
    return () => {
      removeHandler();
      tell((listener) => listener.onChangeFullscreen?.(false));
    };
  }, [clock, isFullscreen]);

  const still = `${settings.YOUTUBE_IMAGE_URL}/${encodeURIComponent(videoId)}/mqdefault.jpg`;
  const notes = [error, playbackRate !== 1 && `${playbackRate}x`, mute && 'muted'];
  return (
    <View
      role="img"
      aria-label={`${videoId} ${digits(time)} ${error ?? state}`}
      style={[styles.stage, { height }, isFullscreen && styles.fullscreen]}
    >
      {!error && <Image source={{ uri: still }} style={StyleSheet.absoluteFill} />}
      <Text style={styles.time}>{[digits(time), ...notes].filter(Boolean).join(' · ')}</Text>
      <View style={[styles.played, { width: `${(time / duration) * 100}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'flex-end', overflow: 'hidden', backgroundColor: '#000' },
  // React Native doesn't know this position, browsers do.
  fullscreen: { position: 'fixed' as ViewStyle['position'], inset: 0, height: 'auto', zIndex: 1 },
  time: {
    margin: 8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 11,
    fontFamily: 'QuorvelNumber-Bold',
    fontSize: 13,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  played: { position: 'absolute', left: 0, bottom: 0, height: 3, backgroundColor: '#f917f9' },
});
