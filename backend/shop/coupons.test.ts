/*
 * Runs coupon downloads and matching requests against the app and its shared world. Downloads go
 * through HTTP with a token made for the person, while matching coupons are requested straight
 * from the GraphQL resolver. The calls change the world, so their order within a test is part of
 * what is tested.
 */
import type { Page } from '../../src/api/shop/records/common';
import type { MemberCoupon } from '../../src/api/shop/records/coupons';
import { app } from '../app';
import { createAccessToken } from '../caller';
import { shopResolvers } from '../graphql/resolvers/shop';
import { world } from '../world';
import type { Person } from '../world/people';
import { couponNo } from '../world/shop/coupons';

/**
 * The first person must already have an order and the third none, or the first-order expectations
 * below would not hold.
 */
const [member, , fresh] = world.people.all() as [Person, Person, Person];

const ask = async (method: string, path: string, { id }: Person) =>
  app.request(`/shop${path}`, { method, headers: { accessToken: createAccessToken(id) } });
/** The status as the body has it, if it has one. */
async function download(coupon: number, person: Person) {
  const answer = await ask('POST', `/coupons/${coupon}`, person);
  return ((await answer.json()) as { status?: number }).status ?? answer.status;
}

test('a coupon is given once, and one for a first order only before it', async () => {
  expect([await download(couponNo.lips, member), await download(couponNo.lips, member)]).toEqual([200, 400]);
  expect([await download(couponNo.firstOrder, member), await download(couponNo.firstOrder, fresh)]).toEqual([
    400, 200,
  ]);
});

test('a matching coupon comes only by a matching, once for each product, and names that product', async () => {
  const { productId: productNo, couponIds } = world.matchingEvents.all()[1]!;
  const request = (grade: number, person: Person) =>
    shopResolvers.shopRequestMatchCoupon(
      { userId: String(person.id), productNo, couponNo: couponIds[grade]!, score: 8 },
      person,
    ).code;
  expect(await download(couponIds[0]!, member)).toBe(400);
  // The order counts: the member's request for grade 2 succeeds, and so the later one for grade 0
  // of the same product is turned down.
  expect([request(2, fresh), request(2, member), request(0, member)]).toEqual([-4, 0, -2]);

  const held = (await (
    await ask('GET', `/profile/coupons?couponNos=${couponIds.join()}`, member)
  ).json()) as Page<MemberCoupon>;
  // One item is expected although all the event's coupons are asked for, because just the grade 2
  // request was granted.
  expect(held.items).toMatchObject([{ discountRate: 15, reason: `잘 맞아요/${productNo}` }]);
});
