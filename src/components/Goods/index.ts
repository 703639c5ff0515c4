export { CachedImage, type CachedImageProps, type ImageSource, type RemoteImage } from './CachedImage';
export { CosmeticsIcon, GoodsImage } from './GoodsImage';
export { GoodsOption, GoodsOptionColorChip } from './GoodsOption';
export { CosmeticOptionIcon, type CosmeticOption } from './CosmeticOptionIcon';
export { contentHeight, CosmeticsHorizontal } from './CosmeticsHorizontal';
export { FastImageWithPlaceholder, WebCacheImage } from './loading';
export { DynamicHeightImage } from './DynamicHeightImage';
