import { maskedJson, maskText } from './mask';

const secret = 'S3cr3t-Value_0123456789';
const jwt = 'eyJhbGciOiJIUzI1NiJ9.eyJ1aWQiOjd9.c2lnbmF0dXJl';

test.each([
  ['token check', { idToken: jwt, provider: 'google.com', appVersion: '1.0.0' }],
  ['Kakao sign-in', { accessToken: secret }],
  ['Apple sign code', { signType: 'apple.com', code: secret }],
  ['phone code', { userId: 7, phone: '01012345678', code: '483920' }],
  ['phone code as a number', { code: 483920 }],
  ['e-mail sign-in', { email: 'member@example.com', password: secret, returnSecureToken: true }],
  ['REST headers', { 'x-access-token': secret, Authorization: `Bearer ${secret}`, 'x-user-id': '7' }],
  ['shop headers', { accessToken: secret, clientId: 'local-shop-client', Version: '1.0' }],
  [
    'Firebase user',
    { uid: 'u1', apiKey: secret, stsTokenManager: { refreshToken: secret, accessToken: jwt } },
  ],
  [
    'body as text',
    { params: JSON.stringify({ password: secret, nested: JSON.stringify({ token: secret }) }) },
  ],
  ['address', { url: `https://shop.example/oauth/openid?provider=x&openAccessToken=${secret}&page=2` }],
  [
    'document with its arguments',
    { queryText: `mutation { check(code: "483920", token: "${secret}") { ok } }` },
  ],
  ['failure', { error: new Error(`refused "Authorization: Bearer ${secret}"`) }],
  ['look-up of contacts', { params: { phoneNumbers: [secret] } }],
  ['list', { tokens: [secret, secret] }],
])('no secret of a %s is written', (_name, data) => {
  const text = maskedJson(data);
  for (const hidden of [secret, jwt, 'c2lnbmF0dXJl', '483920']) expect(text).not.toContain(hidden);
  expect(text).toContain('***');
});

test('what helps to find a fault stays readable', () => {
  const data = {
    url: 'https://api.example/api/v2.5/user/rankGoods?page=2',
    status: 400,
    params: { userId: 7, code: 'auth/weak-password', cateId: 'C10', text: '토큰: 크림', codeIds: [10111] },
    reason: {
      code: 'C2010',
      status: { code: 404 },
      signType: 'password',
      hasToken: true,
      accessToken: null,
      token: '',
    },
  };
  expect(JSON.parse(maskedJson({ ...data, code: undefined }))).toEqual(data);
  expect(maskText('Exception: TypeError: Network request failed')).toMatch(/Network request failed$/);
});
