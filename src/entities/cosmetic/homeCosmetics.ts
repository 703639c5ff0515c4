/*
 * Turns the cosmetic rows of the home document into the records that cards draw, and those into
 * analytics fields. Both row converters first settle the identity in `toIdentity`, then let
 * `toShown` build the picture and option from it, and add the texts themselves. The option number
 * is normalised before a chip is looked up, so 0, -1 and null all stand for the cosmetic as a
 * whole there.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import { getGoodsRepImage } from './goods';
import { toCosmeticId, type CosmeticId } from './identity';
import { chipOf, type Cosmetics } from './record';
import { convertCosmeticsPersonalColor } from './sponsored';
import { goodsIds } from './wishing';

type Text = string | null;

interface Look {
  goodsChasuImg?: Text;
  rgbCd?: Text;
  colorImg?: Text;
}

/** A cosmetic inside the home document. Editors' rows name it by `id`, the others by its two numbers. */
export interface HomeGoodsRow extends Look {
  /**
   * Only a text is split into shop and goods; a number is passed over in favour of the two columns
   * below.
   */
  id?: Text | number;
  shopId?: number;
  goodsNo?: number;
  chasu?: Text | number;
  goodsNm: string;
  goodsBrand?: Text;
  goodsBrandId?: number | null;
  colorNm?: Text;
  goodsCate?: Text;
  pColorTag?: Text;
  /** Ten times the rating. */
  star?: number | null;
  reviews?: number | null;
  efficacy?: Text;
  personalColor?: Text;
}

export interface TrendGoodsRow extends Look {
  id: string;
  option?: Text | number;
  name: string;
  brandName: string;
  optionNm?: Text;
}

/**
 * '10_10004' gives shop 10 and goods 10004, and parts after the second are ignored. A missing or
 * unreadable number becomes 0.
 */
function toIdentity(
  { id, shopId, goodsNo }: Pick<HomeGoodsRow, 'id' | 'shopId' | 'goodsNo'>,
  chasu: HomeGoodsRow['chasu'],
) {
  const [shop, goods] = id && typeof id === 'string' ? id.split('_').map(Number) : [shopId, goodsNo];
  return toCosmeticId({ shopId: shop || 0, goodsNo: goods || 0, chasu });
}

/** Without a name there is no option. */
function toShown(id: CosmeticId, { goodsChasuImg, rgbCd, colorImg }: Look, optionName?: string) {
  const image = chipOf(id.shopId, id.goodsNo, { chasu: id.chasu, colorImg });
  // An empty name still makes an option, since only undefined means none; callers pass '' when an
  // option's name is null or absent.
  return {
    id,
    thumbnail: { uri: getGoodsRepImage(id.shopId, id.goodsNo, goodsChasuImg) },
    option: optionName === undefined ? undefined : { name: optionName, color: rgbCd, image },
  };
}

export function toCosmetics(row: HomeGoodsRow) {
  const id = toIdentity(row, row.chasu);
  // `star` is passed on as ten times the rating, so 45 stays 45. An empty `pColorTag` becomes
  // undefined, while the columns read with `??` keep an empty text.
  return {
    ...toShown(id, row, id.chasu > 0 ? (row.colorNm ?? '') : undefined),
    name: row.goodsNm,
    brandName: row.goodsBrand ?? '',
    brandId: row.goodsBrandId ?? undefined,
    goodsCate: row.goodsCate ?? '',
    pColorTag: row.pColorTag || undefined,
    starRate: row.star ?? undefined,
    reviewCount: row.reviews ?? undefined,
    efficacy: row.efficacy ?? undefined,
    personalColorTags: convertCosmeticsPersonalColor(row.personalColor),
  };
}

/**
 * Derived from the converter, so `goodsCate` is known to be a text, as `toCosmeticsLog` requires.
 */
export type HomeCosmetics = ReturnType<typeof toCosmetics>;

/**
 * Trend rows carry their option number under `option` and bring no category or rating, so those
 * fields stay unset.
 */
export function toCosmeticsFromTrend(row: TrendGoodsRow): Cosmetics {
  const id = toIdentity(row, row.option);
  return {
    ...toShown(id, row, row.option ? (row.optionNm ?? '') : undefined),
    name: row.name,
    brandName: row.brandName,
  };
}

/** The first two efficacies to which the server's code list gives a colour. */
export const convertCosmeticsEfficacy = (
  text: string,
  rows: readonly Pick<CommonCodeRow, 'cdNm' | 'cdNote'>[],
) =>
  text
    .split(',')
    .map((part) => part.replace(/[^가-힣/]/g, ''))
    .map((efficacyName) => ({
      efficacyName,
      color: rows.find(({ cdNm }) => cdNm === efficacyName)?.cdNote ?? '',
    }))
    .filter(({ color }) => color)
    .slice(0, 2);

/** What every "Home_click_cosmetics" event says of its cosmetic. */
export const toCosmeticsLog = ({
  id,
  name,
  brandId,
  brandName,
  goodsCate,
}: Pick<Cosmetics, 'id' | 'name' | 'brandId' | 'brandName'> & { goodsCate: string }) => ({
  ...goodsIds(id),
  goods_name: name,
  brand_id: brandId,
  brand_name: brandName,
  goods_category_sub: goodsCate,
});
