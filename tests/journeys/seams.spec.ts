/*
 * Compares two small clips of a screenshot, just above and just below the title's top edge, which
 * must be equal pixel for pixel.
 */
import { expect, test } from './fixture';

// At 1.5 pixels a point only even positions hit whole pixels: a top edge at 101 is rounded to 102,
// pixel 153.
test.use({ contextOptions: { deviceScaleFactor: 1.5 }, viewport: { width: 412, height: 839 } });

test('where points are no whole pixels, no line runs between the first tab’s header and its list', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  const title = await page.getByText('나의 매칭 컬렉션').boundingBox();
  // Two points are three pixels.
  const y = Math.round(title!.y / 2) * 2;
  const white = { x: 4, y, width: 4, height: 12 };
  const seam = { ...white, y: y - 12 };
  expect(await page.screenshot({ clip: seam })).toEqual(await page.screenshot({ clip: white }));
});
