/*
 * Checks how raw post records become votes, share texts, ratios and cosmetics. The functions under
 * test are pure, so each case builds a record with post, calls one or two of them and compares the
 * result, with no rendering or server.
 */
import { toFeedListItem } from './listItem';
import { getFeedShare, getImageUris, validateFeedContentOwner, type FeedRecord, type Post } from './record';
import { getImageVotes, getTextVotes, unpackFeed } from './unpack';

/**
 * Without overrides this is an open text vote by user 1. voteMe is left out, which is not the same
 * as null: it counts as having voted.
 */
const post = (feed: Partial<Post>, rest: Partial<FeedRecord> = {}): FeedRecord => ({
  feed: {
    id: 7,
    categ: 'VT',
    userId: 1,
    useYn: 'Y',
    likes: 0,
    comments: 0,
    room: 5,
    section: 5,
    updDatm: '',
    isOpen: '1',
    ...feed,
  },
  ...rest,
});

test.each([
  ['1', { voteMe: null }, 'vote'],
  ['1', { voteMe: 0 }, 'count'],
  ['1', {}, 'count'],
  ['0', { voteMe: null }, 'count'],
])('a vote with isOpen %s and %j is in the mode %s', (isOpen, mine, mode) => {
  // The slice takes the entries and the mode out of the tuple. No votesResult is given, so the
  // count falls back to 0.
  expect(getTextVotes(post({ votes: '["a"]', isOpen }, mine)).slice(1, 3)).toEqual([
    [{ label: 'a', count: 0 }],
    mode,
  ]);
});

test('an image vote has as many choices as it has photos with captions, and no photos of its own', () => {
  // The third photo has no caption and makes no choice. In the first caption, the doubled
  // backslashes become a real line break only when the JSON is parsed.
  const vote = post({ categ: 'VS', images: '["7/0.JPG","7/1.JPG","7/2.JPG"]', votes: '["a\\r\\nb","c"]' });
  expect(getImageVotes(vote)[1]?.map(({ truncatedLabel }) => truncatedLabel)).toEqual(['a...', 'c']);
  expect(getImageUris(vote)).toBeNull();
});

test('tagged cosmetics are numbers, and a broken list is an empty one', () => {
  expect(unpackFeed(post({ goods: '["12_345_0"]' })).cosmetics).toEqual([
    { id: { shopId: 12, goodsNo: 345, chasu: 0 } },
  ]);
  // The goods are valid JSON but no array, and the votes are not JSON at all; both must end as
  // empty lists.
  expect(unpackFeed(post({ goods: '{"a":1}', votes: '[' }))).toMatchObject({
    cosmetics: [],
    textVote: { textVotes: null },
  });
});

test.each([
  ['💄'.repeat(16), `${'💄'.repeat(15)}...`],
  ['가'.repeat(15), '가'.repeat(15)],
  ['가\n나', '가\n나...'],
  ['', ''],
])('%j is shared as %j', (note, shared) => {
  // The lipstick takes two UTF-16 units, so sixteen of them prove that whole characters are
  // counted.
  expect(getFeedShare(post({ note }))).toEqual([shared, true]);
});

test.each([
  [{}, true],
  [{ isOpen: '0' }, false],
  [{ useYn: 'A' }, false],
  [{ categ: 'T' }, false],
  [{ userId: 2 }, false],
])('may the user end the vote of %j? %s', (feed, may) => {
  // The user is given as text and the post holds a number, so this also covers the comparison
  // across types.
  expect(validateFeedContentOwner(post(feed), '1')).toBe(may);
});

test.each([
  ['[[600,300]]', 2],
  ['[[600,0]]', 1],
  ['[[1,100000]]', 1 / 3],
  ['', 1],
])('the sizes %s give a card of the ratio %d', (imageSizes, ratio) => {
  expect(toFeedListItem(post({ imageSizes })).aspectRatio).toBe(ratio);
});
