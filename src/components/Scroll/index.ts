export { useHideByScroll } from './useHideByScroll';
export { SCROLL_OFFSET, TopButton } from './TopButton';
export { anchorListKinds, ContentAnchor, HomeAnchorHandler, type AnchorListKind } from './anchors';
export { ChildrenList } from './ChildrenList';
