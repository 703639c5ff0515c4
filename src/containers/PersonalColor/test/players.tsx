import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useOnMount } from '@/store/hooks/timing';
import { unit2x } from '@/theme';

const eased = (toValue: number, duration: number) =>
  withTiming(toValue, { duration, easing: Easing.inOut(Easing.cubic) });

interface Player {
  play: () => void;
}

interface PlayerProps {
  ref?: Ref<Player>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A press during a pulse starts the next one from the size reached. */
export function useClickAnimation() {
  const scale = useSharedValue(1);
  return {
    play: () => scale.set(withSequence(eased(0.8, 100), eased(1, 100))),
    style: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
  };
}

export function ClickAnimationPlayer({ ref, style, children }: PlayerProps) {
  const pulse = useClickAnimation();
  useImperativeHandle(ref, () => ({ play: pulse.play }));
  return <Animated.View style={[style, pulse.style]}>{children}</Animated.View>;
}

/** Blinks, so that a next page is noticed even when its colours are much the same. */
export function SwitchAnimationPlayer({ ref, style, children }: PlayerProps) {
  const opacity = useSharedValue(1);
  useImperativeHandle(ref, () => ({ play: () => opacity.set(withSequence(eased(0.3, 80), eased(1, 220))) }));
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}

const RISE = unit2x(50);

/** Leaves people a second to find themselves in the camera, then slides in. */
function useStartAnimation() {
  const progress = useSharedValue(0);
  return {
    play: () => progress.set(withDelay(1000, eased(1, 500))),
    style: useAnimatedStyle(() => ({
      opacity: progress.get(),
      transform: [{ translateY: (1 - progress.get()) * RISE }],
    })),
  };
}

export function StartAnimationPlayer({ style, children }: Omit<PlayerProps, 'ref'>) {
  const entrance = useStartAnimation();
  useOnMount(entrance.play);
  return <Animated.View style={[style, entrance.style]}>{children}</Animated.View>;
}

/** The players of a page, by name. */
export function useViewRefStorage() {
  const [players] = useState(() => new Map<string, Player | null>());
  return {
    setRef: (name: string) => (player: Player | null) => void players.set(name, player),
    getRef: (name: string) => players.get(name),
    getAllRef: () => [...players.values()],
  };
}
