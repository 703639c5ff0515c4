/*
 * Walks through a creator's channel as a member sees it: liking, narrowing videos by tag, the
 * pouch, editing tags and applying to own the channel. Each test acts on the screen through
 * `phone` and `page`, bends single answers with `backend.rule` or holds them back with
 * `phone.hold`, and then compares the screen or the records in `world`. The member opened before
 * each test has the id 1001 there.
 */
import { world } from '../../backend/world';
import { expect, test } from './fixture';

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a channel keeps its own creator while another lies on top, and a refused like goes back', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Channel', { bcId: 10_001 });
  await page.getByRole('heading', { name: '솔솔언니' }).waitFor();
  await phone.go('BCMain', { bcId: 10_002 });
  await page.getByRole('heading', { name: '온유한톤' }).waitFor();
  await phone.back();
  await phone.shows('Channel');

  const like = page.getByRole('checkbox');
  await backend.rule({ path: '/api/v3/share/addLike', status: 500, times: 1 });
  // Holding the request keeps the answer open, so the checked state seen next can only come from
  // the press itself. After the release the 500 arrives and the mark has to go.
  const release = await phone.hold('addLike');
  await like.click();
  await expect(like).toBeChecked();
  await release();
  await expect(like).not.toBeChecked();
  await expect(page.getByText(await phone.text('alertError'))).toBeVisible();
  // The rule was good for one request, so this second like reaches the backend and leaves a record
  // in `world`.
  await like.click();
  await expect(page.getByText('크리에이터를 찜했어요')).toBeVisible();
  expect(world.likes.get('1001_B_10001_0_0')).toBeDefined();
});

test('a tag narrows the videos, also one with a slash or without any; a cosmetic opens its second', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Channel', { bcId: 10_001 });
  const cards = page.getByRole('article');
  await cards.first().waitFor();
  // The empty answer serves one search only. The next tag, the one with a slash, gets real
  // results.
  await backend.rule({ path: '/api/v2/search/G/**', json: { result: true, response: [] }, times: 1 });
  await page.getByRole('radio', { name: '비교' }).click();
  await expect(page.getByText('아직 올라온 영상이 없어요')).toBeVisible();

  await page.getByRole('radio', { name: '데일리/출근' }).click();
  // Sorting by `at` in descending order puts the latest video first, and the destructuring takes
  // just that one.
  const [newest] = world.videos
    .where('memId', 10_001)
    .filter(({ tags }) => tags.includes('데일리/출근'))
    .sort((a, b) => b.at - a.at);
  const card = cards.filter({ hasText: newest!.title });
  await card
    .getByRole('link', { name: /장면부터/ })
    .nth(1)
    .click();
  await expect(page.getByRole('group').nth(1).locator('[aria-current=true]')).toBeVisible();
});

test('the pouch opens under its tabs and leads to all of a category', async ({ phone, page }) => {
  await phone.go('Channel', { bcId: 10_002, defaultTab: 'pouch', scrollToSticky: true });
  await page.getByText('BEST 아이템').waitFor();
  // The heading may still be moving while the page scrolls, so its position is read again until it
  // lies less than 140 from the top.
  await expect.poll(async () => (await page.getByText('BEST 아이템').boundingBox())?.y).toBeLessThan(140);
  await page.getByRole('button', { name: '더 보기' }).first().click();
  await phone.shows('BCPouchDetail');
  const rows = page.getByRole('listitem');
  // A visible fourth row shows that the list has arrived. Counting earlier could give a number too
  // small for the comparison below.
  await expect(rows.nth(3)).toBeVisible();
  const all = await rows.count();
  await page.getByRole('radio').nth(1).click();
  await expect.poll(() => rows.count()).toBeLessThan(all);
});

test('a creator saves tags only once the present ones are known, and is not asked about them meanwhile', async ({
  phone,
  page,
  backend,
}) => {
  // Makes the member the partner of this creator, before the channel opens and offers its editing
  // menu.
  world.people.update(1001, { partnerId: 10_002 });
  const [first, ...others] = world.creators.get(10_002)!.tagIds;
  await backend.rule({ path: '/api/v2.5/channel/tags', status: 500, times: 1 });
  await phone.go('Channel', { bcId: 10_002 });
  await page.getByRole('button', { name: '채널 메뉴' }).click();
  await page.getByRole('button', { name: '채널 태그 편집' }).click();
  await expect(page.getByRole('button', { name: '완료' })).toBeDisabled();
  await page.getByRole('button', { name: '다시 시도하기' }).click();

  const name = world.codes.get(`10034_${first}`)!.cdNm;
  const chip = page.getByRole('checkbox', { name, exact: true });
  // Taking the first tag off and putting it back moves it to the end: [a, b, c] becomes [b, c, a].
  // The new order proves that the save went through, as the set of tags is the same.
  await chip.uncheck();
  await chip.check();
  const release = await phone.hold('/channel/tags/update');
  await page.getByRole('button', { name: '완료' }).click();
  // The editor is left while the save is still held, so the channel has to pick up the new order
  // after the screen that sent it is gone.
  await phone.back();
  await release();
  await page.getByRole('button', { name: /^#/ }).click();
  await expect(page.getByText(new RegExp(`#${name}$`))).toBeVisible();
  expect(world.creators.get(10_002)!.tagIds).toEqual([...others, first]);
});

test('an application that is refused stays, and one that is taken closes', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Channel', { bcId: 10_002 });
  await page.getByRole('button', { name: '내 채널 등록' }).click();
  await page.getByRole('textbox', { name: '이름' }).fill('한온유');
  await page.getByRole('textbox', { name: '휴대폰 번호' }).fill('01000001001');
  await page.getByRole('textbox', { name: '이메일 아이디' }).fill('onyu');
  await page.getByRole('button', { name: /이메일 주소 선택/ }).click();
  await page.getByRole('dialog').getByRole('radio').first().click();
  await page.getByRole('textbox', { name: '채널 소개' }).fill('톤별 색조를 비교해요');
  await page.getByRole('checkbox').check();

  const submit = async () => {
    await page.getByRole('button', { name: '신청하기' }).click();
    await expect(phone.alert).toContainText('온유한톤');
    await phone.alert.getByRole('button', { name: '확인' }).click();
  };
  // A refusal inside an ordinary answer, not an HTTP error. The form has to stay filled, because
  // the second `submit` types nothing again.
  await backend.rule({ path: '/api/v2.5/channel/apply', json: { ret: -2 }, times: 1 });
  await submit();
  await expect(page.getByText('이미 신청한 채널이에요')).toBeVisible();
  const answer = await phone.hold('channel/apply');
  await submit();
  await expect(page.getByRole('button', { name: '신청하기' })).toBeDisabled();
  await answer();
  await phone.shows('Channel');
  // The list must match in length too: one application, so the refused attempt left none.
  expect(world.channelApplications.all()).toMatchObject([{ memId: 10_002, tel: '01000001001' }]);
  await expect.poll(() => world.people.get(1001)?.name).toBe('한온유');
});
