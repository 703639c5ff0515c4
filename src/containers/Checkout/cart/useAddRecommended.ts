/*
 * Puts a suggested product into the cart and logs it. `take` yields the items or nothing; the
 * caller is told only after `addCart` has succeeded, and the logging follows.
 */
import { shopProductDetail } from '@/api/graphql/shop';
import { logEvent } from '@/api/logging/analytics';
import type { ProductCard } from '@/api/shop';
import { logFacebookAddedToCart } from '@/entities/cart/added';
import { useOptionChoice } from '@/entities/cart/optionSheet/useOptionChoice';
import { addCart } from '@/entities/cart/service';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { getCurrentRouteName } from '@/store/navigation';

async function logAdded({ baseInfo }: ProductCard) {
  // Read before the await, since the person may be on another screen once the detail arrives.
  const place = getCurrentRouteName().currentRouteName;
  logFacebookAddedToCart(baseInfo.productNo);
  // Without a detail or goods the event still goes out, with null in the goods fields.
  const cosmetic = (await shopProductDetail(baseInfo.productNo))?.goods[0];
  logEvent('add_cart', {
    type: 'recommend_brand',
    product_id: baseInfo.productNo,
    product_name: baseInfo.productName,
    goods_id: cosmetic?.id ?? null,
    goods_name: cosmetic?.goodsNm ?? null,
    goods_category_sub: baseInfo.displayCategoryNos,
    brand_name: baseInfo.brandNameKo,
    place,
  });
}

/** A product with one option goes into the cart at once; for another the option sheet opens. */
export function useAddRecommended(recommend: ProductCard, onAdded: () => void) {
  const { optionSheet, take } = useOptionChoice(recommend.baseInfo.productNo);
  const [isCovered, add] = useBusyCallback(async () => {
    const items = await take();
    if (!items || !(await addCart(items))) return;
    onAdded();
    // Not awaited, so the cover doesn't stay up for the lookup.
    void logAdded(recommend);
  });
  return { optionSheet, isCovered, add };
}
