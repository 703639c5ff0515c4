import dayjs from 'dayjs';
import { useRef } from 'react';
import { getNewestOrders, type Order, type OrderedProduct } from '@/api/shop';
import { serverTime } from '@/store/dates';
import type { Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { timeOut } from '@/store/utils/wait';
import { accepted } from '../sheet/controllers/refusal';
import type { ReviewTicketContext } from '../sheet/model/types';
import { leavePaidSheet } from './leave';
import { reportOrder } from './report';

/** The longest that a payment waits for the shop's orders, in milliseconds. It goes on without them. */
const PATIENCE = 5000;

/** The orders that ended a payment here. No sheet that still waits has become one of them. */
const heardOf = new Set<string>();
export const hearOfOrder = (orderNo: string) => void heardOf.add(orderNo);

let begun = 0;
/** Each may have taken lines out of the cart, also where the app hasn't heard of its end. */
export const countPayments = () => begun;

/** Nothing where the shop doesn't say. */
const readNewestOrders = () =>
  Promise.race([accepted(getNewestOrders()), timeOut(PATIENCE)]).then(
    ({ items }) => items,
    () => undefined,
  );

const timeOf = ({ orderYmdt }: Order) => dayjs(orderYmdt).valueOf();

/** The account may have bought other things meanwhile, on another device. The shop may have added free pieces. */
const holds = ({ orderOptions }: Order, products: OrderedProduct[]) =>
  products.every(({ optionNo }) => orderOptions.some((line) => line.optionNo === optionNo));

/** For an order sheet, which the shop may go on showing after a payment whose end the app has missed. */
export function useUnheardPayment(screen: Screen) {
  /** All that was ordered before the sheet was first to be paid was so by then, as the clocks of the shop show it. */
  const lastTime = useRef<number>(undefined);
  const attempt = useRef<ReviewTicketContext>(undefined);
  /** What every look at the orders has found: one that fails says nothing against one that is slow. */
  const found = useRef(Promise.resolve(false));

  async function look() {
    const since = lastTime.current;
    if (!attempt.current || since === undefined) return false;
    const { ticket = 0, source } = attempt.current;
    const order = (await readNewestOrders())?.find(
      (one) => timeOf(one) > since && !heardOf.has(one.orderNo) && holds(one, source),
    );
    if (!order) return false;
    hearOfOrder(order.orderNo);
    void reportOrder(ticket, order.orderNo, source);
    await leavePaidSheet(screen, t('payment/alreadyPaid'));
    return true;
  }

  return {
    prepare: async () => {
      if (lastTime.current !== undefined) return;
      const now = serverTime().valueOf();
      const orders = await readNewestOrders();
      lastTime.current = orders ? Math.max(0, ...orders.map(timeOf)) : now;
    },
    begin: (context: ReviewTicketContext) => {
      begun += 1;
      attempt.current = context;
    },
    /** Whether there is an order by now, to which it then leads. */
    wasPaid: () =>
      (found.current = Promise.all([found.current, look()]).then((looks) => looks.includes(true))),
  };
}
