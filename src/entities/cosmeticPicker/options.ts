/*
 * Loads the options of one product for the picker and turns a row into the row of a chosen option.
 * The options go through the shared sorting rule before anyone sees them.
 */
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { getGoodsRepImage } from '../cosmetic/goods';
import { toCosmeticId } from '../cosmetic/identity';
import { onCosmeticSortOptions } from '../cosmetic/options/rules';
import {
  convertToCosmeticOptionFromGoodsOption,
  type LegacyCosmetics,
  type OptionColumns,
} from '../cosmetic/record';

export interface PickerOption extends OptionColumns {
  useYn?: string | null;
  personalColor?: string | null;
  goodsChasuImg?: string | null;
}

/**
 * A missing detail or a missing option list counts as no options.
 */
export const fetchOptions = async (shopId: number, goodsNo: number) =>
  onCosmeticSortOptions((await needed(goodsDetail(shopId, goodsNo))).detail?.options ?? []);

/**
 * Gives a new row and leaves the old one as it is. With chasu 3 the id carries 3 and the option is
 * converted; with chasu 0 the option is undefined, even if the row had one.
 */
export function withShade(row: LegacyCosmetics, option: PickerOption): LegacyCosmetics {
  const { shopId, goodsNo } = row.id;
  return {
    ...row,
    id: toCosmeticId({ shopId, goodsNo, chasu: option.chasu }),
    option: option.chasu > 0 ? convertToCosmeticOptionFromGoodsOption(option, shopId, goodsNo) : undefined,
    thumbnailUri: getGoodsRepImage(shopId, goodsNo, option.goodsChasuImg),
  };
}
