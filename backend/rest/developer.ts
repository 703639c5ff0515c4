/*
 * Lets testers change their own account: its age, its stamps, missions and giveaways, and who
 * invited it. Nearly everything goes through cheat, which registers a member-only endpoint, and
 * forget, which removes the caller's rows from a table. The changes are written straight to the
 * world's tables, so the other endpoints see them at once.
 */
import { Hono } from 'hono';
import { developer } from '../../src/api/endpoints/developer';
import type { Endpoint } from '../../src/api/endpoints/endpoint';
import { answerMember } from '../answer';
import { DAY } from '../time';
import { now, world } from '../world';
import { dayOf } from '../world/missions';
import type { Person } from '../world/people';
import type { Table } from '../world/table';

/** Puts the caller's own account into a state for testing. */
export const developerRoutes = new Hono();

function cheat<Sent extends object>(
  endpoint: Endpoint<Sent, unknown, 'POST'>,
  change: (me: Person, sent: Sent) => unknown,
) {
  // Only an exact false counts as failure. A change that returns nothing, as forget does, is a
  // success.
  answerMember(developerRoutes, endpoint, (sent, me) => ({ result: change(me, sent) !== false }));
}

/**
 * The part narrows the removal to rows whose id contains it, so it relies on how ids are built,
 * such as a day or 'season_' inside them.
 */
function forget<Row extends { id: string; userId: number }>(table: Table<Row>, me: Person, part = '') {
  for (const { id } of table.filter((row) => row.userId === me.id && row.id.includes(part))) table.remove(id);
}

cheat(developer.makeNewbie, (me) => world.people.update(me.id, { registeredAt: now() }));

cheat(developer.cheatClearUserData, (me) => {
  forget(world.missionSteps, me);
  forget(world.attendances, me);
  forget(world.eventPrizes, me);
  world.pouches.remove(me.id);
  world.people.update(me.id, { isProfileSaved: false, skinTag: undefined, eyeShape: undefined });
});

/** Somebody who comes back has missed the last stamps. */
cheat(developer.makeComback, (me) => forget(world.attendances, me));
cheat(developer.makeMissionToday, (me) => forget(world.missionSteps, me, 'mission'));
cheat(developer.clearUserAchievements, (me) => forget(world.missionSteps, me));
// Removes only the steps with today's day in their id; earlier ones stay.
cheat(developer.modifyQuest, (me) => forget(world.missionSteps, me, dayOf(now())));

cheat(developer.clearUserChallenges, (me) => {
  forget(world.missionSteps, me, 'season_');
  forget(world.giveawayEntries, me);
});

/** As if so many days had passed since each stamp. */
cheat(developer.modifyDaily, (me, { days }) => {
  // The stamps are fetched before forget removes them, as they are the source for the new rows.
  const stamps = world.attendances.where('userId', me.id);
  forget(world.attendances, me);
  for (const stamp of stamps) {
    // Every stamp moves back by the same number of days, so the gaps between them stay. The id
    // holds the day and must be built anew with it.
    const day = dayOf(startOf(stamp.day) - days * DAY);
    world.attendances.add({ id: `${me.id}_${day}`, userId: me.id, day });
  }
});

/** Of "20260131" or "2026-01-31", in Korea. */
const startOf = (day: string) => Date.parse(day.replace(/^(\d{4})-?(\d\d)-?(\d\d)$/, '$1-$2-$3T00:00+09:00'));

/** Takes a day, or how many days ago it was. */
cheat(developer.modifyRegDate, (me, { date }) => {
  // One to four digits are a number of days: "30" means 30 days before now. Anything else is read
  // as a day, and text that is none becomes NaN, which leaves the account as it was and answers
  // false.
  const registeredAt = /^\d{1,4}$/.test(date) ? now() - Number(date) * DAY : startOf(date);
  return !Number.isNaN(registeredAt) && world.people.update(me.id, { registeredAt });
});

cheat(developer.resetInviter, (me, { mode }) => {
  // With 'flush' the people whom the caller invited lose their inviter too; otherwise only the
  // caller does.
  const invited = mode === 'flush' ? world.people.where('inviterId', me.id) : [];
  for (const { id } of [me, ...invited]) world.people.update(id, { inviterId: undefined });
});
