/*
 * Shows a person's points and their history, and turns points into money. An exchange writes two
 * entries, one that takes the points and one that adds the same amount of money.
 */
import { EXCHANGE_UNIT } from '../../../src/api/shop/constants';
import { unlessEmpty } from '../../paging';
import { pointsOf } from '../../shop/holdings';
import { now, stamp, world } from '../../world';
import { POINT_LIFE } from '../../world/shop/points';
import type { Resolvers } from '../resolverTypes';

export const pointResolvers = {
  shopUserPoints: (_, me) => pointsOf(me.id) || null,

  myShop: (_, me) => ({ points: pointsOf(me.id) }),

  shopPointHistory({ offset, limit, reason }, me) {
    // Picks the kind before slicing, so offset and limit count within additions or within
    // deductions. The filter makes a new array, which lets the sort leave the store's order alone.
    const rows = world.pointEntries
      .where('userId', me.id)
      .filter(({ amount }) => reason === (amount < 0 ? 'SUB' : 'ADD'))
      .sort((a, b) => b.at - a.at)
      .slice(offset, offset + limit)
      .map(({ amount, at, reason }) => ({
        createdAt: stamp(at),
        point: amount,
        reason,
        expireAt: amount > 0 ? stamp(at + POINT_LIFE) : null,
      }));
    return unlessEmpty(rows);
  },

  shopExchangePoint({ amount }, { id: userId }) {
    // Zero and negative amounts must be refused, since a negative one would add points below. The
    // last test keeps the balance from falling under zero.
    if (amount <= 0 || amount % EXCHANGE_UNIT || amount > pointsOf(userId)) return [-1];
    const at = now();
    world.pointEntries.add({
      id: world.pointEntries.nextId(),
      userId,
      amount: -amount,
      reason: 'exchange',
      at,
    });
    world.moneyEntries.add({
      id: world.moneyEntries.nextId(),
      userId,
      amount,
      reason: 'exchange by user',
      isManual: true,
      at,
      expiresAt: at + POINT_LIFE,
    });
    return [0];
  },
} satisfies Partial<Resolvers>;
