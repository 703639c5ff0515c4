/*
 * Turns the server's description of a colour and the phone's scores into the plain data that the
 * report's sections draw. The description carries JSON inside strings, so missing fields and lists
 * that aren't arrays become empty values and the other sections still show. Videos and creators
 * are shuffled on each parse, so a result must be kept rather than parsed again on a render. The
 * score ranges are built apart from this and joined to it by the loaders.
 */
import { logError } from '@/api/logging/errors';
import { toCosmeticId, type CosmeticId } from '@/entities/cosmetic/identity';
import { splitPersonalColorTitle } from '@/entities/person/beautyProfile/model';
import type { ColorResponse } from '@/entities/personalColor/client';
import type { MatchResult } from '@/entities/personalColor/scoring';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { getYoutubeThumbnailVideoOnly } from '@/store/urls/youtube';
import { shuffled } from '@/store/utils/lists';
import { csvToArray, safeJsonParse } from '@/store/utils/parse';

/** `colorItem`, as editors wrote it. */
type ColorItem = Partial<{
  hairTip: string;
  makeupTip: string;
  fashionTip: string;
  others: [code: string, desc: string, name: string][];
  videos: {
    memId: number;
    movId: number;
    movUrl: string;
    movNm: string;
    youCnt: number;
    goods?: string[];
    memNm: string;
  }[];
  goods: {
    type: 'lip' | 'eye';
    shopId: number;
    goodsNo: number;
    chasu: number;
    brandId: number;
    brandNm: string;
    goodsNm: string;
  }[];
}>;

export interface Creator {
  memId: number;
  memNm: string;
  memImg: string;
  tag: string;
}

/** What it takes to open a cosmetic and to log that. */
export interface GoodsReference {
  id: CosmeticId;
  name: string;
  brandId?: number;
  brandName: string;
  option?: { name: string };
}

/**
 * The declared types aren't checked when the JSON is read, so a list is tested before anything is
 * called on it.
 */
const listOf = <Item>(value: Item[] | undefined) => (Array.isArray(value) ? value : []);

/**
 * All or nothing: one row that isn't an array of at least three logs the list and gives none. An
 * empty list passes the test and logs nothing.
 */
function toRelativeColors(others: NonNullable<ColorItem['others']>) {
  if (others.every((other) => Array.isArray(other) && other.length >= 3))
    return others.map(([code, desc, name]) => ({ code, desc, name }));
  logError('personalColor others', others);
  return [];
}

const toVideo = (video: NonNullable<ColorItem['videos']>[number]) => ({
  videoId: { memId: video.memId, movId: video.movId },
  thumbnail: { uri: getYoutubeThumbnailVideoOnly(video.movUrl) },
  title: video.movNm,
  viewCount: video.youCnt,
  cosmetics: listOf(video.goods).map((id) => {
    // '12_345' gives shop 12 and goods 345. The defaults stand in for a missing half, and anything
    // after a second underscore is ignored.
    const [shopId = '', goodsNo = ''] = id.split('_');
    return { uri: makeGoodsDefaultRepImage(shopId, goodsNo) };
  }),
  creator: video.memNm,
});

export type PersonalColorVideo = ReturnType<typeof toVideo>;

/**
 * null means no goods at all, whereas the object may still hold null for one part. The first entry
 * of a type wins over later ones.
 */
function toTipGoods(goods: NonNullable<ColorItem['goods']>) {
  const firstFor = (part: 'lip' | 'eye'): GoodsReference | null => {
    const found = goods.find(({ type }) => type === part);
    if (!found) return null;
    const { brandId, brandNm, goodsNm } = found;
    return { id: toCosmeticId(found), brandId, brandName: brandNm, name: goodsNm };
  };
  return goods.length > 0 ? { lip: firstFor('lip'), eye: firstFor('eye') } : null;
}

export function parsePersonalColorMatchResult(
  code: ColorResponse['personalColorCode'],
  accumulatedUserCount: number,
) {
  // '복숭아 [봄 웜톤]' gives the character 복숭아 and the name 봄 웜톤.
  const [personalColorCharacter, personalColorName] = splitPersonalColorTitle(code.name);
  // Palettes are cut by position, six apiece: seven colours fill the fashion palette, give red one
  // and leave pink empty. Any past the eighteenth are dropped.
  const colors = csvToArray(code.colors);
  const item = safeJsonParse<ColorItem>(code.colorItem, {});
  return {
    personalColorCode: code.colorCode,
    personalColorName,
    personalColorCharacter,
    accumulatedUserCount,
    colorPalette: {
      fashionPalette: colors.slice(0, 6),
      redPalette: colors.slice(6, 12),
      pinkPalette: colors.slice(12, 18),
    },
    hairTip: item.hairTip ?? '',
    fashionTip: item.fashionTip ?? '',
    makeupTip: item.makeupTip ?? '',
    relativePersonalColors: toRelativeColors(listOf(item.others)),
    videos: shuffled(listOf(item.videos)).slice(0, 3).map(toVideo),
    makeupTipGoods: toTipGoods(listOf(item.goods)),
    relativeCreators: shuffled(listOf(safeJsonParse<Creator[]>(code.colorContent, []))),
  };
}

/** How clear each of the three steps came out. */
export const createRangesForResult = (result: MatchResult) =>
  [
    { id: 'tone', warmCoolIndex: result.warmCoolIndex, warmCoolPercent: result.warmCoolPercent },
    { id: 'season', seasonIndex: result.seasonIndex, seasonPercent: result.seasonPercent },
    {
      id: 'color',
      colorIndex: result.colorIndex,
      colorPercent: result.colorPercent,
      colorStep: result.colorStep,
    },
  ] as const;

/**
 * A fixed tuple with literal ids, so a reader can go by position or narrow by id.
 */
export type MatchingRanges = ReturnType<typeof createRangesForResult>;

export type PersonalColorMatchingResult = ReturnType<typeof parsePersonalColorMatchResult> & {
  ranges: MatchingRanges;
  colorCate: number;
};
