import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchText } from '@/api/ask';
import type { AnimationData, VectorAnimationProps } from './contract';
import { useEnd } from './useEnd';
import { useRest } from './useRest';

export type * from './contract';

async function load(source: AnimationData | string) {
  const [{ default: player }, data] = await Promise.all([
    // The light player runs no scripts from the data.
    import('lottie-web/build/player/lottie_light'),
    // It writes into the data that it is given.
    typeof source === 'string' ? fetchText(source).then((answer) => answer.json()) : structuredClone(source),
  ]);
  if (!Array.isArray(data?.layers)) throw new Error('Not an animation');
  return { player, animationData: data as AnimationData };
}

export function VectorAnimation({
  ref,
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  onAnimationFinish,
  style,
}: VectorAnimationProps) {
  const stage = useRef<HTMLDivElement>(null);
  const animation = useRef<AnimationItem>(undefined);
  const end = useEnd(autoPlay, onAnimationFinish);
  const rests = useRest(loop, {
    pause: () => animation.current?.pause(),
    resume: () => end.isWanted() && animation.current?.play(),
  });
  useImperativeHandle(ref, () => ({
    play() {
      animation.current?.goToAndPlay(0, true);
      end.want(true);
    },
    reset() {
      animation.current?.goToAndStop(0, true);
      end.want(false);
    },
  }));

  const finish = useEffectEvent(end.finish);
  const fail = useEffectEvent(end.fail);
  const begin = useEffectEvent(({ player, animationData }: Awaited<ReturnType<typeof load>>) => {
    if (!stage.current) return;
    animation.current = player.loadAnimation({
      container: stage.current,
      animationData,
      loop,
      autoplay: !rests && (autoPlay || end.isWanted()),
      rendererSettings: { preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
    });
    animation.current.setSpeed(speed);
    animation.current.addEventListener('complete', () => finish());
  });

  const origin = 'uri' in source ? source.uri : source;
  useEffect(() => {
    let isCurrent = true;
    load(origin)
      .then((loaded) => isCurrent && begin(loaded))
      .catch(() => isCurrent && fail());
    return () => {
      isCurrent = false;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [origin]);
  useEffect(() => {
    animation.current?.setSpeed(speed);
    animation.current?.setLoop(loop);
  }, [speed, loop]);

  return (
    <View aria-hidden style={[styles.frame, style]}>
      <div ref={stage} style={{ position: 'absolute', inset: 0, pointerEvents: 'none' }} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });
