import { t } from '../texts';
import { bannerCode } from './codes';

// The header
export const INIT_BG_COLOR = '#ffefef';
export const BG_COLORS = {
  color: ['#fff3e1', '#ffede4', '#ffebea'],
  skin: ['#e9f4e2', '#dff3ff', '#dee8ff'],
};

// What the page loads and shows at first
export const REQUEST_REVIEW_ITEM = 10;
export const REQUEST_VIDEO_SIZE = 1;
export const INIT_PRODUCTS_LIMIT = 5;
export const SHOW_MAX_INFO = 12;
export const DEFAULT_TAB = 'basic';
export const LIST = ['tab', 'contents'] as const;
export const DEFAULT_SELECT_CONTENTS = { rozozaReview: null, youtubeReview: null };
export const COSMETIC_BANNERCODE = bannerCode.cosmeticSpecialBanner;
export const COSMETIC_REQUEST_IDX = 4;

// Choices
/** Stands for all options of a cosmetic. */
export const REP_OPTION = 0;
export const NOT_SELECT = -1;
/** More chosen values than this show as a count. */
export const MULTI_SELECTED = 1;
export const RATING = [1, 2, 3, 4, 5];
export const SORTS = () => [
  { code: 'pop', text: t('cosmetics/sortF') },
  { code: 'new', text: t('cosmetics/sortG') },
  { code: 'h-point', text: t('sort/higherPoint') },
  { code: 'l-point', text: t('sort/lowerPoint') },
];
export const TAG_FILTER = ['personalColor', 'skinType', 'age', 'point'] as const;
export const DEFAULT_TAG_TEXT = {
  age: 'age',
  skinType: 'skin/type',
  personalColor: 'personalColor',
  point: 'reviewPoint',
};

// Likes and videos
export const ADDLIKE_CODE = 'C';
export const MAIN_LIKE = 'main';
export const VIDEO_REQUEST_TYPE = 'A';
export const INIT_VIDEO_PLAY_BACK_RATE = 1;

// Drawing
/** Width of an efficacy's bar by its rank. */
export const EFFICACY_WIDTH: Readonly<Record<number, `${number}%`>> = { 1: '100%', 2: '85%', 3: '70%' };
export const ICON_DURATION = 300;
