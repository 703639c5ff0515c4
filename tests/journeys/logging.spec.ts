/*
 * Makes a sign-in fail with 503 and checks that the app later uploads the error to its log
 * endpoint with the idToken masked.
 */
import { expect, test } from './fixture';

test('what failed on the phone is told to the back end some minutes later, but no secret', async ({
  phone,
  page,
  backend,
}) => {
  // Installed before the app opens, so that the timers it starts obey this clock.
  await page.clock.install();
  await phone.open();
  await backend.rule({ path: '/api/v3/auth/verifytoken', status: 503 });
  await page.evaluate(() => void window.device.signIn('member@example.com'));
  await expect(phone.alert).toBeVisible();

  // Every attempt moves the clock five minutes further until an upload is found.
  await expect(async () => {
    await page.clock.fastForward('05:00');
    expect(await backend.requests('/api/v4/log')).not.toHaveLength(0);
  }).toPass();
  const [upload] = await backend.requests('/api/v4/log');
  expect(upload?.body.eventList[0]).toMatchObject({
    eventType: 'API_NETWORK_ERROR',
    data: { status: 503, params: { idToken: '***', osType: 'android' } },
  });
});
