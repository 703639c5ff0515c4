// Fixed: the storage and the content network have these.
/** Where videos arrive, in buckets of their own. */
export const VIDEO_INPUTS = 'inputs';
const fixedFolders = {
  settings: 'settings',
  /** `<shopId><goodsNo>_<option>.jpg`, and with "C" before the full stop the option's colour chip. */
  goods: 'prodimg',
  banner: 'event/Top_banner',
  /** Pictures of fixed screens: a folder a topic, a name a picture. */
  images: 'image',
} as const;

// Our own choice from here on: nothing fixes these. Whoever connects the real content network puts its own here.

/** Where people's pictures arrive. The storage takes files from the app nowhere else, so a new folder belongs here. */
export const uploadFolders = {
  uploadedReviews: 'reviews',
  uploadedFeeds: 'feeds',
  uploadedComments: 'comments',
  uploadedUserMedia: 'media',
  uploadedBackgrounds: 'backgrounds',
  uploadedProfileShares: 'shares',
  uploadedUserSupport: 'support',
} as const;

/**
 * Folders of the content network: the app reads from them, uploads fill them, the local back end serves them.
 * A file is named by its id, or by the name that the servers keep for it.
 */
export const folders = {
  ...fixedFolders,

  goodsDetail: 'prodimg/detail',
  /** `<id>.png` */
  brand: 'brand',
  /** `<userId>.jpg`, and `default.jpg` */
  profile: 'profile',

  adBanner: 'ad',
  eventBoard: 'event/board',
  eventShare: 'event/share',
  eventSpecial: 'event/special',
  eventVersus: 'event/versus',
  missions: 'event/mission',
  friendInvite: 'event/inviteFriend',
  homeBanner: 'home/banner',
  homeHot: 'home/hot',
  homeTrend: 'home/trend',
  feedBanner: 'home/feed',
  shopHome: 'shop/home',
  shopDetail: 'shop/detail',
  trends: 'trend',

  /** `<group>/<id>.png`, `<group>/<id>_s.png` and `<group>/icon_on.png` or `icon_off.png` */
  emoticons: 'emoticon',

  videos: 'video',
  /** `<memId>/<movId>_<second>.jpg` */
  videoStills: 'video/still',
  /** `<video id>.mp4` and its thumbnail `<video id>.jpg`, made from what arrives in the bucket's "inputs" */
  reviewVideos: 'outputs',

  ...uploadFolders,
} as const;
