/*
 * Follows records from `logSink` through `logFile` to `uploadLogs`, on a disk kept in memory.
 * Disk, device, analytics and, for uploads, `fetch` are replaced; masking, routing and the order
 * of file operations are the real code. Records are written without waiting, so the tests count on
 * `logFile` to finish them in turn before a later read. `mockDisk` and `settings.LOG_MODE` are
 * shared and set anew before each test.
 */
import { settings } from '@/config/settings';
import { logError } from './errors';
import { logFile } from './logFile';
import { logSink } from './sink';
import { uploadLogs } from './upload';

/**
 * Jest lifts `jest.mock` above this line and lets a factory use outer variables only if their
 * names start with "mock". The map is touched only when a file method runs, by which time it
 * exists.
 */
const mockDisk = new Map<string, string>();

jest.mock('@/platform/files', () => {
  // Every disk access takes a timer turn, so a read followed by a write leaves a gap into which an
  // unqueued append could slip.
  const soon = () => new Promise((done) => setTimeout(done, 1));
  return {
    files: {
      read: async (name: string) => (await soon(), mockDisk.get(name) ?? null),
      write: async (name: string, text: string) => (await soon(), mockDisk.set(name, text)),
      append: async (name: string, text: string) => (
        await soon(),
        mockDisk.set(name, (mockDisk.get(name) ?? '') + text)
      ),
    },
  };
});
jest.mock('./analytics', () => ({ logEvent: jest.fn() }));
jest.mock('./errors', () => ({ logError: jest.fn() }));
jest.mock('@/platform/deviceInfo', () => ({
  deviceInfo: {
    totalMemory: async () => 4000,
    usedMemory: async () => 1000,
    ipAddress: async () => '10.0.0.2',
    id: async () => 'device',
  },
}));

beforeEach(() => {
  mockDisk.clear();
  settings.LOG_MODE = 'localFile';
});

test('a record tells where and on which device, but no secret', async () => {
  const url = 'https://api.example/api/v3/auth/verifytoken';
  logSink.error('API_NETWORK_ERROR', {
    url,
    status: 500,
    params: { idToken: 'let-me-in', osType: 'android' },
  });
  const [record] = await logFile.read();
  expect(record).toMatchObject({
    eventDate: expect.stringMatching(/^\d{13}$/),
    userIdx: '0',
    eventType: 'API_NETWORK_ERROR',
    ipAddress: '10.0.0.2',
    systemInfo: { totalMemory: 4000, freeMemory: 3000 },
    data: { url, status: 500, params: { idToken: '***', osType: 'android' } },
  });
  // The raw text is searched too, because `toMatchObject` ignores fields it wasn't given.
  expect(mockDisk.get('log.txt')).not.toContain('let-me-in');
});

test('a record written while the file is shortened stays', async () => {
  for (const n of [1, 2, 3]) logSink.event('NUMBER', { n });
  // Not awaited on purpose: record 4 is logged while the removal is under way. Writing back what
  // was read before it would lose that record.
  const shortened = logFile.removeFirst(2);
  logSink.event('NUMBER', { n: 4 });
  await shortened;
  expect(await logFile.read()).toMatchObject([{ data: { n: 3 } }, { data: { n: 4 } }]);
});

test('analytics hears of a failure without its secrets, and the file stays empty', async () => {
  settings.LOG_MODE = 'amplitude';
  logSink.error('API_NETWORK_ERROR', { params: { password: 'let-me-in' } });
  expect(logError).toHaveBeenCalledWith('API_NETWORK_ERROR', { params: { password: '***' } });
  expect(mockDisk.size).toBe(0);
});

test('the mode "console" keeps nothing', async () => {
  settings.LOG_MODE = 'console';
  logSink.error('API_NETWORK_ERROR', { url: 'https://api.example' });
  expect(await logFile.read()).toEqual([]);
});

describe('uploading', () => {
  const upload = jest.fn<Promise<Response>, [string, { body: string }]>();
  const batches = () => upload.mock.calls.map(([, { body }]) => JSON.parse(body).eventList);
  const numbers = (batch: { data: { n: number } }[]) => batch.map(({ data }) => data.n);
  const write = (count: number) => {
    for (let n = 1; n <= count; n += 1) logSink.event('NUMBER', { n });
  };
  const upTo = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, index) => from + index);

  beforeEach(() => {
    globalThis.fetch = upload as unknown as typeof fetch;
    // A new response for each call, since a body can be read only once.
    upload.mockReset().mockImplementation(async () => Response.json({ ok: true }));
  });

  test('25 records leave in batches of 20, each once the server has the one before', async () => {
    write(25);
    await uploadLogs();
    await uploadLogs();
    await uploadLogs();
    // The third upload finds an empty file and sends nothing, hence two batches.
    expect(batches().map(numbers)).toEqual([upTo(1, 20), upTo(21, 25)]);
  });

  test.each([
    ['refused', async () => Response.json({}, { status: 500 })],
    ['no JSON', async () => new Response('<html>')],
    ['cut off', () => Promise.reject(new TypeError('Network request failed'))],
  ])('a batch that is %s is sent again, with nothing lost or logged', async (_name, answer) => {
    write(25);
    upload.mockImplementationOnce(answer);
    await uploadLogs();
    logSink.event('NUMBER', { n: 26 });
    await uploadLogs();
    await uploadLogs();
    // The failed batch stays in the file, so 1 to 20 go out twice and 26 joins the rest. A record
    // about the failure itself would show up here as an extra entry.
    expect(batches().map(numbers)).toEqual([upTo(1, 20), upTo(1, 20), upTo(21, 26)]);
  });

  test('a broken line is passed over and does not block the others', async () => {
    write(1);
    await logFile.append(async () => '{"broken":');
    logSink.event('NUMBER', { n: 2 });
    await uploadLogs();
    expect(batches().map(numbers)).toEqual([[1, 2]]);
    expect(await logFile.read()).toEqual([]);
  });

  test('one firing does not overtake the upload of the one before', async () => {
    write(25);
    await Promise.all([uploadLogs(), uploadLogs()]);
    // The second call returns at once, as the first sets its flag before it waits for anything.
    // One batch of 20 leaves 5 of the 25.
    expect(batches()).toHaveLength(1);
    expect(await logFile.read()).toHaveLength(5);
  });
});
