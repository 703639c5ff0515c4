/*
 * Buys one order through the mounted app on Jest's fake clock, checking that the money field, the
 * pay button, the alerts and the order given to the payment page agree. The single test shares one
 * app and one mocked alert, and each step starts from the fields that the last one left, so steps
 * can't be reordered. After a press, told() reads and answers the alert, or paid() reads the
 * payment page and goes back.
 */
import type { Page } from '@playwright/test';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PAYMENT_RETURN_KEY } from '@/api/shop/constants';
import { settings } from '@/config/settings';
import type { Reservation } from '@/containers/Checkout/sheet/model/types';
import navigation, { navigationRef } from '@/store/navigation';
import { received } from '@/store/navigation/handOver';
import { placeOrder } from '../../backend/shop/fulfilment';
import { world } from '../../backend/world';
import { Backend } from '../journeys/fixture';
import { page as drawn } from './page';
import { startAs } from './start';
import { settle } from './traffic';

const backend = new Backend(settings.BACKEND_URL);
const page = drawn as unknown as Page;
const alert = jest.spyOn(Alert, 'alert').mockReturnValue();

const field = (name: string) => page.getByRole('textbox', { name });
const pay = () => page.getByRole('button', { name: /원 결제하기/ }).click();
/** Also under the payment page. */
const moneyField = () => screen.getByLabelText('쇼핑머니', { includeHiddenElements: true });
const shown = () => [moneyField().props.value, screen.getByText(/원 결제하기/).props.children];
const typeMoney = (text: string) => act(async () => fireEvent.changeText(moneyField(), text));
/** Long enough for the price to follow, and for the button to take another press. */
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** What the alert says, which is then answered. */
async function told() {
  const [title, , buttons] = alert.mock.lastCall ?? [];
  // Without this, a press that raises no alert would be checked against the previous one.
  alert.mockClear();
  await act(async () => buttons?.at(-1)?.onPress?.());
  await rest();
  return title;
}

/** What the payment page was given. */
function reserved() {
  const { order } = navigationRef.getCurrentRoute()!.params as { order: object };
  return (received(order) as { orderSheet: Reservation }).orderSheet;
}

/** The same if it opened. Then it is left again. */
async function paid() {
  if (navigationRef.getCurrentRoute()?.name !== 'Payment') return undefined;
  // Read before going back, while the payment page is still the current route.
  const orderSheet = reserved();
  act(() => navigationRef.goBack());
  await rest();
  return [orderSheet.subPayAmt, orderSheet.paymentAmtForVerification];
}

/** Android's web view asks about links, never about posted forms: their pages are just there. */
async function arriveAt(url: string) {
  // Only host elements have a string type, so wrappers around the web view with the same prop are
  // passed over.
  const [view] = screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLoadingStart);
  for (const event of ['loadingStart', 'loadingFinish'])
    await act(async () => fireEvent(view!, event, { nativeEvent: { url } }));
  await rest();
}

test('a phone leaves no field when somebody pays, and an order is what its fields say', async () => {
  await startAs('long-time member');
  const items = [world.cartLines.get(1)!];
  world.orderSheets.add({ id: '7000000001', userId: 1001, items, cartLineIds: [] });
  act(() => navigation.push('OrderSheet', { orderSheetNo: '7000000001' }));
  await settle();
  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();

  // The order costs 28,000, so 3,000 of shopping money leaves 25,000.
  await typeMoney('3000');
  await pay();
  expect(await paid()).toEqual([3000, 25_000]);

  // Emptied, the order costs more than its button said.
  await typeMoney('');
  // Pressed without a rest(), while the button still says 25,000.
  await pay();
  expect(await told()).toContain('25,000원에서 28,000원으로');
  expect(shown()).toEqual(['', '28,000원 결제하기']);

  await typeMoney('100');
  await rest();
  // 100 was priced at 27,900. As 1005 is no multiple of 100, the button keeps that price, and the
  // refused press puts 100 back.
  await typeMoney('1005');
  await rest();
  expect(shown()).toEqual(['1,005', '27,900원 결제하기']);
  await pay();
  expect(await told()).toContain('100원 단위로');
  expect(shown()).toEqual(['100', '27,900원 결제하기']);

  await pay();
  // The sheet now lies under the payment page. Typing 2000 there asks for no price and leaves the
  // opened order at 100 and 27,900; the button follows to 26,000 once the page is left.
  const prices = await backend.requests(/\/price$/);
  await typeMoney('2000');
  await act(async () => fireEvent(moneyField(), 'endEditing'));
  await rest();
  expect(await backend.requests(/\/price$/)).toHaveLength(prices.length);
  expect(await paid()).toEqual([100, 27_900]);
  expect(shown()).toEqual(['2,000', '26,000원 결제하기']);

  await page.getByRole('button', { name: /주문자 정보/ }).click();
  await field('주문하는 분').fill('다 온!');
  await field('이메일').fill('abc');
  // Name and address are both wrong, and the alert is about the name, which shows which is checked
  // first.
  await pay();
  expect(await told()).toContain('한글, 영문, 숫자');
  await field('주문하는 분').fill('다온');
  await pay();
  expect(await told()).toContain('이메일 주소');
  await field('이메일').fill('daon@example.com');
  await pay();
  expect(await paid()).toEqual([2000, 26_000]);

  await pay();
  await arriveAt('about:blank');
  await arriveAt('https://provider.example/pay');
  act(() => navigationRef.goBack());
  // told() would press the last answer. The first must keep the payment page open, as reserved()
  // reads the current route next.
  const [question, , answers] = alert.mock.lastCall!;
  expect(question).toContain('그만두고 나갈까요?');
  await act(async () => answers![0]!.onPress!());
  const { id: orderNo } = placeOrder(reserved(), 1001);
  await arriveAt(`https://shop.example/${PAYMENT_RETURN_KEY}?orderNo=${orderNo}`);
  expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentResult');
}, 100_000);
