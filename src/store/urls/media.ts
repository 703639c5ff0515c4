import { csvToArray } from '../utils/parse';
import { contentUrl, imageUrl, toPath } from './address';
import { folders } from './folders';
import { getYoutubeThumbnailUrl } from './youtube';

type Id = string | number;

// Fixed: the content network has these, at these addresses.
/** A colour image of "C" marks an option whose chip is a picture. */
export const getOptionColorChipImage = (shopId: Id, productId: Id, option: Id, colorImage: string) =>
  contentUrl(folders.goods, `${shopId}${productId}_${option}${colorImage}.jpg`);
export const makeBannerImageUrl = (cdId: Id) => contentUrl(folders.banner, cdId);

// Our own choice from here on: nothing fixes these. Whoever connects the real content network puts its own here.

// Cosmetics and brands
/** The picture of a cosmetic as a whole. */
const GOODS_REP_IMAGE_PATH = '0.jpg';
/** Takes an option's own pictures as the servers name them, such as "3.jpg,3_2.jpg", and shows the first. */
export const makeGoodsRepImage = (shopId: Id, goodsNo: Id, files?: string | null) =>
  contentUrl(folders.goods, `${shopId}${goodsNo}_${csvToArray(files)[0] || GOODS_REP_IMAGE_PATH}`);
export const makeGoodsDefaultRepImage = (shopId: Id, goodsNo: Id) => makeGoodsRepImage(shopId, goodsNo);
export const makeGoodsDetailImage = (name: string) => contentUrl(folders.goodsDetail, name);
export const getCosmeticBrandImage = (brandId: Id) => contentUrl(folders.brand, `${brandId}.png`);

// What people upload
export const getImageReviewName = () => folders.uploadedReviews;
export const getUserFeedsName = () => folders.uploadedFeeds;
export const getCommentImageName = () => folders.uploadedComments;
export const getUserMedia = () => folders.uploadedUserMedia;
export const getBackgroundImageName = () => folders.uploadedBackgrounds;
export const getProfileShareName = () => folders.uploadedProfileShares;
export const getUserSupportName = () => folders.uploadedUserSupport;

/** Where a review's photos lie inside the folder of all reviews. */
export const makeReviewUploadImageUrl = (shopId: Id, goodsNo: Id, ticket: Id) =>
  toPath(shopId, goodsNo, ticket);
export const makeReviewImageUrl = (path: string) => contentUrl(getImageReviewName(), path);
export const makeFeedsImageUrl = (path: string) => contentUrl(getUserFeedsName(), path);
/** A feed's images have a small twin beside them, named after them with "TH_" in front; both names will do. */
export const makeFeedsThumbnailImageUrl = (path: string) =>
  makeFeedsImageUrl(path.replace(/(^|\/)(?!TH_)([^/]+)$/, '$1TH_$2'));
export const makeCommentImageUrl = (path: string) => contentUrl(getCommentImageName(), path);
/** A picture of a skin analysis, by the folder of the analysis and the picture's place in it. */
export const makeSkinMatchingHistoryResultImage = (folder: string, index: Id) =>
  contentUrl(getUserMedia(), 'skin', folder, `${index}.JPG`);
export const makeProfileSharingUrl = (name: string) => contentUrl(getProfileShareName(), name);
export const makeUserSupportUrl = (name: string) => contentUrl(getUserSupportName(), name);

// Videos
const withoutExtension = (name: string) => name.replace(/\.\w+(\?.*)?$/, '');

export const getVideoOutputUrl = (video: string) =>
  contentUrl(folders.reviewVideos, `${withoutExtension(video)}.mp4`);
/** It can be fetched as soon as the uploaded video is converted. */
export const makeReviewVideoThumbnail = (video: string) =>
  contentUrl(folders.reviewVideos, `${withoutExtension(video)}.jpg`);
export const makeVideoStillCutImage = (memId: Id, movId: Id, second: number, width = 500) =>
  `${contentUrl(folders.videoStills, memId, `${movId}_${second}.jpg`)}?w=${width}`;
export const getVideoThumbnailFromMovUrl = getYoutubeThumbnailUrl;

// Banners, events and trends
export const getAdBannerImage = (path: string) => contentUrl(folders.adBanner, path);
export const getSpecialEventImage = (name: string) => contentUrl(folders.eventSpecial, name);
export const getEventBoardImage = (name: string) => contentUrl(folders.eventBoard, name);
export const getVersusHeaderImage = (path: string) => contentUrl(folders.eventVersus, path);
export const getFriendInviteImage = (file: string) => contentUrl(folders.friendInvite, file);
export const makeTrendsImageUrl = (path: string) => contentUrl(folders.trends, path);
export const getFortuneCookieJsonUrl = (eventId: Id) =>
  contentUrl(folders.settings, `fortuneCookie_${eventId}.json`);

// Pictures of fixed screens
export const getNewUserPopup = (file: string) => imageUrl('newUser', file);
export const getDailyGoodsIntroImage = () => imageUrl('dailyGoods', 'intro.png');
export const getFloatingPouchHomeIconImage = () => imageUrl('dailyGoods', 'pouch.png');
export const getTrendServiceIntroImage = () => imageUrl('trend', 'intro.png');
export const getTrendsShareImage = () => imageUrl('share', 'trend.png');

export const getPersonalColorResultImage = (code: string) => imageUrl('personalColor', `${code}.png`);
export const getPersonalColorResultThumbnailImage = (code: string) =>
  imageUrl('personalColor', `${code}_s.png`);
export const getPersonalColorResultTipImages = (code: string, kind: 'fashionTip' | 'hairTip' | 'makeupTip') =>
  imageUrl('personalColor', `${code}_${kind}.png`);
export const getPersonalColorResultShareImage = (code: string, target: string) =>
  imageUrl('personalColor', `${code}_${target}.png`);
export const getPersonalColorNoticeImage = () => imageUrl('personalColor', 'notice.png');

export const getSkinMatchingEfficacyImage = (name: string) => imageUrl('efficacy', `${name}.png`);
export const getSkinMatchingHistoryThumbnail = (skinType: Id) => imageUrl('skinType', `${skinType}_s.png`);
export const getSkinMatchingResultThumbnail = (skinType: Id) => imageUrl('skinType', `${skinType}.png`);
export const getSkinTypeCosmeticGuide = (skinType: Id) => imageUrl('skinType', `${skinType}_cosmetics.png`);
export const getSkinTypeGuide = (name: string) => imageUrl('guide', `${name}.png`);
export const getCosmeticMatchingGuide = (name: string) => imageUrl('guide', `${name}.png`);
export const getReviewGuideImage = (name: string) => imageUrl('guide', name);

export const getFileExtension = (name: string) => /\.([^./]+)$/.exec(name)?.[1] ?? '';
