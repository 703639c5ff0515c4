export { Like } from './Like';
export { useTweener, type NamedAnimation, type TweenValues } from './useTweener';
export { useFullScreenLikeTween, useLikeTweener } from './likeTweeners';
export { InfinityLoopAnimation } from './InfinityLoopAnimation';
export { useAppearance, type AppearanceProps } from './useAppearance';
export { OpacityAnimator, ScaleAnimator, SizeAnimator, SlideAnimator, type AnimatorProps } from './animators';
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
