import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VectorAnimationProps } from './contract';
import { useEnd } from './useEnd';
import { useRest } from './useRest';

export type * from './contract';

export function VectorAnimation({
  ref,
  autoPlay = false,
  loop = false,
  onAnimationFinish,
  style,
  ...animation
}: VectorAnimationProps) {
  const player = useRef<LottieView>(null);
  const end = useEnd(autoPlay, onAnimationFinish);
  useRest(loop, {
    pause: () => player.current?.pause(),
    resume: () => end.isWanted() && player.current?.resume(),
  });
  useImperativeHandle(ref, () => ({
    play() {
      player.current?.reset();
      player.current?.play();
      end.want(true);
    },
    reset() {
      player.current?.reset();
      end.want(false);
    },
  }));
  return (
    <View style={[styles.frame, style]}>
      <LottieView
        {...animation}
        ref={player}
        autoPlay={autoPlay}
        loop={loop}
        onAnimationFinish={(isCancelled) => !isCancelled && end.finish()}
        onAnimationFailure={end.fail}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });
