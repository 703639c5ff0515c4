/*
 * Runs the app in a Los Angeles time zone at an hour when Korea already has the next date. The
 * backend and the phone are set to the same moment before the app opens, then orders, a campaign,
 * notifications and a first reward are checked in turn. The steps build on each other's clock and
 * world, so their order matters.
 */
import { shoppingMoneyOf } from '../../../backend/shop/holdings';
import { HOUR } from '../../../backend/time';
import { now, world } from '../../../backend/world';
import { followNews } from '../../../backend/world/notifications';
import { tell } from '../../../backend/world/relations';
import { sampleOrder } from '../../../backend/world/shop/orders';
import { expect, test } from '../fixture';
import { visitHome } from '../homeSteps';
import { button, link } from './steps';

const [MEMBER, FRESH, CAMPAIGN] = [1001, 1003, 9];

test.use({ contextOptions: { timezoneId: 'America/Los_Angeles' } });

test('in Los Angeles, where it is still yesterday, everything keeps the time of Korea', async ({
  phone,
  page,
  backend,
}) => {
  // 20:00 UTC is 05:00 of the next day in Korea, which is nine hours ahead, while Los Angeles is
  // still at noon or one o'clock of the day before.
  const earlyInKorea = new Date(new Date().setUTCHours(20, 0, 0, 0)).toISOString();
  await backend.reset({ now: earlyInKorea });
  await page.clock.install({ time: earlyInKorea });

  await test.step('an order of this morning is listed, and a campaign that has just begun is open', async () => {
    world.trends.get(CAMPAIGN)!.startsAt = now() - HOUR;
    await phone.openAs('long-time member');
    await phone.go('OrderShipping');
    await expect(page.getByRole('group', { name: sampleOrder('paid').orderNo })).toBeVisible();
    await phone.go('TrendDetail', { trendId: CAMPAIGN });
    await expect(button(phone, '체험단 신청하기')).toBeVisible();
    await phone.go('Notification');
    await expect(link(phone, /팔로우해요/).first()).toBeVisible();
  });

  await test.step('the bell tells of what happened since, and how long ago', async () => {
    // The news is told first and the hours pass afterwards, which is what makes it three hours
    // old.
    tell(MEMBER, FRESH, followNews(world.people.get(FRESH)!));
    await backend.passHours(3);
    await phone.reload();
    await visitHome(phone);
    await expect(button(phone, '새 알림 보기')).toBeVisible();
    await button(phone, /알림 보기/).click();
    await expect(link(phone, /팔로우해요/).first()).toContainText('3시간 전');
  });

  await test.step('the first matching of a new member earns its reward', async () => {
    await phone.openAs('fresh member', 'CAMERA', 'READ_MEDIA_IMAGES');
    await phone.go('SelfieCamera');
    await expect(page.getByText('얼굴을 가이드 안에 맞춰 주세요')).toBeVisible();
    await button(phone, '촬영').click();
    await expect.poll(() => shoppingMoneyOf(FRESH)).toBe(100);
  });
});
