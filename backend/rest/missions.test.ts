/*
 * Asks for the prizes of attendance stamps through the app and checks both the answered code and
 * the number of money entries.
 */
import { app } from '../app';
import { createAccessToken } from '../caller';
import { now, world } from '../world';
import { dayOf } from '../world/missions';

test("a stamp's prize is given once, to whoever has the stamp, in the amount of the event", async () => {
  const { id } = world.people.all()[0]!;
  const ask = async (eventKey: string, eventValue: number) => {
    const answer = await app.request('/api/v2.5/shop/event-money', {
      method: 'POST',
      headers: { 'x-access-token': createAccessToken(id) },
      body: JSON.stringify({ eventKey, eventValue }),
    });
    return ((await answer.json()) as { code: number }).code;
  };
  // Counted beforehand, so that the last check can show that five requests added a single entry.
  const entries = world.moneyEntries.size;

  // The long-time member has two stamps, and the prize of the first one.
  expect(await ask('daily:31:1', 100)).toBe(0);
  // The amount is right, but the third stamp is still missing.
  expect(await ask('daily:31:3', 300)).toBe(-1);
  const today = dayOf(now());
  // Today's attendance is the third stamp.
  world.attendances.add({ id: `${id}_${today}`, userId: id, day: today });
  // Now the stamp is there, and the wrong amount alone leads to the refusal.
  expect(await ask('daily:31:3', 50_000)).toBe(-1);
  expect(await ask('daily:31:3', 300)).toBe(1);
  expect(await ask('daily:31:3', 300)).toBe(0);
  expect(world.moneyEntries.size).toBe(entries + 1);
});
