import { app } from '../app';
import { createAccessToken } from '../caller';
import { world } from '../world';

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
  const entries = world.moneyEntries.size;

  // The long-time member has two stamps.
  expect(await ask('daily:31:3', 300)).toBe(-1);
  expect(await ask('daily:31:1', 50_000)).toBe(-1);
  expect(await ask('daily:31:1', 100)).toBe(1);
  expect(await ask('daily:31:1', 100)).toBe(0);
  expect(world.moneyEntries.size).toBe(entries + 1);
});
