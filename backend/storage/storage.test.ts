/*
 * Tests which uploads the storage takes and which it refuses, using the app's own form signing and
 * the back end's signed addresses. The helpers send a form or a PUT and return just the status.
 * Stored files are then read back through the content path, which shows that a refusal changed
 * nothing and that an accepted file arrived whole.
 */
import { signAddress } from '.';
import { signForm } from '../../src/api/uploads/signature';
import { setServerTime } from '../../src/store/dates';
import { app } from '../app';
import { HOUR } from '../time';
import { stamp } from '../world';

const file = new File(['a picture'], '0.jpg', { type: 'image/jpg' });

/**
 * The bucket is encoded so that a name with a slash, such as images/settings, stays one part of
 * the path.
 */
const send = async (fields: Record<string, string>, bucket = 'images', sent = file) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', sent);
  return (await app.request(`/storage/${encodeURIComponent(bucket)}`, { method: 'POST', body: form })).status;
};

/**
 * Changes are laid over the fields after signing, so they no longer agree with what was signed.
 */
const post = async (change: Record<string, string> = {}) =>
  send({ ...(await signForm('images', 'feeds/12/0.jpg', file.type)), ...change });

const put = async (url: string, type = 'video') =>
  (await app.request(url, { method: 'PUT', body: 'film', headers: { 'Content-Type': type } })).status;

test('a form stores only what it was signed for', async () => {
  expect(await post({ key: 'profile/1.jpg' })).toBe(403);
  expect(await post({ 'x-amz-signature': '0' })).toBe(403);
  expect(await post()).toBe(201);
  const shown = await app.request('/content/feeds/12/0.jpg');
  expect([shown.headers.get('content-type'), await shown.text()]).toEqual(['image/jpg', 'a picture']);
});

test('a phone can store files once it has heard the time, and when its fast clock was set right since', async () => {
  const now = Date.now();
  // The clock is an hour slow only while the form is signed; it is set right before the form is
  // sent.
  const postFromSlowPhone = async () => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now - HOUR);
    const fields = await signForm('images', 'feeds/12/0.jpg', file.type);
    clock.mockRestore();
    return post(fields);
  };
  // Signed an hour behind, the form has already expired when it arrives.
  expect(await postFromSlowPhone()).toBe(403);
  // The server's time is an hour ahead of the real clock here, which makes up for the slow one
  // when the next form is signed.
  setServerTime(stamp(now + HOUR));
  expect(await postFromSlowPhone()).toBe(201);

  // Now the learned time is half an hour behind, and a form signed by it must still be in time.
  setServerTime(stamp(now - HOUR / 2));
  expect(await post()).toBe(201);
  // Takes the shift away again, as later tests sign forms too.
  setServerTime(stamp(now));
});

test('a signed address takes one file, and a video is shown once it is converted', async () => {
  const address = signAddress('', 'videos', 'inputs/7-a.mp4');
  // The signature covers the path, so an address made for one file doesn't work for another name.
  expect(await put(address.replace('7-a', '8-b'))).toBe(403);
  expect(await put(address)).toBe(200);
  // The video went in under inputs but is asked for under outputs; the lookup translates the
  // folder.
  expect(await (await app.request('/content/outputs/7-a.mp4')).text()).toBe('film');
});

// Whoever unpacks the app can sign whatever they like.
test.each([
  ['images', 'settings/start.json'],
  ['images', 'profile/1.jpg'],
  ['images', 'feeds'],
  ['images', 'FEEDS/1/0.jpg'],
  ['images', '/settings/start.json'],
  ['images', 'feeds/../settings/start.json'],
  ['images', 'feeds//0.jpg'],
  ['images', 'feeds/..\\..\\settings/start.json'],
  ['images', 'feeds/%2e%2e/settings/start.json'],
  ['images', 'inputs/1.mp4'],
  ['images/settings', 'start.json'],
  ['videos', 'settings/start.json'],
  ['videos', 'outputs/1.mp4'],
  ['videos-production', 'settings/start.json'],
  ['constructor', 'name/0.jpg'],
])('nothing is stored in %s as %s, by a form or a signed address', async (bucket, key) => {
  const shown = async () => (await app.request('/content/settings/start.json')).text();
  const before = await shown();
  // The form is signed for the very bucket and key it is sent with, so a matching signature alone
  // must not get it stored.
  expect(await send(await signForm(bucket, key, file.type), bucket)).toBe(403);
  // Encoding keeps slashes inside the key from splitting the path, so dots in it aren't resolved
  // before the request is handled.
  const address = signAddress('', encodeURIComponent(bucket), encodeURIComponent(key));
  expect(await put(address)).toBe(403);
  // The statuses alone wouldn't show a file written before the refusal, so the settings are
  // compared as well.
  expect(await shown()).toBe(before);
});

test('a page is no picture: its scripts would run on a site that the app trusts', async () => {
  const page = new File(['<script></script>'], '0.jpg', { type: 'text/html' });
  // The form was signed for a picture, but the type of the file actually sent is what counts.
  expect(await send(await signForm('images', 'feeds/12/0.jpg', 'image/jpg'), 'images', page)).toBe(403);
  expect(await put(signAddress('', 'images', 'feeds/12/0.svg'), 'image/svg+xml')).toBe(403);
});
