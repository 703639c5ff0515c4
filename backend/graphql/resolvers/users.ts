/*
 * Answers questions about people and saves what they change about themselves: profile, nickname,
 * inviter, push token and seen marks. Reads take ids as text and look the person up, while changes
 * apply to the signed-in person and go through world.people.update. Refusals come back as values,
 * such as 0 or a negative code. Times sent by the app are in seconds and those of the world in
 * milliseconds, hence the factor of 1000.
 */
import { pointsOf } from '../../shop/holdings';
import { now, stamp, world } from '../../world';
import { dayOf } from '../../world/missions';
import { savedProfileOf } from '../../world/people';
import type { Resolvers } from '../resolverTypes';

/** What the back end marks as new until a person has looked at it. */
const redDots = ['trend', 'matchOnboarding'];

const moods = ['촉촉한', '산뜻한', '보송한', '다정한', '느긋한', '반짝이는', '포근한', '말랑한'];
const things = ['복숭아', '솜사탕', '조약돌', '물방울', '구름빵', '라임', '밤송이', '토끼풀'];
const oneOf = (words: string[]) => words[Math.floor(Math.random() * words.length)] ?? '';

/**
 * Letter case is ignored, so "Mina" and "mina" count as the same nickname, both when searching and
 * when claiming one.
 */
const ownerOf = (nickname: string) =>
  world.people.find(({ nickname: taken }) => taken.toLowerCase() === nickname.toLowerCase());

/**
 * The two lists give 8 × 8 = 64 names. A taken one gets the number of people appended: with 120
 * people it ends in 120. Nothing is reserved here; updateUserNickname checks again on saving.
 */
function freeNickname(): string {
  const nickname = oneOf(moods) + oneOf(things);
  return ownerOf(nickname) ? `${nickname}${world.people.size}` : nickname;
}

export const relation = (userId: number) => ({
  exp: 0,
  point: pointsOf(userId),
  following: world.follows.where('followerId', userId).length,
  follower: world.follows.where('followeeId', userId).length,
});

export const userResolvers = {
  // "1" marks what is new and "0" what has been seen: after a look at trend, the answer is
  // {"trend":["0",""],"matchOnboarding":["1",""]}.
  fullRedDot: (_, { seenRedDots = [] }) =>
    JSON.stringify(
      Object.fromEntries(redDots.map((name) => [name, seenRedDots.includes(name) ? ['0', ''] : ['1', '']])),
    ),

  getRedDot: (_, { seenRedDots = [] }) => redDots.filter((name) => !seenRedDots.includes(name)),

  offRedDot({ content }, me) {
    // A name may be added twice without effect, since readers only ask whether it is included.
    world.people.update(me.id, { seenRedDots: [...(me.seenRedDots ?? []), content] });
    return null;
  },

  getOrCreateRelation: (_, me) => relation(me.id),

  // The names shift here: skinType in the answer is the person's skinTag, and the person's numeric
  // skinType goes out as skinMatch.
  userTags({ userId }) {
    const person = world.people.get(Number(userId));
    return (
      person && {
        version: 'v2',
        gender: person.gender,
        birthYy: String(person.birthYear),
        skinType: person.skinTag,
        skinMatch: person.skinType,
        personalColor: person.personalColor,
        eyeShape: person.eyeShape,
        savedProfile: savedProfileOf(person),
      }
    );
  },

  /** What is left out stays as it was. */
  updateUserCollection({ req }, me) {
    if (!req) return 0;
    // The gift is for the first save only, so this has to look at the profile before the update
    // below marks it as saved.
    if (req.saveProfile === 'Y' && savedProfileOf(me) === 'N') {
      const gift = { userId: me.id, amount: 100, reason: '뷰티 프로필 완성', at: now() };
      world.pointEntries.add({ id: world.pointEntries.nextId(), ...gift });
    }
    // A birth year that is empty, zero or not a number keeps the old one, whereas skinType uses ??
    // because 0 is a valid type. Once isProfileSaved is true, this method can't unset it.
    world.people.update(me.id, {
      gender: req.gender === 'F' || req.gender === 'M' ? req.gender : me.gender,
      birthYear: Number(req.birth) || me.birthYear,
      skinType: req.skinType ?? me.skinType,
      personalColor: req.personalColor ? String(req.personalColor) : me.personalColor,
      isProfileSaved: me.isProfileSaved || req.saveProfile === 'Y',
    });
    return 1;
  },

  allCate: () =>
    JSON.stringify(
      Object.fromEntries(world.categories.all().map(({ id, name, parentId }) => [id, { name, parentId }])),
    ),

  serverTime: () => stamp(now()),

  notification({ lastCheck }, me) {
    const all = world.notifications.where('userId', me.id);
    // Two separate counts: what arrived after the last check, and all that is unread, however old.
    return [all.filter(({ at }) => at > lastCheck * 1000).length, all.filter(({ isRead }) => !isRead).length];
  },

  /** The review tab has news when somebody whom one follows has written since the last check. */
  redDot({ lastCheck }, me) {
    const hasNews = world.follows
      .where('followerId', me.id)
      .flatMap(({ followeeId }) => world.reviews.where('userId', followeeId))
      .some(({ at, useYn }) => useYn === 'Y' && at > lastCheck * 1000);
    return hasNews ? ['review'] : [];
  },

  /** A phone's messages go to whoever signed in on it last. */
  updateUserPushToken({ pushToken }, me) {
    // Clearing comes first because the person may already hold this token; in the reverse order
    // the loop would wipe what was just saved.
    for (const { id } of world.people.where('pushToken', pushToken))
      world.people.update(id, { pushToken: undefined });
    world.people.update(me.id, { pushToken });
    return null;
  },

  user({ id }) {
    const person = world.people.get(Number(id));
    return person && { id, name: person.nickname };
  },

  userRefreshing: () => ({ day: dayOf(now()) }),

  genNickname: freeNickname,

  updateUserNickname({ nickname }, me) {
    const owner = ownerOf(nickname);
    // Finding oneself as the owner is allowed, so that a person can change just the letter case of
    // their own nickname.
    if (!nickname.trim() || (owner && owner !== me)) return 0;
    world.people.update(me.id, { nickname });
    return 1;
  },

  findUserByNickname({ nickname }) {
    const person = ownerOf(nickname);
    return person && { userId: person.id, lang: 'ko' };
  },

  /** A code is the last seven digits of the inviter's id. */
  setInviter({ inviteCode }, me) {
    // Number drops leading zeros, so "0000012" finds person 12. A missing code becomes 0.
    const inviter = world.people.get(Number(inviteCode || 0));
    if (!inviter || inviter.id === me.id) return { code: -1, message: '초대 코드를 다시 확인해 주세요.' };
    // An inviter is set once and can't be replaced here. A wrong code is reported before this,
    // even to somebody who already has an inviter.
    if (me.inviterId) return { code: -2, message: '이미 초대 코드를 등록했어요.' };
    world.people.update(me.id, { inviterId: inviter.id });
    return { code: 0, message: '' };
  },
} satisfies Partial<Resolvers>;
