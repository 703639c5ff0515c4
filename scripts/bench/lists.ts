import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { film } from './film';
import { go, openAsRegular, rest } from './member';
import type { Bench, Opened } from './page';
import type { Row } from './table';

/** Four screens a second, for three seconds or to the list's end. In points. */
const SPEED = 3000;
const DISTANCE = 9000;

function longBoard() {
  const samples = world.comments.where('board', '161/10001_501').filter(({ rootId }) => !rootId);
  const bbsId = '10001_502';
  while (world.comments.where('board', `161/${bbsId}`).length < 300)
    for (const sample of samples)
      world.comments.add({ ...sample, id: world.comments.nextId(), board: `161/${bbsId}` });
  return { category: 161, bbsId };
}

export const lists: Record<string, (page: Page) => Promise<unknown>> = {
  Home: (page) => go(page, 'Home'),
  feed: (page) => go(page, 'FeedMain'),
  Store: (page) => go(page, 'Store'),
  async 'search results'(page) {
    await go(page, 'Search', { searchText: '틴트' });
    await page.getByRole('tab', { name: '화장품' }).click();
  },
  'a long comment board': (page) => go(page, 'Comments', longBoard()),
};

/** Runs in the page: how far the list in its middle is scrolled. */
function offset() {
  let view = document.elementFromPoint(180, 500);
  while (view && view.scrollTop === 0) view = view.parentElement;
  return Math.round(view?.scrollTop ?? 0);
}

/** Pushes what lies in the middle of the page, and counts the frames that lacked a row. */
export async function push(opened: Opened, distance: number) {
  const stopFilm = await film(opened);
  await opened.session.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -distance,
    speed: SPEED,
    // Headless browsers don't scroll by a made-up finger.
    gestureSourceType: 'mouse',
  });
  const { frames, withHole } = await stopFilm();
  return `${withHole} of ${frames}`;
}

/** Each list, once it has come to rest: on its first way down, while its pages load, and back up. */
export async function blankRows(bench: Bench): Promise<Row[]> {
  const rows: Row[] = [
    { what: 'frames with a blank row, four screens a second', app: '', note: 'aim: none' },
  ];
  for (const [name, open] of Object.entries(lists)) {
    const opened = await openAsRegular(bench);
    await open(opened.page);
    await rest(opened.page, 1000);
    const down = await push(opened, DISTANCE);
    await rest(opened.page);
    const reached = await opened.page.evaluate(offset);
    if (reached === 0) throw new Error(`${name} did not move`);
    const up = await push(opened, -reached);
    await opened.close();
    rows.push({ what: `  ${name}`, app: down, note: `${reached} points down; back up ${up}` });
  }
  return rows;
}
