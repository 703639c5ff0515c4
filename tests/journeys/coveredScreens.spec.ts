import { world } from '../../backend/world';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';
import { TONER, unreviewed } from './reviewSamples';
import { fourStars } from './shoppingSteps';

/** The person sends a form, taps a notification before the answer comes, and returns after it. */
async function sendAndLookAway(phone: Phone, word: string, send: () => Promise<void>) {
  const release = await phone.hold(word);
  const isAsked = phone.page.waitForRequest((request) =>
    `${request.url()} ${request.postData()}`.includes(word),
  );
  await send();
  await isAsked;
  await phone.page.evaluate(() => window.device.push({ link: 'eventdetail', idx: '5' }, { tap: true }));
  await phone.shows('EventDetail');
  await release();
  await phone.shows('EventDetail');
  await phone.back();
}

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a review that was saved under another screen closes its writer, and goes out once', async ({
  phone,
  page,
  backend,
}) => {
  const cosmetic = unreviewed(world, TONER);
  await phone.go('CosmeticsDetail', cosmetic);
  await phone.go('MediaReview', cosmetic);
  await fourStars(page);
  await page
    .getByRole('textbox', { name: '리뷰 내용' })
    .fill('세안 뒤에 바르면 속까지 촉촉하고 끈적임이 없어요');
  await sendAndLookAway(phone, 'saveReview', async () => {
    await button(page, '리뷰 등록하기').click();
    await phone.alert.getByRole('button', { name: '등록', exact: true }).click();
  });

  await expect(page.getByText('리뷰를 등록했어요')).toBeVisible();
  await phone.shows('CosmeticsDetail');
  expect(await backend.asked('saveReview')).toHaveLength(1);
});
