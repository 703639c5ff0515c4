/*
 * Builds the addresses of pictures, videos and JSON settings files on the content network, and
 * passes on the store addresses. The builders hand a folder and a name to contentUrl, imageUrl or
 * a helper from the media module, which split the name at slashes, drop dot parts and encode the
 * rest. Nothing is fetched here, so an address says nothing about whether its file exists. The
 * constants, unlike the functions, take their values from the settings while the module loads.
 */
import { settings } from '@/config/settings';
import { contentUrl, imageUrl } from './address';
import { folders } from './folders';
import {
  getCosmeticBrandImage,
  getOptionColorChipImage,
  makeGoodsDefaultRepImage,
  makeGoodsRepImage,
} from './media';

export {
  getYoutubeThumbnailDefaultUrl,
  getYoutubeThumbnailUrl,
  getYoutubeThumbnailVideoOnly,
} from './youtube';

type Id = string | number;

/** The base address of the content network. */
export const Cloudfront = settings.CONTENT_URL;

/**
 * Both store addresses are handed on exactly as configured, without the splitting and encoding
 * that contentUrl does.
 */
export const appleStoreUrl = settings.APP_STORE_URL;
export const playStoreUrl = settings.PLAY_STORE_URL;

/**
 * The name comes without its extension: "brand" gives settings/brand.json. This has to stand above
 * `Settings`, which calls it while the module is still loading.
 */
const settingsFile = (name: string) => contentUrl(folders.settings, `${name}.json`);

// Fixed: the content network has these, at these addresses.
export const getGoodsChasuColorUrl = (shopId: Id, goodsNo: Id, option: Id) =>
  getOptionColorChipImage(shopId, goodsNo, option, 'C');
/**
 * The number in front belongs to the file name and differs from the one in the next function: code
 * 4010 gives image/rank/230824_loading_4010.webp here and image/rank/230822_4010.webp there.
 */
export const getRankLoadingIcon = (code: Id) => imageUrl('rank', `230824_loading_${code}.webp`);
export const getRankMainCategoryIcon = (code: Id) => imageUrl('rank', `230822_${code}.webp`);
export const getAllBrandsJSON = () => settingsFile('brand');
export const getPointNoticeUri = () => settingsFile('pointNotiAlert');

// Our own choice from here on: nothing fixes these. Whoever connects the real content network puts its own here.

// Cosmetics, brands and people
export const getProductImgUri = makeGoodsDefaultRepImage;
/**
 * The option goes in as a list of one file: shop 10003, goods 2539 and option 6 give
 * prodimg/100032539_6.jpg. getProductImgUri passes no list and so gets the picture ending in
 * _0.jpg.
 */
export const getGoodsChasuUrl = (shopId: Id, goodsNo: Id, option: Id) =>
  makeGoodsRepImage(shopId, goodsNo, `${option}.jpg`);
export const getBrandImgUri = getCosmeticBrandImage;
/**
 * The result must stay free of a query, because getMyProfileImgForUpdate puts "?v=" straight
 * behind it.
 */
export const getProfileImgUri = (userId: Id) => contentUrl(folders.profile, `${userId}.jpg`);
/** A new version loads the picture past every cache. */
export const getMyProfileImgForUpdate = (userId: Id, version: Id) =>
  `${getProfileImgUri(userId)}?v=${encodeURIComponent(version)}`;
export const getDefaultProfileImgUri = () => getProfileImgUri('default');

// Pictures and videos that the servers name
export const convertVideoUrl = (path: string) => contentUrl(folders.videos, path);
/**
 * A path may have folders of its own, be encoded already or end in a query such as "?v=2". It is
 * decoded once before it is encoded, so "%20" doesn't turn into "%2520", and the query is kept.
 */
export const getHomeHotContentUri = (path: string) => contentUrl(folders.homeHot, path);
export const getHomeBannerContentUri = (path: string) => contentUrl(folders.homeBanner, path);
export const getHomeTrendContentUri = (path: string) => contentUrl(folders.homeTrend, path);
export const getFeedBannerContentUri = (path: string) => contentUrl(folders.feedBanner, path);
export const getShopHomeUri = (path: string) => contentUrl(folders.shopHome, path);
export const getShopDetailUri = (path: string) => contentUrl(folders.shopDetail, path);
export const getEventDetailShareImageUri = (path: string) => contentUrl(folders.eventShare, path);

// Pictures of fixed screens
export const getShopGradationUri = (color: string) => imageUrl('gradation', `${color}.png`);
export const getZozIdudShareImageUrl = () => imageUrl('share', 'deal.png');
export const getFeedShareImageUri = (isVote: boolean) => imageUrl('share', isVote ? 'vote.png' : 'feed.png');
export const getMatchFBMShareImgUri = (creatorId: Id) => imageUrl('share', `creator_${creatorId}.png`);
export const getTrendRecruitImage = () => imageUrl('trend', 'recruit.png');
export const getTrendRecruitNoticeImage = () => imageUrl('trend', 'recruit_notice.png');
export const getSurveyTrendImage = () => imageUrl('trend', 'survey.png');
export const getSurveyTrendNoticeImage = () => imageUrl('trend', 'survey_notice.png');
export const getSamplingTrendImage = () => imageUrl('trend', 'sampling.png');
/**
 * The name brings its own extension; nothing is added to it here.
 */
export const getSkinmatchingQuestionImageUri = (name: string) => imageUrl('skinMatching', name);
export const getSkinmatchingIntroductionVideoUri = () =>
  contentUrl(folders.videos, 'skinMatchingIntroduction.mp4');

// Emoticons of comments, which keep only the group and the id
const emoticon = (group: Id, file: string) => contentUrl(folders.emoticons, group, `${file}.png`);

/**
 * Group 3 and id 5 give emoticon/3/5.png, and the thumbnail beside it is emoticon/3/5_s.png.
 */
export const getEmoticonUri = (group: Id, id: Id) => emoticon(group, `${id}`);
export const getEmoticonThumbnailUri = (group: Id, id: Id) => emoticon(group, `${id}_s`);
/**
 * The icon belongs to the group as a whole, so no id is needed, only whether the group is active.
 */
export const getEmoticonIconUri = (group: Id, active: boolean) =>
  emoticon(group, active ? 'icon_on' : 'icon_off');

// Settings files
/** What the app reads first of all when it starts. */
export const Settings = settingsFile('start');
export const getShopEventCouponLayout = () => settingsFile('shopEventCouponLayout');
export const getSkinMatchingQuestionUri = () => settingsFile('skinMatchingQuestion');
/**
 * The default stands in for undefined only, giving skinMatchingScoreRange_1.json; an empty string
 * would leave nothing behind the underscore.
 */
export const getSkinMatchingScoreRangeUri = (version = '1') =>
  settingsFile(`skinMatchingScoreRange_${version}`);
export const getCosmeticsMatchingScoreRangeUri = (version = '1') =>
  settingsFile(`cosmeticsMatchingScoreRange_${version}`);
/**
 * The id becomes part of the file name, so 12 gives settings/dailyGoodsEvent_12.json. A slash in
 * it would be taken for a folder.
 */
export const getDailyGoodsEventMetaUri = (eventId: Id) => settingsFile(`dailyGoodsEvent_${eventId}`);
export const getOnBoardingEventMetaUri = (eventId: Id) => settingsFile(`onBoardingEvent_${eventId}`);
/** The key is the mission's version and id with an underscore between them. */
export const getMatchOnBoardingMetaUri = (key: string) => settingsFile(`matchOnBoarding_${key}`);
export const getChallengeClientMetaUri = (challengeId: Id) => settingsFile(`challenge_${challengeId}`);
export const getQuestClientMetaUri = (questId: Id) => settingsFile(`quest_${questId}`);
export const getTargetEventMeta = () => settingsFile('targetEvent');
export const getReviewNotice = () => settingsFile('reviewNotice');
export const getReviewCategoryResource = () => settingsFile('reviewCategory');
