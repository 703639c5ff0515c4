/*
 * Gives one view a set of animated values and plays named animations on them, one at a time. The
 * values live as long as the component, so an animation starts from wherever the last one left
 * them unless it sets initial values.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

export interface TweenValues {
  opacity: Animated.Value;
  scale: Animated.Value;
  translateY: Animated.Value;
}

interface NamedAnimation {
  /** Set just before the animation starts. */
  initialValues?: { [Name in keyof TweenValues]?: number };
  create: (values: TweenValues) => Animated.CompositeAnimation;
}

function createTweener(visible: boolean) {
  const start = visible ? 1 : 0;
  const values: TweenValues = {
    opacity: new Animated.Value(start),
    scale: new Animated.Value(start),
    translateY: new Animated.Value(0),
  };
  let running: Animated.CompositeAnimation | undefined;

  return {
    getStyle: () => ({
      opacity: values.opacity,
      transform: [{ scale: values.scale }, { translateY: values.translateY }],
    }),
    stop: () => running?.stop(),
    play({ initialValues = {}, create }: NamedAnimation, delay = 0) {
      // Stop first: otherwise the old animation could go on writing to the values set below.
      running?.stop();
      // These are set at once, so with a delay the view already has them during the wait.
      for (const [name, value] of Object.entries(initialValues)) {
        values[name as keyof TweenValues].setValue(value);
      }
      const animation = create(values);
      // The wait is part of what is kept as running, so stopping also cancels an animation that
      // has not begun.
      running = delay ? Animated.sequence([Animated.delay(delay), animation]) : animation;
      running.start();
    },
  };
}

/** Plays named animations of one view; each stops the one before it. */
export function useTweener<Name extends string>(
  initiallyVisible: boolean,
  animations: Readonly<Record<Name, NamedAnimation>>,
  delay?: number,
) {
  // Created once; a later change of initiallyVisible is ignored.
  const [tweener] = useState(() => createTweener(initiallyVisible));
  // The cleanup stops whatever still runs on unmount.
  useEffect(() => tweener.stop, [tweener]);
  return {
    getStyle: tweener.getStyle,
    play: (name: Name) => tweener.play(animations[name], delay),
  };
}
