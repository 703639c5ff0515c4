import { film } from './film';
import type { Opened } from './page';
import type { Row } from './table';

/** Milliseconds. Two frames at once are a gap that people see. */
const SMOOTH = 32;

interface Push {
  /** In points, as the speed in a second. */
  distance: number;
  speed: number;
}

/** Each as "3 of 360". */
export interface Scrolled {
  /** Frames that came late to the screen: a person sees the list jerk. */
  late: string;
  /** Frames on the screen that lacked a row. */
  blank: string;
  /** Frames for which the script was late. The browser scrolls on without it, so they only tell how busy it is. */
  busy: string;
}

function lateOnes(times: number[]) {
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  return `${gaps.filter((gap) => gap > SMOOTH).length} of ${gaps.length}`;
}

/** Pushes what lies in the middle of the page up by a distance, and watches the frames meanwhile. */
export async function scroll(opened: Opened, { distance, speed }: Push): Promise<Scrolled> {
  const { page, session } = opened;
  const stopFilm = await film(opened);
  const clock = await page.evaluateHandle(() => {
    const seen = { times: [] as number[], isOver: false };
    requestAnimationFrame(function note(time) {
      seen.times.push(time);
      if (!seen.isOver) requestAnimationFrame(note);
    });
    return seen;
  });
  await session.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -distance,
    speed,
    // Headless browsers don't scroll by a made-up finger.
    gestureSourceType: 'mouse',
  });
  const times = await clock.evaluate((seen) => {
    seen.isOver = true;
    return seen.times;
  });
  const filmed = await stopFilm();

  const scrolled = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)),
  );
  if (scrolled < distance * 0.9) throw new Error(`Scrolled ${scrolled} of ${distance} points`);
  return {
    late: lateOnes(filmed.times),
    blank: `${filmed.withHole} of ${filmed.times.length}`,
    busy: lateOnes(times),
  };
}

/** What the table says of a list, beside the same rows as a plain one where that was measured. */
export const scrollRows = (list: string, app: Scrolled, plain?: Scrolled): Row[] => [
  { what: list, app: '', note: plain && 'left: the same rows as a plain list' },
  {
    what: '  late frames on the screen',
    blank: plain?.late,
    app: app.late,
    note: `longer than ${SMOOTH} ms`,
  },
  { what: '  frames with a blank row', blank: plain?.blank, app: app.blank },
  { what: '  frames that the script missed', blank: plain?.busy, app: app.busy },
];
