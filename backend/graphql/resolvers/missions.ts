/*
 * Runs the daily quest, the season challenge, the attendance stamps, the pouch and the timed
 * giveaways. Progress lives in the world as counted steps under text keys and as records of
 * stamps, pouches and entries. Helpers such as `questOf` and `seasonOf` work out the answer from
 * these, so an action first changes the counts and then answers as the plain query would. The
 * quest also leads to the giveaway, which can be joined only once the quest of the day is done.
 */
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import { unlessEmpty } from '../../paging';
import { DAY } from '../../time';
import { now, stamp, world } from '../../world';
import { COOKIE } from '../../world/events/fortunes';
import { attendance, challenge, dayOf, onboarding, pouch, quest } from '../../world/missions';
import {
  brandNameOf,
  countOf,
  pouchCandidates,
  prizeOf,
  reward,
  takeStep,
} from '../../world/missions/progress';
import type { Person } from '../../world/people';
import type { Resolvers } from '../resolverTypes';

const today = () => dayOf(now());
/**
 * The events share these dates, which are counted from `eventsBeganAt` and so don't move with the
 * present day.
 */
const period = () => ({
  begin: stamp(world.eventsBeganAt - 7 * DAY),
  end: stamp(world.eventsBeganAt + 30 * DAY),
});

/**
 * The day is part of the key, so each day starts from zero without a reset.
 */
const questStep = (actionId: number) => `quest_${today()}_${actionId}`;

function questOf(me: Person) {
  const isDone = quest.actions.every(({ id, goal }) => countOf(me, questStep(id)) >= goal);
  return {
    done: Number(isDone),
    progress: quest.actions.map(({ id, goal }) => [id, countOf(me, questStep(id)), goal]),
  };
}

/**
 * Season keys carry no day, so the counts add up over days. With a goal of 3, a count of 0 is in
 * neither list, 2 is pending and 3 is done.
 */
function seasonOf(me: Person) {
  const counted = challenge.actions.map((action) => ({
    ...action,
    count: countOf(me, `season_${action.actionId}`),
  }));
  const done = counted.filter(({ count, goal }) => count >= goal).map(({ actionId }) => actionId);
  return {
    eventId: challenge.id,
    done,
    completed: done.length === counted.length,
    pending: counted
      .filter(({ count, goal }) => count > 0 && count < goal)
      .map(({ actionId, count }) => [actionId, count]),
  };
}

/**
 * `days` numbers the stamps and not the calendar: stamps on the first and the fourth day get 1 and
 * 2.
 */
const stampsOf = (me: Person) =>
  world.attendances.where('userId', me.id).map(({ day }, index) => ({ days: index + 1, applied: day }));

function pouchOf(me: Person) {
  const kept = world.pouches.get(me.id);
  return kept && { days: 1, applied: kept.day, eventId: pouch.id, goods: kept.goods, done: '1' };
}

/**
 * Rounds count from 1: two and a half rounds after the beginning, the third is open.
 */
const openRound = () => Math.floor((now() - world.eventsBeganAt) / challenge.round) + 1;

function timeEvent(round: number, me: Person) {
  const prize = prizeOf(round);
  // Round 1 begins with the events themselves, in step with `openRound`.
  const endsAt = world.eventsBeganAt + round * challenge.round;
  return {
    event_id: challenge.id,
    event_sub: round,
    begin_time: stamp(endsAt - challenge.round),
    end_time: stamp(endsAt),
    body: {
      imgUrl: contentAddress(folders.missions, `prize_${round}.png`),
      brand: brandNameOf(prize),
      goodsNm: prize.name,
    },
    joined: world.giveawayEntries.get(`${me.id}_${round}`) ? [`${me.id}`] : [],
  };
}

export const missionResolvers = {
  listScheduleEvents: () => [
    { category: 'challenge', event: challenge.id, ...period() },
    { category: 'dailyCheck', event: attendance.id, days: attendance.days, ...period() },
    { category: 'dailyGoods', event: pouch.id, days: 1, ...period() },
    { category: 'cookie', event: COOKIE, ...period() },
  ],

  dailyCheckEventId: () => attendance.id,
  dailyCheckUsers: (_, me) => unlessEmpty(stampsOf(me)),

  applyDailyCheck(_, me) {
    const id = `${me.id}_${today()}`;
    // Null covers both a second stamp on the same day and a card that is already full.
    if (world.attendances.get(id) || stampsOf(me).length >= attendance.days) return null;
    world.attendances.add({ id, userId: me.id, day: today() });
    // Read again after adding, so that the new stamp comes with its number.
    return stampsOf(me).at(-1);
  },

  dailyGoodsEventId: () => pouch.id,
  dailyGoodsUsers(_, me) {
    const entry = pouchOf(me);
    return entry && [entry];
  },

  applyDailyGoods({ eventId, goods }, me) {
    // The goods must follow the order of the categories, each starting with the id of a candidate
    // for its place. The underscore keeps the id '7_3' from matching '7_31_0'.
    const isOneOfEach =
      goods.length === pouch.categories.length &&
      pouchCandidates().every((offered, place) =>
        offered.some(({ id }) => goods[place]?.startsWith(`${id}_`)),
      );
    if (eventId !== pouch.id || !isOneOfEach || now() > me.registeredAt + DAY) return null;
    // The first choice stands: choosing again gives back the pouch already kept.
    if (!world.pouches.get(me.id)) world.pouches.add({ id: me.id, day: today(), goods });
    return pouchOf(me);
  },

  applyUserSubscribe({ eventKey: key }, { id: userId }) {
    world.eventAlarms.add({ id: `${userId}_${key}`, userId, key });
    return 0;
  },

  /** How the attendance stands. Somebody of the first two days still has their mission ahead. */
  userStatus(_, me) {
    const stamps = stampsOf(me).map(({ applied }) => applied);
    const tutorial = Number(now() < me.registeredAt + onboarding.lasts);
    return {
      daily: { open: stamps[0], last: stamps.at(-1), days: attendance.days, count: stamps.length, tutorial },
      openTutorial: tutorial,
    };
  },

  // Unlike its neighbours, this answers for the person named in the request; an unknown one has an
  // empty list.
  completedAchievements({ userId }) {
    const person = world.people.get(Number(userId));
    return person ? seasonOf(person).done : [];
  },

  userAchievements: (_, me) => seasonOf(me).done.map((id) => ({ id })),

  questItemCurrent: () => quest,
  questUserCurrent: (_, me) => questOf(me),

  applyQuestAction({ actions, param }, me) {
    // Goes through the quest's own actions, so ids that it doesn't know are ignored.
    for (const action of quest.actions) {
      if (actions.includes(action.id) && action.param === param)
        takeStep(me, questStep(action.id), action.goal);
    }
    // Looked at after the steps, so the action that completes the quest also brings the reward.
    // The key names the day, as this runs again with further actions once the quest is done.
    if (questOf(me).done) reward(me, `quest_${today()}`, quest.prize, '오늘의 미션 완료');
    return questOf(me);
  },

  // The goal is taken out of each action and goes out as its only parameter.
  seasonEventsDefines: () => ({
    id: challenge.id,
    end: period().end.slice(0, 10),
    actions: challenge.actions.map(({ goal, ...action }) => ({ ...action, isActive: true, params: [goal] })),
  }),
  userSeasonEvents: (_, me) => seasonOf(me),

  actionSeasonEvents({ actions }, me) {
    for (const { actionId, goal } of challenge.actions) {
      if (actions.includes(actionId)) takeStep(me, `season_${actionId}`, goal);
    }
    return seasonOf(me);
  },

  openTimeEvent: (_, me) => timeEvent(openRound(), me),
  nextTimeEvent: (_, me) => timeEvent(openRound() + 1, me),

  joinTimeEvent({ eventId, eventSub: round }, me) {
    // Gives -1 for another event, a round that isn't open or an unfinished quest, and 0 for
    // somebody who has already joined.
    if (eventId !== challenge.id || round !== openRound() || !questOf(me).done) return -1;
    const id = `${me.id}_${round}`;
    if (world.giveawayEntries.get(id)) return 0;
    world.giveawayEntries.add({ id, userId: me.id, round });
    // Counts the entries of all rounds, the new one included.
    return world.giveawayEntries.size;
  },

  // Names the prize of each round that the person entered.
  listTimeEventHistory: (_, me) =>
    unlessEmpty(
      world.giveawayEntries
        .where('userId', me.id)
        .map(({ round }) => prizeOf(round))
        .map((prize) => ({ title: `${brandNameOf(prize)} ${prize.name}` })),
    ),
} satisfies Partial<Resolvers>;
