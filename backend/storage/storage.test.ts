import { signAddress } from '.';
import { signForm } from '../../src/api/uploads/signature';
import { setServerTime } from '../../src/store/dates';
import { app } from '../app';
import { HOUR } from '../time';
import { stamp } from '../world';

const file = new File(['a picture'], '0.jpg', { type: 'image/jpg' });

const post = async (change: Record<string, string> = {}) => {
  const form = new FormData();
  const fields = { ...(await signForm('images', 'feeds/12/0.jpg', file.type)), ...change };
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', file);
  return (await app.request('/storage/images', { method: 'POST', body: form })).status;
};

test('a form stores only what it was signed for', async () => {
  expect(await post({ key: 'profile/1.jpg' })).toBe(403);
  expect(await post({ 'x-amz-signature': '0' })).toBe(403);
  expect(await post()).toBe(201);
  const shown = await app.request('/content/feeds/12/0.jpg');
  expect([shown.headers.get('content-type'), await shown.text()]).toEqual(['image/jpg', 'a picture']);
});

test('a phone whose clock is an hour slow can store files once it has heard the time', async () => {
  const now = Date.now();
  const postFromSlowPhone = async () => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now - HOUR);
    const fields = await signForm('images', 'feeds/12/0.jpg', file.type);
    clock.mockRestore();
    return post(fields);
  };
  expect(await postFromSlowPhone()).toBe(403);
  setServerTime(stamp(now + HOUR));
  expect(await postFromSlowPhone()).toBe(201);
});

test('a signed address takes one file, and a video is shown once it is converted', async () => {
  const address = signAddress('', 'videos', 'inputs/7-a.mp4');
  const put = async (url: string) =>
    (await app.request(url, { method: 'PUT', body: 'film', headers: { 'Content-Type': 'video' } })).status;
  expect(await put(address.replace('7-a', '8-b'))).toBe(403);
  expect(await put(address)).toBe(200);
  expect(await (await app.request('/content/outputs/7-a.mp4')).text()).toBe('film');
});
