import { chunk } from '@/store/utils/lists';
import {
  CATEGORY_RANK_TYPE,
  HOME_RANK_TYPE,
  PERSONAL_COLOR_RANK_TYPE,
  SHOPPING_TAB_RANK_TYPE,
} from '../constants';
import type { HomeRankSection, RankItem, ShoppingItem } from './converters';
import type { RankListItem } from './requests';

/** What the list draws, line by line. */
export type RankListRow =
  | { kind: 'cosmetic'; item: RankItem }
  | { kind: 'products'; items: ShoppingItem[] }
  | { kind: 'section'; item: HomeRankSection }
  | { kind: 'personalColor' }
  | { kind: 'ads' };

export const PRODUCTS_PER_ROW = 2;

const invitation: RankListRow = { kind: 'personalColor' };

/** People without a personal colour are invited to find it where its ranking would stand, or at the end. */
function pickRows(sections: readonly HomeRankSection[], hasPersonalColor: boolean) {
  const rows = sections.flatMap((section): RankListRow[] => {
    const { mainCategoryId, index } = section;
    if (mainCategoryId === PERSONAL_COLOR_RANK_TYPE && !hasPersonalColor) return [invitation];
    const hasAds = mainCategoryId === CATEGORY_RANK_TYPE && index === 0;
    return [{ kind: 'section', item: section }, ...(hasAds ? [{ kind: 'ads' } as const] : [])];
  });
  return hasPersonalColor || rows.includes(invitation) ? rows : [...rows, invitation];
}

const inPairs = (products: readonly ShoppingItem[]) =>
  chunk(products, PRODUCTS_PER_ROW).map((items): RankListRow => ({ kind: 'products', items }));

/** The lines of the selected ranking. Nothing is left to see of an earlier one that looks different. */
export function toRows(
  list: readonly RankListItem[],
  rankType: string,
  hasPersonalColor: boolean,
): RankListRow[] {
  switch (rankType) {
    case HOME_RANK_TYPE: {
      const sections = list.flatMap((line) => (line.kind === 'section' ? line.item : []));
      return sections.length > 0 ? pickRows(sections, hasPersonalColor) : [];
    }
    case SHOPPING_TAB_RANK_TYPE:
      return inPairs(list.flatMap((line) => (line.kind === 'product' ? line.item : [])));
    default:
      return list.filter((line) => line.kind === 'cosmetic');
  }
}
