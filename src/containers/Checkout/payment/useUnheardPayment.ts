import { useRef } from 'react';
import type { Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import type { ReviewTicketContext } from '../sheet/model/types';
import { leavePaidSheet } from './leave';
import { isLater, readNewestOrder, type OrderMark } from './newestOrder';
import { reportOrder } from './report';

type Attempt = ReviewTicketContext & { lastOrder?: OrderMark };

/** An order that the app has shown as paid. No sheet that still waits has become it. */
let heardOf: string | undefined;
export const hearOfOrder = (orderNo: string) => void (heardOf = orderNo);

/** For an order sheet, which the shop may go on showing after a payment whose end the app has missed. */
export function useUnheardPayment(screen: Screen) {
  const attempt = useRef<Attempt>(undefined);

  return {
    /** The newest order before the sheet was first to be paid; nothing where the shop doesn't say. */
    readLastOrder: async () => attempt.current?.lastOrder ?? readNewestOrder().catch(() => undefined),
    begin: (begun: Attempt) => void (attempt.current = begun),
    /** Whether there is an order by now, to which it then leads. Rejects when the shop doesn't say. */
    wasPaid: async () => {
      const { lastOrder, ticket = 0, source } = attempt.current ?? { source: [] };
      if (!lastOrder) return false;
      const order = await readNewestOrder();
      if (order.orderNo === heardOf || !isLater(order, lastOrder)) return false;
      void reportOrder(ticket, order.orderNo, source);
      await leavePaidSheet(screen, t('payment/alreadyPaid'));
      return true;
    },
  };
}
