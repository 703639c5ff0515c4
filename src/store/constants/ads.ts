/** What an advertisement is for, as the gateway names it. */
export const GOODS = 'goods';
export const BANNER = 'banner';
export const BRAND = 'brand';

/** Where it shows. */
export const HOME = 'home';
export const HOME_BANNER = 'homeFront';
export const RANKING = 'ranking';
export const RANKING_HOME = 'rankingHome';
export const SEARCH = 'search';
export const SEARCH_LOCATION = 'search';
export const SKIN_RESULT = 'skinMatching';
export const COSMETIC_MATCHING = 'cosmeticMatching';
export const PERSONAL_COLOR = 'personalColor';
export const INTRO = 'intro';
export const HOTS_DETAIL = 'hotsDetail';
export const HOTS_LINKING = 'hotsLinking';
export const HOTS_MATCHING_1 = 'hotsMatching1';
export const HOTS_MATCHING_2 = 'hotsMatching2';
export const HOTS_COUPON_1 = 'hotsCoupon1';
export const HOTS_COUPON_2 = 'hotsCoupon2';
export const HOTS_BRAND = 'hotsBrand';
export const HOTS_ITEMS_1 = 'hotsItems1';
export const HOTS_ITEMS_2 = 'hotsItems2';

export const ALL = 'all';
/** The context of an advertisement that has none of its own. */
export const DEFAULT = 'default';
