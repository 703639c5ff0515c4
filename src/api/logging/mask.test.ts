/*
 * Checks both sides of masking: what must disappear from a log and what must stay readable. Two
 * tables feed `maskedJson` with samples, one of secrets and one of personal data and written
 * words, and look for leftovers in the resulting text. The last test is the counterweight: masks
 * that grow too greedy fail there.
 */
import { maskedJson, maskText } from './mask';

/**
 * Has no shape that gives it away, so it is hidden only by the name or the words around it. With
 * 23 characters it is also long enough for the rule on `code` in running text, which wants 20.
 */
const secret = 'S3cr3t-Value_0123456789';
/**
 * Three parts joined by dots, beginning with "eyJ", which is recognised under any name.
 */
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
  ['page for members', { url: `https://site.example/announcement/ko/147/${secret}` }],
  [
    'document with its arguments',
    { queryText: `mutation { check(code: "483920", token: "${secret}") { ok } }` },
  ],
  ['failure', { error: new Error(`refused "Authorization: Bearer ${secret}"`) }],
  ['look-up of contacts', { params: { phoneNumbers: [secret] } }],
  ['list', { tokens: [secret, secret] }],
])('no secret of a %s is written', (_name, data) => {
  const text = maskedJson(data);
  // The last part of the token is looked for by itself: a mask that ends at the second dot would
  // leave it behind while the whole token is gone.
  for (const hidden of [secret, jwt, 'c2lnbmF0dXJl', '483920']) expect(text).not.toContain(hidden);
  // Without this, a result that merely lost the data would pass.
  expect(text).toContain('***');
});

const delivery = {
  addressName: '우리집',
  receiverName: 'Harin Kim',
  receiverContact1: '010-1234-5678',
  receiverZipCd: '04524',
  receiverAddress: '서울 새봄구 햇살로 12',
  receiverDetailAddress: 'B-1802',
};

// Most samples sit in `params`, where written words are masked too; elsewhere only names, pairs
// and telling shapes count.
test.each([
  ['refused order', { params: { addressRequest: delivery, deliveryMemo: 'B-1802' } }],
  ['profile', { params: { userNm: 'Harin Kim', tel: '01012345678', intro: '햇살로 산책', birthYY: 1996 } }],
  ['inquiry', { params: { inquiryTitle: 'B-1802', content: 'Harin', answers: ['햇살로'] } }],
  ['search', { params: { p1: 1, p5: 'Harin' } }],
  ['account elsewhere', { params: { field: 'instagram', param: 'harin_beauty' } }],
  ['claim', { params: { claimReasonType: 'DEFECTIVE', claimReasonDetail: 'B-1802', nicknames: ['Harin'] } }],
  ['body as text', { params: JSON.stringify({ context: JSON.stringify({ memo: 'Harin', ...delivery }) }) }],
  ['address', { url: 'https://api.example/find?email=harin%40example.com&word=%ED%96%87%EC%82%B4%EB%A1%9C' }],
  [
    'failure',
    { error: new Error(`refused ${JSON.stringify(delivery)} of harin@example.com, 010 1234 5678`) },
  ],
  ['account', { reason: 'password', data: [{ providerId: 'password', uid: 'harin@example.com' }] }],
])('nothing of a %s tells who somebody is or what they wrote', (_name, data) => {
  const text = maskedJson(data);
  expect(text).toContain('***');
  // Looks for fragments, so half a phone number or address fails as well. "%ED" stands for Korean
  // that was left percent-encoded in an address.
  expect(text).not.toMatch(/harin|1234|04524|햇살로|우리집|1802|1996|%ED/i);
});

test('what helps to find a fault stays readable', () => {
  // Near misses of the rules: `p4` is a single capital and so a choice, `code` holds reasons
  // instead of secrets, `signType` has "password" as its value and not as its name, and `hasToken`
  // is a boolean. The Korean error text stays because it is outside `params`.
  const data = {
    url: 'https://api.example/api/v2.5/user/rankGoods?page=2',
    status: 400,
    params: {
      userId: 7,
      code: 'auth/weak-password',
      cateId: 'C10',
      p4: 'C',
      codeIds: [10111],
      sort: 'createdAt',
    },
    error: '토큰: 크림',
    reason: {
      code: 'C2010',
      status: { code: 404 },
      signType: 'password',
      hasToken: true,
      accessToken: null,
      token: '',
    },
  };
  // `JSON.stringify` drops the undefined `code`, so the result equals `data` without it.
  expect(JSON.parse(maskedJson({ ...data, code: undefined }))).toEqual(data);
  expect(maskText('Exception: TypeError: Network request failed')).toMatch(/Network request failed$/);
});
