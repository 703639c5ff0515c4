/*
 * Turns a raw cosmetic row, in which each field may be missing or null, into the finished texts of
 * a card. The shop, goods and option numbers are settled first, since the card's id, link and
 * pictures are built from them. Missing names become undefined and missing counts "0".
 */
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { getOptionColorChipImage, makeGoodsRepImage } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';

export const OPTION_TYPE = { RGB: 'RGB', ImageUrl: 'IMAGE_URL' } as const;

/** Hexadecimal digits, or the address of a picture. */
export type OptionColor = { type: (typeof OPTION_TYPE)[keyof typeof OPTION_TYPE]; value: string };

/** A cosmetic as the cards of the Matching tab show it, all in finished texts. */
export interface MatchingCardProduct {
  /** Shop, goods and option number, joined by "_". */
  id: string;
  category?: string;
  name?: string;
  brandName?: string;
  optionName?: string;
  optionColor?: OptionColor;
  efficacyList: string[];
  tagList: string[];
  link?: string;
  imageUrl: string;
  /** In tenths of a star. */
  reviewScore: string;
  reviewCount: string;
}

type Maybe<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type Texts =
  | 'colorNm'
  | 'rgbCd'
  | 'colorImg'
  | 'goodsNm'
  | 'goodsBrand'
  | 'goodsCate'
  | 'efficacy'
  | 'personalColor'
  | 'goodsChasuImg';
type GoodsRow = Maybe<
  Record<Texts, string> &
    Record<'id' | 'chasu', string | number> &
    Record<'shopId' | 'goodsNo' | 'reviews' | 'star', number>
>;

export function toMatchingCardProductFrom(row: GoodsRow): MatchingCardProduct {
  // A text id wins over the separate fields: "3_120_7" gives shop 3 and goods 120. Its third part
  // is not used, as the option comes from `chasu`.
  const ids =
    typeof row.id === 'string' && row.id
      ? row.id.split('_').map((part) => Number.parseInt(part, 10))
      : [row.shopId, row.goodsNo];
  const [shopId, goodsNo] = [ids[0] ?? 0, ids[1] ?? 0];
  // A missing or unreadable number parses to NaN and becomes 0. With 0 the card gets neither an
  // option name nor a colour.
  const option = Number.parseInt(String(row.chasu), 10) || 0;

  // A colour code goes before a picture.
  function swatch(): OptionColor | undefined {
    if (row.rgbCd) return { type: OPTION_TYPE.RGB, value: row.rgbCd };
    if (row.colorImg !== COSMETIC_OPTION_COLOR_IMAGE) return undefined;
    return {
      type: OPTION_TYPE.ImageUrl,
      value: getOptionColorChipImage(shopId, goodsNo, option, row.colorImg),
    };
  }

  // Tags are cut to the first two before empty ones are dropped, so a later tag never fills the
  // gap. Efficacies with a space or slash are left out and digits are removed: "calm1,a/b,glow"
  // gives "calm" and "glow".
  return {
    id: `${shopId}_${goodsNo}_${option}`,
    link: `app://product?shopId=${shopId}&goodsNo=${goodsNo}&selectedOpt=${option}`,
    category: row.goodsCate ?? undefined,
    name: row.goodsNm ?? undefined,
    brandName: row.goodsBrand ?? undefined,
    ...(option !== 0 && { optionName: row.colorNm ?? undefined, optionColor: swatch() }),
    tagList: csvToArray(row.personalColor).slice(0, 2).filter(Boolean),
    efficacyList: (row.efficacy ?? '')
      .split(',')
      .filter((name) => name && !/[\s/]/.test(name))
      .map((name) => name.replace(/\d/g, '')),
    imageUrl: makeGoodsRepImage(shopId, goodsNo, row.goodsChasuImg),
    reviewScore: String(row.star ?? 0),
    reviewCount: String(row.reviews ?? 0),
  };
}
