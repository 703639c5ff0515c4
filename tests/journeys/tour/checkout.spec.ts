/*
 * Takes the tour from the cart over the order sheet and the payment to the addresses. The order
 * sheet stops share one base, which puts a sheet into the world, and differ in params, member or
 * step.
 */
import { tour, type Hands } from './guide';
import { press } from './guide/steps';

const orderSheetNo = '7000000001';

/** An order sheet for all in the cart that can be ordered. */
function openSheet({ world, me }: Hands) {
  // Four cart lines at most go onto the sheet; a shorter cart gives what it has.
  const items = world.cartLines.all().slice(0, 4);
  world.orderSheets.add({ id: orderSheetNo, userId: me.id, items, cartLineIds: [] });
}

/**
 * Stops with the provider's button on show but not pressed, so one stop can end there and the next
 * can go on to pay.
 */
async function toProvider({ page }: Hands) {
  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();
  await page.getByRole('button', { name: /결제하기/ }).click();
  // The provider's button has the same name as the app's own, so it is looked up inside the frame
  // only.
  const pay = page.frameLocator('iframe').getByRole('button', { name: '결제하기' });
  await pay.waitFor();
  return pay;
}

const sheet = { route: 'OrderSheet', params: { orderSheetNo }, before: openSheet } as const;

tour([
  { route: 'Cart' },
  {
    route: 'Cart',
    name: 'options',
    step: ({ page }) => page.getByRole('button', { name: '추천 상품 담기' }).last().click(),
  },
  { ...sheet, name: 'best coupons', params: { orderSheetNo, applyMaxDiscount: true } },
  { ...sheet, name: 'cart coupons', step: press('쿠폰 사용') },
  { ...sheet, name: 'paying', step: toProvider },
  {
    ...sheet,
    name: 'paid',
    step: async (hands) => {
      await (await toProvider(hands)).click();
      await hands.phone.shows('PaymentResult');
    },
  },
  { route: 'Payment', name: 'without a sheet' },
  { route: 'PaymentResult', name: 'without a payment' },
  { route: 'RecentAddress', params: { isSelectable: true } },
  { route: 'RegistrationAddress', params: { addressId: 8002 } },
  { route: 'Cart', name: 'empty', as: 'fresh member' },
  { ...sheet, name: 'first order', as: 'fresh member' },
]);
