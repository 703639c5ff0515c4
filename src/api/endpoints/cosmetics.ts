import { own, post } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

export interface RankQuery {
  userId: number;
  page: number;
  rankType: string;
  count: number;
  cateId?: Id;
  sortId: string;
}

export interface RankRow {
  shopId: number;
  goodsNo: number;
  /** The option number; 0 or less stands for the cosmetic as a whole. */
  chasu: number;
  /** Empty: the row has no option. */
  chasuNm: string;
  /** "Y": the option has a picture of its own. */
  chasuImg: string;
  /** "C": the option's colour is shown as a picture, else `rgbCd` is. */
  colorImg: string;
  rgbCd: string;
  goodsNm: string;
  goodsBrand: string;
  goodsBrandId: number;
  /** The average rating in tenths. */
  star?: number;
  reviews?: number;
  movCnt: number;
  /** Not 0 when the user likes it. */
  melikeCnt: number;
  goodsCateId: number;
  goodsCateNm: string;
  flags: number;
  /** The ranking and the category that the row belongs to. */
  rankDitc: string;
  cateId: Id;
}

/** A row of one user's reviews, with the cosmetic that it is about. */
export type UserReviewRow = {
  ID: number;
  /** "Y" shown; "X" taken down, for the reason in `reportType`. */
  useYn: string;
  reportType: string | null;
  /** Null: not judged; "Y" approved; "N" refused; "E": a purchase review that came too late for points. */
  agree: string | null;
  shopId: number;
  goodsNo: number;
  goodsNm: string;
  goodsBrand: string;
  chasu: number;
  colorNm: string;
  colorImg: string;
  rgbCd: string;
  goodsChasuImg: string;
  point: number | null;
  scoreName: string;
  scores: number[] | null;
  comment: string | null;
  text: string | null;
  images: string[] | null;
  thumbnails: string[] | null;
  video: string[] | null;
  hashtags: string[] | null;
  orderId: string;
  reviewer: string | null;
  skinType: number | null;
  likes: number;
  likeMe: number;
  updateAt: string;
};

interface RelativeVideo {
  /** The YouTube id. */
  url: string;
  memId: number;
  movId: number;
  CHASU: number;
  SEC: number;
}

interface CosmeticOfUser {
  shopId: number;
  goodsNo: number;
  userId: number;
  page: number;
  size: number;
}

/** The columns of a ranking, as far as a theme has them. */
export type ThemeGoods = Pick<RankRow, 'shopId' | 'goodsNo' | 'chasu' | 'goodsBrand' | 'goodsNm'> &
  Partial<RankRow> & {
    /** The price as it is shown. */
    goodsAmt?: string;
  };

export const cosmetics = {
  loadRankItemWith: post<RankQuery, ColumnResponse<RankRow>>('/api/v2.5/user/rankGoods'),
  getRank: own.post<RankQuery, ColumnResponse<RankRow>>('/api/v2.5/rank'),
  getGoodsAnsPage: own.post<CosmeticOfUser & { kind: string }, ColumnResponse<UserReviewRow>>(
    '/api/v2.5/goods/reviews',
  ),
  loadRelativeVideo: own.post<CosmeticOfUser & { memId: Id; movId: Id }, { movlist?: RelativeVideo[] }>(
    '/api/v2.5/goods/videos',
  ),
  loadRelativeGoods: own.post<{ themeId: Id; page: number; size: number }, ColumnResponse<ThemeGoods>>(
    '/api/v2.5/theme/goods',
  ),
};
