/*
 * Hands out codes of partner events, one for each person and event. Checking and applying share
 * one look at the event's stock and at the person's own record, whose id joins event and person.
 * Applying stores a new record, which later calls find and count.
 */
import { world } from '../../world';
import { applicationId } from '../../world/events';
import { partnerStock } from '../../world/events/partners';
import type { Person } from '../../world/people';
import type { Resolvers } from '../resolverTypes';

const [ISSUED, SOLD_OUT, FAILED] = [0, -1, -2];

/**
 * An event without partner stock fails. Sold out is judged over everybody's coupons, so a person
 * who got the last one sees SOLD_OUT together with their own code.
 */
function standing(eventId: number, me: Person) {
  const stock = partnerStock[eventId];
  if (!stock) return { result: FAILED };
  const isSoldOut = world.partnerCoupons.where('eventId', eventId).length >= stock.count;
  return {
    result: isSoldOut ? SOLD_OUT : ISSUED,
    coupon: world.partnerCoupons.get(applicationId(eventId, me.id))?.code,
  };
}

export const partnerCouponResolvers = {
  checkEventCoupon: ({ eventMetaId }, me) => standing(eventMetaId, me),

  /** Whoever asks again gets the same code. */
  applyEventCoupon({ eventId, partnerUserId }, me) {
    if (partnerUserId.trim() === '') return { result: FAILED };
    const before = standing(eventId, me);
    if (before.result !== ISSUED || before.coupon) return before;
    // Numbers run on across all events: with three coupons stored, the next ends in 4804. They
    // stay distinct as long as no coupon is removed.
    const code = `${partnerStock[eventId]?.prefix}-${4801 + world.partnerCoupons.size}`;
    world.partnerCoupons.add({ id: applicationId(eventId, me.id), eventId, code });
    return { result: ISSUED, coupon: code };
  },
} satisfies Partial<Resolvers>;
