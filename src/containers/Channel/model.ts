import { createContext, use } from 'react';
import type { ChannelGoods, ChannelInfo, GoodsGroup } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { parseList } from '@/store/utils/parse';
import { unitNumber } from '@/store/utils/text';

export const DEFAULT_CREATOR = 10_001;
/** The first chip, and the word that leaves a list unfiltered. */
export const ALL = '전체';

export const apiType = { goods: 'E', movByNew: 'G', movByPopular: 'F' } as const;
export type ItemKind = (typeof apiType)[keyof typeof apiType];
export type Sort = Exclude<ItemKind, 'E'>;

export const pouchTabKey = 'pouch';
export const tabs = ['video', pouchTabKey] as const;
export type ChannelTab = (typeof tabs)[number];

export interface ChannelParams {
  bcId?: Id;
  defaultTab?: ChannelTab;
  /** Opens with the tabs at the top. */
  scrollToSticky?: boolean;
  /** From where the visit came. */
  ditc?: string;
  keyword?: string;
  themeId?: Id;
  layer?: number;
}

export type Chip = { cateNm: string; cateId?: Id };

/** The creator whom a page is about. Channels lie on each other, so each page provides its own. */
export type BCInfo = { bcId: Id; name: string };

export const BCInfoContext = createContext<BCInfo>({ bcId: DEFAULT_CREATOR, name: '' });
export const useBCInfo = () => use(BCInfoContext);

/** How analytics name a creator. */
export const creatorLog = ({ bcId, name }: BCInfo) => ({ bc_id: String(bcId), bc_name: name });

export const goodsOf = (group: GoodsGroup | undefined) => parseList<ChannelGoods>(group?.cateList);
export const goodsKey = ({ shopId, goodsNo, chasu }: Pick<ChannelGoods, 'shopId' | 'goodsNo' | 'chasu'>) =>
  `${shopId}_${goodsNo}_${chasu}`;

/** A channel that the server doesn't know has no profile and no chips. */
export function toChannel(info: ChannelInfo | undefined) {
  const [best, ...groups] = info?.goodsTop3list ?? [];
  return {
    profile: info?.bcprofile?.[0],
    chips: (info ? [{ cateNm: ALL }, ...(info.taglist ?? [])] : []) as Chip[],
    rankGoods: goodsOf(best),
    pouch: groups.filter((group) => goodsOf(group).length > 0),
  };
}

/** What rounds to a thousand is told as one. */
export const convertNumber = (count: number) =>
  unitNumber(count < 950 ? count : Math.max(count, 1000)).replace(/\+$/, '');
