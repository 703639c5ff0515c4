import { getProductSection } from '@/api/shop';
import { toShopImage } from '@/entities/product/formats';
import { toProductsOnSale } from '@/entities/product/product';

/** One page of a section's products that are on sale. */
export async function getProductSectionDetail(sectionNo: number, page = { pageNumber: 1, pageSize: 7 }) {
  const result = await getProductSection(sectionNo, {
    ...page,
    by: 'ADMIN_SETTING',
    direction: 'DESC',
    soldout: true,
    saleStatus: 'ONSALE',
    hasTotalCount: false,
    hasOptionValues: false,
  });
  if (!result.isOk() || !result.value().products)
    return { success: false, productSection: null, isLastPage: true };
  const section = result.value();
  return {
    success: true,
    productSection: {
      sectionImageUrl: toShopImage(section.imageUrl)?.uri ?? null,
      sectionTitle: section.label,
      sectionNo: section.sectionNo,
      sectionProducts: toProductsOnSale(section.products),
    },
    /** Counted as the shop sends them: those that aren't on sale fill a page, too. */
    isLastPage: section.products.length < page.pageSize,
  };
}
