/*
 * Slides a panel up and down by animating one value between 0 and 1. `isVisible` sets the target
 * at once, while `isDown` takes the panel out of the layout only after the way down has ended.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { color, unit2x } from '@/theme';

interface SlideViewProps {
  toHeight: number;
  isVisible: boolean;
  'aria-label': string;
  onShown?: () => void;
  children: ReactNode;
}

const DURATION = 200;

/** A white panel that rises over the lower part of the page and leaves the video in view. Hidden, it keeps its content. */
export function SlideView({ toHeight, isVisible, onShown, children, ...view }: SlideViewProps) {
  const [risen] = useState(() => new Animated.Value(0));
  const [isDown, setDown] = useState(true);
  // Set during render, so the panel is displayed again before the effect starts the slide.
  if (isVisible && isDown) setDown(false);

  const arrive = useEffectEvent(() => (isVisible ? onShown?.() : setDown(true)));
  useEffect(() => {
    const slide = Animated.timing(risen, {
      toValue: Number(isVisible),
      duration: DURATION,
      useNativeDriver: true,
    });
    // A stopped slide reports `finished` as false, so a panel reopened halfway down is not hidden
    // by the old run.
    slide.start(({ finished }) => finished && arrive());
    return () => slide.stop();
  }, [isVisible, risen]);

  // With a height of 400, a value of 0 puts the panel 400 down, 0.5 puts it 200 down and 1 leaves
  // it in place.
  const translateY = risen.interpolate({ inputRange: [0, 1], outputRange: [toHeight, 0] });
  return (
    <Animated.View
      {...view}
      role="dialog"
      style={[styles.panel, { height: toHeight, transform: [{ translateY }] }, isDown && styles.down]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    borderTopLeftRadius: unit2x(20),
    borderTopRightRadius: unit2x(20),
    backgroundColor: color.white,
  },
  down: { display: 'none' },
});
