export { Like } from './Like';
export { useTweener } from './useTweener';
export { useFullScreenLikeTween, useLikeTweener } from './likeTweeners';
export { InfinityLoopAnimation } from './InfinityLoopAnimation';
export { useAppearance } from './useAppearance';
export { OpacityAnimator, ScaleAnimator, SizeAnimator, SlideAnimator } from './animators';
export {
  OpacityImperativeAnimator,
  ScaleImperativeAnimator,
  SlideImperativeAnimator,
  withImperativeAnimator,
  type ImperativeAnimator,
} from './imperative';
export { addBackHandler, removeBackHandler, useBackHandler, useGuardedBack } from './backHandler';
export { useFadein } from './useFadein';
export { LikeFullScreen, LikeFullScreenHeartIcon, type LikeFullScreenHandle } from './LikeFullScreen';
