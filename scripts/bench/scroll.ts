import type { Opened } from './page';

/** Milliseconds. Two frames at once are a gap that people see. */
const SMOOTH = 32;

interface Push {
  /** In points, as the speed in a second. */
  distance: number;
  speed: number;
  /** What finds the list's rows, to see where one is missing. */
  row?: string;
}

export interface Scrolled {
  frames: number;
  /** How many of them a person would notice. */
  late: number;
  /** After how many of them a place in the list had no row. */
  blank: number;
}

/** Pushes what lies in the middle of the page up by a distance, and watches the frames meanwhile. */
export async function scroll(
  { page, session }: Opened,
  { distance, speed, row = '*' }: Push,
): Promise<Scrolled> {
  await page.evaluate((selector) => {
    const seen = { times: [] as number[], blank: 0 };
    Object.assign(window, { seen });
    const countBlank = () => {
      const hasRow = (y: number) => document.elementFromPoint(180, y)?.closest(selector);
      if (![250, 450, 650].every(hasRow)) seen.blank += 1;
    };
    const note = (time: number) => {
      if (Reflect.get(window, 'seen') !== seen) return;
      seen.times.push(time);
      // By then the frame is drawn.
      setTimeout(countBlank);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  }, row);
  await session.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -distance,
    speed,
    // Headless browsers don't scroll by a made-up finger.
    gestureSourceType: 'mouse',
  });
  const { times, blank, scrolled } = await page.evaluate(() => {
    const seen = Reflect.get(window, 'seen') as { times: number[]; blank: number };
    Reflect.set(window, 'seen', undefined);
    const offsets = [...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop);
    return { ...seen, scrolled: Math.max(...offsets) };
  });
  if (scrolled < distance * 0.9) throw new Error(`Scrolled ${scrolled} of ${distance} points`);
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  return { frames: gaps.length, late: gaps.filter((gap) => gap > SMOOTH).length, blank };
}
