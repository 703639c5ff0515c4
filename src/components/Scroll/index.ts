export { useHideByScroll } from './useHideByScroll';
export { SCROLL_OFFSET, TopButton } from './TopButton';
export { ContentAnchor, HomeAnchorHandler } from './anchors';
export { ChildrenList } from './ChildrenList';
export { useHideByThreshold } from './useHideByThreshold';
export { useTopButton } from './useTopButton';
export { useReveal, type Place } from './useReveal';
