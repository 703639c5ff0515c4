/*
 * Calls the follow, comment and feed resolvers directly, against one shared world, to check what a
 * block hides. Person 1001 blocks person 1002, and each test compares what can be read with and
 * without that block.
 */
import { world } from '../../world';
import type { Person } from '../../world/people';
import { commentResolvers as comments } from './comments';
import { feedResolvers as feeds } from './feeds';
import { followResolvers as follows } from './follows';

const person = (id: number) => world.people.get(id)!;
const [me, other, third] = [person(1001), person(1002), person(1003)];
const userId = String(me.id);
const block = (direction: boolean) => follows.blockUser({ userId, blockId: String(other.id), direction }, me);

// The world outlives a test, so the block is lifted even when an expectation fails halfway.
afterEach(() => block(false));

test('a block hides the comments of that person and the threads that they began, from the blocker alone', () => {
  const board = { userId, category: 162, bbsId: 'quiet' };
  const write = (writer: Person, text: string, upIndex = '0') =>
    comments.addComment({ ...board, text, upIndex }, writer);
  const theirs = write(other, 'theirs');
  write(third, 'under theirs', theirs);
  const mine = write(me, 'mine');
  write(other, 'under mine', mine);
  const seenBy = (reader: Person) => ({
    threads: comments.comment({ req: board }, reader)?.length,
    inMine: comments.comment({ req: { ...board, queryOption: 'One', idx: Number(mine) } }, reader)?.length,
    count: comments.countComment(board, reader),
  });

  block(true);
  // Of the four comments only `mine` is left: the reply by `third` goes as well, because it hangs
  // under a thread that the blocked person began.
  expect(seenBy(me)).toEqual({ threads: 1, inMine: 1, count: 1 });
  expect(seenBy(third)).toEqual({ threads: 2, inMine: 2, count: 4 });
  block(false);
  expect(seenBy(me)).toEqual(seenBy(third));
});

test('a block empties the posts on the profile of that person, and their count', () => {
  const profile = { userId: String(other.id), myId: userId, offset: 0, limit: 100 };
  const shown = () => [feeds.myFeedsList(profile, me).length, feeds.myFeedsCount(profile, me)];
  // Without posts to begin with, the zeros below would prove nothing.
  expect(shown()).not.toContain(0);
  block(true);
  expect(shown()).toEqual([0, 0]);
});
