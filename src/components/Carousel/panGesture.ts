import type { GestureStateChangeEvent, PanGestureHandlerEventPayload } from 'react-native-gesture-handler';
import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

type End = (event: GestureStateChangeEvent<PanGestureHandlerEventPayload>, success: boolean) => void;
type TakeEnd = (this: CarouselPanGesture, end: End) => CarouselPanGesture;

/**
 * The few moves before the end may measure as anything, so a speed against the way that the slide was drawn counts as
 * rest. A resting slide gets the least speed onwards, with which the library looks for the nearest.
 */
function speedAfter(distance: number, speed: number) {
  'worklet';
  return speed * distance > 0 ? speed : Math.sign(distance);
}

/**
 * The library turns by the last speed alone, so a slide that was drawn past the middle and held there would spring
 * back. It sets its own end after a gesture was configured.
 */
export function snapToNearest(gesture: CarouselPanGesture) {
  let takeEnd: TakeEnd;
  Object.defineProperty(gesture, 'onEnd', {
    set(own: TakeEnd) {
      takeEnd = own;
    },
    get: () => (end: End) =>
      takeEnd.call(gesture, (event, success) => {
        'worklet';
        const velocityX = speedAfter(event.translationX, event.velocityX);
        const velocityY = speedAfter(event.translationY, event.velocityY);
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
