/*
 * Turns a vertical drag over its children into one call of onSwipeUp or onSwipeDown, made at the
 * release.
 */
import { useState } from 'react';
import { PanResponder, View, type ViewProps } from 'react-native';
import { draggedView } from '@/platform/gestures/drags';
import { useThrottled } from '@/store/hooks/useThrottled';
import { unit2x } from '@/theme';

const SWIPE = unit2x(40);

export function DragPanel({
  onSwipeUp,
  onSwipeDown,
  ...view
}: ViewProps & Record<'onSwipeUp' | 'onSwipeDown', () => void>) {
  const swipe = useThrottled((dy: number) => (dy < 0 ? onSwipeUp() : onSwipeDown()), 100);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // Claims a move once it exceeds half of SWIPE and is more vertical than horizontal, so taps
      // still reach the answers.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > Math.max(SWIPE / 2, Math.abs(dx)),
      // Measured again, since a finger that has returned to its start shouldn't count.
      onPanResponderRelease: (_, { dy }) => Math.abs(dy) > SWIPE / 2 && swipe(dy),
      onShouldBlockNativeResponder: () => false,
    }),
  );
  return <View ref={draggedView} {...view} {...panHandlers} />;
}
