import { settings } from '@/config/settings';
import { t } from '@/store/texts';
import { apiV4Client, problemOf } from './client';
import { autoKeyRequest } from './queries';

const network = jest.spyOn(globalThis, 'fetch');
const reply = (answer: unknown, status = 200) => new Response(JSON.stringify(answer), { status });
const asked = () => network.mock.lastCall![0] as string;

beforeEach(() => {
  settings.API_V4_URL = 'https://api.example';
  network.mockReset();
});

test.each([
  ['/battle', { contentIdx: 7, extra: undefined }, '/battle?contentIdx=7'],
  ['card-view', undefined, '/card-view'],
])('get %s with %j', async (path, query, expected) => {
  network.mockResolvedValueOnce(reply({ data: 1 }));
  expect(await apiV4Client.get(path, query)).toEqual({ data: 1 });
  expect(asked()).toBe(`https://api.example/api/v4${expected}`);
});

test('a refusal rejects with what the server says, or goes to whoever asked for it', async () => {
  network.mockResolvedValueOnce(reply({ message: 'closed' }, 400));
  const refusal = await apiV4Client.post('log', {}).catch((error: unknown) => error);
  expect(problemOf(refusal)).toBe('closed');
  network.mockResolvedValueOnce(reply({}, 500));
  await expect(apiV4Client.get('battle')).rejects.toThrow(t('error/share'));

  network.mockResolvedValueOnce(new Response(null));
  const unread = await apiV4Client.get('log').catch((error: unknown) => error);
  expect(unread).toBeInstanceOf(Error);
  expect(problemOf(unread)).toBe(t('error/share'));

  const onError = jest.fn();
  network.mockResolvedValueOnce(reply({ message: 'closed' }, 400));
  expect(await apiV4Client.get('battle', {}, onError)).toEqual({ message: 'closed' });
  expect(onError).toHaveBeenCalledWith({ message: 'closed' });
});

describe('reads that make their own key', () => {
  const url = 'https://api.example/api/v4/widget';
  const params = { topic: ['TEXTURE', 'COLOR_TONE'], id: 3, option: undefined };

  test('name their parameters in the key and in the address', async () => {
    const { queryKey, read } = autoKeyRequest(url, params);
    expect(queryKey).toEqual(['$AUTO_MANAGED_KEY', 'get', url, 'topic=TEXTURE,COLOR_TONE', 'id=3']);
    network.mockResolvedValueOnce(reply({ data: [] }));
    expect(await read()).toEqual({ data: [] });
    expect(new URL(asked()).searchParams.get('topic')).toBe('TEXTURE,COLOR_TONE');
  });

  test('send the parameters of a POST as they are', async () => {
    const { read } = autoKeyRequest(url, params, { method: 'POST' });
    network.mockResolvedValueOnce(reply({}, 500));
    await expect(read()).rejects.toThrow('500');
    expect(network.mock.lastCall).toEqual([
      url,
      expect.objectContaining({ method: 'POST', body: JSON.stringify(params) }),
    ]);
  });
});
