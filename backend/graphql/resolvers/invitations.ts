/*
 * Tells somebody who invited them, whom they invited and what that earns. Coupons are not stored
 * here but worked out from the people whose `inviterId` names the person, so a friend's place in
 * that list decides the gift.
 */
import { unlessEmpty } from '../../paging';
import { DAY } from '../../time';
import { now, stamp, world } from '../../world';
import type { Person } from '../../world/people';
import type { Resolvers } from '../resolverTypes';

/** What inviting earns, and in how many days it is sent out. Friends earn them in turn. */
const gifts = [
  { id: 1, text: '아메리카노 교환권', days: 12 },
  { id: 2, text: '수분 마스크팩 5매', days: -20 },
];

/**
 * A stamp that begins with '2031-05' gives '203105'.
 */
const termOf = (time: number) => stamp(time).slice(0, 7).replace('-', '');

const invitedBy = (me: Person) => world.people.where('inviterId', me.id);

const invitePerson = ({ id, nickname }: Person) => ({ userId: id, nick: nickname });

export const invitationResolvers = {
  getInviter: (_, me) => me.inviterId?.toString(),

  getInviterInfo({ inviteCode }) {
    const inviter = world.people.get(Number(inviteCode));
    return inviter && invitePerson(inviter);
  },

  getInviteStatus: (_, me) => invitedBy(me).map(invitePerson),

  // A negative number of days puts the start of delivery in the past: -20 means twenty days ago.
  getMetaEvents: () =>
    gifts.map(({ id, text, days }) => ({
      id,
      text,
      category: 'invite',
      term: termOf(now()),
      deliveryStart: stamp(now() + days * DAY),
    })),

  // The gifts alternate by place: the first three friends earn 1, 2 and 1.
  getCoupons: (_, me) =>
    unlessEmpty(
      invitedBy(me).map(({ id, registeredAt }, place) => ({
        id,
        category: 'invite',
        term: termOf(registeredAt),
        sequence: place + 1,
        metaId: gifts[place % gifts.length]!.id,
        retryCount: 0,
      })),
    ),
} satisfies Partial<Resolvers>;
