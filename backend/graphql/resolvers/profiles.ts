import { now, world } from '../../world';
import { hasOwnPicture, type Person } from '../../world/people';
import { isFollowing, partnerOf } from '../../world/relations';
import { relation } from './users';

type Owner = { userId: string };

const snsFields = ['instagram', 'naver', 'tiktok'];

function relationOf({ userId }: Owner) {
  const person = world.people.get(Number(userId));
  return {
    ...relation(Number(userId)),
    ...person?.sns,
    profile: person && hasOwnPicture(person, now()) ? 'Y' : 'N',
  };
}

export const profileResolvers = {
  /** Whoever has left, or was shut out, has none. */
  profile({ userId }: Owner) {
    const person = world.people.get(Number(userId));
    if (!person || person.useYn === 'B') return null;
    return { nick: person.nickname, major: person.intro, partner: partnerOf(person.id) };
  },

  getRelation: relationOf,
  userRelation: relationOf,

  hasPersonalColor: ({ userId }: Owner) => !!world.people.get(Number(userId))?.personalColor,

  updateUserRelation({ field, param }: { field: string; param: string }, me: Person) {
    if (!snsFields.includes(field)) return 0;
    world.people.update(me.id, { sns: { ...me.sns, [field]: param } });
    return 1;
  },

  findUserWithPhone: ({ phoneNumbers }: { phoneNumbers: string[] }, me: Person) =>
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

  unAuthPhone: (_: unknown, me: Person) => !!world.people.update(me.id, { contactsLinked: 'N' }),
};
