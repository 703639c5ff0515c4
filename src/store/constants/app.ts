export const APPLE_SIGN = 'apple.com';
export const SHOW_RENDER_COUNTERS = true;
/** So many liked cosmetics, and the app asks for a rating. */
export const STORE_REVIEW_THRESHOLD = 10;

// Edges of pictures in pixels
export const REVIEW_CROP_SIZE = 800;
export const FEED_CROP_SIZE = 800;
export const DEFAULT_CROP_SIZE = 800;
export const BIG_COMMENT_CROP_SIZE = 800;
export const COMMENT_CROP_SIZE = 400;
export const FEED_SMALL_IMAGE_SIZE = 400;
export const REVIEW_THUMBNAIL_SIZE = 400;
export const PROFILE_CROP_SIZE = 250;
export const FEEDS_THUMBNAIL_SIZE = 350;

// Files and uploads, in bytes and milliseconds
export const MAX_VIDEO_SIZE = 100_000_000;
/** Larger review pictures are made smaller before they are sent. */
export const MIN_REVIEW_IMAGE_SIZE = 400_000;
export const MAX_WAIT_VIDEO_CONVERT = 5;
export const MAX_IMAGE_ATTACHMENTS = 10;
export const IMAGE_UPLOAD_TIMEOUT = 25_000;
export const VIDEO_WAIT_TIME = 12_000;
/** The "Cache-Control" header of profile pictures. */
export const CF_CACHE_AGE = 'max-age=1800';
/** Hyphens included. */
export const PHONE_MAX_LENGTH = 14;

// Cosmetics and their categories
export const NOT_SHOW_COSMETICS_TYPE = 'X';
export const COSMETIC_OPTION_COLOR_IMAGE = 'C';
export const COSMETIC_OPTION_IMAGE = 'Y';
export const COSMETIC_LIKE_API_CODE = 'C';
export const SKIN_MATCH_POSSIBLE_CATE_CODES = [4010, 4100, 4030, 4020, 8010, 8020];
export const INGREDIENTS_SERVICE_CATE_CODES = [4010, 4020, 4030, 4100, 8010, 8020];
/** The bit of a cosmetic's flags that says it can be matched. */
export const GOODS_MATCH_FLAG = 1;
export const POSSIBLE_COSMETIC_MATCHING_FLAG = GOODS_MATCH_FLAG;
export const RANK_DEFAULT_CATEGORY_CODE = 4000;
export const COSMETIC_MATCHING_FILTER: Readonly<Record<number, string>> = {
  4010: '스킨/토너',
  4020: '로션/크림',
  4030: '에센스/앰플/세럼',
  4100: '패드',
  8010: '선스틱',
  8020: '선크림/선에센스',
};
/** The same in short. */
export const COSMETIC_MATCHING_SHOW_CATEGORY: Readonly<Record<number, string>> = {
  4010: '토너',
  4020: '로션/크림',
  4030: '세럼',
  4100: '패드',
  8010: '선스틱',
  8020: '선크림/선에센스',
};
/** Their matching titles use the "withCosmetic" texts. */
export const WITH_COSMETIC_STRING_KEY_CATEGORY = [4010, 4100];

// Kinds of new-user popups
export const NEW_USER_CHECK_PERSONAL_COLOR = 0;
export const NEW_USER_CHECK_SKIN_MATCHING = 1;
export const NEW_USER_CHECK_COSMETIC_MATCHING = 2;

// Versions of what the servers keep
export const PERSONAL_COLOR_VER = 'v1';
export const SKIM_MATCH_VER = 'v2';
export const USER_COLLECTION_VER = 'v2';

// Feeds, searches and reviews
export const FEEDS_QA_TYPE = 5;
export const FEEDS_WINDOW_SIZE = 5;
export const FEEDS_HOME_WINDOW_SIZE = 3;
export const DEFAULT_SEARCH_SORT_STANDARD = 'Accuracy';
export const API_ARG_SORT_NEW = 'new';
export const API_ARG_SORT_POP = 'pop';
export const QUESTION_REVIEW_TYPE = 'reviewSelect';
