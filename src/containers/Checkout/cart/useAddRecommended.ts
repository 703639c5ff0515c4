import { shopProductDetail } from '@/api/graphql/shop';
import { logEvent } from '@/api/logging/analytics';
import { requestShopSuggest } from '@/api/partners/recommendations';
import { addCart, type BuyingItem, type ProductCard } from '@/api/shop';
import { logFacebookAddedToCart } from '@/entities/cart/added';
import { useOptionChoice } from '@/entities/cart/optionSheet/useOptionChoice';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { getCurrentRouteName } from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';

async function addAtOnce(items: BuyingItem[], { baseInfo }: ProductCard) {
  if (!(await addCart(items)).isOk()) return false;
  void requestShopSuggest(
    'cart',
    items.map(({ productNo }) => String(productNo)),
  );
  const cosmetic = (await shopProductDetail(baseInfo.productNo))?.goods[0];
  logEvent('add_cart', {
    type: 'recommend_brand',
    product_id: baseInfo.productNo,
    product_name: baseInfo.productName,
    goods_id: cosmetic?.id ?? null,
    goods_name: cosmetic?.goodsNm ?? null,
    goods_category_sub: baseInfo.displayCategoryNos,
    brand_name: baseInfo.brandNameKo,
    place: getCurrentRouteName().currentRouteName,
  });
  logFacebookAddedToCart(baseInfo.productNo);
  dispatchStore({ type: 'FETCH_CART' });
  return true;
}

/** A product with one option goes into the cart at once; for another the option sheet opens. */
export function useAddRecommended(recommend: ProductCard, onAdded: () => void) {
  const { optionSheet, take } = useOptionChoice(recommend.baseInfo.productNo);
  const [isCovered, add] = useBusyCallback(async () => {
    const items = await take();
    if (items && (await addAtOnce(items, recommend))) onAdded();
  });
  return { optionSheet, isCovered, add };
}
