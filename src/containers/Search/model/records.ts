/*
 * Translates rows with numbered columns into records with named fields, so that the rest of the
 * search need not know the columns. The record types are inferred from the converters, so a
 * changed field there changes the type for each user of it.
 */
import type { FoundBrandRow, FoundCreatorRow, FoundVideoRow } from '@/api/endpoints/search';
import type { SearchedCosmetics } from '@/entities/cosmetic/record';
import { getBrandImgUri, getYoutubeThumbnailUrl } from '@/store/urls/content';
import { unitNumber } from '@/store/utils/text';

/** A line of a review, and what it speaks of. */
export type ReviewSnippet = { tag?: string; text: string };
export type FoundCosmetics = SearchedCosmetics<ReviewSnippet>;

export const toBrandFromSearch = (row: FoundBrandRow) => ({
  id: row.C00,
  name: row.C01,
  enName: row.C02,
  goodsCount: row.C03,
  image: { uri: getBrandImgUri(row.C00) },
  likeCount: row.C05,
  isLikedBySelf: Boolean(row.C06),
});

/**
 * Empty fields are dropped after the cut to three, so they use up places: 'a,,b,c' gives '#a' and
 * '#b' but not '#c'. Null and undefined give an empty list.
 */
export const parseTag = (text: string | null | undefined) =>
  (text ?? '')
    .split(',')
    .slice(0, 3)
    .filter(Boolean)
    .map((tag) => `#${tag}`);

export const toCreatorFromSearch = (row: FoundCreatorRow) => ({
  id: row.C00,
  name: row.C01,
  image: { uri: row.C02 },
  likeCount: row.C03,
  isLikedByMyself: Boolean(row.C04),
  tags: parseTag(row.C05),
});

/**
 * Unlike the tags of creators, these are neither limited to three nor given a "#"; a row without
 * C05 gets an empty list.
 */
export const toVideoFromSearch = (row: FoundVideoRow) => ({
  id: { memId: row.C00, movId: row.C01 },
  title: row.C02,
  thumbnail: { uri: getYoutubeThumbnailUrl(row.C04) },
  tags: row.C05?.split(',') ?? [],
  likeCount: row.C06,
  isLikedByMyself: Boolean(row.C07),
  producer: row.C09,
  viewCount: unitNumber(row.C10),
});

export type SearchedBrand = ReturnType<typeof toBrandFromSearch>;
export type SearchedCreator = ReturnType<typeof toCreatorFromSearch>;
export type SearchedVideo = ReturnType<typeof toVideoFromSearch>;
