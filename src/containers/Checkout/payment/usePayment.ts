import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { findOrder, PAYMENT_RETURN_KEY } from '@/api/shop';
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import navigation from '@/store/navigation';
import { handOver } from '@/store/navigation/handOver';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { askFor, oneButtonAlert } from '@/store/utils/alerts';
import { accepted, isRefused } from '../sheet/controllers/refusal';
import type { ParsedOrderSheet, Reservation } from '../sheet/model/types';
import { closeSheet, showOrders, tellOrdered } from './leave';
import { generatePGHtml, hasOrderSheet, stringifyOrderSheet } from './page';
import { reportOrder } from './report';
import { namesOrder, parseQuery, type ExtraData, type PaymentReturnQuery } from './returnAddress';
import { hearOfOrder } from './useUnheardPayment';

const ALERT_DELAY = 100;

function buildPage(orderSheet: Reservation | undefined) {
  try {
    hasOrderSheet(orderSheet);
    const requestBody = stringifyOrderSheet(orderSheet);
    return {
      html: generatePGHtml({
        clientId: settings.SHOP_CLIENT_ID,
        resultReturnKey: PAYMENT_RETURN_KEY,
        requestBody,
      }),
    };
  } catch (error) {
    return { error };
  }
}

async function openExternalApp(url: string) {
  if (!(await opener.openApp(url))) throw new Error('외부 앱 실행에 실패했습니다.');
}

/**
 * "reserving" while the app's own page shows, "paying" on the provider's, "ordered" once that has named an
 * order. A payment ends once.
 */
type Stage = 'reserving' | 'paying' | 'ordered' | 'failed';

export function usePayment(orderSheet: Reservation | undefined, logContext: ParsedOrderSheet | undefined) {
  const screen = useScreen();
  const { html, error } = useMemo(() => buildPage(orderSheet), [orderSheet]);
  const [stage, showStage] = useState<Stage>('reserving');
  // Several addresses and messages may come before the next render.
  const current = useRef(stage);
  const extraData = useRef<ExtraData>({});
  /** Ends with the person's answer whether to leave. */
  const question = useRef(Promise.resolve(false));

  function enter(next: Stage) {
    if (current.current === 'ordered' || current.current === 'failed') return false;
    current.current = next;
    showStage(next);
    return true;
  }

  function moveToOrderSheet(message?: string) {
    if (!enter('failed')) return;
    const alert = () => oneButtonAlert(message || t('payment/fail'), '', t('ok'), () => screen.goBack());
    setTimeout(() => screen.whenBack(alert), ALERT_DELAY);
  }

  const fail = (cause: unknown) => {
    logError(cause);
    moveToOrderSheet();
  };
  const failToBuild = useEffectEvent(fail);
  useEffect(() => {
    if (error) failToBuild(error);
  }, [error]);

  async function handleSuccessPayment({ orderNo, PayType }: PaymentReturnQuery & { orderNo: string }) {
    if (!enter('ordered')) return;
    hearOfOrder(orderNo);
    const { ticket = 0, source = [] } = extraData.current.reviewTicketContext ?? {};
    // An address only claims that something was paid.
    try {
      await accepted(findOrder(orderNo));
    } catch (error) {
      tellOrdered();
      // Unless the shop denies it, it may well be: then its reviews are to earn points.
      if (!isRefused(error)) void reportOrder(ticket, orderNo, source);
      screen.whenBack(() =>
        oneButtonAlert(t('payment/unknown'), t('payment/unknown/desc'), t('ok'), () => showOrders(screen)),
      );
      return;
    }
    await reportOrder(ticket, orderNo, source);
    tellOrdered();
    await question.current;
    screen.whenBack(() => {
      closeSheet(screen);
      navigation.push('PaymentResult', {
        payment: handOver({ orderNo, PayType, logContext: { ...extraData.current, logContext } }),
      });
    });
  }

  /** The provider may be taking the money just now. Who has paid is told so first. */
  async function askToLeave() {
    if (current.current === 'ordered') return false;
    question.current = askFor(t('payment/leave'), t('payment/leave/desc'), t('cancel'), t('ok')).then(
      (isLeaving) => isLeaving && enter('failed'),
    );
    return question.current;
  }

  return {
    askToLeave,
    pgHtml: html,
    stage,
    /** Whether a provider's page may load. */
    startPaying: () => enter('paying'),
    endPaymentProcess: (url: string) => {
      const query = parseQuery(url);
      if (namesOrder(query)) void handleSuccessPayment(query);
      else moveToOrderSheet();
    },
    /** Its sheet is read anew on return, and tells if it was paid all the same. */
    handleLostPage: () => moveToOrderSheet(),
    openCardApp: (url: string) => void openExternalApp(url).catch(fail),
    // Later pages are other people's: only the app's own is heard.
    handleSuccessOpenKCP: (reply: ExtraData = {}) => {
      if (current.current === 'reserving') extraData.current = reply;
    },
    handleFailPayment: (message?: string) => {
      if (current.current !== 'reserving') return;
      logError('pg', message);
      moveToOrderSheet(message);
    },
  };
}
