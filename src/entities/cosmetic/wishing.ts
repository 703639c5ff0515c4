import type { ThemeGoods } from '@/api/endpoints/cosmetics';
import { logEvent } from '@/api/logging/analytics';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import type { LikedCosmetic } from './hearts';
import { toCosmeticId, type IdColumns } from './identity';

export const toHeart = (record: IdColumns, isLike: boolean): LikedCosmetic & { record: object } => ({
  ...toCosmeticId(record),
  isLike,
  record,
});

/** Some events name the option as the server's row does, also by -1. */
export const idsOfRow = ({ shopId, goodsNo, chasu }: IdColumns) => ({
  goods_id: `${shopId}${goodsNo}`,
  goods_option_id: `${shopId}${goodsNo}_${chasu ?? 0}`,
});

/** How analytics name a cosmetic and its option. */
export const goodsIds = (row: IdColumns) => idsOfRow(toCosmeticId(row));

export const generateGoodsId = (row: IdColumns) => goodsIds(row).goods_option_id;

export const logWish = (row: IdColumns, more: Record<string, string | number | null | undefined>) =>
  logEvent('wish_cosmetics', { ...goodsIds(row), ...more, ce_name: 'wish_cosmetics' });

/** The option of a server's row, as `GoodsOption` takes it. */
export const optionOfRow = (
  row: Pick<ThemeGoods, 'shopId' | 'goodsNo' | 'chasu' | 'chasuNm' | 'colorImg' | 'rgbCd'>,
) => ({
  name: row.chasuNm,
  imgPath: row.colorImg === COSMETIC_OPTION_COLOR_IMAGE ? row : undefined,
  rgb: row.rgbCd,
});
