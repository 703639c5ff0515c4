import { useEffect, useEffectEvent } from 'react';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { showShortToast } from '@/shared/toasts';
import { createRecordState } from '@/store/hooks/recordState';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useOnShow } from '@/store/hooks/useOnShow';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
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
  useOnShow(() => {
    // What the shop refused is asked for again at the next visit.
    if (!sales.get(block).categories)
      getCategories().then(
        (found) => change(block, { categories: found }),
        () => undefined,
      );
  }, block);
  return { categories, index, select: (chosen: number) => change(block, { index: chosen }) };
}

export function useProducts(block: object, category: CommerceCategoryNode) {
  const { categoryId } = category;
  const screen = useScreen();
  const page = sales.use(block).pages[categoryId];

  // One draw after the other: each leaves out the page before it.
  const [isDrawing, refreshCache] = useBusyCallback(async () => {
    const drawn = await getRandomProducts(category, SHOWN, page?.index).catch(() => undefined);
    const { pages } = sales.get(block);
    if (!drawn) screen.whenBack(() => showShortToast(t('alert/exceptionTitle')));
    // A shelf that was left and chosen again meanwhile is drawn twice: its cards don't change under a finger.
    else if (pages[categoryId] === page) change(block, { pages: { ...pages, [categoryId]: drawn } });
  });
  const drawFirst = useEffectEvent(() => void refreshCache());
  useEffect(() => {
    if (!sales.get(block).pages[categoryId]) drawFirst();
  }, [block, categoryId]);

  return { visibleProducts: page?.products, isDrawing, refresh: () => void refreshCache() };
}
