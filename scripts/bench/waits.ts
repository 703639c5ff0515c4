import { setTimeout } from 'node:timers/promises';
import { openSignedIn, slowDown, type Bench } from './page';
import type { Row } from './table';

/** What every answer takes here, in milliseconds: far more than drawing does, and less than the app's patience. */
const FAR = 1000;

/** Each of them needs the answer of the one before it. */
const NEEDED = ['settings', 'version', 'token check', 'codes', 'cards'];

type Sent = { path: string; at: number };

/** The requests that lead to this one: each was sent after the one before it was answered. */
function wayTo(last: Sent, all: Sent[]): Sent[] {
  const before = all.findLast(({ at }) => at + FAR <= last.at);
  return [...(before ? wayTo(before, all) : []), last];
}

/** A member's start on a far network: how many requests stand one behind the other until Matching has its cards. */
export async function waitsAtStart(bench: Bench): Promise<Row[]> {
  const { page, session, close } = await openSignedIn(bench);
  await slowDown(session, 1);
  await page.addInitScript(() => localStorage.removeItem('REACT_QUERY_OFFLINE_CACHE'));
  await page.goto('about:blank');

  const sent: Sent[] = [];
  await page.route('**', async (route, request) => {
    if (['fetch', 'script'].includes(request.resourceType())) {
      sent.push({ path: new URL(request.url()).pathname, at: performance.now() });
      await setTimeout(FAR);
    }
    await route.continue();
  });
  await page.goto(bench.app.url);
  // The member's first card; whatever waits for its answer has another round to show itself.
  await page.waitForResponse(/CARD_MATCHING_REVIEW_SKIN/);
  await setTimeout(FAR);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await close();

  // The app's own script comes before everything.
  const afterStart = sent.filter(({ at }) => at >= (sent[0]?.at ?? 0) + FAR);
  const lastCard = afterStart.findLast(({ path }) => path.endsWith('/widget'));
  if (!lastCard) throw new Error('No card was asked for');
  return [
    {
      what: 'requests in a row until Matching has its cards',
      app: String(wayTo(lastCard, afterStart).length),
      note: `aim: ${NEEDED.length} (${NEEDED.join(', ')})`,
    },
  ];
}
