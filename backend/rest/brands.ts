/*
 * Answers searches about a brand: its id, its details, its goods and how many goods each category
 * has. Goods are found through the brand's id in world.cosmetics, also where the app sends only a
 * name. foundBrandRow is the common base: detailRow renames its fields, so a change there reaches
 * the detail answer as well.
 */
import { Hono } from 'hono';
import { search, type BrandRow, type FoundBrandRow } from '../../src/api/endpoints/search';
import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { answer } from '../answer';
import { world } from '../world';
import type { Brand } from '../world/brands';
import { countLikes, isLiked } from '../world/derive';
import type { Person } from '../world/people';
import { categoryNameOf } from '../world/search';
import { goodsRow, narrowed, sharePage } from './goodsRows';

export const brandRoutes = new Hono();

const brandNamed = (name: string | undefined) => world.brands.find((brand) => brand.name === name);
/**
 * Takes the undefined of an unknown brand and gives an empty list, so the handlers below need no
 * check of their own.
 */
const cosmeticsOf = (brand: Brand | undefined) => (brand ? world.cosmetics.where('brandId', brand.id) : []);

export function foundBrandRow(brand: Brand, person: Person | undefined): FoundBrandRow {
  // The same key serves the count and the caller's own like, so both speak of the same thing.
  const liked = { kind: 'D', id1: brand.id, id2: 0, extra: 0 };
  return {
    C00: brand.id,
    C01: brand.name,
    C02: brand.englishName,
    C03: cosmeticsOf(brand).length,
    // Every fourth brand was entered without the address of its logo.
    C04: brand.id % 4 === 0 ? '' : contentAddress(folders.brand, `${brand.id}.png`),
    C05: countLikes(liked),
    C06: Number(isLiked(person?.id, liked)),
  };
}

/**
 * SHOP_BRAND_NO is the brand's id only while at least one of its products is ONSALE, and 0
 * otherwise. That is a different table from the cosmetics counted in BRAND_CNT, so a brand can
 * have goods and still get 0.
 */
function detailRow(brand: Brand, person: Person | undefined): BrandRow {
  const row = foundBrandRow(brand, person);
  return {
    BRAND_NM: row.C01,
    BRAND_ENG_NM: row.C02,
    BRAND_CNT: row.C03,
    BRAND_IMG: row.C04,
    LIKE_CNT: row.C05,
    ME_LIKE_CNT: Number(row.C06),
    SHOP_BRAND_NO: world.products.where('brandId', brand.id).some(({ status }) => status === 'ONSALE')
      ? brand.id
      : 0,
  };
}

answer(brandRoutes, search.brandIdByName, ({ name }) => ({ brandId: brandNamed(name)?.id }));

answer(brandRoutes, search.brandDetail, ({ brandId }, person) => {
  const brand = world.brands.get(Number(brandId));
  // A missing brand gives result false and an empty list, never a row of blanks.
  return { result: !!brand, brandDetail: brand ? [detailRow(brand, person)] : [] };
});

// Keyed by category name, so two categories of the same name would be added up. Two lipsticks and
// a blusher give one key with 2 and one with 1; an unknown brand gives an empty object.
answer(brandRoutes, search.countBrandGoods, ({ brand }) => {
  const counts: Record<string, number> = {};
  for (const name of cosmeticsOf(brandNamed(brand)).map(categoryNameOf))
    counts[name] = (counts[name] ?? 0) + 1;
  return { result: true, response: counts };
});

// Narrowing comes before the page is cut, otherwise pages would lose rows to the filter. Rows are
// built last, only for what the page holds.
answer(brandRoutes, search.getBrandGoods, (sent, person) => ({
  result: true,
  response: sharePage(narrowed(cosmeticsOf(brandNamed(sent.brand)), sent), sent).map((one) =>
    goodsRow(one, person),
  ),
}));
