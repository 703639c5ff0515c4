import type { GestureStateChangeEvent, PanGestureHandlerEventPayload } from 'react-native-gesture-handler';
import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

type End = (event: GestureStateChangeEvent<PanGestureHandlerEventPayload>, success: boolean) => void;
type TakeEnd = (this: CarouselPanGesture, end: End) => CarouselPanGesture;

/** In points a second. A finger that is slower has come to rest. */
const REST = 200;

/** The way that a slide is let go: a finger at rest lets it go on the way it came. */
function speedAfter(distance: number, speed: number) {
  'worklet';
  return Math.abs(speed) < REST ? Math.sign(distance) : speed;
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
