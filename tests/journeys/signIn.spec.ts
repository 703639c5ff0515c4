/*
 * Journeys through signing in: by social account, by e-mail and password, and by a password
 * replaced through a mail. They start from the first screen and mostly end at the tab bar, which
 * serves as the sign that somebody is inside. Between those points, back end rules drop, delay or
 * falsify single answers, and the tests check that the message fits the cause and that the form
 * stays usable. Some also look into the phone's storage or the back end's journal, to see what was
 * kept or sent. A rule without a number of times has to be cleared before the attempt that should
 * succeed.
 */
import type { Page } from '@playwright/test';
import { expect, test, type Phone } from './fixture';
import { arriveWithKakao, writeCredentials } from './signInSteps';

/**
 * Rules match on paths, and the host of the Firebase sign-in service stands here as the first
 * segment. The two stars take in everything below it.
 */
const ACCOUNTS = '/identitytoolkit.googleapis.com/**';

const openEmail = async (phone: Phone) => {
  await phone.open();
  await phone.page.getByRole('link', { name: '이메일로 시작하기' }).click();
};

/**
 * Without exact, '로그인' would also match longer names that contain it, such as '다른 계정으로 로그인'.
 */
const press = (page: Page, name = '로그인') => page.getByRole('button', { name, exact: true }).click();

// The two wordings are separate because the button and the later hint can differ: '카카오로' on the
// button, '카카오톡으로' in the hint.
for (const [provider, type] of [
  ['카카오로', '카카오톡으로'],
  ['페이스북으로', '페이스북으로'],
  ['Google로', '구글로'],
  ['Apple로', '애플로'],
] as const) {
  test(`${provider} in, out, and somebody else after that`, async ({ phone, page, backend }) => {
    await phone.open();
    const start = page.getByRole('button', { name: `${provider} 시작하기` });
    // Two presses followed by one cancel must not leave a spinner behind, and the same button has
    // to work again right after.
    await start.dblclick();
    await page.getByRole('button', { name: '취소' }).click();
    await expect(page.getByRole('progressbar')).toHaveCount(0);

    await start.click();
    await page
      .getByRole('button', { name: /@example\.com/ })
      .first()
      .click();
    await expect(phone.tabBar).toBeVisible();
    // The tab bar must come back after a reload too, which shows that the session is stored and
    // not just held in memory.
    await phone.reload();
    await expect(phone.tabBar).toBeVisible();

    const [check] = await backend.requests('/api/v3/auth/verifytoken');
    // An ID token is a JSON web token of three parts divided by dots. The middle one is base64
    // text of a JSON object, and its e-mail tells which account the button picked.
    const { email } = JSON.parse(atob(check?.body.idToken.split('.')[1]));
    const people: { email: string; nickname: string }[] = await backend.world('people');
    const first = people.find((person) => person.email === email);

    await phone.signOut();
    await expect(page.getByText(`${type} 최근에 로그인했어요`)).toBeVisible();
    // A missing cache entry counts as empty text. This is read after the sign-out and before the
    // second person comes in, so whatever is in it was left by the first.
    const answers = await page.evaluate(() => localStorage.getItem('REACT_QUERY_OFFLINE_CACHE') ?? '');
    expect(answers).not.toContain(first?.nickname);
    await start.click();
    await page
      .getByRole('button', { name: /@example\.com/ })
      .nth(1)
      .click();
    await expect(phone.tabBar).toBeVisible();
    // The next person's cards may well show a review by the first.
    const kept = await page.evaluate(() =>
      JSON.stringify(Object.entries(localStorage).filter(([key]) => key !== 'REACT_QUERY_OFFLINE_CACHE')),
    );
    // The query cache is left out of this text, so the nickname may not appear in any other entry
    // of the storage.
    expect(kept).not.toContain(first?.nickname);
    expect(kept).not.toContain(email);
  });
}

test('a slow social sign-in shows that it goes on until the next screen', async ({ phone, page }) => {
  await phone.open();
  // The answer to the check is held back until the returned function is called, so the sign-in
  // lasts as long as the test needs.
  const answer = await phone.hold('verifytoken');
  await phone.signInScreen.click();
  await page
    .getByRole('button', { name: /@example\.com/ })
    .first()
    .click();
  // Nothing on the screen changes here that could be waited for. A spinner that is still visible
  // after 2.5 seconds has not simply run out.
  await page.waitForTimeout(2500);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await answer();
  await expect(phone.tabBar).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('an address and its password: each mistake is told where it was made, and nothing has to be written twice', async ({
  phone,
  page,
  backend,
}) => {
  await openEmail(phone);
  // The attempts fail for one reason at a time: a password of five letters, an unknown address, a
  // wrong password, a dropped connection. That ties each message to its cause.
  await writeCredentials(page, 'member', 'short');
  await press(page);
  await expect(page.getByText(await phone.text('passwordInput/errorPasswordLength'))).toBeVisible();

  await writeCredentials(page, 'nobody');
  await press(page);
  await expect(page.getByText(await phone.text('errorNotFound'))).toBeVisible();

  await writeCredentials(page, 'member', 'sample-0000');
  await press(page);
  await expect(page.getByText(await phone.text('errorWrongPw'))).toBeVisible();

  await backend.rule({ path: ACCOUNTS, drop: true });
  await writeCredentials(page, 'member');
  await press(page);
  await expect(page.getByText(await phone.text('errorOffline'))).toBeVisible();
  await backend.clearRules();
  // Nothing is filled in between this check and the last press, so the sign-in succeeds with
  // exactly what the form kept.
  await expect(page.getByLabel('이메일 아이디')).toHaveValue('member');
  await expect(page.getByLabel(/^비밀번호/)).toHaveValue('sample-1234');

  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('any other domain can be written by hand', async ({ phone, page }) => {
  await openEmail(phone);
  await page.getByLabel('이메일 아이디').fill('member');
  await page.getByRole('button', { name: /이메일 주소 선택/ }).click();
  await page.getByRole('radio', { name: '직접 입력' }).click();
  // Choosing to write the domain by hand shows the error while that field is still empty, without
  // any press, and a complete domain takes it away.
  await expect(page.getByText(await phone.text('errorEmail'))).toBeVisible();
  await page.getByLabel(/^직접 입력/).fill('example.com');
  await expect(page.getByText(await phone.text('errorEmail'))).toBeHidden();
  await page.getByLabel(/^비밀번호/).fill('sample-1234');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('a whole address in the first field is understood, filled in or typed', async ({ phone, page }) => {
  await openEmail(phone);
  const id = page.getByLabel('이메일 아이디');
  // Typed key by key, the field passes through every unfinished form of the address. It ends as
  // 'someone' here and 'post.example.com' in the domain field.
  await id.pressSequentially('someone@post.example.com');
  await page.getByLabel(/^비밀번호/).fill('sample-1234');
  await expect(id).toHaveValue('someone');
  await expect(page.getByLabel(/^직접 입력/)).toHaveValue('post.example.com');

  // Set in one go, as a password manager would. The sign-in below works only if the domain has
  // changed from 'post.example.com' to 'example.com' as well.
  await id.fill('member@example.com');
  await expect(id).toHaveValue('member');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('a check that ends without an answer is told, and the form can be sent again', async ({
  phone,
  page,
  backend,
}) => {
  await openEmail(phone);
  await writeCredentials(page, 'member');
  // The request does get a reply, but its body holds nothing except a reason. The rule covers one
  // request, so the second press gets the normal answer.
  await backend.rule({ path: '/api/v3/auth/verifytoken', times: 1, json: { reason: 'busy' } });
  await press(page);
  await expect(page.getByText(await phone.text('verify-id-token-failed'))).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('a sleeping account wakes up, a blocked one does not', async ({ phone, page }) => {
  await openEmail(phone);
  await writeCredentials(page, 'blocked');
  await press(page);
  await expect(phone.alert).toContainText(await phone.text('errorDisable'));
  await phone.alert.getByRole('button').click();

  await writeCredentials(page, 'sleeper');
  await press(page);
  await expect(phone.alert).toContainText('쉬고 있는 계정');
  // Closed without an answer: the next press asks again.
  await phone.back();
  await press(page);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(phone.alert).toContainText('다시 만나서 반가워요');
  await phone.alert.getByRole('button', { name: '확인' }).click();

  // Waking up does not sign anybody in. The first screen is back, and the same credentials have to
  // be sent once more.
  await page.getByRole('link', { name: '이메일로 시작하기' }).click();
  await writeCredentials(page, 'sleeper');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('an account that can not be checked stays outside, and the next person comes in', async ({
  phone,
  page,
}) => {
  await openEmail(phone);
  await writeCredentials(page, 'unverified');
  await press(page);
  await expect(page.getByText(await phone.text('verify-id-token-failed'))).toBeVisible();
  // The page loads anew after this failure. Going on earlier would mean acting on a screen that is
  // about to be replaced.
  await page.waitForEvent('load');

  await page.getByRole('link', { name: '이메일로 시작하기' }).click();
  await writeCredentials(page, 'friend');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

test('a forgotten password is replaced through a mail', async ({ phone, page, context, backend }) => {
  await openEmail(phone);
  await page.getByRole('link', { name: '비밀번호를 잊었어요' }).click();
  const field = page.getByRole('textbox', { name: '이메일', exact: true });
  const ask = async (email: string) => {
    await field.fill(email);
    await press(page, '완료');
  };
  // Each outcome on this screen comes as an alert, which is closed before the next request is
  // made.
  const read = async (key: string) => {
    await expect(phone.alert).toContainText(await phone.text(key));
    await phone.alert.getByRole('button').click();
  };

  // The field is still empty at this point, which counts as a wrong address.
  await press(page, '완료');
  await read('errorEmail');
  await ask('nobody@example.com');
  await read('errorNotFound');
  await backend.rule({ path: ACCOUNTS, drop: true });
  await ask('member@example.com');
  await read('errorOffline');
  await backend.clearRules();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(field).toHaveValue('member@example.com');
  await press(page, '완료');
  await read('resetPasswordResult');

  // The auth emulator sends no mail but lists the codes it made. The last entry is taken as the
  // one just asked for, and its link opens in a second page of the same browser context.
  const mails = await (await fetch(`${backend.url}/emulator/v1/projects/quorvel/oobCodes`)).json();
  const mail = await context.newPage();
  await mail.goto(mails.oobCodes.at(-1).oobLink);
  await mail.getByLabel('새 비밀번호').fill('brand-new-1');
  await mail.getByRole('button', { name: '바꾸기' }).click();
  await expect(mail.getByRole('status')).toContainText('비밀번호를 바꿨어요');

  await page.bringToFront();
  // Closing the last alert has led back to the e-mail form, so the new password can be tried
  // without any navigation.
  await writeCredentials(page, 'member', 'brand-new-1');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
});

/** What waits on the phone to be told to the back end. */
const readLog = (page: Page) =>
  page.evaluate(async () => {
    // This is the private file system of the page's origin. With create set, a log that does not
    // exist yet reads as empty text instead of throwing.
    const folder = await navigator.storage.getDirectory();
    const log = await folder.getFileHandle('log.txt', { create: true });
    return (await log.getFile()).text();
  });

test('secrets go to the sign-in and nowhere else', async ({ phone, page, backend }) => {
  await phone.open();
  await backend.rule({ path: '/api/v2.5/auth/kakao', drop: true });
  await page.getByRole('button', { name: '카카오로 시작하기' }).click();
  await page
    .getByRole('button', { name: /@example\.com/ })
    .first()
    .click();
  await expect(page.getByText(await phone.text('loginFail'))).toBeVisible();
  // Waits until the failed request is in the log. Without this, the next check could pass on a log
  // that is still empty.
  await expect.poll(() => readLog(page)).toContain('accessToken');
  // The header of a JSON web token starts with eyJ in base64, so the pattern finds a token by its
  // shape whatever it contains.
  expect(await readLog(page)).not.toMatch(/eyJ[\w-]+\./);
  await backend.clearRules();

  await openEmail(phone);
  await writeCredentials(page, 'member', 'sample-0000');
  await press(page);
  await expect(page.getByText(await phone.text('errorWrongPw'))).toBeVisible();
  await writeCredentials(page, 'member');
  await press(page);
  await expect(phone.tabBar).toBeVisible();
  await phone.signOut();
  await expect(phone.signInScreen).toBeVisible();

  const journal = await backend.journal();
  // Paths that may carry passwords or tokens. Everything else in the journal is searched for them.
  const signIn = /identitytoolkit|securetoken|verifytoken|auth\/kakao|\/shop\//;
  const others = journal.filter(({ path }) => !signIn.test(path));
  // Guards against an empty search: with few or no other requests, the checks below would prove
  // little.
  expect(others.length).toBeGreaterThan(10);
  const said = JSON.stringify(others.map(({ path, query, body }) => ({ path, query, body })));
  expect(said).not.toMatch(/sample-(1234|0000)|eyJ[\w-]+\./);
  for (const { headers } of journal) {
    // Tokens are expected in headers, so headers are not part of the searched text. Each token
    // seen there must be absent from the other requests' paths, queries and bodies.
    const token = headers['x-access-token'];
    if (token) expect(said).not.toContain(token);
  }
});

test('whoever goes back during a slow sign-in is still known to have come by e-mail', async ({
  phone,
  page,
  backend,
}) => {
  await openEmail(phone);
  await writeCredentials(page, 'member');
  await backend.rule({ path: ACCOUNTS, delayMs: 1500, times: 1 });
  await press(page);
  await phone.back();

  await expect(phone.tabBar).toBeVisible();
  // The stored value is JSON, so the double quotes belong to it.
  expect(await page.evaluate(() => localStorage.getItem('AUTH_RESULT'))).toBe('"email"');
});

test('a failing server is not blamed on the account, and a late sign-in waits for the way back', async ({
  phone,
  page,
  backend,
}) => {
  await phone.open();
  await backend.rule({ path: '/api/v2.5/auth/kakao', status: 500, times: 1 });
  await arriveWithKakao(phone);
  await expect(page.getByText(await phone.text('loginFail'))).toBeVisible();

  // Held at this point, the sign-in is under way but has not reached the check of the token, which
  // leaves time to move to another screen.
  const answer = await phone.hold('securetoken');
  await arriveWithKakao(phone);
  // The spinner covers the buttons, so the journey is led there.
  await phone.go('ResetPassword');
  await phone.shows('ResetPassword');
  await answer();
  // The first attempt failed before this check, so one request means that the second attempt went
  // on in the background. The sign-up page still appears only after going back.
  await expect.poll(() => backend.requests('/api/v3/auth/verifytoken')).toHaveLength(1);
  await phone.back();
  await phone.shows('SignUpInput');
});

test('a reset mail is sent once, and its answer leaves alone whoever went back', async ({
  phone,
  page,
  backend,
}) => {
  await openEmail(phone);
  await page.getByRole('link', { name: await phone.text('findPw') }).click();
  await backend.rule({ path: ACCOUNTS, delayMs: 1500 });
  const field = page.getByLabel(await phone.text('email'), { exact: true });
  await field.fill('member@example.com');
  // The wait is set up before the presses, so a quick answer can not be missed. Asking for POST
  // passes over a preflight request to the same address.
  const answered = page.waitForResponse(
    (answer) => answer.request().method() === 'POST' && /sendOob/.test(answer.url()),
  );
  await field.press('Enter');
  await field.press('Enter');
  await page.evaluate(() => window.device.open('SignIn'));
  // The absence of a spinner and an alert means something only once the delayed answer has
  // arrived.
  await answered;

  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(phone.alert).toBeHidden();
  expect(await backend.requests(/sendOob/)).toHaveLength(1);
});
