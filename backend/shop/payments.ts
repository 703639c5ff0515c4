import { Hono, type Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { randomUUID } from 'node:crypto';
import {
  creditCardPayType,
  orderPayType,
  PAYMENT_FAIL_KEY,
  PAYMENT_RETURN_KEY,
  PAYMENT_SUCCESS_KEY,
} from '../../src/api/shop/constants';
import type { PaymentReservation } from '../../src/api/shop/records/cart';
import { onOtherSite } from '../addresses';
import { findPersonByToken } from '../caller';
import { webPage } from '../web/page';
import { world } from '../world';
import type { Payment } from '../world/shop/orders';
import { escapeHtml, originOf } from './cards';
import { checkReservation, placeOrder } from './fulfilment';
import { refuse } from './refusal';

/** Plays the platform's payment script and the payment provider. */
export const paymentRoutes = new Hono();

/**
 * Cards are paid on pages that lead on by links, wallets on pages that post forms, as many real ones do: of those no
 * web view asks the app.
 */
const isPosted = ({ payType }: PaymentReservation) => payType !== creditCardPayType;

const post = `((action) => {
      const form = Object.assign(document.createElement('form'), { method: 'post', action });
      document.body.append(form);
      form.submit();
    })`;

const script = (reserveUrl: string) => `window.NCPPay = {
  setConfiguration(configuration) { this.configuration = configuration; },
  async reservation(reservation, onSuccess, onFail) {
    const body = JSON.stringify({ accessToken: this.configuration.accessToken, reservation });
    const reply = await fetch(${JSON.stringify(reserveUrl)}, { method: 'POST', body })
      .then((answer) => answer.json())
      .catch(() => ({}));
    if (!reply.pageUrl) return onFail(reply);
    onSuccess(reply);
    // The app hears a page only while it shows.
    const go = reply.isPosted ? ${post} : (window.leadTo ?? ((url) => location.assign(url)));
    setTimeout(() => go(reply.pageUrl), 100);
  },
};`;

const asJavaScript = { 'Content-Type': 'text/javascript' };

paymentRoutes.get('/payments/ncp_pay.js', (c) =>
  c.body(script(`${originOf(c)}/shop/payments/reserve`), 200, asJavaScript),
);

// The provider's pages below need no plug-in.
paymentRoutes.get('/plugin/payplus_web.jsp', (c) => c.body('', 200, asJavaScript));

// The page that asks is the app's own text, which has no origin. Its token comes in the body.
paymentRoutes.use('/payments/reserve', async (c, proceed) => {
  await proceed();
  c.res.headers.set('Access-Control-Allow-Origin', '*');
});

paymentRoutes.post('/payments/reserve', async (c) => {
  const { accessToken = '', reservation } = await c.req.json<{
    accessToken?: string;
    reservation: PaymentReservation;
  }>();
  const person = findPersonByToken(accessToken) ?? refuse('로그인이 필요해요.');
  const { totals } = checkReservation(reservation, person.id);
  const { id } = world.payments.add({ id: randomUUID(), userId: person.id, reservation });
  return c.json({
    pageUrl: `${originOf(c)}/shop/payments/${isPosted(reservation) ? 'wallets' : 'pages'}/${id}`,
    isPosted: isPosted(reservation),
    extraData: { ...reservation.extraData, payAmount: totals.paymentAmt },
  });
});

const returnUrl = (query: Record<string, string>) =>
  `/shop/payments/${PAYMENT_RETURN_KEY}?${new URLSearchParams(query).toString()}`;
const failedUrl = returnUrl({ result: PAYMENT_FAIL_KEY });

const askedPayment = (id: string) => world.payments.get(id) ?? refuse('결제를 찾을 수 없어요.', 404);

/** `go` is a function of its script, which leads to a path of the shop. */
const page = ({ id, reservation }: Payment, go: string) => `
  <small>연습용 결제창 · 돈이 나가지 않아요</small>
  <h1>${orderPayType[reservation.payType]} 결제</h1>
  <h2>주문자</h2>${escapeHtml(reservation.orderer.ordererName)}
  <h2>결제 금액</h2><h1>${reservation.paymentAmtForVerification.toLocaleString('ko-KR')}원</h1>
  <p><button id="pay">결제하기</button>
  <button style="background: #f3f3f3; color: #555" onclick="go('${failedUrl}')">승인 거절해 보기</button>
  <button style="background: none; color: #8c8c8c" onclick="go('${failedUrl}')">그만두기</button></p>
  <script>
    const go = ${go};
    document.getElementById('pay').onclick = async () => {
      for (const button of document.querySelectorAll('button')) button.disabled = true;
      const reply = await fetch('/shop/payments/pages/${id}', { method: 'POST' }).then((answer) => answer.json()).catch(() => ({}));
      go(reply.returnUrl ?? '${failedUrl}');
    };
  </script>`;

paymentRoutes.get('/payments/pages/:id', (c) =>
  c.html(webPage('결제', page(askedPayment(c.req.param('id')), 'leadTo'))),
);

/** Payments may return to another site than that of the payment script. */
const postToOtherSite = (c: Context) => `(path) => ${post}(new URL(path, '${onOtherSite(originOf(c))}'))`;

paymentRoutes.post('/payments/wallets/:id', (c) =>
  c.html(webPage('결제', page(askedPayment(c.req.param('id')), postToOtherSite(c)))),
);

paymentRoutes.post(`/payments/${PAYMENT_RETURN_KEY}`, (c) =>
  c.html(webPage('결제', '결제 결과를 확인하고 있어요.')),
);

/** A sheet is paid once: asked again, it names the order that it became. */
function pay({ reservation, userId }: Payment) {
  const { orderSheetNo, payType } = reservation;
  try {
    const orderNo = world.orderSheets.get(orderSheetNo)?.orderNo ?? placeOrder(reservation, userId).id;
    return returnUrl({ result: PAYMENT_SUCCESS_KEY, orderNo, orderSheetNo, PayType: payType });
  } catch (error) {
    if (error instanceof HTTPException) return failedUrl;
    throw error;
  }
}

paymentRoutes.post('/payments/pages/:id', (c) => c.json({ returnUrl: pay(askedPayment(c.req.param('id'))) }));
