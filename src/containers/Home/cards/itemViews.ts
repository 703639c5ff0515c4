import type { CardViewItem } from '@/api/v4/cards';
import { TesterSimple, UserContent, UserContentSimple } from './contentViews';
import { CommoditySimple, CommodityVerticalSimple, ProductColor, ProductVerticalColor } from './productViews';
import { itemViewRegistry, registerItemView, renderItemView } from './registry';

/** A link may open a page view before Home was ever loaded, so whoever needs the views sees to them. */
const registerAll = () =>
  registerItemView({
    USER_CONTENT: UserContent,
    USER_CONTENT_SIMPLE: UserContentSimple,
    PRODUCT_COLOR: ProductColor,
    PRODUCT_VERTICAL_COLOR: ProductVerticalColor,
    COMMODITY_SIMPLE: CommoditySimple,
    COMMODITY_VERTICAL_SIMPLE: CommodityVerticalSimple,
    TESTER_SIMPLE: TesterSimple,
  });

export const renderItem: typeof renderItemView = (item, key) => {
  registerAll();
  return renderItemView(item, key);
};

/** One that a server left empty costs only itself. */
export function isKnownItem(item: CardViewItem | null) {
  registerAll();
  return itemViewRegistry.has(item?.type ?? '');
}
