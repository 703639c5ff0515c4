/*
 * Drives the profile, address, password, phone, consent and withdrawal screens in a browser, then
 * compares what they show with what the shared `world` object has stored. A test usually signs in
 * and reaches its screen through `open`, fills fields by their labels, and reads the stored person
 * through `me`. Writing to `world` in the middle of a test plays the part of another phone, while
 * backend rules make chosen requests fail or come late. Such a rule has to be set before the
 * action that should meet it. Where a stored value is read just once, the test first waits for a
 * sign on the screen that the save is over, and elsewhere it polls.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { button, pressUntil } from './controls';
import { expect, test, type Phone } from './fixture';
import { loseAnswer } from './loseAnswer';

/**
 * A function and not a constant, so that each call looks the person up again after a save. Person
 * 1001 has to exist when it is called.
 */
const me = () => world.people.get(1001)!;
/**
 * Labels here contain one another: without `exact`, '새 비밀번호' would also match '새 비밀번호 확인', and
 * '주소' would match '상세 주소'.
 */
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

async function open(phone: Phone, route: string, params?: object) {
  await phone.openAs('long-time member');
  await phone.go(route, params);
}

test('a new nickname, id and picture are stored, and a taken nickname is not', async ({ phone, page }) => {
  await open(phone, 'EditUserProfile');
  await page.evaluate(() => window.device.permission('READ_MEDIA_IMAGES', 'granted'));
  await field(page, '닉네임').fill('초코라떼한잔');
  await button(page, '완료').click();
  await expect(phone.alert).toContainText('이미 쓰고 있는');
  // The alert is closed first, and the editor is still there to take another nickname.
  await phone.alert.getByRole('button').click();

  // The capital letter here and the space in the next entry are deliberate input: 'Peach_1' has to
  // be stored as 'peach_1', and 'peach 1' as 'peach1'.
  await field(page, '닉네임').fill('Peach_1');
  await field(page, '틱톡').fill('peach 1');
  await button(page, '프로필 사진 바꾸기').click();
  await button(page, '앨범에서 고르기').click();
  await button(page, '사진 1').click();
  await page.getByRole('dialog').getByRole('button', { name: /^확인/ }).click();
  // A `blob:` or `data:` source is a picture held by the page itself, so the chosen one is shown
  // before anything is saved.
  await expect(
    button(page, '프로필 사진 바꾸기').locator('img[src^="blob:"], img[src^="data:"]'),
  ).toBeVisible();
  await button(page, '완료').click();
  // The closed editor is the sign that the save is over. The check after it reads the person once,
  // without polling.
  await expect(field(page, '닉네임')).toBeHidden();
  expect(me()).toMatchObject({
    nickname: 'peach_1',
    name: '한소율',
    hasPicture: true,
    sns: { tiktok: 'peach1' },
  });

  await phone.go('EditUserProfile');
  await expect(field(page, '닉네임')).toHaveValue('peach_1');
  await button(page, '프로필 사진 바꾸기').click();
  await button(page, '사진 삭제').click();
  // Nobody presses '완료' this time: deleting the picture has to reach the stored person by itself,
  // hence the poll.
  await expect.poll(() => me().hasPicture).toBe(false);
});

test('a partner whose name is older than the rules can change the introduction', async ({ phone, page }) => {
  // This nickname has a space and a heart in it. The save below has to pass with it unchanged,
  // though the editor sends off a new introduction.
  world.people.update(1001, { partnerId: 10_002, nickname: '소율 ♥' });
  await open(phone, 'EditUserProfile');
  await field(page, '소개').fill('건성 11년 차');
  await button(page, '완료').click();
  await expect.poll(me).toMatchObject({ nickname: '소율 ♥', intro: '건성 11년 차' });
});

test('cards and comments that were open carry a new nickname', async ({ phone, page }) => {
  // With all reviews and comments given to one person, whichever card or comment the screens
  // happen to draw carries the nickname under test.
  for (const { id } of world.reviews.all()) world.reviews.update(id, { userId: 1001 });
  for (const { id } of world.comments.all()) world.comments.update(id, { userId: 1001 });
  // The nickname is read here, before the change, so this locator goes on looking for the old one.
  // A later `me()` would give the new name.
  const old = page.getByText(me().nickname, { exact: true });
  const review = (nickname: string) => page.getByRole('link', { name: nickname }).first();
  // Turns the wheel and looks again until a card with this name is in view, since the first cards
  // drawn need not include it.
  const findReview = (nickname: string) =>
    expect(async () => {
      await page.mouse.wheel(0, 400);
      await expect(review(nickname)).toBeInViewport({ timeout: 200 });
    }).toPass();

  await phone.openAs('long-time member');
  await phone.tab('매칭');
  // The wheel acts on whatever lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(180, 400);
  await findReview(me().nickname);
  await phone.go('FeedDetail', { feedId: world.posts.all()[0]!.id });
  await expect(old.last()).toBeVisible();

  await phone.go('EditNickName');
  await field(page, '닉네임').fill('peach_3');
  // Another screen is laid over the editor and taken away again. '저장' is then pressed without
  // typing anew, so the text has to have survived.
  await phone.go('EventBoard');
  await phone.shows('EventBoard');
  await phone.back();
  await button(page, '저장').click();
  await phone.shows('FeedDetail');
  await expect(page.getByText('peach_3', { exact: true }).last()).toBeVisible();
  // The count takes in hidden elements as well, so the old name may not linger in any part of the
  // document.
  await expect(old).toHaveCount(0);
  await phone.back();
  // There is no scrolling after going back: the list has to stand where it was left, with the new
  // name on the card.
  await expect(review('peach_3')).toBeInViewport();
});

test('social ids that could not be read are read again, and a refused one keeps the editor open', async ({
  phone,
  page,
  backend,
}) => {
  world.people.update(1001, { sns: { instagram: 'sample.peach' } });
  await backend.rule({ field: 'getRelation', status: 500 });
  // The rest of the profile comes.
  await backend.rule({ field: 'userTags', delayMs: 1 });
  await open(phone, 'EditUserProfile');
  const again = button(page, '다시 시도하기');
  // The button proves that the reading has failed. If the rules were cleared earlier, the reading
  // might succeed and there would be nothing to press.
  await again.waitFor();
  await backend.clearRules();
  await again.click();
  await expect(field(page, '인스타그램')).toHaveValue('sample.peach');
  await backend.rule({ field: 'updateUserRelation', status: 500 });
  await field(page, '틱톡').fill('peach');
  await button(page, '완료').click();
  await expect(phone.alert).toContainText('다시');
  // The refused save has to leave both the field and what was typed in it.
  await expect(field(page, '틱톡')).toHaveValue('peach');
});

test('each single editor stores its value, and the older editor loses none of them', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  // Written on another phone.
  world.people.update(me().id, { intro: '가을 뮤트예요' });
  // Taken before the loop, because the loop changes these very values and each editor has to open
  // with the one stored until then.
  const { name: userName, nickname, intro } = me();
  // Each row holds the route, the label of its field, the value expected on opening, and the text
  // to write. `as const` keeps the rows as tuples, so that they can be taken apart with exact
  // types.
  for (const [route, name, stored, text] of [
    ['EditUserIntro', '소개', intro, '복숭아빛이 좋아요'],
    ['EditUserName', '이름을 입력해 주세요', userName, '한여름'],
    ['EditNickName', '닉네임', nickname, 'Peach_2'],
    ['EditSNSAccount', '인스타그램', '', 'peach.2'],
  ] as const) {
    await phone.go(route);
    await expect(field(page, name)).toHaveValue(stored);
    await field(page, name).fill(text);
    await button(page, '저장').click();
    await expect(field(page, name)).toBeHidden();
  }

  await phone.go('EditProfile');
  await button(page, '주소 찾기').click();
  // The address search lives in a frame of its own, which locators on the page itself do not reach
  // into.
  await page.frameLocator('iframe').getByRole('button', { name: /04101/ }).click();
  await expect(field(page, '우편번호')).toHaveValue('04101');
  await field(page, '상세 주소').fill('2층');
  await page.getByRole('radio', { name: '남성' }).click();
  await button(page, '저장').click();
  await expect(field(page, '우편번호')).toBeHidden();
  // The first four values come from the single editors, the last three from the older one. Had the
  // older editor saved a stale copy of the person, the first four would have gone back.
  expect(me()).toMatchObject({
    name: '한여름',
    nickname: 'peach_2',
    intro: '복숭아빛이 좋아요',
    sns: { instagram: 'peach.2' },
    postNo: '04101',
    address2: '2층',
    gender: 'M',
  });
});

test('an editor that was open changes only what was written in it, not what another phone has saved', async ({
  phone,
  page,
}) => {
  world.people.update(1001, { isProfileSaved: true });
  await phone.openAs('long-time member', 'POST_NOTIFICATIONS');
  const write = (name: string, text: string) => field(page, name).fill(text);

  await phone.go('EditUserProfile');
  await write('닉네임', 'peach_4');
  // The introduction changes after the editor has read the person. A save that sent all fields
  // would put the old introduction back.
  world.people.update(1001, { intro: '다른 전화에서 썼어요' });
  await button(page, '완료').click();
  await expect(field(page, '닉네임')).toBeHidden();
  expect(me()).toMatchObject({ nickname: 'peach_4', intro: '다른 전화에서 썼어요' });

  await phone.go('EditProfile');
  await write('소개', '이 전화에서 썼어요');
  await page.getByRole('radio', { name: '남성' }).click();
  // The same again with the roles turned: now the nickname, a tag and the second address line
  // change elsewhere, while this editor changes the introduction and the gender.
  world.people.update(1001, { nickname: 'peach_5', skinTag: '3', address2: '3층' });
  await button(page, '저장').click();
  await expect(field(page, '우편번호')).toBeHidden();
  expect(me()).toMatchObject({
    nickname: 'peach_5',
    intro: '이 전화에서 썼어요',
    gender: 'M',
    skinTag: '3',
    address2: '3층',
  });

  await phone.go('BeautyProfile');
  await button(page, '성별 수정').click();
  await page.getByRole('radio', { name: '여성' }).click();
  // Both values belong to the beauty profile that is open, so the save has to carry the gender
  // without the year and colour that the screen read earlier.
  world.people.update(1001, { birthYear: 1990, personalColor: '2' });
  await button(page, '저장').click();
  // The toast of the editor before may still show the same words.
  await expect(button(page, '저장')).toBeHidden();
  expect(me()).toMatchObject({ gender: 'F', birthYear: 1990, personalColor: '2' });

  world.people.update(1001, { agreements: [true, true, true, true, true] });
  await phone.go('ServiceNotification');
  // Waits until the screen has read the stored consents. Otherwise the change below could come
  // first and be part of what it reads.
  await expect(field(page, '이벤트')).toBeChecked();
  world.people.update(1001, { agreements: [true, false, true, true, true] });
  await field(page, '이벤트').click();
  // The second flag was turned off elsewhere and the fourth by the click here. Sending the whole
  // list as the screen first read it would give [true, true, true, false, true].
  await expect.poll(() => me().agreements).toEqual([true, false, true, false, true]);
});

test('tags that could not be read are left alone', async ({ phone, page, backend }) => {
  // Kept from before the failed reading, to be compared with what is stored after the save.
  const { gender, skinTag, personalColor, eyeShape } = me();
  // Fails one reading only. The editor opened at the end of the test reads the tags again and gets
  // them.
  await backend.rule({ path: '/api/v2.5/user/collect/find', times: 1, status: 500 });
  await open(phone, 'EditProfile');
  await expect(button(page, '다시 시도하기')).toBeVisible();
  await field(page, '소개').fill('태그는 그대로');
  await field(page, '소개').blur();
  await button(page, '저장').click();
  await expect(field(page, '소개')).toBeHidden();
  expect(me()).toMatchObject({ intro: '태그는 그대로', gender, skinTag, personalColor, eyeShape });

  // The second opening shows that the gender is not merely kept in the store but is drawn again
  // once the tags can be read.
  await phone.go('EditProfile');
  await expect(page.getByRole('radio', { name: '여성' })).toBeChecked();
});

test('the password changes only for who knows the old one, and a notification waits for it', async ({
  phone,
  page,
}) => {
  await open(phone, 'EditPassword');
  await field(page, '현재 비밀번호').fill('wrong-1234');
  await field(page, '새 비밀번호').fill('new-5678');
  await field(page, '새 비밀번호 확인').fill('new-5678');
  await button(page, '저장').click();
  await expect(page.getByText('현재 비밀번호가 맞지 않아요')).toBeVisible();

  // Only this field is filled again, so the two new entries have to outlast the refused attempt.
  await field(page, '현재 비밀번호').fill('sample-1234');
  // Set after the refused attempt, so that it falls on the save that has the right password. The
  // person has to be told of success all the same.
  await loseAnswer(phone, 'accounts:update');
  await button(page, '저장').click();
  // The notification is tapped while the save may still be under way. Its screen has to open in
  // the end, but the message about the password has to be seen too.
  await page.evaluate(() => window.device.push({ link: 'rank' }, { tap: true }));
  await expect(page.getByText('비밀번호를 바꿨어요')).toBeVisible();
  await phone.shows('Rank');
  expect(world.signIns.get('member@example.com')?.password).toBe('new-5678');
});

test('a taken number, a wrong code and a refused save each say so', async ({ phone, page, backend }) => {
  await open(phone, 'VerifyPhone');
  await field(page, '휴대폰 번호').fill('01000001002');
  await button(page, '인증 요청').click();
  await expect(phone.alert).toContainText('다른 계정');
  await phone.alert.getByRole('button').click();

  await field(page, '휴대폰 번호').fill('01000009999');
  await button(page, '인증 요청').click();
  await field(page, '인증번호').fill('0000');
  await button(page, '확인').click();
  await expect(page.getByText('인증번호가 맞지 않아요')).toBeVisible();

  // Refuses one save although the code is right. The second press of '확인' meets no rule and goes
  // through with the code still in its field.
  await backend.rule({ path: '/api/v2.5/user/profile/save', times: 1, json: { response: [{ C00: -1 }] } });
  // The code is read from the store after the request, since it is made for that request and
  // cannot be written into the test.
  await field(page, '인증번호').fill(world.phoneCodes.get(1001)!.code);
  await button(page, '확인').click();
  await phone.alert.getByRole('button').click();
  await button(page, '확인').click();
  await expect(field(page, '인증번호')).toBeHidden();
  // Typed as '01000009999', stored with hyphens.
  expect(me().phone).toBe('010-0000-9999');

  // Whoever cut the link to their contacts proves the same number anew.
  world.people.update(1001, { contactsLinked: 'N' });
  await phone.go('VerifyPhone');
  // No number is typed this time: the editor has to offer the stored one and accept it although it
  // is unchanged.
  await button(page, '인증 요청').click();
  await field(page, '인증번호').fill(world.phoneCodes.get(1001)!.code);
  await button(page, '확인').click();
  await expect(field(page, '인증번호')).toBeHidden();
  expect(me().contactsLinked).toBe('Y');
});

test('whoever signed in by a way that the app has no words for is told so in general ones', async ({
  phone,
  page,
}) => {
  world.people.update(1001, { signType: 'zalo' });
  await open(phone, 'EditUserInfo');
  await expect(page.getByText('소셜 계정으로 로그인했어요')).toBeVisible();
});

test('the address editor starts from the stored address, and a new house has no old flat', async ({
  phone,
  page,
}) => {
  await open(phone, 'EditUserInfo');
  const { address1, address2, postNo } = me();
  await page.getByRole('button', { name: address1 }).click();
  await button(page, '주소 찾기').click();
  await page.frameLocator('iframe').getByRole('button', { name: /04101/ }).click();
  await expect(field(page, '주소')).not.toHaveValue(address1);
  // A flat belongs to its house, so choosing another house empties the field, and saving stays
  // barred while it is so.
  await expect(field(page, '상세 주소')).toHaveValue('');
  await expect(button(page, '저장')).toBeDisabled();
  await field(page, '상세 주소').blur();
  await phone.back();
  // Going back with an unsaved change asks first. '그만두기' drops the change, and the next opening
  // has to start from the stored address again.
  await phone.alert.getByRole('button', { name: '그만두기' }).click();

  await page.getByRole('button', { name: address1 }).click();
  await expect(field(page, '주소')).toHaveValue(address1);
  // Ends on the stored flat after a detour. The editor then differs in nothing from the store, so
  // going back has to leave without a question.
  for (const flat of ['옥탑방', address2]) await field(page, '상세 주소').fill(flat);
  await field(page, '상세 주소').blur();
  await phone.back();

  await pressUntil(page.getByRole('button', { name: address1 }), field(page, '상세 주소'));
  await field(page, '상세 주소').fill('옥탑방');
  await button(page, '저장').click();
  await expect(button(page, /옥탑방/)).toBeVisible();
  // Writing a new flat by hand leaves the house and its post code as they were.
  expect(me()).toMatchObject({ address1, postNo, address2: '옥탑방' });
});

test('consents go in one request, and switch back when it fails', async ({ phone, page, backend }) => {
  await open(phone, 'ProfileSetting');
  await page.evaluate(() => window.device.permission('POST_NOTIFICATIONS', 'granted'));
  await button(page, '알림 설정').click();
  await field(page, '이벤트').click();
  await field(page, '팔로우').click();
  await expect.poll(() => me().agreements).toEqual([true, true, false, false, true]);

  // Set only after the first two changes have been stored, so that the failure meets the third
  // switch alone.
  await backend.rule({ path: '/api/v2.5/user/agree/save', status: 500 });
  await field(page, '내 활동').click();
  await expect(page.getByText('저장하지 못했어요')).toBeVisible();
  await expect(field(page, '내 활동')).toBeChecked();
});

test('a consent that is changed while it is saved ends as the finger left it', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone, 'ProfileSetting');
  await page.evaluate(() => window.device.permission('POST_NOTIFICATIONS', 'granted'));
  await button(page, '알림 설정').click();
  const event = field(page, '이벤트');
  // Read before the first click: two clicks have to end at this value, whatever it was.
  const wasOn = await event.isChecked();
  // Keeps the first save unanswered for four seconds, long enough for the second click to fall
  // within it.
  await backend.rule({ path: '/api/v2.5/user/agree/save', times: 1, delayMs: 4000 });
  await event.click();
  // The second click has to wait until the first save is on its way. Two clicks before that could
  // go out together, and the count of two requests would not be reached.
  await page.waitForRequest(/agree\/save/);
  await event.click();
  await expect.poll(async () => (await backend.requests(/agree\/save/)).length).toBe(2);
  // Opening the screen anew shows what was kept, not just the position in which the switch was
  // left.
  await phone.back();
  await button(page, '알림 설정').click();
  await expect(event).toBeChecked({ checked: wasOn });
});

test('a first beauty profile takes results only from tests that it led to', async ({ phone, page }) => {
  world.people.update(1001, { skinTag: undefined });
  await open(phone, 'BeautyProfile', { showIntro: false });
  await button(page, '태어난 해').click();
  await expect(page.getByText('1996년', { exact: true })).toBeInViewport();
  await page.keyboard.press('Tab');
  const wheel = page.getByRole('slider', { name: '태어난 해' });
  await expect(wheel).toBeFocused();
  // One step down goes from 1996 to 1997 and one step up returns, so the wheel ends on the year at
  // which it opened.
  await page.keyboard.press('ArrowDown');
  await expect(page.getByText('1997년', { exact: true })).toBeInViewport();
  await page.keyboard.press('ArrowUp');
  await expect(wheel).toHaveAttribute('aria-valuetext', '1996년');
  // Whoever agrees at once keeps the year.
  await button(page, '선택 완료').click();
  await button(page, '성별').click();
  await page.getByRole('radio', { name: '남성' }).click();
  await phone.back();
  // '취소' stays in the editor, and the gender chosen before has to be stored at the end.
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await button(page, '다음').click();
  for (const [row, route] of [
    ['퍼스널컬러', 'PersonalColorHistory'],
    ['피부타입', 'SkinMatchingHistory'],
  ] as const) {
    // Checked before each of the two visits: after the first one the save is still barred, and
    // after the second it opens.
    await expect(button(page, '저장')).toBeDisabled();
    await button(page, `${row} 매칭하러 가기`).click();
    await phone.shows(route);
    await phone.back();
  }
  await button(page, '저장').click();
  await button(page, '포인트 보러 가기').click();
  await phone.shows('MyQivPoint');
  expect(me()).toMatchObject({ gender: 'M', birthYear: 1996, skinType: 13, isProfileSaved: true });
});

test('signing out ends on the first screen though the shop is away', async ({ phone, page, backend }) => {
  await open(phone, 'ProfileSetting');
  await backend.rule({ path: '/shop/**', drop: true });
  await button(page, '로그아웃').click();
  // Listening starts before the click. The page may load so soon after it that a listener set up
  // later would miss the event.
  const restarted = page.waitForEvent('load');
  await button(page, '확인').click();
  await restarted;
  await expect(phone.signInScreen).toBeVisible();
});

async function withdraw({ page, signInScreen }: Phone) {
  await page.getByRole('radio', { name: '자주 쓰지 않아요' }).click();
  await button(page, '제출').click();
  const restarted = page.waitForEvent('load');
  await button(page, '탈퇴할게요').click();
  await restarted;
  await expect(signInScreen).toBeVisible();
}

test('who withdraws has no account any more, and leaves nothing on the phone, also when the answer is lost', async ({
  phone,
  page,
}) => {
  // Leaves a search word on the phone, which has to be gone after the withdrawal.
  await open(phone, 'Search', { searchText: '쿠션' });
  await phone.go('UnSubscribe');
  await loseAnswer(phone, '/user/leave');
  await withdraw(phone);
  expect(world.signIns.get('member@example.com')).toBeUndefined();
  // Takes keys and values together, so that a trace in either is found.
  const kept = await page.evaluate(() => JSON.stringify(Object.entries(localStorage)));
  expect(kept).not.toMatch(/"userId"|AUTH_RESULT|QUERY|쿠션|member@/);
});

test('who withdraws leaves also while the sign-in service still knows them', async ({ phone, backend }) => {
  await open(phone, 'UnSubscribe');
  // The rule answers in place of the usual reply, and the app has to restart on the first screen
  // just the same.
  await backend.rule({ path: '/api/v2.5/user/leave', json: { ret: 1 } });
  await withdraw(phone);
});

test.describe('a staging build', () => {
  test.use({ settings: { STAGE: 'staging' } });

  test('tells developers of new comments', async ({ phone, page }) => {
    await phone.openAs('long-time member');
    await page.evaluate(() => {
      window.device.permission('READ_MEDIA_IMAGES', 'granted');
      window.device.permission('CAMERA', 'granted');
    });
    // Set up before the screen opens, since the answer could otherwise have passed already.
    const listening = page.waitForResponse(
      (answer) => !!answer.request().postData()?.includes('subscription'),
    );
    await phone.go('ProfileSetting');
    await listening;
    // Added only after the subscription has been answered, as a comment from before that might not
    // be reported. It copies an existing comment and needs an id of its own.
    world.comments.add({ ...world.comments.all()[0]!, id: world.comments.nextId() });
    await expect(page.getByText('새 댓글이 달렸어요')).toBeVisible();
  });
});
