/*
 * Delivers subscriptions by polling: a source remembers which rows it has seen, and sendEvents
 * asks it for new ones twice a second and writes each as a part of one long multipart answer.
 */
import type { ExecutionResult } from 'graphql';
import type { Context } from 'hono';
import { stream } from 'hono/streaming';
import { setTimeout as pause } from 'node:timers/promises';
import { world } from '../world';
import type { Person } from '../world/people';
import { feedRecord } from './resolvers/feeds';

/** Milliseconds between two looks at the world. */
const GLANCE = 500;

type Arrivals = () => Record<string, unknown>[];

/**
 * The ids present at the start count as known, so a subscriber gets only later rows. The set
 * belongs to one source, so each connection needs its own, or they would take events from each
 * other.
 */
function arrivals<Row extends { id: unknown }>(
  rows: () => Row[],
  toEvent: (row: Row) => Record<string, unknown>,
): Arrivals {
  const known = new Set(rows().map(({ id }) => id));
  return () => {
    const fresh = rows().filter(({ id }) => !known.has(id));
    for (const { id } of fresh) known.add(id);
    return fresh.map(toEvent);
  };
}

export const subscriptions: Record<string, ((me: Person) => Arrivals) | undefined> = {
  newComment: () =>
    arrivals(
      () => world.comments.all(),
      ({ id, text, userId }) => ({ newComment: { idx: id, comm: text, userId } }),
    ),
  newFeed: (me) =>
    arrivals(
      () => world.posts.all(),
      (post) => ({ newFeed: feedRecord(post, me) }),
    ),
};

const BOUNDARY = '\r\n--graphql';

/** Keeps the answer open and adds a part to it for each event, until the app hangs up. */
export function sendEvents(
  c: Context,
  next: Arrivals,
  shape: (event: object) => ExecutionResult | Promise<ExecutionResult>,
) {
  c.header('Content-Type', 'multipart/mixed; boundary="graphql"; subscriptionSpec=1.0');
  return stream(c, async (out) => {
    await out.write(BOUNDARY);
    while (!out.aborted) {
      for (const event of next()) {
        // Each part ends with the boundary, which tells the reader that the part is complete
        // without waiting for the next event.
        const part = JSON.stringify({ payload: await shape(event) });
        await out.write(`\r\ncontent-type: application/json\r\n\r\n${part}${BOUNDARY}`);
      }
      // An unreferenced timer doesn't keep the process alive by itself.
      await pause(GLANCE, undefined, { ref: false });
    }
  });
}
