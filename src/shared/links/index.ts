export { moveToLink, moveToPushLink_legacy, moveToStringifiedPushLink_legacy, parseLink } from './appLinks';
export * from './bannerLinks';
export * from './helpers';
export {
  getProductId,
  getProductSectionNo,
  getShopEventNo,
  productDetailLinkKey,
  shopEventLinkKey,
  type LinkTableEntry,
} from './linkTable';
export { useLinking } from './listening/useLinking';
export { moveTo, type Navigator } from './navigator';
export { openNotificationLink, searchContentDirect } from './openLink';
export { previewFactories, previewTypes, type Preview, type PreviewCard } from './previews';
export type { LinkAuth, PushLink } from './pushLink';
export { generateUri, getPreview, setPreview, setPreviewStorage, sharePreview, shareSystem } from './share';
export { getSchemeDeeplink } from './shareScheme';
export { loadPage, processDeepLink, type TypedDeepLink } from './typedLinks';
export { getParamsFromURL } from './urlQuery';
export { checkVersionForUpdate, needToUpdateApp } from './versions';
