export { Focusable } from './Focusable';
export { AnimatedProgress, Progress, SnapProgress, type SnapProgressHandle } from './progress';
export { Cover, FollowAnimator, type NormalizedScroll } from './caption';
export { SnapSection } from './SnapSection';
