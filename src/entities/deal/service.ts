import { graphqlApi } from '@/api/graphql';
import { getProductSection } from '@/api/shop';

export const by = {
  saleYmd: 'SALE_YMD',
  adminSetting: 'ADMIN_SETTING',
  popular: 'POPULAR',
  recommendation: 'RECOMMENDATION',
  discountedPrice: 'DISCOUNTED_PRICE',
  review: 'REVIEW',
} as const;
export const direction = { desc: 'DESC', asc: 'ASC' } as const;
export const saleStatus = {
  readyOnSale: 'READY_ONSALE',
  onSale: 'ONSALE',
  reservationAndOnSale: 'RESERVATION_AND_ONSALE',
} as const;

/** One deal; its products are those of the shop's section with the same number. */
export type DealSection = NonNullable<Awaited<ReturnType<typeof graphqlApi.shopHome>>>['current'][number];

/** One page of a deal's products, the sold-out ones among them. */
export async function getProducts(
  sectionNo: number | null | undefined,
  pageNumber: number,
  pageSize: number,
  allSaleStatuses = false,
) {
  if (typeof sectionNo !== 'number') return { products: [], productTotalCount: 0, isSuccess: true };
  const result = await getProductSection(sectionNo, {
    by: by.adminSetting,
    direction: direction.asc,
    soldout: true,
    saleStatus: allSaleStatuses ? '' : saleStatus.onSale,
    pageNumber,
    pageSize,
    hasTotalCount: true,
    hasOptionValues: false,
  });
  const { products = [], productTotalCount = 0 } = result.isOk() ? result.value() : {};
  return { products, productTotalCount, isSuccess: result.isOk() };
}

export type DealSectionInfo = Awaited<ReturnType<typeof getSectionInfo>>;

/** The running deal with one page of its products, and the deals before and after it. */
export async function getSectionInfo(pageNumber: number, pageSize: number) {
  const home = await graphqlApi.shopHome();
  const sectionNo = home?.section ?? null;
  const currentSection = home?.current?.find(({ section }) => section === sectionNo);
  const { products, productTotalCount, isSuccess } = await getProducts(sectionNo, pageNumber, pageSize);
  return {
    productsInSection: products,
    currentSection,
    nextDeal: home?.next ?? [],
    pastDeal: home?.past ?? [],
    sectionEndTime: currentSection?.end ?? '',
    sectionNo,
    productTotalCount,
    isOk: Boolean(home) && isSuccess,
  };
}
