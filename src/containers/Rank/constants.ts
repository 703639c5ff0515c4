/** Rankings are named by a letter, which is also the id of their main category. */
export const HOME_RANK_TYPE = 'H';
export const CATEGORY_RANK_TYPE = 'C';
export const PERSONAL_COLOR_RANK_TYPE = 'D';
export const NEW_GOODS_RANK_TYPE = 'E';
export const TROUBLE_CARE_RANK_TYPE = 'F';
export const SHOPPING_TAB_RANK_TYPE = 'I';
export const SKIN_TYPE = 'K';

/** Rankings with one order only: they are always asked for by popularity, and nobody rates them. */
export const UNITY_SORT_GROUP: readonly string[] = [
  NEW_GOODS_RANK_TYPE,
  TROUBLE_CARE_RANK_TYPE,
  HOME_RANK_TYPE,
  SKIN_TYPE,
];

export const possibleAdCategory: readonly string[] = [
  CATEGORY_RANK_TYPE,
  TROUBLE_CARE_RANK_TYPE,
  PERSONAL_COLOR_RANK_TYPE,
];

/** The path to a category; levels that it doesn't reach are empty. */
export interface RankCategorySelection {
  mainCategory: string;
  firstSubCategory: string;
  secondSubCategory: string;
}

export const INIT_SELECTED_CATE: RankCategorySelection = {
  mainCategory: HOME_RANK_TYPE,
  firstSubCategory: '',
  secondSubCategory: '',
};

export const SORT_POPULAR = 'A';
export const SORT_YOUTUBE = 'C';
export const COMMERCE_POPULAR = 'POPULAR';
export const COMMERCE_RECOMMEND = 'MD_RECOMMEND';

export type CosmeticsSort = typeof SORT_POPULAR | typeof SORT_YOUTUBE;
export type ShopSort = typeof COMMERCE_POPULAR | typeof COMMERCE_RECOMMEND;
export type RankSort = CosmeticsSort | ShopSort;

export const SHOPPING_SORT_DIRECTION = { POPULAR: 'DESC', MD_RECOMMEND: 'ASC' } as const;

/** The label of each sort: of the shop ranking, and of all others. */
export const RANK_SORT_TEXT = {
  I: { POPULAR: 'commerce/sort/popular', MD_RECOMMEND: 'commerce/sort/recommend' },
  C: { A: 'rank/filter/populor', C: 'rank/filter/youtubeReview' },
} as const;

/** The sections of the Pick, for people with a ranking of their personal colour and for all others. */
export const defaultOrder: readonly string[] = ['C', 'D', 'K', 'I', 'E'];
export const secondaryOrder: readonly string[] = ['C', 'E', 'I', 'D', 'K'];

export const homeTitleTranslationKey: Readonly<Record<string, string>> = {
  C: 'rankHome/category/title',
  E: 'rankHome/newCosmetics/title',
  I: 'rankHome/shopping/title',
  D: 'rankHome/personalColor/title',
  K: 'rankHome/skinType/title',
};

interface LogNames {
  type: string;
  /** The names of the two sub-categories go under this name with "_1" and "_2". */
  tab: string;
}

const logNames: Readonly<Record<string, LogNames>> = {
  H: { type: 'rankHome', tab: 'rankHome' },
  C: { type: 'cosmetics', tab: 'category_goods' },
  D: { type: 'personalcolor', tab: 'category_pcolor' },
  E: { type: 'newGoods', tab: 'category_newGoods' },
  F: { type: 'concernCare', tab: 'category_concernCare' },
  I: { type: 'shopping', tab: 'category_product' },
  K: { type: 'skinType', tab: 'category_skinType' },
};

/** How analytics name a ranking. One that the app doesn't know yet goes under its letter. */
export const categoryInfoForLog = (rankType: string): LogNames =>
  logNames[rankType] ?? { type: rankType, tab: `category_${rankType}` };
