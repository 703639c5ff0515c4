/** One row of a server code list. */
export interface CommonCodeRow {
  cdId: string;
  cdNm: string;
  /** Often a link or an id. */
  cdNote?: string;
  /** Extra values, often JSON. */
  cdEtc1?: string;
  cdEtc2?: string;
  cdEtc3?: string;
  ord?: number;
  cdItem?: string;
  /** "Y" in use. */
  useYn?: string;
  /** The banner group. */
  cdDitc?: string | number;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string;
  hideIosVersion?: string;
}

/** Code groups of banners and of lists that look like them. */
export const bannerCode = {
  FullBanner: 10046,
  TopBanner: 10030,
  AlarmBanner: 10025,
  EventBanner: 10060,
  EventNewUserBanner: 20060,
  SkinType: 10068,
  PersonalColor: 10069,
  EyeShape: 10070,
  goodsBanner: 10072,
  adBanner: 10076,
  EditCreatorTags: 10034,
  cosmeticSpecialBanner: 10088,
  InviteFriend: 10092,
  feedBanner: 10095,
  SearchBanner: 10102,
  PersonalMatchingBanner: 10103,
  homePersonalColorRank: 10104,
  feedHashTag: 10106,
  RankFilters: 10120,
  newRankFilters: 10111,
  brandBanner: 10051,
  signupCode: 10113,
  matchResultBanner: 10122,
  ProductDetailBanner: 10130,
  dealIconTip: 10131,
  cosmeticMatchingResultBanner: 10141,
  matchingDiscountBanner: 10145,
  SearchKeyword: 10064,
} as const;

/** Code groups of content lists. */
export const contentCode = {
  QuickMenuLink: 10100,
  cosmeticCategoryInfo: 10024,
  skinType: 10132,
  warningEfficacy: 10133,
  cosmeticClinicalTest: 10128,
  feedHomeReviewThemeTitle: 10142,
  shopContent: 10143,
  qivPointHistory: 10144,
  cosmeticMatchingCate: 10148,
  cosmeticEfficacy: 10129,
  topGnB: 10155,
  bottomGnB: 10156,
} as const;

/** Where a click on a banner came from, as analytics name it; a group without an entry names nothing. */
export const bannerNameLog: Readonly<Record<number, string>> = {
  10046: 'Home_Front',
  10102: 'Search',
  10051: 'Brand',
  10025: 'Noti',
  10092: 'ContactLink',
  10088: 'CosmeticsDetail',
  10103: 'PersonalColor_result',
  10042: 'FaceMatch',
  10095: 'Feed',
  10060: 'Home_qivNews',
  10104: 'Home_rank',
  10076: 'Home_top',
  10122: 'Facematch_result',
  10141: 'CosmeticMatchingResult',
  10145: 'MatchingDiscountEvent',
};

export const bbsCategory = { Common: 160, VideoDetail: 161, BeautySchool: 162, GoodsDetail: 163 } as const;
export const searchContentIndex = { All: 0, Goods: 1, Brand: 1, Video: 1, Creator: 0 } as const;
export const beautyClassCode = { PersonalColor: 100000012, SantaSeason: 100000028 } as const;
export const bbsClassId = { beautyClassBoard: 10000002 } as const;
export const spinnerColor = '#f917f9';
