/*
 * Keeps the records of who follows and who blocks whom, and answers questions about them. A list
 * goes from a page of records to the people they name, and then to rows as `me` sees them. The id
 * of a record joins the acting person and the other one in that order, so the two directions
 * between a pair are separate records.
 */
import { listed } from '../../shop/search';
import { now, world } from '../../world';
import { newestFirst } from '../../world/derive';
import { followNews } from '../../world/notifications';
import type { Person } from '../../world/people';
import { hasBlocked, isFollowing, partnerOf, tell } from '../../world/relations';
import type { Resolvers } from '../resolverTypes';

/**
 * Gives undefined for an unknown id and for one's own, so a single check turns down both.
 */
const otherThan = (me: Person, id: string) =>
  Number(id) === me.id ? undefined : world.people.get(Number(id));

const followRow = ({ id, nickname, intro, tag }: Person, me: Person) => ({
  user: { userId: id, nick: nickname, major: intro, profileNm: tag, isFriend: isFollowing(me.id, id) },
  partner: partnerOf(id),
});

/**
 * Cuts the records before their people are looked up, so a page is shorter than `limit` when a
 * record names somebody unknown.
 */
type Slice = { offset: number; limit: number };

/** The people whom one page of records names, the newest record first. */
const named = <Row extends { at: number }>(
  rows: readonly Row[],
  { offset, limit }: Slice,
  idOf: (row: Row) => number,
) =>
  newestFirst(rows)
    .slice(offset, offset + limit)
    .flatMap((row) => world.people.get(idOf(row)) ?? []);

export const followResolvers = {
  listFollower: (page, me) =>
    listed(
      named(world.follows.where('followeeId', Number(page.target)), page, ({ followerId }) => followerId),
    )?.map((person) => followRow(person, me)),

  listFollowing: (page, me) =>
    listed(
      named(world.follows.where('followerId', Number(page.target)), page, ({ followeeId }) => followeeId),
    )?.map((person) => followRow(person, me)),

  listBlocking: (page, me) =>
    listed(named(world.blocks.where('userId', me.id), page, ({ blockedId }) => blockedId))?.map(
      ({ id, nickname }) => ({ userId: id, nick: nickname }),
    ),

  isFollowing: ({ userId }, me) => isFollowing(me.id, Number(userId)),

  followUser({ target, direction }, me) {
    const other = otherThan(me, target);
    if (!other) return 0;
    const id = `${me.id}_${other.id}`;
    const isApart = hasBlocked(me.id, other.id) || hasBlocked(other.id, me.id);
    // Unfollowing comes before the check for a block, so it works across one, while a new follow
    // then gives 0.
    if (!direction) world.follows.remove(id);
    else if (isApart) return 0;
    else if (!world.follows.get(id)) {
      // Reached for a new follow only, so repeating it neither changes the time nor notifies the
      // person again.
      world.follows.add({ id, followerId: me.id, followeeId: other.id, at: now() });
      tell(other.id, me.id, followNews(me));
    }
    return 1;
  },

  /** Blocking also ends the following, both ways, until it is lifted. */
  blockUser({ blockId, direction }, me) {
    const other = otherThan(me, blockId);
    if (!other) return false;
    const id = `${me.id}_${other.id}`;
    if (direction) {
      world.blocks.add({ id, userId: me.id, blockedId: other.id, at: now() });
      // The follows are removed, not masked: lifting the block allows following again but brings
      // neither back.
      world.follows.remove(id);
      world.follows.remove(`${other.id}_${me.id}`);
      // Null means that the block was made, false that there was nobody to block.
      return null;
    }
    return world.blocks.remove(id);
  },

  /** The most followed of those whom the person doesn't follow yet. */
  suggestFollowing({ offset, limit }, me) {
    const followers = ({ id }: Person) => world.follows.where('followeeId', id).length;
    return world.people
      .filter(
        ({ id, useYn, nickname }) =>
          id !== me.id && useYn === 'Y' && !!nickname && !isFollowing(me.id, id) && !hasBlocked(me.id, id),
      )
      .toSorted((a, b) => followers(b) - followers(a))
      .slice(offset, offset + limit)
      .map((person) => followRow(person, me));
  },
} satisfies Partial<Resolvers>;
