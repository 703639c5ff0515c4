/*
 * These tests send requests through the whole app as the first person of the world and follow two
 * sample events from application to result. They share one world: the ID card handed in and the
 * days added to the clock are not taken back here, so the order of steps matters.
 */
import type { EventApplyRecord, EventRecord } from '../../src/api/endpoints/events';
import { app } from '../app';
import { createAccessToken } from '../caller';
import { DAY } from '../time';
import { world } from '../world';
import { sampleEvents } from '../world/events/drafts';

const { id: userId } = world.people.all()[0]!;

/**
 * The caller's fields are spread last and so win over the shared ones. An empty answer is read as
 * `{}`, which gives undefined and no parse error.
 */
async function ask<Row>(path: string, body: object) {
  const answer = await app.request(path, {
    method: 'POST',
    headers: { 'x-access-token': createAccessToken(userId), 'content-type': 'application/json' },
    body: JSON.stringify({ userId, page: 1, size: 50, ...body }),
  });
  return (JSON.parse((await answer.text()) || '{}') as { response: Row[] }).response;
}
/**
 * An empty `tab` matches no filter, so the search covers applications of every status on the first
 * page of 50.
 */
const applicationTo = async (eventId: number) =>
  (await ask<EventApplyRecord>('/api/v2.5/event/applications', { tab: '' })).find(
    ({ idx }) => idx === eventId,
  );

test('a prize asks for an ID card until it was handed in', async () => {
  expect(await applicationTo(sampleEvents.winners)).toMatchObject({ cardRequired: 'Y' });
  await ask('/api/v2.5/question/help', { type: 'R', title: '신분증 제출', fileUrl: 'card.jpg' });
  expect(await applicationTo(sampleEvents.winners)).toMatchObject({ cardRequired: 'N' });
});

test('after its last day an event has winners, and nobody waits any more', async () => {
  await ask('/api/v2.5/event/apply', { eventId: sampleEvents.pouch, option: 0 });
  expect(await applicationTo(sampleEvents.pouch)).toMatchObject({ stsCd: 'A', status: 'reg' });

  // Moving the clock is enough: the next request for applications closes the event before it
  // reads.
  world.ahead += 12 * DAY;
  expect(await applicationTo(sampleEvents.pouch)).toMatchObject({
    stsCd: 'C',
    status: expect.stringMatching(/com|out/),
  });
  // This endpoint answers with one object and not a list, so wrapping and `flat()` make either
  // shape destructurable.
  const [event] = [await ask<EventRecord>('/api/v2.5/event/result', { eventId: sampleEvents.pouch })].flat();
  expect(event).toMatchObject({ stsCd: 'C', manCnt: 4 });
});
