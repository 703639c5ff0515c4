import { getUserId } from '@/store/session';
import { channels } from '../endpoints/channels';
import type { Id } from '../endpoints/shapes';
import { call, done } from './client';

export const loadBCInfo = (
  bcId: Id,
  userId: number,
  ditc: string,
  keyword: string,
  themeId: Id,
  layer: number,
  pick = '',
) => call(channels.loadBCInfo, { userId, bcId, ditc, keyword, themeId, layer, pick });

/** Goods ("E"), newest ("G") or popular videos ("F") of a channel; "전체" leaves the words open. */
export const loadBCItem = (apiType: string, bcId: Id, page: number, count: number, word = '전체') =>
  call(channels.loadBCItem, { apiType, bcId, page, count, userId: getUserId(), word });

export const loadCategory = (bcId: Id, cateId: Id) => call(channels.loadCategory, { bcId, cateId });

export const channelApply = (bcId: Id, email: string, tel: string, desc: string) =>
  call(channels.channelApply, { bcId, email, tel, desc });

export const getBCtags = (bcId: Id) => call(channels.getBCtags, { bcId });
/** `tags` are the chosen ids, parted by commas. The profile goes back as it came: one that is missing here was null. */
export const updateBCtags = (bcId: Id, profile: string | undefined, tags: string) =>
  done(channels.updateBCtags, { bcId, profile: profile ?? null, tags });
