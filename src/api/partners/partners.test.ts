/*
 * Runs both partner calls against a stubbed `fetch` and mocked log modules, so a test can compare
 * the JSON that was sent, the value that came back and the log that was written. The real
 * `postToPartner` lies in between. A recommendation ends in {} however it fails, while a tracking
 * link gives {} for a refusal and rejects when the request itself breaks.
 */
import { commerceCriticalError, logError } from '../logging/errors';
import { logSink } from '../logging/sink';
import { requestShopSuggest } from './recommendations';
import { requestTrackingLink } from './trackingLinks';

jest.mock('../logging/errors', () => ({ logError: jest.fn(), commerceCriticalError: jest.fn() }));
jest.mock('../logging/sink', () => ({ logSink: { error: jest.fn() } }));

const send = jest.fn<Promise<Response>, [string, { body: string }]>();
globalThis.fetch = send as unknown as typeof fetch;
/**
 * Reads the latest request only, so it has to be asked before the next call goes out.
 */
const body = () => JSON.parse(send.mock.lastCall?.[1].body ?? '');

beforeEach(() => {
  jest.clearAllMocks();
  // A new Response for each call: a body can be read only once, and a shared one would fail the
  // second reader.
  send.mockImplementation(async () => Response.json({ answer: 1 }));
});

describe('recommendations', () => {
  test('learn what went into the cart', async () => {
    expect(await requestShopSuggest('cart', ['123', '456'])).toEqual({ answer: 1 });
    // The user's number goes out as text, and `top_k` is 0 when the caller leaves it out.
    expect(body()).toEqual({ session_id: '0', item_list: ['123', '456'], top_k: 0 });
    expect(logSink.error).not.toHaveBeenCalled();
  });

  test('fail into the logs alone', async () => {
    send.mockResolvedValueOnce(new Response('', { status: 401 }));
    expect(await requestShopSuggest('view', ['1'])).toEqual({});
    expect(logError).toHaveBeenCalledTimes(1);
    expect(logSink.error).toHaveBeenCalledTimes(1);

    // Without any answer the `catch` branch logs instead. Mocks are cleared between tests, not
    // here, so the counts above still stand.
    send.mockRejectedValueOnce(new TypeError('Network request failed'));
    expect(await requestShopSuggest('view', ['1'])).toEqual({});
    expect(commerceCriticalError).toHaveBeenCalledTimes(1);
  });
});

describe('tracking links', () => {
  test('lead to the stores, or where they are told to', async () => {
    await requestTrackingLink('internal_uri', { campaign: 'share' });
    expect(body()).toEqual({
      trackingData: { channel: 'internal_uri', params: { campaign: 'share' } },
      routingData: { fallbackData: { ios: 'itunes-appstore', android: 'google-play' } },
    });

    const preview = { title: '제목', description: ' ', imageUri: 'https://img.example/1' };
    const web = 'https://web.example';
    await requestTrackingLink('internal_uri', {}, 'vellumix://share?qiv_id=1', preview, web);
    // One web address replaces both stores and adds `web`, and `imageUri` leaves under the name
    // `imageUrl`.
    expect(body()).toEqual({
      trackingData: { channel: 'internal_uri', params: {} },
      routingData: {
        fallbackData: { ios: web, android: web, web },
        fallbackType: 3,
        deeplinkData: { deeplinkUrl: 'vellumix://share?qiv_id=1' },
      },
      contentData: { openGraph: { title: '제목', description: ' ', imageUrl: 'https://img.example/1' } },
    });
  });

  test('a refusal gives nothing, a missing answer rejects', async () => {
    send.mockResolvedValueOnce(Response.json({ detail: 'quota' }, { status: 429 }));
    expect(await requestTrackingLink('internal_uri', {})).toEqual({});
    // The refusal's body is logged as raw text, not parsed.
    expect(logError).toHaveBeenCalledWith('Tracking API Error 429 {"detail":"quota"}');

    send.mockRejectedValueOnce(new TypeError('Network request failed'));
    await expect(requestTrackingLink('internal_uri', {})).rejects.toThrow('Network request failed');
  });
});
