import { useEffect } from 'react';
import { requestShopSuggest } from '@/api/partners/recommendations';
import { useIsShown } from '@/components/screens/shown';
import { productKey } from '@/entities/product/keys';
import { postRecentProduct } from '@/entities/product/lists';
import type { MatchingEventContext } from '@/entities/product/matchingDiscount';
import { getProductDetailMatchingEventContext } from '@/entities/product/matchingEvents';
import { showShortToast } from '@/shared/toasts';
import { dated } from '@/store/hooks/readings';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useScreen } from '@/store/navigation/screen';
import { queryClient } from '@/store/queryCache';
import { t } from '@/store/texts';
import { detailProduct, loadCoupons, type ProductDetailData } from './detail';
import { logShow } from './logs';

export interface ProductPage {
  productId: number;
  product: ProductDetailData;
  coupons: NonNullable<Awaited<ReturnType<typeof loadCoupons>>>;
  matchingContext: MatchingEventContext;
}

/** Reads the product anew each time that its page comes to the front, and leaves when there is nothing to show. */
export function useProductPage(productId: number) {
  const screen = useScreen();
  const isShown = useIsShown();
  const key = productKey(productId);
  const known = () => queryClient.getQueryData<ProductPage>(key);
  // Whoever leaves and comes again at once joins the reading of the page that is gone.
  const isSeen = () => queryClient.getQueryCache().find({ queryKey: key })?.isActive();
  // A list that could not be read takes no coupon away.
  const readCoupons = async () =>
    (await loadCoupons(productId)) ?? known()?.coupons ?? { cart: [], product: [] };
  async function readMatching() {
    const context = await getProductDetailMatchingEventContext(productId);
    if (context.isHeldKnown !== false) return context;
    // Without its discount the page would name a higher price.
    return known()?.matchingContext ?? getProductDetailMatchingEventContext(productId);
  }

  async function initialize(): Promise<ProductPage | undefined> {
    // One after the other they would take half a minute on a slow line.
    const [{ response: product }, coupons, matchingContext] = await Promise.all([
      detailProduct(productId),
      readCoupons(),
      readMatching(),
    ]);
    if (!product) return undefined;
    const loaded = { productId, product, coupons, matchingContext };
    if (isSeen()) {
      logShow(loaded);
      void requestShopSuggest('view', [String(productId)]);
      void postRecentProduct(productId);
    }
    return loaded;
  }
  const { data: page, hasFailed } = useFreshRead(initialize, isShown, key);

  const isMissing = hasFailed && !page && isShown;
  useEffect(() => {
    if (!isMissing) return;
    showShortToast(t('error/badRequestTitle'));
    screen.goBack();
  }, [isMissing, screen]);

  const change = (part: Partial<ProductPage>) =>
    queryClient.setQueryData<ProductPage>(key, (old) => old && { ...old, ...part });
  async function handleChangeContent() {
    const { response: product } = await dated(() => detailProduct(productId));
    if (product) change({ product });
    else if (screen.isShown()) showShortToast(t('error/badRequestTitle'));
  }
  const refreshCoupons = async () => change({ coupons: await readCoupons() });

  return { page, onChangeContent: handleChangeContent, refreshCoupon: refreshCoupons };
}
