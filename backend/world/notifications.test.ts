/*
 * Looks up whatever each seeded notification links to and compares their times.
 */
import { world } from '.';

test('no sample notification is older than what it tells of, or lies in the future', () => {
  const told = world.notifications
    .all()
    .flatMap(({ id, at, categ, fromId, userId, link }) =>
      [
        world.comments.get(Number(link?.bIdx)),
        world.posts.get(Number(link?.feedId)),
        world.reviews.get(Number(link?.reviewId)),
        categ === 'FF' ? world.follows.get(`${fromId}_${userId}`) : undefined,
      ].flatMap((thing) => (thing ? [{ id, at, since: thing.at }] : [])),
    );
  // Without this floor, lookups that found nothing would leave an empty list and the next check
  // would pass.
  expect(told.length).toBeGreaterThan(40);
  expect(told.filter(({ at, since }) => at < since || at > Date.now())).toEqual([]);
});
