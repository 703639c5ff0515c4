import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { windowH } from '@/theme';

interface Motion {
  isOpen: boolean;
  duration: number;
  canDrag: boolean;
  /** The caller's value, when other views move with the sheet. */
  position?: SharedValue<number>;
  close: () => void;
  onSettled: (isOpen: boolean) => void;
}

/** A pull over this part of the sheet's height lets go of it, */
const FAR = 0.3;
/** and so does a throw, in points a second. */
const FAST = 600;

/** Slides a sheet up and down; its position is how far it lies below its open place. */
export function useSheetMotion({ isOpen, duration, canDrag, position, close, onSettled }: Motion) {
  const own = useSharedValue(windowH());
  const y = position ?? own;
  const height = useSharedValue(0);
  const [isMeasured, setMeasured] = useState(false);
  const [hasRisen, setRisen] = useState(false);
  const [isAtTop, setAtTop] = useState(true);
  const isStanding = isOpen && hasRisen;

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    height.set(nativeEvent.layout.height);
    if (isMeasured) return;
    y.set(nativeEvent.layout.height);
    setMeasured(true);
  }

  const settle = useEffectEvent((opened: boolean) => {
    setRisen(opened);
    onSettled(opened);
  });
  const move = useEffectEvent((opens: boolean, isReady: boolean) => {
    if (!isReady) {
      // A sheet that was told to close before it was drawn has no way to go.
      if (!opens) onSettled(false);
      return;
    }
    const onEnd = () => settle(opens);
    y.set(
      withTiming(opens ? 0 : height.get(), { duration }, (finished) => {
        if (finished) scheduleOnRN(onEnd);
      }),
    );
  });
  useEffect(() => move(isOpen, isMeasured), [isOpen, isMeasured]);

  // A scroll view starts to scroll after 8 points, so the sheet has to be quicker where both could move.
  const drag = Gesture.Pan()
    .enabled(canDrag && isStanding && isAtTop)
    .activeOffsetY(6)
    .failOffsetY(-6)
    .failOffsetX([-15, 15])
    .onUpdate(({ translationY }) => {
      y.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (velocityY > FAST || (translationY > height.get() * FAR && velocityY >= 0)) scheduleOnRN(close);
      else y.set(withTiming(0, { duration }));
    });

  return {
    drag,
    onLayout,
    sheetStyle: useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] })),
    overlayStyle: useAnimatedStyle(() => ({
      opacity: height.get() ? 1 - Math.min(1, y.get() / height.get()) : 0,
    })),
    isStanding,
    isAtTop,
    onScroll: (offset: number) => setAtTop(offset <= 0),
  };
}
