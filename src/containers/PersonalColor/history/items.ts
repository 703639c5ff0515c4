/*
 * Turns stored test rows and the kept colour's number into a name and picture for display. Both
 * ways go through describe, and canShow tells the screens whether enough was found.
 */
import { getMetaColor } from '@/entities/personalColor/client';
import { find2DimensionArray } from '@/entities/personalColor/scoring';
import type { CommonCodeRow } from '@/store/constants/codes';
import { getFullDotFormattedDate } from '@/store/dates';
import { getPersonalColorResultThumbnailImage } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';

/** A colour that the code list doesn't name is shown nowhere. */
export interface NamedColor {
  name?: string;
  image?: string;
  /**
   * The number by which colours are compared and saved; name and image come from a string code
   * instead.
   */
  colorCate?: number;
}

export interface PersonalColorHistoryItem extends NamedColor {
  id: number;
  /** "2024.05.10" */
  createdAt?: string;
}

export const canShow = ({ name, image }: NamedColor) => Boolean(name && image);

/**
 * An unknown code still gets an image but no name, so canShow turns it down.
 */
const describe = (codes: CommonCodeRow[], colorCode: string) => ({
  name: codes.find(({ cdId }) => cdId === colorCode)?.cdNm,
  image: colorCode ? getPersonalColorResultThumbnailImage(colorCode) : undefined,
});

export const toHistoryItem = (
  codes: CommonCodeRow[],
  row: { id: number; colorCode: string; result: string; createdAt: string },
): PersonalColorHistoryItem => ({
  id: row.id,
  ...describe(codes, row.colorCode),
  createdAt: row.createdAt ? getFullDotFormattedDate(row.createdAt) : undefined,
  colorCate: safeJsonParse<{ colorCate?: number }>(row.result, {}).colorCate,
});

/**
 * The two tables share their positions: a colorCate found at row 1, column 2 takes its code from
 * finalColor[1][2]. Without a code there, no kept colour results.
 */
export function toKeptColor(codes: CommonCodeRow[], colorCate: number): NamedColor | undefined {
  const meta = getMetaColor();
  const [row, column] = find2DimensionArray(meta.colorCate, colorCate);
  const colorCode = meta.finalColor[row]?.[column];
  return colorCode ? { ...describe(codes, colorCode), colorCate } : undefined;
}
