import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shopReviewStatus } from '@/api/graphql/shop';
import { openProduct } from '@/entities/product/openProduct';
import { onCheckCompletedUserProfile } from '@/entities/review/reviewEntry';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import type { Purchase } from '../routes';

export type OrderedGoods = NonNullable<Awaited<ReturnType<typeof shopReviewStatus>>>['goods'][number];

/** So long ago that a review earns nothing. */
const TEST_CONFIRMATION = '2022-03-20 16:19:43';

export function useOrderProductReview({ orderNo, productNo, optionNo, buyConfirm }: Purchase['orderInfo']) {
  const screen = useNavigation();
  const { key } = useRoute();
  const fetchProductsInfo = () => shopReviewStatus(orderNo, productNo, optionNo);
  const { data: status, hasFailed } = useFreshRead(fetchProductsInfo);
  const [selectedProduct, setSelected] = useState<OrderedGoods>();

  useEffect(() => {
    if (!hasFailed || !screen.isFocused()) return;
    alertWithOK(t('alert/invalid/orderInfo'));
    screen.goBack();
  }, [hasFailed, screen]);

  /** The writer leaves its closing to whoever takes over from it. */
  function onFinishReviewGoToOrderDetail() {
    const routes = screen.getState()?.routes ?? [];
    const place = routes.findIndex((route) => route.key === key);
    if (place < 0) return;
    if (place < routes.length - 1)
      screen.dispatch({ ...StackActions.pop(routes.length - 1 - place), source: routes.at(-1)?.key });
    navigation.replace('OrderShippingDetail', { orderNo });
  }

  function write(confirmedAt: string | undefined) {
    if (!selectedProduct) return;
    navigation.push('MediaReview', {
      shopId: selectedProduct.shopId,
      goodsNo: selectedProduct.goodsNo,
      option: 0,
      shopReviewInfo: { orderId: orderNo, productNo, optionNo, buyConfirm: confirmedAt },
      replacePage: onFinishReviewGoToOrderDetail,
    });
  }

  const wait = debounceDefaultTime();
  return {
    products: status?.goods ?? [],
    completedProductIds: status?.reviews ?? [],
    reviewableStatus: status?.done !== '1',
    dataLoading: !status,
    selectedProduct,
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
