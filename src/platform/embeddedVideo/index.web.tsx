import { useEffect, useEffectEvent, useImperativeHandle, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { backKey } from '../backKey';
import { createClock } from './clock';
import type { EmbeddedVideoProps } from './contract';

export type * from './contract';

const digits = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');

/** Stands in for the video site's player, which a browser on a desk may not reach: a clock on a stage. */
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

  useEffect(() => clock.run(), [clock]);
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

  const hue = Math.round(time * 6) % 360;
  return (
    <View
      role="img"
      aria-label={`${videoId} ${digits(time)} ${error ?? state}`}
      style={[
        styles.stage,
        { height, backgroundColor: error ? '#000' : `hsl(${hue} 32% 30%)` },
        isFullscreen && styles.fullscreen,
      ]}
    >
      <Text style={styles.time}>
        {digits(time)} / {digits(duration)}
      </Text>
      <Text style={styles.note}>
        {[videoId, error ?? state, `${playbackRate}x`, mute && 'muted'].filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', paddingTop: 14, overflow: 'hidden' },
  // React Native doesn't know this position, browsers do.
  fullscreen: { position: 'fixed' as ViewStyle['position'], inset: 0, height: 'auto', zIndex: 1 },
  time: { fontFamily: 'QuorvelNumber-Bold', fontSize: 22, color: '#fff' },
  note: { fontFamily: 'QuorvelText-Regular', fontSize: 11, color: '#fff', opacity: 0.7 },
});
