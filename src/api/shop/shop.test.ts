/*
 * Runs the shop calls against a replaced `fetch`, which answers from the `replies` table and
 * records what was sent. A test fills the table, makes its calls, moves the faked clock, presses
 * alert buttons through the mock and then checks results, alerts and recorded requests. The token,
 * the session and the alerts still open live in modules and outlast a test, so the hooks put a
 * signed-in person in place before each test and sign out after it. Tests that leave an alert open
 * can silence a later one with the same words.
 */
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/store/navigation';
import { getShopMemberNo } from '@/store/session/authData';
import { updateSession } from '@/store/session/context';
import {
  addCart,
  cartWritten,
  checkShopAuth,
  createShoppingAddress,
  deleteShoppingAddress,
  getCart,
  getCartCount,
  getMallMeta,
  getOpenAccessToken,
  getProductInquiries,
  getTerms,
  registerOneToOneInquiry,
  registerProductInquiry,
  searchProduct,
  shopAuth,
  shopSignout,
  stopCommerceService,
  writingCart,
  type NewAddress,
} from '.';
import { logSink } from '../logging/sink';
import { OneRecord } from '../oneRecord';
import { forgetShopToken, keepShopToken } from './session';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../logging/sink', () => ({ logSink: { error: jest.fn() } }));
// Texts come out as their keys, so the expected words below are keys such as `system/back`, while
// Korean words are those that a reply brought.
jest.mock('@/store/texts', () => ({ t: (key: string) => key }));

type Reply = { status?: number; json?: unknown; text?: string } | 'offline';
/**
 * Keyed by method and path without the query, such as `GET /terms`. A function is run at each
 * request, so it can change the table at the moment the request arrives.
 */
let replies: Record<string, Reply | (() => Promise<Reply>)>;
const sent = jest.fn<void, [string, RequestInit]>();

globalThis.fetch = (async (url: string, init: RequestInit) => {
  const path = url.replace(/^.*?\/shop/, '');
  sent(`${init.method} ${path}`, init);
  // A request that a test didn't foresee gets a 501 and goes on as a refusal, so nothing reaches a
  // network. The query is cut off for the lookup but stays in the recorded line.
  const given = replies[`${init.method} ${path.split('?')[0]}`] ?? { status: 501 };
  const reply = typeof given === 'function' ? await given() : given;
  if (reply === 'offline') throw new TypeError('Network request failed');
  // `text` wins over `json`, which lets a test send a body that isn't valid JSON. With neither of
  // them the body is empty.
  const { status = 200, json, text = json === undefined ? '' : JSON.stringify(json) } = reply;
  // `Response` throws when a status such as 204 comes with a body, and an empty string counts as
  // one. Hence the null.
  return new Response(text || null, { status });
}) as typeof fetch;

const requests = (start = '') =>
  sent.mock.calls.map(([line]) => line).filter((line) => line.startsWith(start));
/**
 * The three replies of a full sign-in: the token, the mall and the member. `expireIn` is in
 * seconds.
 */
const signIn = (expireIn: number, accessToken = 'shop-token') => ({
  'GET /oauth/openid': { json: { accessToken, expireIn } },
  'GET /malls': { json: { inquiryType: [] } },
  'GET /profile': { json: { memberNo: 31 } },
});

beforeEach(() => {
  // The clock is faked before the token is kept, so that its 3600 seconds run on the clock that
  // the tests move.
  jest.useFakeTimers();
  jest.clearAllMocks();
  replies = {};
  updateSession({ userId: 7, accessToken: 'back-end-token' });
  // Kept for user 7, the one in the session. A test therefore starts with a valid token and sends
  // no sign-in unless it forgets this token, changes the user or lets the time run out.
  keepShopToken('earlier-token', 3600, 7);
});

afterEach(async () => {
  replies = { 'DELETE /oauth/token': { status: 204 } };
  await shopSignout();
  jest.useRealTimers();
});

describe('answers', () => {
  test('a refusal is told in an alert, whatever its body says', async () => {
    replies['POST /products/5/inquiries'] = { status: 400, json: { message: '로그인이 필요해요' } };
    const result = await registerProductInquiry(5, '내용', '제목');
    expect(result.isError()).toBe(true);
    expect(result.errorMessage()).toBe('로그인이 필요해요');
    expect(showAlert).toHaveBeenCalledWith('로그인이 필요해요', '', [
      expect.objectContaining({ text: 'ok' }),
    ]);
    expect(logSink.error).toHaveBeenCalledWith('API_NETWORK_ERROR', {
      url: expect.stringContaining('/products/5/inquiries'),
      status: 400,
      params: { content: '내용', title: '제목' },
    });
  });

  test.each([
    { error: 'E0008', message: '품절이에요' },
    { status: 404, message: '품절이에요' },
  ])('a refusal is one with a good status too: %j', async (json) => {
    replies['POST /products/5/inquiries'] = { json };
    const result = await registerProductInquiry(5, '내용', '제목');
    // The first row has no status in its body and gives 400; the second gives its own 404,
    // although the answer itself came with 200.
    expect([result.isOk(), result.statusCode()]).toEqual([false, json.status ?? 400]);
    expect(showAlert).toHaveBeenCalledWith('품절이에요', '', expect.anything());
    // Closes the alert. The next row refuses with the same words, and these aren't told again
    // while an alert with them is open.
    jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();
  });

  test('calls that are refused together with the same words bring one alert', async () => {
    const refusal = { status: 400, json: { message: '점검 중이에요' } };
    replies = { 'GET /cart': refusal, 'GET /terms': refusal };
    // Looks up the last alert when it is pressed, not when it is defined, so the same function
    // closes the first alert and then the second.
    const press = () => jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();
    await Promise.all([getCart(), getTerms({ termsTypes: 'USE' })]);
    expect(showAlert).toHaveBeenCalledTimes(1);
    press();
    await getCart();
    expect(showAlert).toHaveBeenCalledTimes(2);
    press();
  });

  test.each<Reply>([{ status: 400 }, 'offline'])(
    '%j is not told once its screen is closed',
    async (reply) => {
      const routes = [{ key: 'tabs' }, { key: 'cart' }];
      // The function hands out the same array each time, so the `pop` below closes the cart screen
      // while its call is under way. The assignment isn't undone: later tests find the one route
      // `tabs`.
      Object.assign(navigationRef, { isReady: () => true, getRootState: () => ({ routes }) });
      replies['GET /cart'] = reply;
      const asked = getCart();
      routes.pop();
      // An unanswered call is told after a second, so a shorter wait would prove nothing for the
      // `offline` row.
      await jest.advanceTimersByTimeAsync(1000);
      expect(showAlert).not.toHaveBeenCalled();
      expect((await asked).isError()).toBe(true);
    },
  );

  test('a background read fails in silence', async () => {
    replies['GET /cart/count'] = { status: 500, json: [] };
    expect((await getCartCount()).isError()).toBe(true);
    replies['GET /cart/count'] = 'offline';
    // The clock isn't moved here. A background read has to end at once, without the second that
    // `getCart` waits before its alert; if it waited, this line would hang.
    expect((await getCartCount()).isError()).toBe(true);
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('a success without data is none', async () => {
    // Status 200 with an empty body. The cart can't do without data, whereas the new address in
    // the next test is content with an empty 201.
    replies['GET /cart'] = {};
    expect((await getCart()).isError()).toBe(true);
    expect(logSink.error).toHaveBeenCalledWith('DATA_IS_NULL', expect.objectContaining({ status: 200 }));
  });

  test('an address is stored though the shop says nothing', async () => {
    replies['POST /profile/addresses'] = { status: 201 };
    const address = { addressName: '집' } as NewAddress;
    expect((await createShoppingAddress(address, new OneRecord(), undefined)).isOk()).toBe(true);
  });

  test.each([
    ['is still there', { json: { addressNo: 3 } }, 2],
    ['is gone', { status: 404 }, 1],
  ])('a removal without an answer is tried again if the address %s', async (_, address, tries) => {
    const path = 'DELETE /profile/addresses/3';
    // With no answer to the removal, the address itself is asked for. A 404 shows that the removal
    // had worked, so one DELETE is enough; an address that still exists needs a second.
    replies = { 'GET /profile/addresses/3': address, [path]: 'offline' };
    const removal = deleteShoppingAddress(3);
    await jest.advanceTimersByTimeAsync(1000);
    replies[path] = { status: 204 };
    // Button 1 tries again and button 0 goes back. The reply is changed before the press, so that
    // a repeated DELETE succeeds.
    jest.mocked(showAlert).mock.lastCall![2]![1]!.onPress!();
    await jest.advanceTimersByTimeAsync(1000);
    expect([(await removal).isOk(), requests(path).length]).toEqual([true, tries]);
  });
});

test('outside text stays inside its part of the address', async () => {
  await searchProduct({ 'filter.keywords': '크림&a=1', 'filter.deliveryConditionType': '', pageNumber: 1 });
  await getTerms({ termsTypes: '../x' });
  // The cast stands for an id that is text at run time. Unencoded, it would make
  // `/products/../profile?x=/inquiries`, which resolves to `/profile`.
  await getProductInquiries('../profile?x=' as unknown as number, 1, 15);
  expect(requests()).toEqual([
    `GET /search/products?filter.keywords=${encodeURIComponent('크림&a=1')}&filter.deliveryConditionType=&pageNumber=1`,
    'GET /terms?termsTypes=..%2Fx',
    'GET /products/..%2Fprofile%3Fx%3D/inquiries?pageNumber=1&pageSize=15',
  ]);
});

describe('signing in', () => {
  test('is done by a call that comes before it', async () => {
    forgetShopToken();
    // A call that finds no token fetches one and nothing more. The mall and the member are left to
    // `checkShopAuth`, as a test below shows.
    replies = { ...signIn(3600), 'GET /cart': { json: {} } };
    await getCart();
    expect(sent.mock.lastCall?.[1].headers).toMatchObject({ accessToken: 'shop-token' });
  });

  test('opens nothing to whoever comes next in the same run', async () => {
    updateSession({ userId: 8, accessToken: 'token-of-another' });
    replies = { 'GET /oauth/openid': 'offline' };
    await getCartCount();
    // The failed sign-in doesn't hold the call back: it goes out without a token. The prefix also
    // matches `GET /cart/count`.
    expect(requests('GET /cart')).toHaveLength(1);
    expect(JSON.stringify(sent.mock.calls)).not.toContain('earlier-token');
  });

  test('is completed when a call has fetched the token first', async () => {
    forgetShopToken();
    replies = { ...signIn(3600), 'GET /cart': { json: {} } };
    await getCart();
    // The token is there already, yet the mall and the member are still unknown, so this asks for
    // those two. The second check finds everything in place and sends nothing.
    await checkShopAuth();
    expect(getShopMemberNo()).toBe(31);
    expect(getMallMeta()).toEqual({ inquiryType: [] });

    await checkShopAuth();
    expect(requests('GET /oauth')).toHaveLength(1);
    expect(requests('GET /profile')).toHaveLength(1);
  });

  test('gives the token to later calls and remembers the member', async () => {
    replies = { ...signIn(3600), 'GET /cart': { json: {} } };
    expect(await shopAuth('back-end-token')).toBeUndefined();
    await getCart();
    // Signing in explicitly exchanges the token even though `earlier-token` is still valid, and
    // the exchange itself carries no shop token.
    expect(requests()[0]).toBe('GET /oauth/openid?provider=ncpstore&openAccessToken=back-end-token');
    expect(sent.mock.calls[0]?.[1].headers).not.toHaveProperty('accessToken');
    expect(sent.mock.lastCall?.[1].headers).toMatchObject({ accessToken: 'shop-token', Version: '1.0' });
    expect(getShopMemberNo()).toBe(31);
    expect(getMallMeta()).toEqual({ inquiryType: [] });
  });

  // A text with `Error:` or `TypeError:` in front was thrown on the way, the others were returned
  // by the exchange. None repeats the `secret` from the body.
  test.each<[string, Reply]>([
    ['empty access-token', { json: { refreshToken: 'secret' } }],
    ['The shop sign-in answered nothing, with status 200', {}],
    ['Error: The shop sign-in answered with status 500', { status: 500, json: { accessToken: 'secret' } }],
    ['TypeError: Network request failed', 'offline'],
  ])('tells a failure without its tokens: %s', async (failure, reply) => {
    // Signs in well first, so that there is an older token which the failed attempt must leave in
    // place.
    replies = signIn(3600, 'old');
    await shopAuth('back-end-token');
    replies['GET /oauth/openid'] = reply;
    expect(await shopAuth('back-end-token')).toBe(failure);
    expect(getOpenAccessToken()).toBe('old');
  });

  test('is renewed 60 seconds early, once for all who wait', async () => {
    replies = { ...signIn(3600, 'old'), 'GET /cart': { json: {} } };
    await shopAuth('back-end-token');
    // 3600 seconds less 60 makes the token due after 3540. At 3539 nothing is fetched; one second
    // more and the next call renews it.
    jest.advanceTimersByTime(3_539_000);
    await checkShopAuth();
    expect(requests('GET /oauth')).toHaveLength(1);

    jest.advanceTimersByTime(1000);
    replies['GET /oauth/openid'] = async () => ({ json: { accessToken: 'new', expireIn: 3600 } });
    // All four find the token due in the same moment. The first starts the exchange and the others
    // wait for it, so the count rises from 1 to 2 and not to 5.
    await Promise.all([getCart(), getCart(), checkShopAuth(), getCart()]);
    expect(requests('GET /oauth')).toHaveLength(2);
    const carts = sent.mock.calls.filter(([line]) => line === 'GET /cart');
    expect(carts.map(([, { headers }]) => headers)).toEqual(
      Array(3).fill(expect.objectContaining({ accessToken: 'new' })),
    );
  });

  test('is renewed when the shop ends it before its time, and the call is sent once more', async () => {
    replies = { ...signIn(3600, 'new'), 'POST /products/5/inquiries': { status: 401 } };
    // The inquiry starts to succeed at the moment a new token is handed out. It can't pass without
    // a renewal, and the first try is sure to get its 401.
    replies['GET /oauth/openid'] = async () => {
      replies['POST /products/5/inquiries'] = { json: {} };
      return { json: { accessToken: 'new', expireIn: 3600 } };
    };
    expect((await registerProductInquiry(5, '내용', '제목')).isOk()).toBe(true);
    const tries = sent.mock.calls
      .filter(([line]) => line.startsWith('POST'))
      .map(([, { headers }]) => headers);
    // Both tries must carry the key of the first: it is one press, and a server that knows the key
    // can tell the second from a new inquiry.
    const press = (tries[0] as Record<string, string>)['Idempotency-Key'];
    expect(tries).toMatchObject([
      { accessToken: 'earlier-token', 'Idempotency-Key': press },
      { accessToken: 'new', 'Idempotency-Key': press },
    ]);

    // This 401 remains after the renewal. The call is sent twice and the second refusal is passed
    // on, so a shop that keeps refusing causes no endless loop.
    replies['GET /cart'] = { status: 401, json: { message: '로그인이 필요해요' } };
    expect((await getCart()).errorMessage()).toBe('로그인이 필요해요');
    expect(requests('GET /cart')).toHaveLength(2);
  });
});

test('a write is the same press until it has its answer, whoever sends it again', async () => {
  const path = 'POST /products/5/inquiries';
  const write = () => registerProductInquiry(5, '내용', '제목');
  // Somebody else asks the same.
  const asked = { title: '제목', content: '내용', registerYmdt: '2999-01-31 12:00:00' };
  // The public list holds an equal inquiry, but the person's own list is empty. The equal one must
  // not pass for the lost write, or the later tries wouldn't be sent.
  replies = {
    'GET /products/5/inquiries': { json: { items: [asked] } },
    'GET /profile/product-inquiries': { json: { items: [] } },
    [path]: 'offline',
  };
  const first = write();
  await jest.advanceTimersByTimeAsync(1000);
  // A 502 doesn't tell whether the shop stored anything, so the key stays in use just as after no
  // answer at all.
  replies[path] = { status: 502 };
  jest.mocked(showAlert).mock.lastCall![2]![1]!.onPress!();
  await jest.advanceTimersByTimeAsync(1000);
  expect((await first).isError()).toBe(true);

  // Status 200 with a body that is cut off: the outcome is still open, and the next write keeps
  // the key.
  replies[path] = { text: '{"inquiryNo": 1' };
  const second = write();
  await jest.advanceTimersByTimeAsync(1000);
  jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();
  expect((await second).isError()).toBe(true);

  replies[path] = { json: {} };
  await write();
  await write();
  const [number, ...others] = sent.mock.calls
    .filter(([call]) => call === path)
    .map(([, { headers }]) => (headers as Record<string, string>)['Idempotency-Key']);
  // Five requests went out: unanswered, 502, cut off, answered, and one more. The first four share
  // a key, and the fifth gets a new one because the fourth had its answer.
  expect(others).toEqual([number, number, number, expect.not.stringMatching(String(number))]);
});

test('an inquiry about another order does not stand for one whose answer was lost', async () => {
  // The date lies long after the write, so it can't be the reason why an entry is turned down.
  // What differs between the two lists is the order number.
  const inquiry = { inquiryTitle: '제목', inquiryContent: '내용', registerYmdt: '2999-01-31 12:00:00' };
  const listed = (orderNo: string) => ({ json: { items: [{ ...inquiry, orderNo }] } });
  const write = () => registerOneToOneInquiry('내용', 1, true, false, '제목', '2');
  replies = { 'POST /inquiries': { status: 502 }, 'GET /inquiries': listed('1') };
  await write();
  expect((await write()).isOk()).toBe(false);
  expect(requests('POST /inquiries')).toHaveLength(2);
  replies['GET /inquiries'] = listed('2');
  // The list now shows the inquiry for order 2. The write counts as done without being sent, so
  // the number of requests stays at 2.
  expect((await write()).isOk()).toBe(true);
  expect(requests('POST /inquiries')).toHaveLength(2);
});

test('what may be in the cart after a lost answer is put there only once the person has been told to look', async () => {
  const line = { optionNo: 51, cartNo: 9, orderCnt: 1 };
  const full = { deliveryGroups: [{ orderProducts: [{ orderProductOptions: [line] }] }] };
  const add = () => addCart([{ productNo: 5, optionNo: 51, orderCnt: 1 }]);
  replies = { 'GET /cart': { json: {} }, 'POST /cart': { status: 502 } };
  await add();
  // It isn't there.
  await add();
  expect(requests('POST /cart')).toHaveLength(2);
  replies['GET /cart'] = { json: full };
  // The cart holds option 51, but that doesn't prove which press put it there. Unlike the inquiry
  // above it isn't taken for success: the person is told, and nothing is sent.
  expect((await add()).errorMessage()).toBe('toast/addCart/unknown');
  expect(requests('POST /cart')).toHaveLength(2);
  // Having been told, the person decides. The same press now goes through although the cart still
  // shows the option.
  await add();
  expect(requests('POST /cart')).toHaveLength(3);
});

test('a missing answer may be asked for again, until the shop is switched off', async () => {
  replies['GET /cart'] = 'offline';
  const waiting = getCart();
  await jest.advanceTimersByTimeAsync(999);
  expect(showAlert).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  const [, , [back, retry] = []] = jest.mocked(showAlert).mock.lastCall ?? [];

  retry?.onPress?.();
  // Trying again waits a second before it sends. The next 1001 ms cover the rest of that second
  // and the one before the new alert.
  await jest.advanceTimersByTimeAsync(999);
  expect(requests()).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1001);
  expect(requests()).toHaveLength(2);
  expect(showAlert).toHaveBeenCalledTimes(2);

  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  expect((await waiting).value()).toEqual({ error: 'TIMEOUT', message: '' });
  expect(back?.text).toBe('system/back');

  stopCommerceService();
  // Once switched off, the call fails at once with a text of its own: the clock stands still here,
  // and no third alert appears.
  expect((await getCart()).errorMessage()).toBe('system/network_error_body');
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('a call that takes longer than nine seconds counts as unanswered', async () => {
  const slow = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, init) =>
      new Promise((_, reject) => {
        // A replaced `fetch` has to heed the abort signal itself. This one ends in no other way,
        // so the result shows that the time limit cut it off.
        init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const count = getCartCount();
  await jest.advanceTimersByTimeAsync(9000);
  expect((await count).value()).toMatchObject({ error: 'TIMEOUT' });
  slow.mockRestore();
});

test('who waits for the cart also waits for a count that is pressed meanwhile', async () => {
  // Holds the function that ends each write, in the order of the presses, so the test decides when
  // a write is over.
  const ends: (() => void)[] = [];
  const write = () => void writingCart(new Promise<void>((end) => ends.push(end)));
  const isWritten = jest.fn();
  write();
  void cartWritten().then(isWritten);
  write();
  ends[0]?.();
  // Moves no time but lets pending promise callbacks run. Without it the check below would pass
  // even if the first write had released the waiter.
  await jest.advanceTimersByTimeAsync(0);
  expect(isWritten).not.toHaveBeenCalled();
  ends[1]?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(isWritten).toHaveBeenCalled();
});
