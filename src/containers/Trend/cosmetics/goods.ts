import { images, type PackagedImage } from '@/theme/images';
import { trendTypes, type TrendGoods } from '../trend';

/** The product that participants receive and review. */
export const isRecruitingCosmetics = ({ isReviewed }: Pick<TrendGoods, 'isReviewed'>) => isReviewed === '1';

/** How applications and written reviews name an option. */
export const optionKeyOf = ({ id, option }: Pick<TrendGoods, 'id' | 'option'>) => `${id}_${option ?? 0}`;

/** Shop id and goods number as they are written, which is how pictures are named. */
export function piecesOf({ id }: Pick<TrendGoods, 'id'>) {
  const [shopId = '', goodsNo = ''] = id.split('_');
  return [shopId, goodsNo] as const;
}

export function identityOf(goods: Pick<TrendGoods, 'id'>) {
  const [shopId, goodsNo] = piecesOf(goods);
  return { shopId: Number.parseInt(shopId, 10), goodsNo: Number.parseInt(goodsNo, 10) };
}

export const goodsLabel = ({ name, optionNm }: Pick<TrendGoods, 'name' | 'optionNm'>) =>
  optionNm ? `${name} - ${optionNm}` : name;

export const sortByName = (goods: readonly TrendGoods[]) =>
  [...goods].sort(
    (a, b) => a.name.localeCompare(b.name) || (a.optionNm ?? '').localeCompare(b.optionNm ?? ''),
  );

export const campaignTags: Partial<Record<string, PackagedImage>> = {
  [trendTypes.recruiting]: images.icon_trend_recruiting_cosmetic,
  [trendTypes.survey]: images.icon_trend_survey_cosmetic,
  [trendTypes.sampling]: images.icon_trend_sampling_tag,
};
