import { getProducts, type DealSection } from '@/entities/deal/service';
import { toShopImage } from '@/entities/product/formats';
import type { PushLink } from '@/shared/links';
import { getDotFormattedDate } from '@/store/dates';
import { safeJsonParse } from '@/store/utils/parse';

type SectionRow = Pick<DealSection, 'section' | 'image' | 'title' | 'begin' | 'end' | 'content'>;

export const toShopEventItem = (row: SectionRow) => ({
  id: row.section,
  thumbnail: { uri: row.image ?? '' },
  name: row.title,
  beginDate: row.begin,
  endDate: row.end,
  link: safeJsonParse<{ link?: PushLink } | undefined>(row.content)?.link,
});

/** A deal that has ended. */
export type ShopEventItem = ReturnType<typeof toShopEventItem>;

/** The end names its year only when that is another one. */
export function dateRange(beginDate: string, endDate: string) {
  const [begin, end] = [getDotFormattedDate(beginDate), getDotFormattedDate(endDate)];
  return `${begin}-${begin.slice(0, 2) === end.slice(0, 2) ? end.slice(3) : end}`;
}

/** Rejects when the page can't be had, so that it can be asked for again. */
export async function getProductsInSection(section: number, page: number, size: number) {
  const { products, isSuccess } = await getProducts(section, page, size, true);
  if (!isSuccess) throw new Error('No products');
  return products.map(({ productNo, productName, stockCnt, imageUrls }) => ({
    id: productNo,
    name: productName,
    soldOut: stockCnt === 0,
    thumbnail: toShopImage(imageUrls),
  }));
}

export type SectionProduct = Awaited<ReturnType<typeof getProductsInSection>>[number];
