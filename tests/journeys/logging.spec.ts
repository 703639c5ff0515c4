import { expect, test } from './fixture';

test('what failed on the phone is told to the back end some minutes later', async ({
  phone,
  page,
  backend,
}) => {
  await page.clock.install();
  await phone.open();

  await backend.rule({ path: '/api/v3/auth/checkversion', status: 503 });
  // The app listens to its state from some moments after the start on.
  await expect(async () => {
    await page.evaluate(() => {
      window.device.appState('background');
      window.device.appState('active');
    });
    const checks = await backend.requests('/api/v3/auth/checkversion');
    expect(checks.map(({ status }) => status)).toContain(503);
  }).toPass();

  await expect(async () => {
    await page.clock.fastForward('05:00');
    expect(await backend.requests('/api/v4/log')).not.toHaveLength(0);
  }).toPass();
  const [upload] = await backend.requests('/api/v4/log');
  expect(upload?.body.eventList[0]).toMatchObject({
    eventType: 'API_NETWORK_ERROR',
    data: { status: 503, params: { p1: 'android' } },
  });
});
