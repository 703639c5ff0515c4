import type { ThemeGoods } from './cosmetics';
import { get, own, post } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

interface ChannelQuery {
  userId: number;
  bcId: Id;
  ditc: string;
  keyword: string;
  themeId: Id;
  layer: number;
  pick: string;
}

export interface CreatorProfile {
  name: string;
  /** 1 once the creator runs the channel with an account of the app, `memUserId`. */
  partnerCnt: number;
  memUserId: Id;
  /** The path of the channel on the video site. */
  memUrl: string;
  img: string;
  /** Parted by commas. */
  tags: string;
  /** The numbers of videos and of subscribers. */
  rCnt: Id;
  flower: Id;
  /** "1" when the user likes the creator. */
  me: string;
  profile: string;
}

/** `cateList` is JSON text of `ChannelGoods`. */
export type GoodsGroup = { cateId: Id; cateNm: string; cateList: string };

export type ChannelGoods = ThemeGoods & {
  chasuNm: string;
  /** How many of the creator's videos show it. Where it is missing `movCnt` counts them. */
  showCnt?: number;
};

export interface ChannelVideo {
  memId: Id;
  movId: Id;
  movNm: string;
  movUrl: string;
  youcnt: number;
  /** "YYYY-MM-DD" */
  regYmd: string;
  /** JSON text of a list of `{shopId, goodsNo, chasu, sec}`. */
  goodsList: string;
}

/** One creator's channel. */
export interface ChannelInfo {
  bcprofile?: CreatorProfile[];
  taglist?: { cateNm: string; cateId?: Id }[];
  /** The best goods, then the categories of the pouch. */
  goodsTop3list?: GoodsGroup[];
}

interface ChannelItemQuery {
  /** "E" goods, "G" newest videos, "F" popular videos. */
  apiType: string;
  bcId: Id;
  page: number;
  count: number;
  userId: number;
  word: string;
}

interface ChannelApplication {
  bcId: Id;
  email: string;
  tel: string;
  desc: string;
}

export const channels = {
  loadBCInfo: post<ChannelQuery, ColumnResponse<ChannelInfo>>('/api/v2.5/channel'),
  loadBCItem: get<ChannelItemQuery, ColumnResponse<ChannelGoods | ChannelVideo>>(
    '/api/v2/search/:apiType/:bcId/:page/:count/:userId/:word',
  ),
  loadCategory: own.post<{ bcId: Id; cateId: Id }, ColumnResponse<{ cateNm: string; cateId: Id }>>(
    '/api/v2.5/channel/category',
  ),
  /** `ret` above 0: accepted; -2 and -3 are refusals with a text of their own. */
  channelApply: own.post<ChannelApplication, { ret?: number }>('/api/v2.5/channel/apply', { once: true }),
  getBCtags: own.post<{ bcId: Id }, { result?: boolean; list?: { CATEGORY_ID: Id }[] }>(
    '/api/v2.5/channel/tags',
  ),
  updateBCtags: own.post<{ bcId: Id; profile: string | null; tags: string }, ColumnResponse>(
    '/api/v2.5/channel/tags/update',
    { zeroIsDone: true, insists: true },
  ),
};
