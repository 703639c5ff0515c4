export { CachedImage, type CachedImageProps, type ImageSource, type RemoteImage } from './CachedImage';
export { FastImageWithPlaceholder, WebCacheImage } from './loading';
export { DynamicHeightImage } from './DynamicHeightImage';
export { useComing, useStandingRows } from './proportions';
