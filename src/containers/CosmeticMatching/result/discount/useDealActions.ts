import { showCartToast } from '@/entities/cart/added';
import { useOptionChoice } from '@/entities/cart/optionSheet/useOptionChoice';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { addCartEventItemToCart, getOrderSheetId } from '@/entities/product/matchingEvents';
import { openProduct } from '@/entities/product/openProduct';
import { useBusy } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { yieldFor } from '@/store/utils/wait';
import { bottomSpace, unit2x } from '@/theme';
import {
  cartButton,
  clickMatchingEventFloatingLog,
  logClickReportCosmeticsMatch,
  type ReportLogContext,
} from '../logs';

/** What can be done with the discounted product, on its card and in its sheet. */
export function useDealActions(item: MatchingEventItem, context: ReportLogContext, closeSheet?: () => void) {
  const screen = useScreen();
  const [isBusy, whileBusy] = useBusy();
  const { optionSheet, take } = useOptionChoice(item.productId);
  const logClickReport = (type: string) => logClickReportCosmeticsMatch(type, context);

  /** A sheet gets a moment to start sliding down before the screen changes. */
  async function leave(go: () => void) {
    if (closeSheet) {
      closeSheet();
      await yieldFor(200);
    }
    if (await screen.isBack()) go();
  }

  function onClickCart() {
    screen.whenBack(() => showCartToast(unit2x(10) + bottomSpace));
    cartButton(context.cosmetic, item);
    logClickReport('product_cart');
  }

  async function addToCart() {
    const lines = await take(closeSheet);
    if (!lines || !(await addCartEventItemToCart(lines))) return;
    closeSheet?.();
    onClickCart();
  }
  async function purchase() {
    const lines = await take(closeSheet);
    const orderSheetNo = lines && (await getOrderSheetId(lines));
    if (!orderSheetNo) return;
    await leave(() => {
      logClickReport('product_order');
      navigation.navigate('OrderSheet', { orderSheetNo, applyMaxDiscount: true });
    });
  }

  return {
    isBusy,
    /** In which people choose where the product comes in several options. */
    optionSheet: {
      ...optionSheet,
      showToast: false,
      onClickCart,
      onBuy: () => logClickReport('product_order'),
    },
    onPressAddCart: useDebouncedPress(() => whileBusy(addToCart)),
    onPressPurchase: useDebouncedPress(() => whileBusy(purchase)),
    onPressMyCoupon: useDebouncedPress(
      () =>
        void leave(() => {
          clickMatchingEventFloatingLog(context);
          navigation.push('MyCoupon');
        }),
    ),
    onPressImg: useDebouncedPress(() => {
      if (!closeSheet) logClickReport('product_detail');
      void leave(() => openProduct(item));
    }),
  };
}

export type DealActions = ReturnType<typeof useDealActions>;
