import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { csvToArray } from '@/store/utils/parse';
import { getGoodsRepImage } from '../cosmetic/goods';
import { convertToCosmeticOptionFromGoodsOption } from '../cosmetic/legacy';
import type { LegacyCosmetics, OptionColumns } from '../cosmetic/record';

export interface PickerOption extends OptionColumns {
  useYn?: string | null;
  personalColor?: string | null;
  goodsChasuImg?: string | null;
}

const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

/** By name, and those that are no longer made at the end. */
export const sortOptions = (options: readonly PickerOption[]) =>
  [...options].sort(
    (a, b) => Number(a.useYn === 'D') - Number(b.useYn === 'D') || compare(a.colorNm ?? '', b.colorNm ?? ''),
  );

export const fetchOptions = async (shopId: number, goodsNo: number) =>
  sortOptions((await needed(goodsDetail(shopId, goodsNo))).detail?.options ?? []);

export function withShade(row: LegacyCosmetics, option: PickerOption): LegacyCosmetics {
  const { shopId, goodsNo } = row.id;
  return {
    ...row,
    id: { shopId, goodsNo, option: option.chasu },
    option: option.chasu > 0 ? convertToCosmeticOptionFromGoodsOption(option, shopId, goodsNo) : undefined,
    thumbnailUri: getGoodsRepImage(shopId, goodsNo, csvToArray(option.goodsChasuImg)[0]),
  };
}
