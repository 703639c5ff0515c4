/*
 * Runs the request wrappers, and the `graphqlApi` functions built on them, against a fake `fetch`,
 * so that both the outgoing request and the reading of the answer can be checked. The fake records
 * each request in `sent` and answers it with whatever `reply` makes at that moment. A test
 * therefore sets `reply` before it calls, and both are reset before the next test. The signed-in
 * user, number 7, is set once for them all.
 */
import { setUserLoginContext } from '@/shared/signIn/loginContext';
import { graphqlApi, succeeded } from '.';
import { logSink } from '../logging/sink';
import { customMutate, customQuery, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

type Sent = {
  url: string;
  headers: Record<string, string>;
  query: string;
  variables: Record<string, unknown>;
};

/**
 * Filled by the fake `fetch` and emptied in place, so that the closure and the tests keep seeing
 * the same array.
 */
const sent: Sent[] = [];
/**
 * A function and not a ready `Response`: a body can be read only once, and many tests send several
 * requests.
 */
let reply: () => Response = () => Response.json({ data: {} });
/**
 * Status 200 with data and errors together: the errors have to win although `reviewMeta` is there.
 */
const refuse = () => Response.json({ data: { reviewMeta: {} }, errors: [{ message: 'no' }] });

beforeAll(() => {
  global.fetch = async (url, { headers, body } = {}) => {
    sent.push({ url: url as string, headers: headers as Sent['headers'], ...JSON.parse(body as string) });
    return reply();
  };
  setUserLoginContext(7, 'token-7', {});
});

beforeEach(() => {
  sent.length = 0;
  reply = () => Response.json({ data: {} });
});

test('a request carries the signed-in user, and its document as it is written', async () => {
  await graphqlApi.getReviewMeta(1, 2);
  expect(sent[0]).toMatchObject({
    url: expect.stringMatching(/\/graphql$/),
    headers: { 'x-access-token': 'token-7', locale: 'ko', 'x-user-id': '7' },
    variables: { userId: 7, shopId: 1, goodsNo: 2 },
    query: expect.not.stringContaining('__typename'),
  });
});

// `queryWrapper` writes the language over the caller's, so 'en' leaves as 'ko'; `mutateWrapper`
// lets the caller's stand. The two custom ones fill in the user only. The last call gives nothing
// and shows both defaults, 7 and 'ko'.
test('who asks and in which language: the caller decides where it may', async () => {
  const given = { userId: 8, lang: 'en' };
  await customQuery(documents.GET_CODE_CATEGORIES, given);
  await customMutate(documents.UN_AUTH_PHONE, given);
  await queryWrapper(documents.GET_CODE_CATEGORIES, given);
  await mutateWrapper(documents.UN_AUTH_PHONE, given);
  await mutateWrapper(documents.UN_AUTH_PHONE);
  expect(sent.map(({ variables }) => variables)).toEqual([
    { userId: 8, lang: 'en' },
    { userId: 8, lang: 'en' },
    { userId: 8, lang: 'ko' },
    { userId: 8, lang: 'en' },
    { userId: 7, lang: 'ko' },
  ]);
});

test('a refusal is an error record for callers, and one log record but for plain changes', async () => {
  reply = refuse;
  const log = jest.spyOn(logSink, 'error').mockReturnValue();
  const answers = [
    await customQuery(documents.GET_CODE_CATEGORIES),
    await queryWrapper(documents.GET_CODE_CATEGORIES),
    await mutateWrapper(documents.UN_AUTH_PHONE),
    await customMutate(documents.UN_AUTH_PHONE),
  ];
  expect(answers).toEqual(answers.map(() => ({ error: expect.stringContaining('no'), isRefusal: true })));
  expect(answers.some(succeeded)).toBe(false);
  // `customMutate` is built without a `statusOf`, so four refusals leave three records. Counted
  // before the next request, which could add its own.
  expect(log).toHaveBeenCalledTimes(3);
  expect(await graphqlApi.getReviewMeta(1, 2)).toBeUndefined();
  log.mockRestore();
});

// Only a plain no counts as one: null and 0 still mean that the change was made, while false, -1
// and the text '-1' do not.
test.each<[unknown, boolean]>([
  [null, true],
  [0, true],
  [true, true],
  [7, true],
  [false, false],
  [-1, false],
  ['-1', false],
])('a change that is answered %j was made: %s', async (removeReview, isMade) => {
  reply = () => Response.json({ data: { removeReview } });
  expect(await graphqlApi.removeReview(1)).toBe(isMade);
  // The same value beside an error is false in each case, even where the value alone meant yes.
  reply = () => Response.json({ data: { removeReview }, errors: [{ message: 'no' }] });
  expect(await graphqlApi.removeReview(1)).toBe(false);
});

// 0 tells the two readings apart: enough for a changed review, not for an unblocked person.
test.each<[unknown, boolean, boolean]>([
  [null, false, false],
  [0, true, false],
  [1, true, true],
  [-1, false, false],
])('answered %j, a review was changed: %s, and a person unblocked: %s', async (given, ...made) => {
  reply = () => Response.json({ data: { updateReview: given, blockUser: given } });
  const review = {} as Parameters<typeof graphqlApi.updateReview>[0];
  expect([await graphqlApi.updateReview(review, 1), await graphqlApi.unblockUser(1)]).toEqual(made);
});

// The answer comes in several shapes. A bare 0 is a no, yet a row whose `C00` is 0 is a yes; an
// empty list has no row to say so.
test.each<[unknown, boolean]>([
  [1, true],
  ['1', true],
  [[{ C00: 0, C01: '' }], true],
  [{ response: [{ C00: 7 }] }, true],
  [0, false],
  [null, false],
  [[], false],
  [{ C00: '-1', C01: '이미 있어요' }, false],
])('a nickname that is answered %j is the person’s: %s', async (updateUserNickname, isMine) => {
  reply = () => Response.json({ data: { updateUserNickname } });
  expect(await graphqlApi.updateNickname('peach')).toBe(isMine);
});

test.each<[unknown, boolean]>([
  [[0], true],
  [[1200], true],
  [[-1], false],
  [[null], false],
  [[], false],
  [null, false],
])('an exchange of points that is answered %j was made: %s', async (shopExchangePoint, isMade) => {
  reply = () => Response.json({ data: { shopExchangePoint } });
  expect(await graphqlApi.shopExchangePoint(100, 500)).toBe(isMade);
  reply = () => Response.json({ errors: [{ message: 'no' }] });
  expect(await graphqlApi.shopExchangePoint(100, 500)).toBe(false);
  reply = () => new Response('', { status: 400 });
  expect(await graphqlApi.shopExchangePoint(100, 500)).toBe(false);
  // A 400 is a refusal, hence false. A 502 leaves open whether the points were exchanged, hence
  // undefined.
  reply = () => new Response('', { status: 502 });
  expect(await graphqlApi.shopExchangePoint(100, 500)).toBeUndefined();
});

test('a deleted post is null, a failed request nothing', async () => {
  reply = () => Response.json({ data: { detailFeeds: null } });
  expect(await graphqlApi.detailFeeds(1)).toBeNull();
  reply = () => new Response('<html>', { status: 502 });
  expect(await graphqlApi.detailFeeds(1)).toBeUndefined();
  // Here the failure is a number, -1, and not undefined.
  expect(await graphqlApi.addLikeFeeds(1, 0)).toBe(-1);
});

test('a video page is asked for once', async () => {
  const video = { result: true, seclist: [], video: [], goodslist: [], movlist: [], commlist: [] };
  reply = () => Response.json({ data: { video } });
  await graphqlApi.videoDetail(1, 2, 3, 4);
  expect((await graphqlApi.videoDetail(1, 2, 3, 4))?.data).toEqual({ video });
  // The second call found the first answer, so one request is recorded. Its user is the 3 that was
  // given, not the signed-in 7.
  expect(sent.map(({ variables }) => variables)).toEqual([
    { bcId: 1, movId: 2, userId: 3, args: ['4', '', ''] },
  ]);
});

// Page 3 of 20 gives (3 - 1) * 20 = 40, and page 0 gives 0 and not -20. With a user given,
// `userId` is 9 while `myId` stays 7.
test('pages become offsets, and numbers written as text become numbers', async () => {
  await graphqlApi.listMyFeeds(0, 20);
  await graphqlApi.listMyFeeds(3, 20, 9);
  await graphqlApi.listUserReviewDigest('1', '2', 0);
  expect(sent.map(({ variables }) => variables)).toMatchObject([
    { offset: 0, userId: 7, myId: 7 },
    { offset: 40, userId: 9, myId: 7 },
    { shopId: 1, goodsNo: 2, page: 1, limit: 5, sort: 'pop', filter: 'image' },
  ]);
});

test('a request whose own code got lost on the way fails like any other', async () => {
  // A fresh module registry, because the tests above have already loaded the library. `doMock`
  // isn't hoisted, so the import has to follow it.
  await jest.isolateModulesAsync(async () => {
    jest.doMock('./apollo', () => {
      throw new Error('lost');
    });
    const lost = await import('./client');
    // Logging asks for the library again to print the document; that second failure must not
    // escape either.
    expect(await lost.queryWrapper(documents.GET_CODE_CATEGORIES)).toEqual({ error: 'Error: lost' });
  });
});
