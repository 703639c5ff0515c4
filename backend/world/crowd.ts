/*
 * Makes a thousand filler members, with follows and blocks that bring chosen lists to a set
 * length. It reads the given people and follows without changing them and returns only the new
 * rows. The existing follows must be complete beforehand, since they are counted to find how many
 * are lacking.
 */
import { DAY } from '../time';
import type { Block, Follow, Person } from './people';

/**
 * The crowd takes ids 2001 to 3000; other people must stay outside that range.
 */
const FIRST_ID = 2001;
const SIZE = 1000;

/** The member whom exactly a thousand people follow. */
const POPULAR_MEMBER = 1010;

const words = [
  '뷰티새싹',
  '틴트수집',
  '물광러버',
  '쿠션여행',
  '앰플한병',
  '향기노트',
  '볼터치',
  '선크림필수',
];

/** Quiet members who have written nothing: they make the lists of followers and blocked people long. */
export function seedCrowd(people: Person[], follows: Follow[], start: number) {
  // Taken by position, so the first three people must keep their order.
  const [member, friend, fresh] = people as [Person, Person, Person];
  const crowd = Array.from({ length: SIZE }, (_, index): Person => {
    const nickname = `${words[index % words.length]}${index + 1}`;
    const id = FIRST_ID + index;
    // From 100 to 1099 days before the start, so everyone had joined before the follows and blocks
    // of day 90.
    const registeredAt = start - (100 + index) * DAY;
    return {
      ...fresh,
      id,
      email: `crowd${id}@example.com`,
      nickname,
      profileName: nickname,
      phone: '',
      hasPicture: true,
      registeredAt,
    };
  });

  const at = start - 90 * DAY;
  const follow = (followerId: number, followeeId: number): Follow => ({
    id: `${followerId}_${followeeId}`,
    followerId,
    followeeId,
    at,
  });
  const block = (userId: number, blockedId: number): Block => ({
    id: `${userId}_${blockedId}`,
    userId,
    blockedId,
    at,
  });
  // With 5 followers already there, a count of 45 takes the first 40 of the crowd. There must not
  // be more than `count` already: a negative end makes `slice` count from the back.
  const upTo = (count: number, side: 'followerId' | 'followeeId', id: number) =>
    crowd.slice(0, count - follows.filter((one) => one[side] === id).length);

  // Follows take from the front of the crowd and blocks from its end, so the lists of `member` and
  // `friend` don't overlap.
  return {
    people: crowd,
    follows: [
      ...upTo(45, 'followeeId', member.id).map(({ id }) => follow(id, member.id)),
      ...upTo(40, 'followerId', friend.id).map(({ id }) => follow(friend.id, id)),
      ...upTo(SIZE, 'followeeId', POPULAR_MEMBER).map(({ id }) => follow(id, POPULAR_MEMBER)),
    ],
    blocks: [
      ...crowd.slice(-2).map(({ id }) => block(member.id, id)),
      ...crowd.slice(-120).map(({ id }) => block(friend.id, id)),
    ],
  };
}
