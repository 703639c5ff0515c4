/*
 * Runs the state of a product's page. Four readings go on side by side: the product, its linked
 * cosmetics, its coupons and its matching discount. Once the last three have settled, or patience
 * with the linked one has run out, the page opens and the readings are joined into one
 * ProductPage. Effects then report each viewing, or leave the screen when the product can't be
 * read.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { requestShopSuggest } from '@/api/partners/recommendations';
import { productKey } from '@/entities/product/keys';
import { postRecentProduct } from '@/entities/product/lists';
import type { MatchingEventContext } from '@/entities/product/matchingDiscount';
import { getProductDetailMatchingEventContext } from '@/entities/product/matchingEvents';
import { showShortToast } from '@/shared/toasts';
import { useAfter } from '@/store/hooks/timing';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useIsShown } from '@/store/hooks/useIsShown';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { joinProduct, loadCoupons, readLinked, readProduct, type ProductDetailData } from './detail';
import { logShow } from './logs';

type Coupons = NonNullable<Awaited<ReturnType<typeof loadCoupons>>>;

export interface ProductPage {
  productId: number;
  product: ProductDetailData;
  coupons: Coupons;
  matchingContext: MatchingEventContext;
}

/**
 * Takes the place of coupons that couldn't be read, so that a ProductPage has both lists in any
 * case.
 */
const noCoupons: Coupons = { cart: [], product: [] };
/** How long a page waits for its reviews, in milliseconds. */
const PATIENCE = 3000;

const noMatching: MatchingEventContext = { isMatchingItem: false };

/** Reads the product anew each time that its page comes to the front, and leaves when there is nothing to show. */
export function useProductPage(productId: number) {
  const screen = useScreen();
  const isShown = useIsShown();
  const product = useFreshRead(() => readProduct(productId), true, productKey(productId, 'page'));
  const linked = useFreshRead(() => readLinked(productId), true, productKey(productId, 'linked'));
  // Lateness lifts the wait for the linked reading only. Coupons and matching must still have
  // answered or failed, since they decide the prices.
  const [isLate, setLate] = useState(false);
  useAfter(PATIENCE, () => setLate(true));
  const coupons = useFreshRead(() => loadCoupons(productId), true, productKey(productId, 'coupons'));
  const matching = useFreshRead(
    // Asked twice: without its discount the page would name a higher price.
    async () =>
      (await getProductDetailMatchingEventContext(productId)) ??
      getProductDetailMatchingEventContext(productId),
    true,
    productKey(productId, 'matching'),
  );

  // The page opens with all its prices. What can't be read is missing from it until a later reading brings it.
  const areReady =
    [coupons, matching].every(({ data, hasFailed }) => data || hasFailed) &&
    (isLate || !!linked.data || linked.hasFailed);
  // This goes from false to true and never back, so a later reload can't close a page that is
  // already open.
  const [isOpen, setOpen] = useState(areReady);
  // Setting state while rendering makes React render again at once, without first showing the
  // closed page. The check on isOpen keeps this from looping.
  if (areReady && !isOpen) setOpen(true);
  // The page keeps its identity until one of the readings changes. It also needs the product
  // itself, which areReady doesn't check.
  const page = useMemo(
    (): ProductPage | undefined =>
      product.data && isOpen
        ? {
            productId,
            product: joinProduct(product.data, linked.data),
            coupons: coupons.data ?? noCoupons,
            matchingContext: matching.data ?? noMatching,
          }
        : undefined,
    [productId, isOpen, product.data, linked.data, coupons.data, matching.data],
  );

  const isSeen = isShown && !!page;
  // An effect event sees the latest page without being a dependency. A reload that changes the
  // page therefore isn't reported as another viewing, but coming back to the front is, because
  // isSeen turns true again.
  const tellSeen = useEffectEvent(() => {
    if (page) logShow(page);
    void requestShopSuggest('view', [String(productId)]);
    void postRecentProduct(productId);
  });
  useEffect(() => {
    if (isSeen) tellSeen();
  }, [isSeen]);

  // A failed reload keeps the page as long as an earlier product is still there. A hidden screen
  // waits until it is shown, so that it doesn't send the person back from another one.
  const isMissing = product.hasFailed && !product.data && isShown;
  useEffect(() => {
    if (!isMissing) return;
    showShortToast(t('error/badRequestTitle'));
    screen.goBack();
  }, [isMissing, screen]);

  return {
    page,
    haveReviewsFailed: linked.hasFailed,
    // Reads again the product and its linked data; coupons have their own refresh below.
    onChangeContent() {
      product.reload();
      linked.reload();
    },
    refreshCoupon: coupons.reload,
  };
}
