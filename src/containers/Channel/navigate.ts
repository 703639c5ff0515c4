import type { ChannelGoods, GoodsGroup } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import navigation from '@/store/navigation';
import type { BCInfo } from './model';

export const goCosmeticDetail = ({ shopId, goodsNo, chasu }: ChannelGoods, { bcId }: BCInfo) =>
  navigation.push('CosmeticsDetail', {
    shopId,
    goodsNo,
    ditc: 'I',
    memId: bcId,
    selectedOpt: chasu,
  });

/** The cosmetic's page, on its videos. */
export const goCosmeticsMultiTab = ({ shopId, goodsNo, chasu }: ChannelGoods) =>
  navigation.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: chasu, cosmeticTab: 'youtubeReview' });

export const goVideoDetail = (memId: Id, movId: Id, sec = 0) =>
  navigation.push('VideoDetail', { item: { memId, movId, sec } });

/** A push: the pouch of another creator may lie further down. */
export const goPouchDetail = ({ cateId, cateNm }: GoodsGroup, creator: BCInfo) =>
  navigation.push('BCPouchDetail', { cateId, cateNm, ...creator });

/** The path comes from the server; behind a slash it can't name another site. */
export const goYoutubePage = (memUrl: string) =>
  void opener.open(`${settings.YOUTUBE_MOBILE_URL}/${memUrl.replace(/^\//, '')}`);
