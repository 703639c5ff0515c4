/*
 * Loads what a brand's page shows: the brand's own row, its cosmetics page by page, and the counts
 * from which its category tabs are made. The async functions throw on a refused answer, so that
 * the hooks around them can report a failure and offer a retry. A brand that doesn't exist is no
 * failure and ends as an empty value instead. The two tab hooks share one loader and differ only
 * in the function that turns counts into tabs.
 */
import { logError } from '@/api/logging/errors';
import { brandDetail, brandIdByName, countBrandGoods, getBrandGoods, isDone } from '@/api/rest';
import { getBrandLogo } from '@/entities/cosmetic/goods';
import { getFromPropertyForLog } from '@/entities/cosmetic/matchingScore';
import { SEARCH_PAGE_SIZE } from '@/entities/cosmetic/useSearcher';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useLoad } from '@/store/hooks/useLoad';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { getCurrentRouteName } from '@/store/navigation';
import { getUserId } from '@/store/session';
import { readPage } from '../model/shareSearch';
import { brandShowLog, type BrandDetailRow } from './logs';
import {
  getConvertBrandProducts,
  type CosmeticCategoryTab,
  getConvertedCosmeticCategoryTab,
  getConvertedSkinMatchingPossibleCategoryTab,
} from './model';

/** Null for a brand that the server doesn't know. */
async function loadBrand(brandNo: number): Promise<BrandDetailRow | null> {
  // A number of 0 or NaN sends no request and takes the same way as a brand that the server
  // doesn't know.
  const { result, brandDetail: rows } = brandNo
    ? await brandDetail(brandNo, getUserId())
    : { result: false, brandDetail: [] };
  // This must come before the look at the first row: missing rows count as a failed load, while an
  // empty list means an unknown brand and gives null.
  if (!rows) throw new Error('The brand was refused');
  if (!result || !rows[0]) {
    logError('Brand_show_main_Error', { brand_id: brandNo });
    return null;
  }
  // The number that was asked for is spread in last, so it wins over a field of that name in the
  // row.
  const brand = { ...rows[0], brandNo, BRAND_IMG: getBrandLogo(rows[0].BRAND_IMG, brandNo) };
  // Logged as part of the load and not while rendering, so a brand that isn't found logs only the
  // error above.
  brandShowLog(brand, getFromPropertyForLog(getCurrentRouteName().prevRouteName) ?? '');
  return brand;
}

export const useBrand = (brandNo: number) => useLoad(() => loadBrand(brandNo), String(brandNo));

/** Nothing is asked while the name is empty. */
export const useBrandProducts = (
  brandName: string,
  sort: string,
  { categoryId, categoryName, subCategories }: CosmeticCategoryTab,
) =>
  usePaginationQueryTemp(
    (page) =>
      readPage(
        getBrandGoods(page, SEARCH_PAGE_SIZE, getUserId(), brandName, subCategories, sort),
        getConvertBrandProducts,
      ),
    {
      refresh: brandName !== '',
      refreshDependencies: [brandName, sort, categoryId, categoryName],
    },
  );

async function fetchBrandCosmeticsCategoryTab(brandName: string) {
  const answer = await countBrandGoods(getUserId(), brandName);
  // An answer that is done but carries no counts passes as an empty record, which leaves the brand
  // with the first tab alone.
  if (!isDone(answer)) throw new Error('The counts were refused');
  return answer.response ?? {};
}

/** The categories in which a brand has cosmetics, behind the tab for all of them. None until they are counted. */
function useCountedTabs(
  brandName: string,
  initCosmeticTab: CosmeticCategoryTab,
  toTabs: typeof getConvertedCosmeticCategoryTab,
) {
  const rows = useCodeRows(contentCode.cosmeticCategoryInfo);
  const {
    data: counts,
    hasFailed,
    retry,
  } = useLoad(() => fetchBrandCosmeticsCategoryTab(brandName), brandName);
  // Undefined until the counts are there, so callers can tell that from a brand without
  // categories. The tabs are worked out anew at each render, from the counts and the code rows as
  // they then are.
  return { cosmeticCategoryTab: counts && [initCosmeticTab, ...toTabs(counts, rows)], hasFailed, retry };
}

export const useBrandTab = (brandName: string, initCosmeticTab: CosmeticCategoryTab) =>
  useCountedTabs(brandName, initCosmeticTab, getConvertedCosmeticCategoryTab);

export const useBrandSkinMatchingPossilbeTab = (brandName: string, initCosmeticTab: CosmeticCategoryTab) =>
  useCountedTabs(brandName, initCosmeticTab, getConvertedSkinMatchingPossibleCategoryTab);

/**
 * Needs two requests in a row, since the details can be asked for only by number. Both an unknown
 * name and a number without a row give undefined.
 */
async function findLogo(brandName: string) {
  const { brandId } = await brandIdByName(brandName);
  if (!brandId) return undefined;
  const row = (await brandDetail(brandId, getUserId())).brandDetail?.[0];
  return row && getBrandLogo(row.BRAND_IMG, brandId);
}

/** The logo of a brand that was named without one. */
export const useBrandByName = (brandName: string, brandImage: string | null | undefined) =>
  useLoad(() => findLogo(brandName), !brandImage && brandName).data;
