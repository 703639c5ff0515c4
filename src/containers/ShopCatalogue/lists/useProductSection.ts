/*
 * Loads a section page by page and keeps its picture and title beside the products, since both
 * arrive in the same answer.
 */
import { useState } from 'react';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getProductSectionDetail } from '../products/section';

const PAGE_SIZE = 30;

export function useProductSection({ sectionNo }: { sectionNo: number }) {
  const [sectionInfo, setInfo] = useState<{ sectionImageUrl: string | null; sectionTitle: string }>();
  const pages = usePaginationQuery(
    async (pageNumber) => {
      const { productSection, isLastPage } = await getProductSectionDetail(sectionNo, {
        pageNumber,
        pageSize: PAGE_SIZE,
      });
      // Thrown because a failed answer also says isLastPage, and would otherwise pass for the end
      // of the list.
      if (!productSection) throw new Error('The section could not be read.');
      setInfo(productSection);
      return { response: productSection.sectionProducts, isEnd: isLastPage };
    },
    { refresh: sectionNo !== 0 },
  );
  return { sectionInfo, pages };
}
