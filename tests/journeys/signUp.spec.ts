/*
 * Journeys of new members, from the first sign-in through nickname, invitation code and terms to
 * the tab bar, with the side ways of reloading, links, an e-mail sign-up and the questions about
 * taste. Most arrive by Kakao with an address the back end does not know yet, which leads to the
 * nickname page. Mistakes are made on purpose along the way, and the same form is then put right
 * and sent again. Where the result matters beyond the screen, the test reads the people from the
 * back end and finds the new member by e-mail.
 */
import type { Page } from '@playwright/test';
import { button, pressUntil } from './controls';
import { expect, test, type Phone } from './fixture';
import { agree, arriveWithKakao } from './signInSteps';

const ACCOUNTS = '/identitytoolkit.googleapis.com/**';
const TERMS = '/api/v2.5/user/agree/save';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** The button takes the next press after a moment only, as fingers do. */
const next = async (page: Page) => {
  await page.waitForTimeout(300);
  await press(page, '다음');
};
/**
 * The same text can be on the page more than once, which a strict locator would refuse. The last
 * match is the one checked.
 */
const sees = async ({ page, text }: Phone, key: string) =>
  expect(page.getByText(await text(key)).last()).toBeVisible();

test('a new member finds a free nickname, tries a code and agrees to the terms', async ({
  phone,
  page,
  backend,
}) => {
  await phone.open();
  await arriveWithKakao(phone);
  const nickname = page.getByRole('textbox', { name: '닉네임' });
  // The page suggests a nickname by itself; other tests rely on this and go on without writing
  // one.
  await expect(nickname).not.toHaveValue('');
  // Going back twice must not leave the nickname page, since the next step fills in its field.
  await phone.back();
  await phone.back();

  // The space makes this nickname invalid, and the error appears while writing, before any press.
  await nickname.fill('봄 밤');
  await sees(phone, 'nick/error');
  const clear = page.getByRole('button', { name: '입력 지우기' });
  await expect(clear).toBeVisible();
  await nickname.blur();
  await expect(clear).toBeHidden();
  // Well formed but already taken. That shows only after the press, so the two errors are checked
  // apart.
  await nickname.fill('수분요정');
  await expect(page.getByText(await phone.text('nick/error'))).toBeHidden();
  await next(page);
  await sees(phone, 'duplicatedNick');

  await nickname.fill('봄밤Glow');
  await expect(page.getByText(await phone.text('duplicatedNick'))).toBeHidden();
  await backend.rule({ field: 'updateUserNickname', drop: true });
  await next(page);
  await sees(phone, 'errorOffline');
  await expect(nickname).toHaveValue('봄밤Glow');
  await backend.clearRules();
  await next(page);

  const code = page.getByRole('textbox', { name: '초대 코드' });
  // Five digits are refused while writing. The seven digits below pass that check and are refused
  // only after the press and a confirmation.
  await code.fill('12345');
  await sees(phone, 'error/invalidInviteCode');
  await code.fill('9999999');
  await next(page);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await sees(phone, 'invite/invalidCode');
  await press(page, '코드 없이 계속하기');

  await press(page, '확인');
  await expect(phone.alert).toContainText('필수 항목에 동의하지 않으면');
  await phone.alert.getByRole('button').click();
  // One box is ticked before the box for all. The member's agreements at the end have to be three
  // times true, so the box for all must add the others and not turn this one off.
  await page.getByRole('checkbox', { name: /개인정보/ }).click();
  // The request itself succeeds, but its body says that nothing was saved. The app has to look at
  // the result and not just at the status.
  await backend.rule({ path: TERMS, json: { result: false } });
  await page.getByRole('checkbox', { name: '약관 전체동의' }).click();
  await press(page, '확인');
  await sees(phone, 'agreement/notSaved');
  await backend.clearRules();
  await press(page, '확인');
  await phone.alert.getByRole('button').click();
  await expect(phone.tabBar).toBeVisible();

  const people: { email: string }[] = await backend.world('people');
  // The nickname is stored in lower case: '봄밤Glow' was written and '봄밤glow' is kept.
  expect(people.find(({ email }) => email === 'first-visit@example.com')).toMatchObject({
    nickname: '봄밤glow',
    agreements: [true, true, true],
  });

  await phone.signOut();
  // The same account now comes straight to the tab bar, which shows that the sign-up is not asked
  // for twice.
  await arriveWithKakao(phone);
  await expect(phone.tabBar).toBeVisible();
});

test('a sign-up goes on where the app was closed; the terms open as a page, and the choice waits', async ({
  phone,
  page,
}) => {
  await phone.open();
  await arriveWithKakao(phone);
  await phone.shows('SignUpInput');
  await phone.reload();
  await phone.shows('SignUpInput');
  // Nothing is written on either page: the suggested nickname and an empty code are both accepted.
  await next(page);
  await expect(page.getByRole('textbox', { name: '초대 코드' })).toBeEditable();
  await next(page);
  await page.getByRole('checkbox', { name: /이용약관/ }).click();
  await page.getByRole('button', { name: /이용약관 자세히/ }).click();
  await phone.shows('WebViewer');
  // The terms are hidden behind the page and not thrown away, which is why the tick is still there
  // after going back.
  await expect(page.getByRole('checkbox', { name: /이용약관/ })).toBeHidden();
  await phone.back();
  await expect(page.getByRole('checkbox', { name: /이용약관/ })).toBeChecked();
});

test('who closed the app before the terms is asked for them at the next start, on whichever screen', async ({
  phone,
  page,
  backend,
}) => {
  await phone.open();
  await arriveWithKakao(phone);
  await phone.shows('SignUpInput');
  await next(page);
  await expect(page.getByRole('textbox', { name: '초대 코드' })).toBeEditable();

  await phone.reload();
  await phone.shows('Matching');
  const all = page.getByRole('checkbox', { name: '약관 전체동의' });
  await all.click();
  // The terms stay open across a change of screen, together with the tick made on the first one.
  await phone.go('Search');
  await phone.shows('Search');
  await expect(all).toBeChecked();
  await page.getByRole('button', { name: /이용약관 자세히/ }).click();
  await phone.shows('WebViewer');
  await expect(all).toBeHidden();
  await phone.back();
  await expect(all).toBeChecked();
  await press(page, '확인');
  await phone.alert.getByRole('button').click();
  await expect(all).toBeHidden();
  // The screen below was opened before the agreement, so it is visited again to see that the terms
  // are gone there too.
  await phone.back();
  await phone.shows('Matching');
  await expect(all).toBeHidden();

  const people: { email: string }[] = await backend.world('people');
  expect(people.find(({ email }) => email === 'first-visit@example.com')).toMatchObject({
    agreements: [true, true, true],
  });
});

test('who took the wrong account gets back from the nickname page', async ({ phone, page }) => {
  await phone.open();
  await arriveWithKakao(phone);
  await phone.shows('SignUpInput');
  await press(page, '다른 계정으로 로그인');
  await expect(phone.signInScreen).toBeVisible();
  // Distinguishes a real sign-out from a mere change of screen: a session left in storage would
  // come back with the reload.
  await phone.reload();
  await expect(phone.signInScreen).toBeVisible();
});

test('a code that a link brought may be wrong without holding anybody up', async ({ phone, page }) => {
  await phone.open();
  // The link arrives before anybody is signed in, so its code has to be kept until the page that
  // asks for it.
  await page.evaluate(() => window.device.link('vellumix://share?qiv_link=invite&qiv_inviteCode=9999999'));
  await arriveWithKakao(phone);
  await next(page);
  await sees(phone, 'signup/recommendCode/invitedTitle');
  await next(page);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await sees(phone, 'invite/invalidCode');
  // Emptying the field is the way past a wrong code, since an empty one is accepted.
  await page.getByRole('textbox', { name: '초대 코드' }).fill('');
  await next(page);
  await agree(phone);
  // What the link is about comes last.
  await phone.shows('InviteFriend');
});

test('who knows the secret taps signs up with an address', async ({ phone, page, backend }) => {
  await phone.open();
  await expect(phone.signInScreen).toBeVisible();
  // Each tap is awaited before the next, so the app receives them in exactly this order.
  for (const quadrant of ['NE', 'SW', 'SW', 'SE', 'NE', 'SW', 'SE', 'NE']) {
    await page.getByTestId(`quadrant-${quadrant}`).click();
  }
  const id = page.getByLabel('이메일 아이디');
  const [password, again] = [page.getByLabel('비밀번호 (6자 이상)'), page.getByLabel('비밀번호 한 번 더')];

  await press(page, '다음');
  await sees(phone, 'errorEmail');
  await id.fill('member');
  await page.getByRole('button', { name: /이메일 주소 선택/ }).click();
  await page.getByRole('radio', { name: 'example.com' }).click();
  // The sign at the end is dropped and the domain chosen before stays, so the address is complete
  // again.
  await id.fill('member@');
  await password.fill('abc');
  await expect(id).toHaveValue('member');
  await expect(page.getByText(await phone.text('errorEmail'))).toBeHidden();
  // Both fields hold the same three letters, so the length is the only thing wrong with them.
  await again.fill('abc');
  await press(page, '다음');
  await sees(phone, 'passwordInput/errorPasswordLength');
  await password.fill('spring-night');
  await again.fill('spring-nigh');
  await press(page, '다음');
  await sees(phone, 'errorPasswordDiff');
  await again.fill('spring- night');
  await sees(phone, 'emailSignUp/noSpaces');
  // The press gets as far as the address being taken. The space in 'spring- night' therefore no
  // longer stands in the way of a match with 'spring-night'.
  await press(page, '다음');
  await sees(phone, 'errorEmailAlreadyUse');

  // Only one domain is accepted here. The field is emptied before a whole address with that domain
  // is written.
  await id.fill('brand-new@post.example.com');
  await expect(page.getByText('@example.com 주소로만')).toBeVisible();
  await id.fill('');
  await id.fill('brand-new@example.com');
  await backend.rule({ path: ACCOUNTS, drop: true });
  await press(page, '다음');
  await sees(phone, 'errorOffline');
  await backend.clearRules();
  await press(page, '다음');
  await expect(page.getByRole('textbox', { name: '닉네임' })).toBeVisible();
});

test('a nickname and the terms on one page', async ({ phone, page }) => {
  await phone.open();
  await arriveWithKakao(phone);
  await phone.shows('SignUpInput');
  await phone.go('CreateNick', { accountType: 'kakao' });
  const start = () => press(page, '동의하고 시작하기');
  // The sign-up page opened earlier has a field of the same name, so the last one is taken.
  const nickname = page.getByRole('textbox', { name: '닉네임' }).last();
  await nickname.fill('수분요정');
  // Pressed before the terms are agreed to. The taken nickname is reported only after the second
  // press, when they are.
  await start();
  await press(page, '약관 전체동의');
  await start();
  await sees(phone, 'duplicatedNick');
  await nickname.fill('봄밤');
  await start();
  await phone.shows('InviteCode');
  await press(page, '건너뛰기');
  await expect(phone.tabBar).toBeVisible();
});

test('whoever was invited has no code left to enter after the terms', async ({ phone, page, backend }) => {
  const [inviter] = await backend.world('people');
  await phone.open();
  // A code is the inviter's number filled up with zeros to seven digits: 42 would become 0000042.
  await page.evaluate(
    (id) => window.device.link(`vellumix://share?qiv_link=invite&qiv_inviteCode=${id}`),
    String(inviter.id).padStart(7, '0'),
  );
  await arriveWithKakao(phone, 'invited@example.com');
  await phone.shows('SignUpInput');
  await phone.go('CreateNick', { accountType: 'kakao' });
  await page.getByRole('textbox', { name: '닉네임' }).last().fill('초대받은곰');
  await press(page, '약관 전체동의');
  // Even a double press must lead on once. The next screen is the one the link asked for, not the
  // page for a code.
  await page.getByRole('button', { name: '동의하고 시작하기' }).dblclick();
  await phone.shows('InviteFriend');
  const people: { email: string }[] = await backend.world('people');
  expect(people.find(({ email }) => email === 'invited@example.com')).toMatchObject({
    inviterId: inviter.id,
    agreements: [true, true, true],
  });
});

test('new members may tell what they like', async ({ phone, page, backend }) => {
  await phone.openAs('fresh member');
  await phone.go('TasteSteps');
  await press(page, '건너뛰기');
  await page.getByRole('radio', { name: '수부지' }).click();
  // A press counts once the last change of questions is over.
  await pressUntil(button(page, '선택했어요'), page.getByRole('checkbox', { name: '모공' }));
  // Four are pressed but only three can be chosen, so the last one stays unticked.
  for (const name of ['모공', '홍조', '각질', '잡티']) await page.getByRole('checkbox', { name }).click();
  await expect(page.getByRole('checkbox', { name: '잡티' })).not.toBeChecked();
  await pressUntil(button(page, '선택 완료'), page.getByRole('checkbox', { name: '코랄' }));
  await page.getByRole('checkbox', { name: '코랄' }).click();

  // Matches names that contain a space, as the products' names do, unlike one-word choices such as
  // '코랄'.
  const products = page.getByRole('checkbox', { name: / / });
  await pressUntil(button(page, '선택 완료'), products.first());
  for (const index of [0, 1, 2]) await products.nth(index).click();
  await press(page, '선택 완료');
  await expect(page.getByText(await phone.text('signUpLoading'))).toBeVisible();
  // The event is sent at some later moment, and the recorded requests are searched as text,
  // wherever in them its name stands.
  await expect
    .poll(async () => JSON.stringify(await backend.requests(/amplitude|analytics/)))
    .toContain('Join_enter_user_info');
  await expect(page.getByRole('button', { name: '나가기' })).toBeHidden();
  await expect(phone.tabBar).toBeVisible();
});
