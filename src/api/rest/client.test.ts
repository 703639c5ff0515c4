/*
 * Drives the REST functions through the real client, with `fetch`, the alert and the log sink
 * replaced. `sent()` shows the latest request and `press()` answers the latest alert, so the tests
 * can follow a call from its arguments to the result, through failures and retries. The later
 * groups cover addresses, like events, when a change counts as made, and what thunks put into the
 * store.
 */
import { settings } from '@/config/settings';
import { showAlert } from '@/platform/alert';
import { addEventObserver } from '@/store/buses/likes';
import { updateSession } from '@/store/session/context';
import type { Dispatch, RootState, StoreAction, Thunk } from '@/store/state';
import { t } from '@/store/texts';
import { logSink } from '../logging/sink';
import {
  addLike,
  addUserCollect,
  deleteLike,
  getInitiativeInformation,
  loadBCItem,
  loadCommonCodeList,
  loadLikeBrands,
  loadProfile,
  loadRankItemWith,
  rowsOf,
  shopPreOrder,
  submitQuestionHelp,
  updatePhone,
} from './index';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../logging/sink', () => ({ logSink: { error: jest.fn() } }));

const network = jest.spyOn(globalThis, 'fetch');
const logged = jest.mocked(logSink.error);
const alerts = jest.mocked(showAlert);

/**
 * Text is sent as it stands and anything else as JSON, so a case can also answer with something
 * broken.
 */
const reply = (answer: unknown, status = 200) =>
  new Response(typeof answer === 'string' ? answer : JSON.stringify(answer), { status });
const sent = () => {
  const [url, init] = network.mock.lastCall!;
  return { url: url as string, ...init, body: init?.body && JSON.parse(init.body as string) };
};
/**
 * Finds the button by its translated label, not its place, and runs its handler as a tap would.
 * Without an alert before it, this throws.
 */
const press = (button: 'back' | 'retry') =>
  alerts.mock.lastCall![2]!.find(({ text }) => text === t(`system/${button}`))!.onPress!();

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets calls but not implementations: one set with `mockImplementation` outlives its test, so
  // each test that sends something sets its own answer.
  jest.clearAllMocks();
  settings.API_URL = settings.API_V3_URL = settings.API_V4_URL = 'https://api.example';
  updateSession({ userId: 7, accessToken: 'old' });
});

describe('a request that fails', () => {
  // An answer with an error status is logged with that status, a broken connection with the error
  // itself. The caller gets false either way.
  test.each([
    ['refused', () => Promise.resolve(reply({ message: 'no' }, 500)), { status: 500 }],
    ['cut', () => Promise.reject(new TypeError('offline')), { error: new TypeError('offline') }],
  ])('%s: it is logged with what was sent', async (_, answer, detail) => {
    network.mockImplementationOnce(answer);
    expect(await addUserCollect('F')).toBe(false);
    // Only the gender was passed; the user comes from the session and the rest are defaults.
    const params = { userId: 7, gender: 'F', birthYY: 2000, skinType: '', personalColor: '', eyeShape: '' };
    const url = 'https://api.example/api/v2.5/user/collect/add';
    expect(logged.mock.calls).toEqual([['API_NETWORK_ERROR', { url, params, ...detail }]]);
  });

  test('a GET is logged without a body, and what nobody must know of ends in {}', async () => {
    network.mockResolvedValueOnce(reply('<html>', 500));
    expect(await getInitiativeInformation('INTRO', 3)).toEqual({});
    expect(logged.mock.lastCall![1].params).toBeUndefined();
  });

  test('retry sends it again after a second, back gives it up', async () => {
    // Two failures are queued because the retry has to fail as well: only then is there a second
    // alert on which to press "back".
    network.mockRejectedValueOnce(new TypeError('offline')).mockRejectedValueOnce(new TypeError('offline'));
    const order = shopPreOrder([], {});
    // Advancing by 0 lets the waiting promises run, so the alert is up before its button is
    // pressed.
    await jest.advanceTimersByTimeAsync(0);
    press('retry');
    await jest.advanceTimersByTimeAsync(999);
    expect(network).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(1);
    expect(network).toHaveBeenCalledTimes(2);
    press('back');
    expect(await order).toEqual({});

    network.mockRejectedValueOnce(new TypeError('offline'));
    const ranks = loadRankItemWith('C', 4030, 1, 20);
    await jest.advanceTimersByTimeAsync(0);
    press('retry');
    // May be queued after the press, since the retry goes out only a second later. The promise
    // from the first try then resolves with this answer.
    network.mockResolvedValueOnce(reply({ response: [] }));
    await jest.advanceTimersByTimeAsync(1000);
    expect(await ranks).toEqual({ response: [] });
  });
});

// The first call must not fix the token for later ones: it is taken from the session whenever a
// request is sent.
test('each request carries the token of its moment', async () => {
  network.mockImplementation(async () => reply({ result: true }));
  await addUserCollect();
  expect(sent().headers).toMatchObject({ 'x-access-token': 'old', Authorization: 'Bearer old', lang: 'ko' });
  updateSession({ accessToken: 'new' });
  await addUserCollect();
  expect(sent().headers).toMatchObject({ 'x-access-token': 'new' });
});

// Encoding slashes, "?" and "#" keeps a word from adding segments. Dots need more: URL parsing
// treats "%2E%2E" like "..", so the percent sign is encoded too, which gives "%252E%252E".
test.each([
  ['전체', undefined, '%EC%A0%84%EC%B2%B4'],
  ['a path', '../../v1/user?x=1#', '..%2F..%2Fv1%2Fuser%3Fx%3D1%23'],
  ['dots alone', '..', '%252E%252E'],
])('%s stays one segment of the address', async (_, word, segment) => {
  network.mockResolvedValueOnce(reply({ response: [] }));
  await loadBCItem('E', 10001, 1, 20, word);
  expect(new URL(sent().url).pathname).toBe(`/api/v2/search/E/10001/1/20/7/${segment}`);
});

describe('likes', () => {
  const heard = jest.fn();
  // Registered once for the whole group; the outer `beforeEach` clears what it heard.
  addEventObserver(heard);

  // For a like, `C00` must be 0: 3 is a refusal. An error status outweighs a body that says yes.
  test.each([
    ['accepted', () => reply({ result: true, response: [{ C00: 0 }] }), true],
    ['refused', () => reply({ result: true, response: [{ C00: 3 }] }), false],
    ['unauthorised', () => reply({ result: true, response: [{ C00: 0 }] }, 401), false],
  ])('%s: told to those who count only when it is true', async (_, answer, isTold) => {
    network.mockResolvedValueOnce(answer());
    expect(await addLike('0012', 345, 1, 'C', 3)).toBe(isTold);
    // "0012" becomes 12, in the body and in the event. `p3` is the signed-in user 7, although the
    // call passes 1.
    expect(sent().body).toEqual({ p1: 12, p2: 345, p3: 7, p4: 'C', p5: 3 });
    expect(heard.mock.calls).toEqual(isTold ? [['like_goods', '12_345_3']] : []);
  });

  test('a like taken back and the like of a brand are not counted', async () => {
    // The server accepts both calls, so the silence comes from what they are, not from a failure.
    network.mockImplementation(async () => reply({ result: true, response: [{ C00: 0 }] }));
    await deleteLike(1, 2, 7, 'A');
    await addLike(5, 0, 7, 'D');
    expect(heard).not.toHaveBeenCalled();
  });
});

// After a change, silence counts as success, but only with a good status: "{}" is true at 200 and
// false at 404. A negative `C00` is a refusal even as text, while 5 passes here, unlike for a
// like.
test.each<[number, unknown, boolean]>([
  [200, '', true],
  [200, 'null', true],
  [200, '{}', true],
  [200, { result: null, response: null }, true],
  [200, { result: true, response: [{ C00: 5 }] }, true],
  [200, { result: false }, false],
  [200, { succ: false }, false],
  [200, { ret: -2 }, false],
  [200, { response: [{ C00: '-1' }] }, false],
  [200, 'half a te', false],
  [500, '', false],
  [404, '{}', false],
])('a change that is answered %i %j was made: %s', async (status, answer, isMade) => {
  network.mockResolvedValueOnce(reply(answer, status));
  expect(await submitQuestionHelp(7, '', '', 'D', '', '')).toBe(isMade);
});

// Answers that would do for a change are failures for a list: otherwise a list that never came
// would look like an empty one.
test.each(['', 'null', '{}', { result: false }])(
  'a list that is answered %j did not come',
  async (answer) => {
    network.mockResolvedValueOnce(reply(answer));
    await expect(rowsOf(loadLikeBrands(1, 20, 7))).rejects.toThrow();
  },
);

describe('what goes into the store', () => {
  let stored: unknown[] = [];
  const run = <Result>(thunk: Thunk<Result>): Result => thunk(dispatch, () => ({}) as RootState);
  // Runs thunks at once against an empty state and collects plain actions in `stored`. `run` and
  // `dispatch` may name each other because neither is called before both exist.
  const dispatch = ((action: Thunk | StoreAction) =>
    typeof action === 'function' ? run(action) : stored.push(action)) as Dispatch;

  beforeEach(() => {
    stored = [];
  });

  test('a phone number once the server took it', async () => {
    network.mockResolvedValueOnce(reply({ result: true, response: [{ C00: -1 }] }));
    await run(updatePhone('010-0000-1001'));
    expect(stored).toEqual([]);
    network.mockResolvedValueOnce(reply({ result: true, response: [{ C00: 1 }] }));
    await run(updatePhone('010-0000-1001'));
    expect(stored).toEqual([{ type: 1, data: { phoneNumber: '010-0000-1001' } }]);
  });

  test('the profile, but no page of saved cosmetics', async () => {
    // Both calls get this same answer, so it is their arguments that decide whether the profile is
    // stored.
    network.mockImplementation(async () => reply({ result: true, response: [{ C01: '복숭아결', C02: '' }] }));
    await run(loadProfile(1, 1, 7, 'C', 99999));
    expect(stored).toEqual([]);
    await run(loadProfile(1, 1, 7, '0'));
    expect(stored).toEqual([{ type: 1, data: { nickname: '복숭아결', intro: '' } }]);
  });

  test('code lists with ids as texts, places as numbers and nothing that the server left empty', async () => {
    const rows = [{ cdId: 4121, ord: '2', cdNote: null }];
    network.mockResolvedValueOnce(reply({ data: [['10069', rows]] }));
    await run(loadCommonCodeList([10069]));
    expect(stored).toMatchObject([{ data: [{ code: 10069, list: [{ cdId: '4121', ord: 2 }] }] }]);
    // `toMatchObject` ignores extra keys, so a leftover `cdNote: null` would slip past the check
    // above.
    expect(JSON.stringify(stored)).not.toContain('null');
  });

  test('no code lists when none came', async () => {
    // An error status alone doesn't reject here; the thunk throws because the answer holds no
    // `data`, and does so before it dispatches.
    network.mockResolvedValueOnce(reply({ message: 'later' }, 503));
    await expect(run(loadCommonCodeList([10111]))).rejects.toThrow();
    expect(stored).toEqual([]);
  });
});
