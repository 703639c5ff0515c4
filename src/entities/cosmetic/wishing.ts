import { logEvent } from '@/api/logging/analytics';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import type { LikedCosmetic } from './hearts';

type Option = { shopId: number; goodsNo: number; chasu?: number };

export const toHeart = (record: Option, isLike: boolean): LikedCosmetic & { record: Option } => ({
  shopId: record.shopId,
  goodsNo: record.goodsNo,
  chasu: Math.max(0, record.chasu ?? 0),
  isLike,
  record,
});

/** How analytics name a cosmetic and its option. */
export const goodsIds = ({ shopId, goodsNo, chasu = 0 }: Option) => ({
  goods_id: `${shopId}${goodsNo}`,
  goods_option_id: `${shopId}${goodsNo}_${chasu}`,
});

export const logWish = (option: Option, more: Record<string, string | number | null | undefined>) =>
  logEvent('wish_cosmetics', { ...goodsIds(option), ...more, ce_name: 'wish_cosmetics' });

/** The option of a server's row, as `GoodsOption` takes it. */
export const optionOfRow = (
  row: Required<Option> & { chasuNm?: string; colorImg?: string; rgbCd?: string },
) => ({
  name: row.chasuNm,
  imgPath: row.colorImg === COSMETIC_OPTION_COLOR_IMAGE ? row : undefined,
  rgb: row.rgbCd,
});
