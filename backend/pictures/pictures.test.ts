/*
 * Checks the pictures and media that the back end makes up, partly by calling `draw` and
 * `readRange` directly and partly by sending requests through `app`. The cases share one `world`,
 * and its clock is moved in between, so their order matters.
 */
import { draw } from '.';
import { app } from '../app';
import { readRange } from '../media';
import { DAY } from '../time';
import { world } from '../world';

const get = async (path: string, headers?: Record<string, string>) =>
  app.request(`/content/${path}`, { headers });

test('every cosmetic, option and brand has a picture', async () => {
  const paths = [
    ...world.cosmetics.all().map(({ shopId, goodsNo }) => `prodimg/${shopId}${goodsNo}_0.jpg`),
    ...world.options
      .all()
      .map(({ cosmeticId, chasu }) => `prodimg/${cosmeticId.replace('_', '')}_${chasu}C.jpg`),
    ...world.brands.all().map(({ id }) => `brand/${id}.png`),
  ];
  // An undrawable path counts as faulty too, since its empty string doesn't start with `<svg`. The
  // `s` flag lets the look-ahead search past line breaks for values that leaked into the markup.
  const faulty = paths.filter((path) => !/^<svg(?!.*(undefined|NaN))/s.test(draw(path) ?? ''));
  expect(faulty).toEqual([]);
  // One path is enough for the way through the app: the drawing leaves as PNG, though its name
  // ends in .jpg.
  expect((await get(paths[0] as string)).headers.get('content-type')).toBe('image/png');
});

test('whoever has chosen no picture has none a day later either', () => {
  const face = (id: number | string) => draw(`profile/${id}.jpg`);
  // The drawing for an unknown id is the measure: whoever gets the same one has no picture.
  const hasFace = (id: number) => face(id) !== face('nobody');
  // This isn't set back, so the tests below run a day ahead as well.
  world.ahead += DAY;
  expect([1001, 1002, 1003, 1004, 2001].filter(hasFace)).toEqual([1001, 1002, 2001]);
});

test('a picture of nothing is no picture', async () => {
  expect((await get('prodimg/9999999_0.jpg')).status).toBe(404);
});

// The header names its last byte inclusively while `end` is exclusive, so 0-99 becomes 0 to 100.
// An end past the size is cut to it, and a start at 1000 lies behind the last byte, 999, so there
// is no range.
test.each([
  ['bytes=0-99', { start: 0, end: 100 }],
  ['bytes=900-', { start: 900, end: 1000 }],
  ['bytes=-100', { start: 900, end: 1000 }],
  ['bytes=990-5000', { start: 990, end: 1000 }],
  ['bytes=1000-', undefined],
  ['lines=1-2', undefined],
])('of 1000 bytes, "%s" asks for %o', (header, range) => {
  expect(readRange(header, 1000)).toEqual(range);
});

test('a player can ask for a part of a video', async () => {
  const part = await get('video/any.mp4', { range: 'bytes=100-199' });
  // Both ends count: 199 - 100 + 1 = 100 bytes.
  expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 100]);
  expect(part.headers.get('content-range')).toMatch(/^bytes 100-199\/\d+$/);
});
