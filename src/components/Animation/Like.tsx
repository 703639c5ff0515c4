import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLikeTweener } from './likeTweeners';

interface LikeProps {
  onComponent: ReactNode;
  offComponent: ReactNode;
  isOn: boolean;
  delay?: number;
  /** Lets the first display play too. */
  firstPlay?: boolean;
}

/**
 * A heart, star or other mark that pops when it turns on. It takes no presses; wrap it in what does.
 * In rows that are used again it needs the item's key, or it pops for the next item.
 */
export function Like({ onComponent, offComponent, isOn, delay, firstPlay = false }: LikeProps) {
  const on = useLikeTweener(isOn !== firstPlay, delay);
  const off = useLikeTweener(isOn === firstPlay, delay);
  // Lists hold many of these: one that already shows what it should starts nothing.
  const shown = useRef(firstPlay ? undefined : isOn);

  const play = useEffectEvent((turnedOn: boolean) => {
    if (shown.current === turnedOn) return;
    shown.current = turnedOn;
    (turnedOn ? on : off).playShow();
    (turnedOn ? off : on).playHide();
  });
  useEffect(() => play(isOn), [isOn]);

  return (
    <View>
      <Animated.View style={on.getStyle()}>{onComponent}</Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, off.getStyle()]}>{offComponent}</Animated.View>
    </View>
  );
}
