/*
 * Makes order sheets, shows them and prices them with the coupons and shopping money a person
 * picks. A sheet stores options and counts but no prices, so each request works these out again
 * through toItem and price. askedSheet guards the routes for an existing sheet, and quote adds the
 * checks on what was chosen. Both are also used at payment, so the bill is judged there by the
 * same rules as on the sheet.
 */
import { Hono } from 'hono';
import { MAX_POINT_LIMIT } from '../../src/api/shop/constants';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { CouponChoice } from '../../src/api/shop/records/cart';
import { answerMember } from '../answer';
import { world } from '../world';
import type { OrderSheet } from '../world/shop/orders';
import { addressBookOf } from './addresses';
import { originOf } from './cards';
import { ordersOf, shoppingMoneyOf } from './holdings';
import { askedItems, checkSold, optionView, partnerView, productView, toItem } from './items';
import { amountOf, feeOf, parcelsOf, price, productsOf } from './pricing';
import { refuse } from './refusal';
import { listed } from './search';
import { choose, chooseBest, toSheetCoupons } from './sheetCoupons';

export const orderSheetRoutes = new Hono();

export const payTypes = ['CREDIT_CARD', 'PAYCO', 'KAKAO_PAY'];

/**
 * A missing sheet and a sheet of somebody else get the same refusal, as neither has this userId. A
 * sheet with an order number is already paid and can't be opened again.
 */
export function askedSheet(orderSheetNo: string | undefined, userId: number) {
  const sheet = world.orderSheets.get(orderSheetNo ?? '');
  if (sheet?.userId !== userId) refuse('주문서를 찾을 수 없어요.', 404);
  return sheet.orderNo ? refuse('이미 결제한 주문서예요.') : sheet;
}

/** What a sheet costs with a person's choices, or a refusal. Asked again at the moment of payment. */
export function quote(
  sheet: OrderSheet,
  choice: Partial<CouponChoice>,
  shoppingMoney: number,
  zipCode: string,
) {
  const issueNos = choice.productCoupons?.map(({ couponIssueNo }) => couponIssueNo) ?? [];
  // A set drops repeats, so its size shows them: the numbers 4 and 4 leave one entry for two
  // choices and are refused.
  if (new Set(issueNos).size < issueNos.length) refuse('쿠폰은 한 번만 쓸 수 있어요.', 400, 'C2010');
  const chosen = choose(sheet, choice);
  // The map of chosen coupons being smaller than the request means that some could not be applied.
  // Refusing is better than silently charging more than the buyer expects.
  if (chosen.productCoupons.size < issueNos.length) refuse('쓸 수 없는 쿠폰이 있어요.');

  // The whole-number and range check comes before the balance check, which alone would let a
  // negative amount through.
  if (!Number.isInteger(shoppingMoney) || shoppingMoney < 0 || shoppingMoney > MAX_POINT_LIMIT)
    refuse('쇼핑머니 금액을 확인해 주세요.');
  if (shoppingMoney > shoppingMoneyOf(sheet.userId)) refuse('쇼핑머니가 부족해요.');
  const bill = price(sheet.items.map(toItem), { ...chosen, shoppingMoney, zipCode });
  // The bill has to be worked out first, because how much shopping money fits depends on coupons
  // and delivery. Paying exactly 0 is allowed.
  if (bill.totals.paymentAmt < 0) refuse('결제 금액보다 많은 쇼핑머니는 쓸 수 없어요.');
  return { ...bill, chosen };
}

answerMember(
  orderSheetRoutes,
  shopEndpoints.createOrderSheet,
  ({ products, cartNos = [] }, { id: userId }) => {
    const items = askedItems(products);
    checkSold(items);
    // Numbers run on from the count of sheets: with 4 on record the next is 7000000005. They stay
    // unique as long as sheets are not removed.
    const id = String(7_000_000_001 + world.orderSheets.size);
    // Cart lines of other people and unknown numbers are left out. This matters later, since
    // placing the order removes the lines listed here.
    const cartLineIds = cartNos.filter((cartNo) => world.cartLines.get(cartNo)?.userId === userId);
    world.orderSheets.add({ id, userId, items, cartLineIds });
    return { orderSheetNo: id };
  },
);

answerMember(orderSheetRoutes, shopEndpoints.orderSheet, ({ orderSheetNo }, person, c) => {
  const sheet = askedSheet(orderSheetNo, person.id);
  // Priced without coupons, shopping money or a zip code, so these totals are a starting point and
  // can differ from what orderSheetPrice gives.
  const { lines, totals } = price(sheet.items.map(toItem));
  // Orders come newest first, so this is the latest one, or undefined for a first purchase. The
  // payment type, memo and email below all allow for that.
  const [last] = ordersOf(person.id);
  return {
    orderSheetNo: sheet.id,
    deliveryGroups: parcelsOf(lines).map((parcel) => ({
      ...partnerView(parcel[0]),
      deliveryAmt: feeOf(parcel),
      orderProducts: productsOf(parcel).map((own) => ({
        ...productView(own[0], originOf(c)),
        buyAmt: amountOf(own),
        orderProductOptions: own.map((line) => {
          const option = optionView(line);
          return { ...option, productNo: line.productId, optionTitle: option.optionValue };
        }),
      })),
    })),
    availablePayTypes: payTypes.map((payType) => ({ payType })),
    lastPayType: last?.savesPayType ? last.payType : undefined,
    paymentInfo: { ...totals, accumulationAmt: shoppingMoneyOf(person.id), isAvailableAccumulation: true },
    orderSheetAddress: {
      recentAddresses: listed(addressBookOf(person.id).toReversed()),
      recentDeliveryMemo: last?.memo ? [last.memo] : undefined,
    },
    ordererContact: {
      ordererName: person.name,
      ordererEmail: person.contactEmail ?? (last && person.email),
    },
  };
});

answerMember(orderSheetRoutes, shopEndpoints.orderSheetPrice, (sent, person) => {
  const sheet = askedSheet(sent.orderSheetNo, person.id);
  // The same function runs again at payment, so with unchanged choices and prices this total is
  // the one that passes the check there.
  const { totals } = quote(
    sheet,
    sent.couponRequest,
    sent.accumulationUseAmt,
    sent.addressRequest.receiverZipCd,
  );
  return { paymentInfo: totals };
});

// Starts from an empty choice, which shows the coupons with none applied.
answerMember(orderSheetRoutes, shopEndpoints.orderSheetCoupons, ({ orderSheetNo }, person) =>
  toSheetCoupons(askedSheet(orderSheetNo, person.id), { productCoupons: new Map() }),
);

answerMember(orderSheetRoutes, shopEndpoints.tryCoupons, ({ orderSheetNo, ...choice }, person) => {
  const sheet = askedSheet(orderSheetNo, person.id);
  // Uses choose without the checks of quote, so repeated numbers aren't refused by those checks
  // here, only when the sheet is priced or paid.
  return toSheetCoupons(sheet, choose(sheet, choice));
});

answerMember(orderSheetRoutes, shopEndpoints.bestCoupons, ({ orderSheetNo }, person) => {
  const sheet = askedSheet(orderSheetNo, person.id);
  return toSheetCoupons(sheet, chooseBest(sheet));
});
