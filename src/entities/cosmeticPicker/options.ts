import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { csvToArray } from '@/store/utils/parse';
import { getGoodsRepImage } from '../cosmetic/goods';
import { convertToCosmeticOptionFromGoodsOption } from '../cosmetic/legacy';
import { onCosmeticSortOptions } from '../cosmetic/options/rules';
import type { LegacyCosmetics, OptionColumns } from '../cosmetic/record';

export interface PickerOption extends OptionColumns {
  useYn?: string | null;
  personalColor?: string | null;
  goodsChasuImg?: string | null;
}

export const fetchOptions = async (shopId: number, goodsNo: number) =>
  onCosmeticSortOptions((await needed(goodsDetail(shopId, goodsNo))).detail?.options ?? []);

export function withShade(row: LegacyCosmetics, option: PickerOption): LegacyCosmetics {
  const { shopId, goodsNo } = row.id;
  return {
    ...row,
    id: { shopId, goodsNo, option: option.chasu },
    option: option.chasu > 0 ? convertToCosmeticOptionFromGoodsOption(option, shopId, goodsNo) : undefined,
    thumbnailUri: getGoodsRepImage(shopId, goodsNo, csvToArray(option.goodsChasuImg)[0]),
  };
}
