/*
 * Tests the control routes together with what they steer: the journal, the rules, the world's
 * records and the answers kept for repeated presses. Requests go through the whole app in memory,
 * past the same middleware as the app's own. The tests share one journal and one world, so the
 * first reads from a given number on, and the last two reset the world themselves.
 */
import { app } from '../app';
import { createAccessToken } from '../caller';
import { now, resetWorld, stamp, world } from '../world';
import { addLike, averagePoint, countLikes, removeLike, reviewsOf } from '../world/derive';
import { ranking } from '../world/rankings';

const send = async (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) =>
  app.request(path, {
    method,
    headers: { 'Content-Type': 'application/json', ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });

/**
 * Gives back only the status: 200 for a rule that was taken, 400 for one with a fault.
 */
const addRule = async (rule: object) => (await send('POST', '/__control/rules', rule)).status;

type Entry = { n: number; path: string; body: unknown; status: number; graphql?: unknown };
const readJournal = async (since = 0) =>
  (await (await send('GET', `/__control/journal?since=${since}`)).json()) as {
    next: number;
    entries: Entry[];
  };

beforeEach(async () => {
  await send('DELETE', '/__control/rules');
});

test('the journal tells what was asked and answered, from a given entry on', async () => {
  // Earlier requests may stand in the journal, so the test notes the number that the next entry
  // will get. Control calls get no number, so reading the journal doesn't shift it.
  const { next } = await readJournal();
  await send('POST', '/nowhere', { userId: 7 });
  await send('POST', '/graphql', {
    query: 'query ($id: ID!) { goodsDetail(id: $id) { likes } again: reviewMeta { stats } }',
    variables: { id: 3 },
  });

  const { entries } = await readJournal(next);
  // The second entry names `reviewMeta`, not its alias `again`: fields are recorded under the
  // schema's names.
  expect(entries).toMatchObject([
    { n: next, path: '/nowhere', body: { userId: 7 }, status: 404 },
    { n: next + 1, graphql: { fields: ['goodsDetail', 'reviewMeta'], variables: { id: 3 } } },
  ]);
});

test('a rule holds for its method, path and number of times, and the newest one wins', async () => {
  await addRule({ path: '/api/**', status: 503 });
  // The method is in lower case to show that its case doesn't matter.
  await addRule({ method: 'post', path: '/api/*/likes', times: 1, json: { response: [] } });

  // The newer rule answers once and its `times` falls from 1 to 0, so the second request falls
  // through to the 503. The third lies outside `/api/` and gets the app's own 404.
  const first = await send('POST', '/api/v3/likes', {});
  const second = await send('POST', '/api/v3/likes', {});
  const other = await send('GET', '/elsewhere');

  expect([first.status, await first.json()]).toEqual([200, { response: [] }]);
  expect(second.status).toBe(503);
  expect(other.status).toBe(404);
});

test('a rule can lay values over the real answer, or answer with broken text', async () => {
  // With `merge` the request still runs: its 404 body keeps `message`, gains `extra`, and goes out
  // under the status 200.
  await addRule({ path: '/nowhere', status: 200, merge: { extra: { deep: 1 } } });
  expect(await (await send('GET', '/nowhere')).json()).toMatchObject({
    message: 'Not found.',
    extra: { deep: 1 },
  });

  // This rule names no path; it holds for a GraphQL request that asks for `goodsDetail`. The text
  // is cut off in the middle, so it must arrive unparsed.
  await addRule({ field: 'goodsDetail', text: '{"data": {"goods' });
  const broken = await send('POST', '/graphql', { query: '{ goodsDetail { likes } }' });
  expect(await broken.text()).toBe('{"data": {"goods');
});

test('a misspelt rule is refused', async () => {
  // The right name is `delayMs`, and `times` has to be a number.
  expect(await addRule({ path: '/x', delay: 5 })).toBe(400);
  expect(await addRule({ times: 'once' })).toBe(400);
});

test('counts follow the records, and a reset brings everything back', async () => {
  // Kept from before the changes, because the ranking is worked out anew and will name another
  // product later.
  const best = ranking('C', '4010')[0]!.cosmetic;
  const liked = { kind: 'C', id1: best.shopId, id2: best.goodsNo, extra: 0 };
  const before = { reviews: reviewsOf(best.id).length, likes: countLikes(liked) };

  addLike(1003, liked, now());
  // One point for each review of the leading product is meant to cost it the first place. The
  // review removed next lowers the count by one and leaves the average at 1.
  for (const review of reviewsOf(best.id)) world.reviews.update(review.id, { point: 1 });
  world.reviews.remove(reviewsOf(best.id)[0]!.id);

  expect(countLikes(liked)).toBe(before.likes + 1);
  expect(reviewsOf(best.id)).toHaveLength(before.reviews - 1);
  expect(averagePoint(reviewsOf(best.id))).toBe(1);
  expect(ranking('C', '4010')[0]!.cosmetic.id).not.toBe(best.id);
  removeLike(1003, liked);
  expect(countLikes(liked)).toBe(before.likes);

  await send('POST', '/__control/reset', { now: '2030-05-06T07:08:09+09:00' });
  // The seconds are left open, so the check also holds when one passes after the reset.
  expect(stamp(now())).toMatch(/^2030-05-06 07:08:/);
  expect(reviewsOf(best.id)).toHaveLength(before.reviews);
  expect(ranking('C', '4010')[0]!.cosmetic.id).toBe(best.id);
  // Brings the clock back from 2030 for the test that follows.
  resetWorld(Date.now());
});

test('a press that arrives again gets its first answer, for its person alone and until a reset', async () => {
  const write = async (person: number, number: string) => {
    const headers = { accessToken: createAccessToken(person), 'Idempotency-Key': number };
    const inquiry = { inquiryTypeNo: 1, inquiryTitle: '제목', inquiryContent: '내용' };
    await send('POST', '/shop/inquiries', inquiry, headers);
  };
  const before = world.inquiries.all().length;
  // Three presses at once test that a repeat makes no second inquiry even while the first is still
  // being answered.
  await Promise.all([write(1001, 'a'), write(1001, 'a'), write(1001, 'a')]);
  await write(1001, 'a');
  await write(1001, 'b');
  await write(1002, 'a');
  // The four presses of 1001 with key `a` count once, key `b` once, and the same key `a` from 1002
  // once: three in all.
  expect(world.inquiries.all()).toHaveLength(before + 3);

  const leave = () =>
    send(
      'POST',
      '/api/v2.5/user/leave',
      {},
      { 'x-access-token': createAccessToken(1001), 'Idempotency-Key': 'c' },
    );
  // After the first call the account is closed and `caller` no longer finds its owner, yet the
  // repeat has to get the first answer again.
  expect([await (await leave()).json(), await (await leave()).json()]).toEqual([
    { ret: true },
    { ret: true },
  ]);

  resetWorld(Date.now());
  await write(1001, 'a');
  // The reset took away the three inquiries and the kept answers, so the used key `a` writes once
  // more.
  expect(world.inquiries.all()).toHaveLength(before + 1);
});
