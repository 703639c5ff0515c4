/*
 * Follows a shared link from its creation to the redirect, which must carry the original deep link
 * unchanged in `link`.
 */
import { app } from '../app';

test('a shared link opens the app with the address behind it', async () => {
  const deeplinkUrl = 'vellumix://share?qiv_link=rank&qiv_id=1';
  const answer = await app.request('/partners/tracking-link/v2/apps/quorvel', {
    method: 'POST',
    body: JSON.stringify({ routingData: { deeplinkData: { deeplinkUrl } } }),
  });
  const { data } = (await answer.json()) as { data: { trackingLink: { shortURL: string } } };

  // Just the path is requested, since the app answers here in process.
  const opened = await app.request(new URL(data.trackingLink.shortURL).pathname);
  expect(opened.status).toBe(302);
  const target = new URL(opened.headers.get('location')!);
  expect([target.hostname, target.searchParams.get('link')]).toEqual(['localhost', deeplinkUrl]);
});
