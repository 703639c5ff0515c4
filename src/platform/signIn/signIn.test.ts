import { settings } from '@/config/settings';
import { isOffered, signInProviders } from '.';

test('a production build neither offers a stand-in nor lets anybody in through one', async () => {
  const providers = ['kakao', 'google', 'apple', 'facebook'] as const;
  expect(providers.filter(isOffered)).toEqual(providers);

  settings.STAGE = 'production';
  expect(providers.filter(isOffered)).toEqual([]);
  await expect(signInProviders.kakao.login()).rejects.toThrow('no keys');
});
