/*
 * Draws a bubble with an arrow and runs its life from timers: absent, faded in and, if asked,
 * faded out and unmounted. useShownFor decides when it should be there. LazyUnmounter turns each
 * change into a fade and keeps the bubble mounted until the fade-out is over. A shared opacity
 * carries both fades to the drawn view.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { color, font, unit2x } from '@/theme';
import { LazyUnmounter } from './LazyUnmounter';
import { placeTip, type TipDirection, type TipPosition } from './placeTip';

/**
 * The fill colours both the arrow and the bubble, so that they look like one shape.
 */
const themes = {
  normal: { fill: color.blue1, text: color.white },
  white: { fill: color.white, text: color.black3 },
  purple: { fill: color.purple, text: color.white },
};

interface TooltipProps {
  children?: ReactNode;
  tipDirection?: TipDirection;
  tipPosition?: TipPosition;
  /**
   * Already scaled, unlike a design size: it goes into the arrow's style as it is.
   */
  tipSize?: number;
  theme?: keyof typeof themes;
  /** Milliseconds until it shows, and again until it begins to fade in. */
  mountDelay?: number;
  animationDuration?: number;
  /** Hides it again after this time; without one it stays. */
  autoHideDelay?: number;
  /** False lets the bubble and what is in it be pressed. */
  ignoreTouch?: boolean;
  /**
   * Comes after the built-in layout and can override it, but not the opacity, which the fade sets
   * last.
   */
  containerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  /**
   * Can move the arrow, but its size, corners, colour and rotation are set after this and win.
   */
  tipStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A speech bubble that fades in a moment after it was mounted. */
export function Tooltip({
  children,
  tipDirection = 'vertical',
  tipPosition = ['top', 'center'],
  tipSize = unit2x(8),
  theme = 'normal',
  mountDelay = 500,
  animationDuration = 500,
  autoHideDelay,
  ignoreTouch = true,
  containerStyle,
  bubbleStyle,
  tipStyle,
  textStyle,
}: TooltipProps) {
  // The fade-out time is added to the visible time. With the defaults and an autoHideDelay of
  // 2000, it mounts at 500 ms, fades in from 1000 to 1500, starts to leave at 3000 and is gone at
  // 3500. An autoHideDelay of 0 counts as none.
  const isShown = useShownFor(mountDelay, autoHideDelay ? autoHideDelay + animationDuration : undefined);
  // Starting at 0 keeps the bubble unseen between its mounting and the delayed fade-in.
  const opacity = useSharedValue(0);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const fadeTo = (target: number) => withTiming(target, { duration: animationDuration });

  const isVertical = tipDirection === 'vertical';
  const { fill, text } = themes[theme];
  return (
    <LazyUnmounter
      mounted={isShown}
      delay={animationDuration}
      entering={() => opacity.set(withDelay(mountDelay, fadeTo(1)))}
      exiting={() => opacity.set(fadeTo(0))}
    >
      <Animated.View
        style={[
          styles.container,
          { flexDirection: isVertical ? 'column' : 'row', pointerEvents: ignoreTouch ? 'none' : 'auto' },
          containerStyle,
          faded,
        ]}
      >
        <View
          style={[
            styles.tip,
            placeTip(tipDirection, tipPosition, tipSize),
            tipStyle,
            {
              width: tipSize,
              height: tipSize,
              borderRadius: unit2x(1.5),
              backgroundColor: fill,
              transform: [isVertical ? { rotateY: '50deg' } : { rotateX: '45deg' }, { rotateZ: '45deg' }],
            },
          ]}
        />
        <View style={[styles.bubble, bubbleStyle, { backgroundColor: fill }]}>
          {typeof children === 'string' ? (
            <Text style={[styles.text, textStyle, { color: text }]}>{children}</Text>
          ) : (
            children
          )}
        </View>
      </Animated.View>
    </LazyUnmounter>
  );
}

/** Turns true after a delay and, when a time is given, false again after that time. */
function useShownFor(delay: number, time: number | undefined) {
  // A change of either time restarts the wait, but does not hide a bubble that is already shown.
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // The second timer takes the place of the first in the same variable, so the one cleanup
    // clears whichever is still pending.
    let timer = setTimeout(() => {
      setShown(true);
      if (time) timer = setTimeout(() => setShown(false), time);
    }, delay);
    return () => clearTimeout(timer);
  }, [delay, time]);
  return isShown;
}

const styles = StyleSheet.create({
  container: { position: 'absolute', overflow: 'visible' },
  tip: { position: 'absolute' },
  bubble: {
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: unit2x(8),
    paddingVertical: unit2x(5),
    borderRadius: unit2x(4),
  },
  text: { ...font.baseB26, lineHeight: unit2x(15) },
});
