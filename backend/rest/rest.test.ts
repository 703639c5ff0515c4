/*
 * Tests the routes through `app.request`, from the token check to rankings, hearts, token renewal
 * and face matches. `signIn` makes an identity token itself and trades it at the token check for
 * an account, whose access token the later requests carry. The cases work on accounts and matches
 * that the app's world already holds, apart from the one that signs in somebody new.
 */
import { app } from '../app';
import { createIdToken } from '../auth/tokens';

/**
 * Without a token the header is sent empty, which stands for a visitor. The body is parsed
 * whatever the status, so a route tested with it must answer in JSON even when it refuses.
 */
async function post(path: string, body: object, token = '') {
  const reply = await app.request(path, {
    method: 'POST',
    body: JSON.stringify(body),
    headers: { 'content-type': 'application/json', 'x-access-token': token },
  });
  return { status: reply.status, answer: await reply.json() };
}

const checkToken = async (idToken: string) =>
  (await post('/api/v3/auth/verifytoken', { idToken, provider: 'password' })).answer;

const signIn = (email: string) => checkToken(createIdToken({ email, provider: 'password' }));

test.each([
  ['a member', createIdToken({ email: 'member@example.com', provider: 'password' }), true],
  [
    'an account that is refused',
    createIdToken({ email: 'refused@example.com', provider: 'password' }),
    false,
  ],
  [
    'a forged token',
    `${createIdToken({ email: 'member@example.com', provider: 'x' }).slice(0, -4)}AAAA`,
    null,
  ],
  ['an old token', createIdToken({ email: 'member@example.com', provider: 'password' }, 0), null],
])('the token check of %s', async (_, idToken, succ) => {
  // Three outcomes are told apart: true for a member, false for a genuine token of a refused
  // account, and null for a token that itself fails. The forged one has its last four characters
  // replaced.
  expect(await checkToken(idToken)).toMatchObject({ succ });
});

test('somebody new gets an account at the first sign-in only', async () => {
  const first = await signIn('someone-new@example.com');
  expect(first).toMatchObject({ created: true, nickname: null });
  // The same `userId` shows that the second sign-in found the first account instead of making
  // another.
  expect(await signIn('someone-new@example.com')).toMatchObject({ created: false, userId: first.userId });
});

describe('rankings', () => {
  const page = async (number: number, token?: string) =>
    (
      await post(
        '/api/v2.5/user/rankGoods',
        { rankType: 'D', cateId: 'WSL', page: number, count: 20, sortId: 'A' },
        token,
      )
    ).answer.response;

  test('more than 300 rows come in pages, none of them twice', async () => {
    const rows = (await Promise.all(Array.from({ length: 15 }, (_, index) => page(index + 1)))).flat();
    const ids = rows.map((row) => `${row.shopId}_${row.goodsNo}_${row.chasu}`);
    // 15 pages of 20 are 300 rows, so 300 distinct keys mean that no page was short and no row
    // came twice. The shade is part of the key because a cosmetic can be ranked by shade.
    expect(new Set(ids).size).toBe(300);
  });

  test('a heart shows to the one who gave it, until it is taken back', async () => {
    const { token } = await signIn('friend@example.com');
    const [{ shopId, goodsNo, chasu }] = await page(1);
    const like = { p1: shopId, p2: goodsNo, p3: 0, p4: 'C', p5: chasu };
    // Reads the first row, the one that `like` was built from.
    const heart = async (asking: string) => (await page(1, asking))[0].melikeCnt;

    expect((await post('/api/v3/share/addLike', like)).status).toBe(401);
    await post('/api/v3/share/addLike', like, token);
    // The visitor still sees 0: `melikeCnt` tells of the asker's own heart and is no total.
    expect([await heart(token), await heart('')]).toEqual([1, 0]);
    await post('/api/v3/share/delLike', like, token);
    expect(await heart(token)).toBe(0);
  });
});

test('a token is renewed only for who asks, and a face match is deleted only by its owner', async () => {
  const [member, friend] = [await signIn('member@example.com'), await signIn('friend@example.com')];
  // The body names the member but the token is the friend's. Getting the friend's token back
  // proves that the body has no say in whose token is renewed.
  const renewed = await post('/api/v2.5/auth/token', { userId: member.userId }, friend.token);
  expect(renewed.answer.response).toEqual([{ C00: friend.token }]);

  const history = async () =>
    (await post('/api/v2.5/match/history', { page: 1, size: 99 }, member.token)).answer.response;
  const [newest, ...older] = await history();
  const remove = async (token: string) =>
    (await post('/api/v2.5/match/history/delete', { userId: member.userId, chasu: newest.CHASU }, token))
      .answer;
  // The friend tries first, while the match still exists; after the owner's deletion a refusal
  // would prove nothing about ownership.
  expect(await remove(friend.token)).toEqual({ result: false });
  expect(await remove(member.token)).toEqual({ result: true });
  // Comparing with the whole remaining list shows that the newest match went and the others
  // stayed.
  expect(await history()).toEqual(older);
});
