/*
 * Reads and changes the state that the running back end works with: journal, rules, and the world
 * with its clock, tokens, kept answers and orders. Changes hold from the next request on, without
 * a restart. Input is checked before anything is changed, so a call refused with 400 or 404 leaves
 * things as they were.
 */
import { Hono } from 'hono';
import { advanceOrder } from '../shop/fulfilment';
import { HOUR } from '../time';
import { now as worldNow, resetWorld, world } from '../world';
import { isTable } from '../world/table';
import { journal } from './journal';
import { findFault, type Rule, rules } from './rules';

/** What tests and people steer the back end with. */
export const controlRoutes = new Hono()
  .get('/journal', (c) => c.json(journal.since(Number(c.req.query('since') ?? 0))))
  .post('/rules', async (c) => {
    const rule = await c.req.json<Rule>();
    const fault = findFault(rule);
    if (fault) return c.json({ message: fault }, 400);
    rules.add(rule);
    return c.json({ ok: true });
  })
  .delete('/rules', (c) => {
    rules.clear();
    return c.json({ ok: true });
  })
  .post('/reset', async (c) => {
    // A missing or unreadable body counts as no `now`, and the world then starts at the present
    // time.
    const { now } = await c.req.json<{ now?: string | number }>().catch(() => ({ now: undefined }));
    const start = now === undefined ? Date.now() : new Date(now).getTime();
    if (Number.isNaN(start)) return c.json({ message: `"${now}" is no date.` }, 400);
    resetWorld(start);
    return c.json({ ok: true, now: new Date(start).toISOString() });
  })
  .post('/clock', async (c) => {
    const { hours } = await c.req.json<{ hours?: unknown }>();
    if (typeof hours !== 'number') return c.json({ message: 'Say by how many "hours".' }, 400);
    // Calls add up: 2 hours and then 3 put the clock 5 ahead. A negative number turns it back.
    world.ahead += hours * HOUR;
    return c.json({ ok: true, now: new Date(worldNow()).toISOString() });
  })
  .delete('/tokens', (c) => {
    // The number is part of what signs an access token, so those issued before stop matching. The
    // sign-in service's tokens are signed without it and stay valid.
    world.tokensEnded += 1;
    return c.json({ ok: true });
  })
  .delete('/presses', (c) => {
    // Forgets only the kept answers; the records that those presses made remain.
    world.answers = undefined;
    return c.json({ ok: true });
  })
  .post('/orders/:orderNo/advance', (c) => {
    const order = world.orders.get(c.req.param('orderNo'));
    if (!order) return c.json({ message: 'There is no such order.' }, 404);
    advanceOrder(order);
    return c.json(order);
  })
  .get('/world/:kind', (c) => {
    // The world also holds plain values such as `ahead`, so only its tables can be asked for by
    // name.
    const kinds = Object.entries(world).filter(([, value]) => isTable(value));
    const [, table] = kinds.find(([name]) => name === c.req.param('kind')) ?? [];
    if (table) return c.json(table);
    return c.json({ message: `The world has: ${kinds.map(([name]) => name).join(', ')}.` }, 404);
  });
