/*
 * Measures how the app scrolls through a very long list and how much its heap has grown by the
 * end, as rows for the table.
 */
import { heap, openSignedIn, type Bench } from './page';
import { scroll, scrollRows } from './scroll';
import { megabytes, type Row } from './table';

/** Four screens a second. */
const SPEED = 3000;

/** The showroom's list of 5,000 cards with pictures. */
export async function longList(bench: Bench): Promise<Row[]> {
  const opened = await openSignedIn(bench);
  // Taken before the list opens, so the difference below covers opening it as well as scrolling.
  const before = await heap(opened);
  await opened.page.evaluate(() => window.device.open('Showroom', { section: 'longList' }));
  await opened.page.getByRole('listitem').first().waitFor();
  await opened.page.waitForTimeout(1000);
  const scrolled = await scroll(opened, { distance: 12_000, speed: SPEED });
  const after = await heap(opened);
  await opened.close();
  return [
    ...scrollRows('5,000 cards, four screens a second', scrolled),
    { what: '  memory', app: megabytes(after - before) },
  ];
}
