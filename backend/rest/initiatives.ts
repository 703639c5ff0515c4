/*
 * Lists the planned intro advertisements in portions. The whole plan is rebuilt for each request,
 * and `seq` serves as the cursor.
 */
import { Hono } from 'hono';
import { events, type Initiative } from '../../src/api/endpoints/events';
import { answer } from '../answer';
import { DAY } from '../time';
import { now, world } from '../world';

const FULL_INTRO = 'INTRO_BANNER_FULL_SIZE';

export const initiativeRoutes = new Hono();

/** Advertisements of the start. They begin tomorrow, so that today the app opens at once. */
const planned = (): Initiative[] =>
  world.advertisements.where('placement', 'intro').map(({ id, data }, index) => ({
    idx: id,
    seq: index + 1,
    type: FULL_INTRO,
    startDate: now() + DAY,
    endDate: now() + 15 * DAY,
    status: 'ACTIVE',
    path: data,
    duration: 1500,
  }));

// Without a `seq` the list starts at the beginning, and without a usable `count` it gives 20. Of
// five entries, `seq` 2 and `count` 2 return 3 and 4, with `lastSeq` 4 and `continuation` true. An
// empty portion hands back the cursor it was given.
answer(initiativeRoutes, events.getInitiativeInformation, ({ type, seq, count }) => {
  const after = planned().filter((each) => each.type === type && each.seq > Number(seq ?? 0));
  const target = after.slice(0, Number(count) || 20);
  return {
    data: {
      target,
      lastSeq: target.at(-1)?.seq ?? Number(seq ?? 0),
      continuation: target.length < after.length,
    },
  };
});
