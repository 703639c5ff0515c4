import { get, post } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

export interface ChannelQuery {
  userId: number;
  bcId: Id;
  ditc: string;
  keyword: string;
  themeId: Id;
  layer: number;
  pick: string;
}

/** One creator's channel. */
export interface ChannelInfo {
  bcprofile?: ({ name: string; partnerCnt: number; memUrl: string; img: string } & Record<string, unknown>)[];
  taglist?: Record<string, unknown>[];
  goodsTop3list?: Record<string, unknown>[];
}

export interface ChannelItemQuery {
  /** "E" goods, "G" newest videos, "F" popular videos. */
  apiType: string;
  bcId: Id;
  page: number;
  count: number;
  userId: number;
  word: string;
}

export interface ChannelApplication {
  bcId: Id;
  email: string;
  tel: string;
  desc: string;
}

export const channels = {
  loadBCInfo: post<ChannelQuery, ColumnResponse<ChannelInfo>>('/api/v2.5/channel'),
  loadBCItem: get<ChannelItemQuery, ColumnResponse>(
    '/api/v2/search/:apiType/:bcId/:page/:count/:userId/:word',
  ),
  loadCategory: post<{ bcId: Id; cateId: Id }, ColumnResponse<{ cateNm: string; cateId: Id }>>(
    '/api/v2.5/channel/category',
  ),
  /** `ret` above 0: accepted; -2 and -3 are refusals with a text of their own. */
  channelApply: post<ChannelApplication, { ret?: number }>('/api/v2.5/channel/apply'),
  getBCtags: post<{ bcId: Id }, { result?: boolean; list?: { CATEGORY_ID: Id }[] }>('/api/v2.5/channel/tags'),
  updateBCtags: post<{ bcId: Id; profile: unknown; tags: string }, ColumnResponse>(
    '/api/v2.5/channel/tags/update',
    { zeroIsDone: true },
  ),
};
