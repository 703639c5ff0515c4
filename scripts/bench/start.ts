/*
 * Compares the start of the app with that of a blank page. `start` opens a URL, waits until
 * something can be pressed and gives the time and the bytes loaded. Both pages are opened nine
 * times, and the rows show the median of each figure.
 */
import { setTimeout } from 'node:timers/promises';
import { open, type Bench } from './page';
import { megabytes, milliseconds, type Row } from './table';

const RUNS = 9;
/** Milliseconds. */
const LIMIT = 20_000;

/**
 * Sorts a copy: of nine values it takes index 4, the fifth. An even count gives the upper of the
 * two in the middle, an empty list NaN.
 */
const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** The start on a new phone: both pages in turn, so that a busy machine slows both. */
export async function startCosts({ browser, blank, app, settings }: Bench): Promise<Row[]> {
  const start = async (url: string) => {
    const opened = await open(browser, url, settings);
    // The timer resolves to undefined, which the next line turns into an error. Without `ref:
    // false` a timer that lost the race would hold the process open.
    const time = await Promise.race([opened.pressableAt, setTimeout(LIMIT, undefined, { ref: false })]);
    if (!time) throw new Error('Nothing to press came up');
    const bytes = opened.bytes();
    await opened.close();
    return { time, bytes };
  };
  const blankStarts = [];
  const appStarts = [];
  for (let run = 0; run < RUNS; run += 1) {
    blankStarts.push(await start(blank.url));
    appStarts.push(await start(app.url));
  }
  const middle = (starts: { time: number; bytes: number }[], what: 'time' | 'bytes') =>
    median(starts.map((one) => one[what]));
  const [blankTime, appTime] = [middle(blankStarts, 'time'), middle(appStarts, 'time')];
  return [
    {
      what: 'loaded before the first screen',
      blank: megabytes(middle(blankStarts, 'bytes')),
      app: megabytes(middle(appStarts, 'bytes')),
      note: 'aim: 1.5 MB at most',
    },
    {
      what: 'first screen can be pressed',
      blank: milliseconds(blankTime),
      app: milliseconds(appTime),
      note: `${(appTime / blankTime).toFixed(1)} times the blank page (aim: 2.5)`,
    },
  ];
}
