/*
 * Carries out the press that pays: it settles what was typed, checks the price and the request,
 * fetches the review ticket and pushes the payment page. Coming back from there starts a renewal
 * of the sheet, kept in a ref so that a press made meanwhile waits for it. Beside this, each press
 * asks whether an earlier payment went through, and pushes nothing if it did.
 */
import { useRef, type RefObject } from 'react';
import { Keyboard } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { updateSyncProfile } from '@/api/rest/profile';
import { profileChanged } from '@/entities/person/changes';
import { getAllEventStatus } from '@/entities/product/matchingEvents';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { handOver } from '@/store/navigation/handOver';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { leavePaidSheet } from '../payment/leave';
import { useUnheardPayment } from '../payment/useUnheardPayment';
import type { OrderSheetController } from './controllers/OrderSheetController';
import { createRequestBody } from './controllers/OrderSheetSubmitHandler';
import { getOrderCouponContext, getReviewTicketContext } from './controllers/preOrder';
import { isRefused, wordsFor } from './controllers/refusal';
import type { CommonFactors, Orderer, SheetField } from './model/types';
import { productsOn } from './parsers/OrderSheetDeliveryUnitParser';
import { tellWrong } from './sections/tellWrong';
import { useVisit } from './sections/useVisit';

const logClickOrderButton = (common: CommonFactors) =>
  logEvent('click_order_button', {
    brand_name: productsOn(common).map(({ brandName }) => brandName),
    product_id: productsOn(common).map(({ productId }) => productId),
    product_name: productsOn(common).map(({ name }) => name),
    type: 'purchase_order_page',
  });

/** The payment goes on whether or not the profile takes it. */
async function updateUserName({ ordererName: userNm, ordererEmail: email }: Orderer, loaded: Orderer) {
  // Spares the request when neither name nor email differs from what came with the sheet.
  if (userNm === loaded.ordererName && email === loaded.ordererEmail) return;
  await dispatchStore(updateSyncProfile({ userNm, email })).then(
    () => profileChanged({ userNm }),
    (error: unknown) => logError('updateUserName', error),
  );
}

/** Checks the sheet, fetches its review ticket and hands it to the payment page. */
export function useReservePayment(
  orderSheetNo: string,
  controller: OrderSheetController,
  loadedOrderer: Orderer,
  question: RefObject<Promise<unknown>>,
  onMissing: (field: SheetField) => void,
) {
  const screen = useScreen();
  const phoneNumber = useAppSelector((state) => state.auth.phoneNumber);
  // A skinMatch of 0 counts as a result; only null and undefined don't.
  const isQualified = useAppSelector((state) => (state.auth.skinMatch ?? null) !== null);
  const { data: matchingDiscount = [] } = useLoad(() => getAllEventStatus(isQualified));

  const unheard = useUnheardPayment(screen);
  /** Whoever comes back has not paid, or left before they heard that they had. Whether a press may still pay. */
  async function renewSheet() {
    // Not awaited here: the controller takes the promise itself, and the catch below awaits the
    // same one, so the question is asked once.
    const paid = unheard.wasPaid();
    try {
      return await controller.renew(paid);
    } catch (error) {
      logError('renewSheet', error);
      // An error that is no refusal lets the waiting press go on. A refusal gives false, and
      // closes the sheet with its own words unless it turns out to be paid.
      if (!isRefused(error)) return true;
      if (!(await paid)) await leavePaidSheet(screen, wordsFor(error));
      return false;
    }
  }
  const renewal = useRef<Promise<boolean>>(undefined);
  const visit = useVisit(() => {
    // The ref is emptied once the renewal ends, so its answer stops only a press that was already
    // waiting for it.
    renewal.current = renewSheet().finally(() => (renewal.current = undefined));
  });

  return useSingleRunCallback(async function reservePayment() {
    // Read before the first wait: this is the price the person saw when pressing, and it is
    // checked further down.
    const shown = controller.getState().commonFactors.priceSummary.finalPrice;
    // On a phone a press leaves no field, and what is typed from now on would come too late.
    Keyboard.dismiss();
    // Looked up beside all that a press waits for anyway.
    const paid = controller.busy(unheard.wasPaid);
    // Compared with false on purpose: without a renewal under way this gives undefined, and the
    // press goes on.
    if ((await renewal.current) === false) return;
    // Must come before the price check, since points change the final price. A string is the
    // reason why they can't be used; it is shown and the press ends.
    const wrong = controller.takeTypedPoint();
    if (wrong !== undefined) {
      controller.typePoint(undefined);
      tellWrong(wrong);
      return;
    }
    if (!(await controller.hasFinalPrice(shown))) return;
    // Read anew, because the typed points and the waits above may have changed the state since the
    // press began.
    const { commonFactors, priceDetermineFactors } = controller.getState();
    const sheet = { commonFactors, priceDetermineFactors };
    const request = createRequestBody(orderSheetNo, sheet, { phoneNumber }, loadedOrderer);
    if (!request.isValid) {
      const { field, messageKey } = request;
      // The field is pointed out only after the alert is closed, so the two don't compete for the
      // screen.
      tellWrong(t(messageKey), () => onMissing(field));
      return;
    }

    await controller.busy(async () => {
      const context = getOrderCouponContext(matchingDiscount, priceDetermineFactors);
      // The payment page takes the shop's token as it is. Asking for the orders has renewed one that ended early.
      const [reviewTicketContext, wasPaid] = await Promise.all([
        getReviewTicketContext(commonFactors, context),
        paid,
        unheard.prepare(),
      ]);
      // The three calls above run side by side. Of prepare only the end matters, but if it fails
      // the press fails too.
      if (!reviewTicketContext || wasPaid) return;
      const { ticket } = reviewTicketContext;
      // With a ticket of 0 or less the press ends in the alert below, so the profile is left
      // alone.
      if (ticket > 0) await updateUserName(commonFactors.orderer, loadedOrderer);
      await question.current;
      if (!(await screen.isBack())) return;
      if (ticket <= 0) {
        alertWithOK(t('payment/noTicket'), t('payment/retry'));
        return;
      }

      logClickOrderButton(commonFactors);
      const extraData = { ...request.data.extraData, reviewTicketContext };
      // Gets the very context that goes into the order, and runs before the page is pushed.
      unheard.begin(reviewTicketContext);
      const order = { orderSheet: { ...request.data, extraData }, logContext: sheet };
      // Pushed through visit, which notes that the sheet was left: without it, coming back would
      // start no renewal.
      visit(() => navigation.push('Payment', { order: handOver(order) }));
    });
  });
}
