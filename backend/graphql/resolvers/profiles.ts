/*
 * Reads what others may see of a person, and changes the contact details of the person asking.
 * User ids arrive as strings and are turned into numbers before a lookup, while changes go by the
 * id of the person asking.
 */
import { world } from '../../world';
import { hasOwnPicture } from '../../world/people';
import { isFollowing, partnerOf } from '../../world/relations';
import type { Resolvers } from '../resolverTypes';
import { relation } from './users';

type Owner = { userId: string };

const snsFields = ['instagram', 'naver', 'tiktok'];

/**
 * The order of the spreads matters: sns entries win over relation fields of the same name, and
 * profile wins over both. An unknown person adds no sns entries and gets 'N'.
 */
function relationOf({ userId }: Owner) {
  const person = world.people.get(Number(userId));
  return {
    ...relation(Number(userId)),
    ...person?.sns,
    profile: person && hasOwnPicture(person) ? 'Y' : 'N',
  };
}

export const profileResolvers = {
  /** Whoever has left, or was shut out, has none. */
  profile({ userId }) {
    const person = world.people.get(Number(userId));
    if (!person || person.useYn === 'B') return null;
    return { nick: person.nickname, major: person.intro, partner: partnerOf(person.id) };
  },

  getRelation: relationOf,
  userRelation: relationOf,

  hasPersonalColor: ({ userId }) => !!world.people.get(Number(userId))?.personalColor,

  updateUserRelation({ field, param }, me) {
    // The field name becomes a key of sns, which relationOf spreads over the relation, so other
    // names must not get in.
    if (!snsFields.includes(field)) return -1;
    world.people.update(me.id, { sns: { ...me.sns, [field]: param } });
    return null;
  },

  // Empty numbers are dropped and repeated ones merged before the lookup, so a number sent twice
  // doesn't list its owner twice.
  findUserWithPhone: ({ phoneNumbers }, me) =>
    [...new Set(phoneNumbers.filter(Boolean))]
      .flatMap((tel) => world.people.where('phone', tel))
      .filter(({ useYn, nickname }) => useYn === 'Y' && nickname)
      .map(({ id, nickname, phone, userType }) => ({
        userId: id,
        nick: nickname,
        tel: phone,
        cate: userType,
        partner: partnerOf(id),
        following: isFollowing(me.id, id),
      })),

  unAuthPhone: (_, me) => !!world.people.update(me.id, { contactsLinked: 'N' }),
} satisfies Partial<Resolvers>;
