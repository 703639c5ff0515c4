import { ask } from './ask';
import { downloadJson } from './files';
import { graphqlApi } from './graphql';
import { isOverruled } from './graphql/answer';
import { addLike, eventApply, loadAgree, saveAgree } from './rest';
import { STANDSTILL } from './uploads/transfer';
import { apiV4Client } from './v4/client';

jest.mock('./logging/sink', () => ({ logSink: { error: jest.fn() } }));

/**
 * One spy serves all tests and its calls add up, so tests that count them begin with `mockClear`.
 */
const network = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  jest.useFakeTimers();
});

test.each<[string, () => Promise<unknown>]>([
  ['REST', loadAgree],
  ['version 4', () => apiV4Client.post('log', {})],
  ['GraphQL', () => graphqlApi.commentDel(1, 2)],
  ['files', () => downloadJson('https://content.example/settings.json')],
])('%s: a server that stays silent is given up', async (_, request) => {
  network.mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  // Success and failure both count as an end, since only the time matters here.
  request().then(ended, ended);
  await jest.advanceTimersByTimeAsync(14_000);
  expect(ended).not.toHaveBeenCalled();
  // 14 s and 1.1 s make 15.1 s, so the limit has to lie between 14 and 15.1 s.
  await jest.advanceTimersByTimeAsync(1100);
  expect(ended).toHaveBeenCalled();
});

test('a whole value that takes long is sent once more as the same press, and its first answer still counts', async () => {
  const answerIn = (ms: number) =>
    new Promise<Response>((resolve) => {
      setTimeout(() => resolve(new Response('{"result":true}')), ms);
    });
  // Each answer takes 12 s from its own sending, so at 12 s only the first can have come.
  network.mockClear().mockImplementation(() => answerIn(12_000));
  const change = saveAgree(1, []);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await change).toBe(true);
  // Two sendings with one distinct key give `[2, 1]`: the shared key marks them as the same press.
  const presses = network.mock.calls.map(([, init]) => new Headers(init?.headers).get('Idempotency-Key'));
  expect([presses.length, new Set(presses).size]).toEqual([2, 1]);
});

test.each<[string, () => Promise<unknown>]>([
  ['a like', () => graphqlApi.commentAddLike(1, 2)],
  ['a comment', () => graphqlApi.commentAdd({ category: 1, bbsId: '2', upIndex: '0', text: 'a' })],
  ['a cosmetic on the wish list', () => addLike(1, 2, 3, 'C')],
  ['an application', () => eventApply(1)],
])('%s that gets no answer is sent once', async (_, press) => {
  network.mockClear().mockRejectedValue(new TypeError('The line broke'));
  await press().catch(() => undefined);
  // Leaves 15 s in which a repeat would show up as a second call.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(network).toHaveBeenCalledTimes(1);
});

test.each<[string, () => Promise<unknown>, boolean]>([
  ['takes it back', () => graphqlApi.voteFeeds(1, -1), true],
  ['votes the same', () => graphqlApi.voteFeeds(1, 0), false],
  ['votes elsewhere', () => graphqlApi.voteFeeds(2, -1), false],
])('who %s after a vote that got lost: the vote is given up, %s', async (_, press, isGivenUp) => {
  // The first call never gets an answer; `mockReturnValueOnce` goes before the general answer that
  // later calls get.
  network
    .mockClear()
    .mockImplementation(async () => new Response('{"data":{}}'))
    .mockReturnValueOnce(new Promise(() => {}));
  const vote = graphqlApi.voteFeeds(1, 0);
  await jest.advanceTimersByTimeAsync(5000);
  await press();
  await jest.advanceTimersByTimeAsync(10_000);
  // Taking the vote back makes two calls, the lost vote and its withdrawal. In the other rows the
  // lost vote is sent again, which makes three.
  expect([isOverruled(await vote), network.mock.calls.length]).toEqual([isGivenUp, isGivenUp ? 2 : 3]);
});

// JSON that breaks off under status 200 makes `ask` reject, which the `catch` turns into
// undefined. A 502 with HTML still resolves, with its status and no body.
test.each([
  ['{"a":1', 200, undefined],
  ['<html>', 502, { status: 502, ok: false, body: undefined }],
  ['', 204, { status: 204, ok: true, body: undefined }],
])('%j with status %i', async (text, status, expected) => {
  // `Response` throws for status 204 unless the body is null.
  network.mockResolvedValue(new Response(text || null, { status }));
  expect(await ask('https://api.example', {}).catch(() => undefined)).toEqual(expected);
});

test('a form with files may take long, but not stand still', async () => {
  const upload = new EventTarget();
  class Request extends EventTarget {
    upload = upload;
    status = 0;
    open() {}
    setRequestHeader() {}
    send() {}
    /**
     * `send` does nothing, so this event is the only end the request can come to.
     */
    abort() {
      this.dispatchEvent(new Event('loadend'));
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });

  const ended = jest.fn();
  ask('https://api.example', { method: 'POST', headers: {}, body: new FormData() }).then(ended, ended);
  // Each wait stops a second short of the limit and ends with progress, which has to start the
  // count anew.
  for (let step = 0; step < 5; step += 1) {
    await jest.advanceTimersByTimeAsync(STANDSTILL - 1000);
    upload.dispatchEvent(new Event('progress'));
  }
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(STANDSTILL);
  expect(ended).toHaveBeenCalledWith(expect.any(Error));
});
