import { TesterSimple, UserContent, UserContentSimple } from './contentViews';
import { CommoditySimple, CommodityVerticalSimple, ProductColor, ProductVerticalColor } from './productViews';
import { registerItemView, renderItemView } from './registry';

/** Draws an item with all views known. A link may open a page view before Home was ever loaded. */
export const renderItem: typeof renderItemView = (item, key) => {
  registerItemView({
    USER_CONTENT: UserContent,
    USER_CONTENT_SIMPLE: UserContentSimple,
    PRODUCT_COLOR: ProductColor,
    PRODUCT_VERTICAL_COLOR: ProductVerticalColor,
    COMMODITY_SIMPLE: CommoditySimple,
    COMMODITY_VERTICAL_SIMPLE: CommodityVerticalSimple,
    TESTER_SIMPLE: TesterSimple,
  });
  return renderItemView(item, key);
};
