import { Hono } from 'hono';
import { settings } from '../../src/config/settings';
import { invoiceOf } from '../shop/orderViews';
import { webPage } from '../web/page';
import { stamp, world } from '../world';

/** The service that follows parcels. */
export const trackingRoutes = new Hono();

const HOUR = 3_600_000;
const steps = [
  '보내는 분에게서 받았어요',
  '물류 센터에 도착했어요',
  '배송 지역으로 가고 있어요',
  '배송을 시작했어요',
  '배송이 끝났어요',
];

function parcelPage(invoice: string) {
  const [parcel] = world.orders
    .all()
    .flatMap((order) =>
      order.lines.filter((line) => invoiceOf(order, line) === invoice).map((line) => ({ order, line })),
    );
  if (!parcel) return '<h1>조회되는 택배가 없어요</h1><p>송장이 등록되기까지 하루쯤 걸릴 수 있어요.</p>';
  const { order, line } = parcel;
  const done = line.state === 'DELIVERY_ING' ? steps.slice(0, 3) : steps;
  const rows = done.map(
    (step, index) =>
      `<h2>${step}</h2><small>${stamp(order.at + (index + 1) * 7 * HOUR).slice(0, 16)}</small>`,
  );
  return `<h1>${done.at(-1)}</h1><p>송장번호 ${invoiceOf(order, line)}</p>${rows.toReversed().join('')}`;
}

trackingRoutes.post('/tracking/5', async (c) => {
  const form = new URLSearchParams(await c.req.text());
  if (form.get('t_key') !== settings.TRACKER_API_KEY)
    return c.html(webPage('배송 조회', '<h1>조회할 수 없어요</h1>'), 403);
  return c.html(webPage('배송 조회', parcelPage(form.get('t_invoice') ?? '')));
});
