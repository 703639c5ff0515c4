import { useEffect, useEffectEvent } from 'react';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { createRecordState } from '@/store/hooks/recordState';
import { getCategories, getRandomProducts, type RandomPage } from './randomProducts';

const SHOWN = 6;

interface Sale {
  categories?: CommerceCategoryNode[];
  index: number;
  /** The last draw of each category. A late one fills its own place and no other. */
  pages: Record<number, RandomPage | undefined>;
}

// Kept with the block: the list gives its row to other blocks while it is out of sight.
const sales = createRecordState<object, Sale>(() => ({ index: 0, pages: {} }));

const change = (block: object, part: Partial<Sale>) => sales.set(block, { ...sales.get(block), ...part });

export function useSaleCategories(block: object) {
  const { categories = [], index } = sales.use(block);
  useEffect(() => {
    if (!sales.get(block).categories)
      void getCategories().then((found) => change(block, { categories: found }));
  }, [block]);
  return { categories, index, select: (chosen: number) => change(block, { index: chosen }) };
}

export function useProducts(block: object, category: CommerceCategoryNode) {
  const { categoryId } = category;
  const page = sales.use(block).pages[categoryId];

  async function refreshCache() {
    const drawn = await getRandomProducts(category, SHOWN, page?.index);
    change(block, { pages: { ...sales.get(block).pages, [categoryId]: drawn } });
  }
  const drawFirst = useEffectEvent(() => void refreshCache());
  useEffect(() => {
    if (!sales.get(block).pages[categoryId]) drawFirst();
  }, [block, categoryId]);

  return { visibleProducts: page?.products, refresh: refreshCache };
}
