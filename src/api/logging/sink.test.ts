import { settings } from '@/config/settings';
import { logError } from './errors';
import { logFile } from './logFile';
import { logSink } from './sink';

const mockDisk = new Map<string, string>();

jest.mock('@/platform/files', () => {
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
  expect(mockDisk.get('log.txt')).not.toContain('let-me-in');
});

test('a record written while the file is shortened stays', async () => {
  for (const n of [1, 2, 3]) logSink.event('NUMBER', { n });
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
