import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { requestShopSuggest } from '@/api/partners/recommendations';
import { detailProduct, loadCoupons, type ProductDetailData } from '@/entities/product/detail';
import { postRecentProduct } from '@/entities/product/lists';
import type { MatchingEventContext } from '@/entities/product/matchingDiscount';
import { getProductDetailMatchingEventContext } from '@/entities/product/matchingEvents';
import { showShortToast } from '@/shared/toasts';
import { t } from '@/store/texts';
import { logShow } from './logs';

export interface ProductPage {
  productId: number;
  product: ProductDetailData;
  coupons: Awaited<ReturnType<typeof loadCoupons>>;
  matchingContext: MatchingEventContext;
}

/** Reads the product anew each time that its page comes to the front, and leaves when it can't be had. */
export function useProductPage(productId: number) {
  const navigation = useNavigation();
  const [page, setPage] = useState<ProductPage>();
  const change = (part: Partial<ProductPage>) => setPage((old) => old && { ...old, ...part });

  const loadProduct = useCallback(async () => {
    const result = await detailProduct(productId);
    if (!result.success && navigation.isFocused()) {
      showShortToast(t('error/badRequestTitle'));
      navigation.goBack();
    }
    return result.response;
  }, [navigation, productId]);

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      async function initialize() {
        const product = await loadProduct();
        if (!product) return;
        const coupons = await loadCoupons(productId);
        const loaded = {
          productId,
          product,
          coupons,
          matchingContext: await getProductDetailMatchingEventContext(productId),
        };
        if (!isCurrent) return;
        setPage(loaded);
        logShow(loaded);
        void requestShopSuggest('view', [String(productId)]);
        void postRecentProduct(productId);
      }
      void initialize();
      return () => {
        isCurrent = false;
      };
    }, [loadProduct, productId]),
  );

  async function handleChangeContent() {
    const product = await loadProduct();
    if (product) change({ product });
  }
  const refreshCoupons = async () => change({ coupons: await loadCoupons(productId) });

  return { page, onChangeContent: handleChangeContent, refreshCoupon: refreshCoupons };
}
