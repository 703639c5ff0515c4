/*
 * Serves the onboarding mission and pays out the prizes for attendance stamps. Progress is not
 * stored in a document of its own: the records are computed from the steps counted for a person.
 * Both kinds of prize go through `reward`, which is given a key that marks what has been paid.
 */
import { Hono } from 'hono';
import { missions, type MissionDocument, type MissionProgress } from '../../src/api/endpoints/missions';
import { orders } from '../../src/api/endpoints/orders';
import { answerMember } from '../answer';
import { now, world } from '../world';
import { attendance, dayOf, onboarding } from '../world/missions';
import { countOf, reward, takeStep } from '../world/missions/progress';
import type { Person } from '../world/people';

export const missionRoutes = new Hono();

const { id: missionId, ver, actions } = onboarding;
/**
 * Counting, taking a step and rewarding all use this key, so changing its form would cut people
 * off from the progress they have.
 */
const stepOf = (actionId: number) => `mission_${actionId}`;

const isFinished = (me: Person) => actions.every(({ id }) => countOf(me, stepOf(id)) > 0);
/**
 * The mission closes when its time since registration is over or when each action is done,
 * whichever comes first.
 */
const isOpen = (me: Person) => now() < me.registeredAt + onboarding.lasts && !isFinished(me);

const recordOf = (me: Person): MissionProgress => ({
  id: missionId,
  day: 1,
  stage: '1',
  date: dayOf(me.registeredAt).slice(2),
  open: { 1: actions.map(({ id }) => [id, countOf(me, stepOf(id)), 1]) },
});

/**
 * Once the time has run out on an unfinished mission, it is neither open nor in the history.
 */
const missionsOf = (me: Person): MissionDocument => ({
  open: isOpen(me) ? { [missionId]: { ver, record: recordOf(me) } } : null,
  history: isFinished(me) ? { [missionId]: { ver } } : undefined,
});

const meta = {
  version: ver,
  actions: Object.fromEntries(actions.map(({ id, action }) => [id, { action: [action] }])),
  defines: { [missionId]: { tags: ['new'] } },
};

answerMember(missionRoutes, missions.loadMissions, (_, me) => ({ ...missionsOf(me), meta }));
answerMember(missionRoutes, missions.loadMissionsLight, (_, me) => missionsOf(me));

// A closed mission takes no steps and pays nothing; the result is then empty.
answerMember(missionRoutes, missions.applyMissionAll, ({ actionIds }, me) => {
  if (!isOpen(me)) return { result: [] };
  // The loop walks the known actions and not the sent ids, so unknown or repeated ids have no
  // effect. The prize is paid only if `takeStep` reports that the step was taken.
  for (const { id, prize, title } of actions) {
    if (actionIds.includes(id) && takeStep(me, stepOf(id), 1))
      reward(me, stepOf(id), prize, `${title} 미션 완료`);
  }
  // Status and record are read after the loop, so they include the steps just taken.
  return { result: [{ missionId, status: isFinished(me) ? 'done' : 'open', record: recordOf(me) }] };
});

/** 1: given, 0: given before, -1: refused. The app names the amount, so it is held against the stamp's prize. */
answerMember(missionRoutes, orders.shopEventMoney, ({ eventKey, eventValue }, me) => {
  // Only the number of attendances matters: two of them give the stamps 1 and 2, whatever days
  // they fell on.
  const stamps = world.attendances.where('userId', me.id).map((_, index) => index + 1);
  // The key has to name one of the person's own stamps. With two stamps and event 31, `daily:31:2`
  // is found and `daily:31:3` is not, which ends in -1.
  const day = stamps.find((count) => eventKey === `daily:${attendance.id}:${count}`);
  const prize = day && attendance.prizes[day];
  if (!prize || prize !== Number(eventValue)) return { code: -1 };
  // `reward` gets the event key, and its true or false becomes 1 or 0.
  return { code: Number(reward(me, eventKey, prize, `출석체크 ${day}일 선물`)) };
});
