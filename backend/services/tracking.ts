/*
 * Shows how far a parcel has come, as a page for the invoice number posted in a form. The parcels
 * are worked out anew from the orders at each lookup, shipments and returns alike, so a changed
 * order shows at once.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings';
import { invoiceOf, returnInvoiceOf } from '../shop/orderViews';
import { HOUR } from '../time';
import { webPage } from '../web/page';
import { now, stamp, world } from '../world';

/** The service that follows parcels. */
export const trackingRoutes = new Hono();

const steps = [
  '보내는 분에게서 받았어요',
  '물류 센터에 도착했어요',
  '배송 지역으로 가고 있어요',
  '배송을 시작했어요',
  '배송이 끝났어요',
];

/** What was sent to buyers, and what they sent back. */
const parcels = () =>
  world.orders.all().flatMap((order) => [
    ...order.lines.map((line) => ({
      invoice: invoiceOf(order, line),
      at: order.at,
      isOnItsWay: line.state === 'DELIVERY_ING',
    })),
    ...(order.claims ?? []).map((claim) => ({
      invoice: returnInvoiceOf(claim),
      at: claim.at,
      isOnItsWay: claim.state !== 'RETURN_DONE',
    })),
  ]);

function parcelPage(asked: string) {
  const parcel = parcels().find(({ invoice }) => invoice === asked);
  if (!parcel) return '<h1>조회되는 택배가 없어요</h1><p>송장이 등록되기까지 하루쯤 걸릴 수 있어요.</p>';
  // Whatever is not on its way shows all five steps.
  const done = parcel.isOnItsWay ? steps.slice(0, 3) : steps;
  // Steps lie 7 hours apart but not beyond now: for a parcel 10 hours old, the first is at 7 hours
  // and the second at the present moment.
  const timeOf = (step: number) => stamp(Math.min(now(), parcel.at + (step + 1) * 7 * HOUR)).slice(0, 16);
  const rows = done.map((step, index) => `<h2>${step}</h2><small>${timeOf(index)}</small>`);
  const courier = '<a href="tel:0200000000">기사님께 전화하기</a>';
  // The last step reached is the title, and the rows run from newest to oldest.
  return `<h1>${done.at(-1)}</h1><p>송장번호 ${parcel.invoice}<br>${courier}</p>${rows.toReversed().join('')}`;
}

trackingRoutes.post('/tracking/5', async (c) => {
  const form = new URLSearchParams(await c.req.text());
  if (form.get('t_key') !== settings.TRACKER_API_KEY)
    return c.html(webPage('배송 조회', '<h1>조회할 수 없어요</h1>'), 403);
  return c.html(webPage('배송 조회', parcelPage(form.get('t_invoice') ?? '')));
});
