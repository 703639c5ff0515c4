/*
 * Loads a channel's profile, its videos or goods, and its category chips through the REST layer,
 * and passes the rows on with little reshaping. Nothing is kept between calls.
 */
import type { ChannelGoods, ChannelVideo } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { logEvent } from '@/api/logging/analytics';
import * as rest from '@/api/rest';
import { getCurrentRouteName } from '@/store/navigation';
import { getUserId } from '@/store/session';
import { ALL, apiType, creatorLog, toChannel, type ChannelParams, type Chip, type ItemKind } from './model';

export async function loadCreatorInfo(
  bcId: Id,
  { ditc = 'C', keyword = '', themeId = 0, layer = 0 }: ChannelParams,
) {
  const [info] = await rest.rowsOf(rest.loadBCInfo(bcId, getUserId(), ditc, keyword, themeId, layer));
  const channel = toChannel(info);
  // Without a profile in the answer no visit is logged, but the channel is still returned.
  if (channel.profile) {
    const from = String(getCurrentRouteName().prevRouteName);
    logEvent('show_creator', { ...creatorLog({ bcId, name: channel.profile.name }), from });
  }
  return channel;
}

/** The profile alone, without counting as a visit. */
export async function pickCreatorInfo(bcId: Id, pick = '0') {
  const [info] = await rest.rowsOf(rest.loadBCInfo(bcId, getUserId(), 'C', '', 0, 0, pick));
  return info?.bcprofile?.[0];
}

type ItemOf<Kind extends ItemKind> = Kind extends 'E' ? ChannelGoods : ChannelVideo;

/**
 * Goods come 20 to a page, the rest 10. The cast ties the row type to `kind`.
 */
export const loadBCItem = <Kind extends ItemKind>(kind: Kind, bcId: Id, page: number, word: Id = ALL) =>
  rest.rowsOf(rest.loadBCItem(kind, bcId, page, kind === apiType.goods ? 20 : 10, String(word))) as Promise<
    ItemOf<Kind>[]
  >;

/**
 * The first chip carries the requested `cateId` itself, so even an empty answer gives one chip.
 */
export const loadCategory = async (bcId: Id, cateId: number): Promise<Chip[]> => [
  { cateNm: ALL, cateId },
  ...(await rest.rowsOf(rest.loadCategory(bcId, cateId))),
];
