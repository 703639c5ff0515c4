export { AdTracking, clickHomeBannerAd, viewHomeBannerAd, type AdTrackingInfo } from './tracker';
export { InViewPort } from './InViewPort';
export { CountViewForAd, SponsoredMark } from './marks';
export { AdWatcher, countAdClick, useSeen } from './AdWatcher';
