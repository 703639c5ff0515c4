import { now, world } from '..';
import { createRandom } from '../random';

/** Ends the events whose last day has passed. Half of those who applied win a prize. */
export function endEvents() {
  for (const { id, stsCd, endsAt, prizes } of world.events) {
    if (!'AM'.includes(stsCd) || now() < endsAt) continue;
    world.events.update(id, { stsCd: prizes.length > 0 ? 'C' : 'E' });
    const waiting = world.eventApplications.where('eventId', id).filter(({ status }) => status === 'reg');
    const winners = createRandom(id).some(waiting, Math.ceil(waiting.length / 2));
    for (const application of waiting) {
      const place = winners.indexOf(application);
      world.eventApplications.update(
        application.id,
        place < 0 ? { status: 'out' } : { status: 'com', rank: Math.min(prizes.length, place + 1) },
      );
    }
  }
}
