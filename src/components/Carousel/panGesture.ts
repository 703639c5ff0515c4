import type { GestureStateChangeEvent, PanGestureHandlerEventPayload } from 'react-native-gesture-handler';
import { makeMutable } from 'react-native-reanimated';
import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

type End = (event: GestureStateChangeEvent<PanGestureHandlerEventPayload>, success: boolean) => void;
type TakeEnd = (this: CarouselPanGesture, end: End) => CarouselPanGesture;

/** A touch that slides and is over within so many milliseconds is a swipe. */
const SWIPE = 300;

/**
 * The few moves before the end may measure as anything, and on a busy machine as rest: a speed against the way that the
 * slide was drawn doesn't count. A quick swipe then goes by its whole way. A resting slide gets the least speed onwards,
 * with which the library looks for the nearest.
 */
function speedAfter(distance: number, speed: number, milliseconds: number) {
  'worklet';
  if (speed * distance > 0) return speed;
  return milliseconds < SWIPE ? (distance * 1000) / SWIPE : Math.sign(distance);
}

/**
 * The library turns by the last speed alone, so a slide that was drawn past the middle and held there would spring
 * back. It sets its own end after a gesture was configured.
 */
export function snapToNearest(gesture: CarouselPanGesture) {
  const startedAt = makeMutable(0);
  gesture.onStart(() => {
    'worklet';
    startedAt.set(Date.now());
  });
  let takeEnd: TakeEnd;
  Object.defineProperty(gesture, 'onEnd', {
    set(own: TakeEnd) {
      takeEnd = own;
    },
    get: () => (end: End) =>
      takeEnd.call(gesture, (event, success) => {
        'worklet';
        const lasted = Date.now() - startedAt.get();
        const velocityX = speedAfter(event.translationX, event.velocityX, lasted);
        const velocityY = speedAfter(event.translationY, event.velocityY, lasted);
        end({ ...event, velocityX, velocityY }, success);
      }),
  });
}

/** A page that scrolls up and down keeps doing so where the carousel lies. */
export function leaveVerticalMoves(gesture: CarouselPanGesture) {
  snapToNearest(gesture);
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
}
