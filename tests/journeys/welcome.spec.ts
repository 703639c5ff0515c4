/*
 * Takes one new member through four matchings in a row and reads the balance straight from the
 * backend after each. The amounts are running totals, so the order of the matchings can't change
 * without them.
 */
import { shoppingMoneyOf } from '../../backend/shop/holdings';
import { expect, test } from './fixture';
import { withoutPopups } from './homeSteps';
import { allowCamera, judge, pickBy } from './personalColorSteps';
import { answerSkinQuestions } from './skinMatchingSteps';

const FRESH = 1003;

test('a new member takes all four matchings and is paid for each', async ({ phone, page }) => {
  test.slow();
  // Polls, because the payment may arrive after the last press. The totals 500, 1500, 1900 and
  // 2000 mean payments of 500, 1000, 400 and 100.
  const earned = (won: number) => expect.poll(() => shoppingMoneyOf(FRESH)).toBe(won);
  await phone.openAs('fresh member');
  await withoutPopups(phone);
  await allowCamera(page);
  await page.evaluate(() => window.device.permission('READ_MEDIA_IMAGES', 'granted'));

  await phone.go('SkinMatching');
  await answerSkinQuestions(phone);
  await earned(500);
  await expect(page.getByText('스킨매칭 완료!')).toBeVisible();
  await page.getByText('닫기', { exact: true }).click();
  await expect(page.getByText('내 피부타입으로 저장했어요')).toBeVisible();

  await phone.go('GoingCosmeticMatching', { shopId: 10, goodsNo: 10004 });
  await earned(1500);
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();

  // The camera is allowed again, as the page was reloaded since the first time.
  await allowCamera(page);
  await phone.go('PersonalColor');
  await page.getByRole('button', { name: '진단 시작하기' }).click();
  // Fifteen picks are narrowed to one code by the judging, and four more picks finish the
  // diagnosis.
  await pickBy(page, 15, (code) => code.startsWith('C'));
  await judge(page, 15, (code) => code === 'CWT');
  await pickBy(page, 4, () => true);
  await earned(1900);
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();

  await phone.go('SelfieCamera');
  await expect(page.getByText('얼굴을 가이드 안에 맞춰 주세요')).toBeVisible();
  await page.getByRole('button', { name: '촬영' }).click();
  await earned(2000);
});
