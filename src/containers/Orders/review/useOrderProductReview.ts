/*
 * Loads what can be reviewed for one ordered option, keeps the chosen product and turns presses
 * into navigation. The answer of shopReviewStatus comes through useLoad into the returned lists,
 * and write reads the choice when the review is opened. A failed load ends in an alert and a step
 * back.
 */
import { useEffect, useState } from 'react';
import { needed } from '@/api/graphql';
import { shopReviewStatus } from '@/api/graphql/shop';
import { openProduct } from '@/entities/product/openProduct';
import { onCheckCompletedUserProfile } from '@/entities/review/reviewEntry';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import type { Purchase } from '../routes';

/**
 * One entry of the answer's goods, derived from the request's own return type so that the two
 * can't drift apart.
 */
export type OrderedGoods = NonNullable<Awaited<ReturnType<typeof shopReviewStatus>>>['goods'][number];

/** So long ago that a review earns nothing. */
const TEST_CONFIRMATION = '2022-03-20 16:19:43';

export function useOrderProductReview({ orderNo, productNo, optionNo, buyConfirm }: Purchase['orderInfo']) {
  const screen = useScreen();
  const fetchProductsInfo = () => needed(shopReviewStatus(orderNo, productNo, optionNo));
  const { data: status, hasFailed } = useLoad(fetchProductsInfo);
  const [selectedProduct, setSelected] = useState<OrderedGoods>();

  // Alert and step back share one callback, so both wait for whenBack.
  useEffect(() => {
    if (!hasFailed) return;
    screen.whenBack(() => {
      alertWithOK(t('alert/invalid/orderInfo'));
      screen.goBack();
    });
  }, [hasFailed, screen]);

  // The callers differ only in the confirmation date they pass on.
  function write(confirmedAt: string | undefined) {
    if (!selectedProduct) return;
    navigation.push('MediaReview', {
      shopId: selectedProduct.shopId,
      goodsNo: selectedProduct.goodsNo,
      option: 0,
      shopReviewInfo: { orderId: orderNo, productNo, optionNo, buyConfirm: confirmedAt },
      // Uses this hook's own screen object, although the review is what receives the function.
      replacePage: () => screen.replace('OrderShippingDetail', { orderNo }),
    });
  }

  const wait = debounceDefaultTime();
  // Without a status the lists are empty and reviewableStatus is true, since undefined differs
  // from '1'; dataLoading tells this state apart, and it stays true after a failed load.
  return {
    products: status?.goods ?? [],
    completedProductIds: status?.reviews ?? [],
    reviewableStatus: status?.done !== '1',
    dataLoading: !status,
    selectedProduct,
    // Compares by reference: A then A clears the choice, A then B leaves B.
    handleClickProduct: (goods: OrderedGoods) => setSelected(goods === selectedProduct ? undefined : goods),
    handleClickGoToReview: useDebouncedPress(
      () =>
        onCheckCompletedUserProfile() ? write(buyConfirm ?? undefined) : navigation.push('BeautyProfile'),
      wait,
    ),
    handleClickTestReview: useDebouncedPress(() => write(TEST_CONFIRMATION), wait),
    handleClickProductThumbnail: useDebouncedPress(() => openProduct({ productId: productNo }), wait),
  };
}
