import { DAY, MINUTE } from '../../time';
import type { Person } from '../people';

/** How often a person did an action: of their mission, of the season, or of the quest of a day. */
type Step = { id: string; userId: number; count: number };

/** One stamp. Days are "YYYYMMDD" in Korea. */
type Attendance = { id: string; userId: number; day: string };

/** By the person's id: the three options that they asked for. */
type Pouch = { id: number; day: string; goods: string[] };

type GiveawayEntry = { id: string; userId: number; round: number };

/** What a person gets only once under a key: a prize, or an alarm. */
type KeyedEntry = { id: string; userId: number; key: string };

export const dayOf = (time: number) =>
  new Date(time + 9 * 60 * MINUTE).toISOString().slice(0, 10).replaceAll('-', '');

/** What a member of the first two days is asked to try, and the shopping money that each earns. */
export const onboarding = {
  id: '1000',
  ver: '5',
  lasts: 2 * DAY,
  actions: [
    { id: 1001, action: 'face_match', prize: 100, title: '페이스매칭' },
    { id: 1002, action: 'skin_match', prize: 500, title: '스킨매칭' },
    { id: 1003, action: 'goods_match', prize: 1000, title: '화장품매칭' },
    { id: 1004, action: 'personal_color_match', prize: 400, title: '퍼스널컬러' },
  ],
};

/** It begins anew each day. */
export const quest = {
  version: 12,
  prize: 100,
  actions: [
    { id: 1, action: 'search', param: 0, goal: 1 },
    { id: 2, action: 'like_goods', param: 0, goal: 2 },
    { id: 3, action: 'feeds_like', param: 0, goal: 1 },
  ],
};

export const challenge = {
  id: 30,
  actions: [
    { actionId: 1, action: 'goods_review', goal: 1 },
    { actionId: 2, action: 'feeds_comment', goal: 3 },
  ],
  /** Each prize is open for so long, then the next one follows. */
  round: 10 * MINUTE,
  /** The categories that the prizes come from, in turn. */
  prizes: [4030, 2020, 4020, 2010],
};

export const attendance = {
  id: 31,
  days: 8,
  /** Shopping money, by the number of stamps. */
  prizes: { 1: 100, 3: 300, 8: 1000 } as Partial<Record<number, number>>,
};

export const pouch = { id: 32, categories: [2010, 2020, 2030] };

/** The long-time member has two stamps, the prize of the first one, and took part in an earlier draw. */
export function seedMissions({ people: [member] }: { people: Person[] }, start: number) {
  const userId = member?.id ?? 0;
  const stamps = [2, 1].map((ago) => dayOf(start - ago * DAY));
  const firstPrize = `daily:${attendance.id}:1`;
  return {
    missionSteps: [] as Step[],
    attendances: stamps.map((day): Attendance => ({ id: `${userId}_${day}`, userId, day })),
    pouches: [] as Pouch[],
    giveawayEntries: [{ id: `${userId}_0`, userId, round: 0 }] as GiveawayEntry[],
    eventPrizes: [{ id: `${userId}_${firstPrize}`, userId, key: firstPrize }] as KeyedEntry[],
    eventAlarms: [] as KeyedEntry[],
  };
}
