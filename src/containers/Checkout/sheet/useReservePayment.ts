import { useNavigation } from '@react-navigation/native';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { isUnanswered } from '@/api/rest/isDone';
import { shopPreOrder } from '@/api/rest/orders';
import { updateSyncProfile } from '@/api/rest/profile';
import { checkShopAuth } from '@/api/shop';
import { getAllEventStatus } from '@/entities/product/matchingEvents';
import { useAppSelector } from '@/store/hooks/state';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { OrderSheetController } from './model/OrderSheetController';
import { productsOn } from './model/parser';
import { getOrderCouponContext, getRequestBody, validateOrderSheet } from './model/requests';
import type { CommonFactors, Orderer } from './model/types';

const logClickOrderButton = (common: CommonFactors) =>
  logEvent('click_order_button', {
    brand_name: productsOn(common).map(({ brandName }) => brandName),
    product_id: productsOn(common).map(({ productId }) => productId),
    product_name: productsOn(common).map(({ name }) => name),
    type: 'purchase_order_page',
  });

/** The payment goes on whether or not the profile takes it. */
async function updateUserName({ ordererName: userNm, ordererEmail: email }: Orderer, loaded: Orderer) {
  if (userNm === loaded.ordererName && email === loaded.ordererEmail) return;
  await dispatchStore(updateSyncProfile({ userNm, email })).catch((error: unknown) =>
    logError('updateUserName', error),
  );
}

/** Checks the sheet, fetches its review ticket and hands it to the payment page. */
export function useReservePayment(
  orderSheetNo: string,
  controller: OrderSheetController,
  loadedOrderer: Orderer,
) {
  const screen = useNavigation();
  const phoneNumber = useAppSelector((state) => state.auth.phoneNumber);
  const isQualified = useAppSelector((state) => (state.auth.skinMatch ?? null) !== null);
  const { data: matchingDiscount = [] } = useFreshRead(() => getAllEventStatus(isQualified));

  return async function reservePayment() {
    const { isBusy, ...sheet } = controller.getState();
    if (isBusy) return;
    const fault = validateOrderSheet(sheet, phoneNumber);
    if (fault) {
      alertWithOK(fault);
      return;
    }

    await controller.busy(async () => {
      const { commonFactors, priceDetermineFactors } = sheet;
      const { source } = commonFactors.reviewTicketContext;
      const context = getOrderCouponContext(matchingDiscount, priceDetermineFactors);
      // The ticket is issued to the member number, which only the whole sign-in brings.
      await checkShopAuth();
      const answer = await shopPreOrder(source, context).catch(() => undefined);
      // The person has been told of the network, and chose to go back.
      if (isUnanswered(answer)) return;
      const ticket = answer?.payload ?? 0;
      if (ticket > 0) await updateUserName(commonFactors.orderer, loadedOrderer);
      if (!screen.isFocused()) return;
      if (ticket <= 0) {
        alertWithOK(t('payment/noTicket'), t('payment/retry'));
        return;
      }

      logClickOrderButton(commonFactors);
      const body = getRequestBody(orderSheetNo, sheet);
      const extraData = { ...body.extraData, reviewTicketContext: { source, ticket } };
      navigation.push('Payment', { orderSheet: { ...body, extraData }, logContext: sheet });
    });
  };
}
