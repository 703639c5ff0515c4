/*
 * Sends the requests for scheduled and timed events, coupons, seasons, quests and achievements.
 * Reads go through `queryWrapper`, changes through `mutateOnce` or `mutateWrapper`, and the answer
 * is then either narrowed to one root field or handed over whole. A caller that gets the whole
 * answer has to test it with `succeeded` before reading its fields, as `listScheduledEvent` does
 * here.
 */
import type { ResultOf } from 'gql.tada';
import { done, rowsOf, succeeded, unwrap } from './answer';
import { mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export const getMetaEvents = () => rowsOf(queryWrapper(documents.GET_META_EVENTS), 'getMetaEvents');

/**
 * The document requires `userId`, which isn't passed here, so `queryWrapper` has to supply it; the
 * optional `term` stays unset.
 */
export const getCoupons = () => rowsOf(queryWrapper(documents.GET_COUPONS), 'getCoupons');

/**
 * Undefined means that the request failed; an empty list means that it succeeded without entries.
 */
export async function listScheduledEvent() {
  const events = await queryWrapper(documents.SCHEDULED_EVENTS);
  if (!succeeded(events)) return undefined;
  // The spread has to come first: the three filled lists then replace any null ones, and the other
  // fields stay as they came.
  return {
    ...events,
    listScheduleEvents: events.listScheduleEvents ?? [],
    dailyCheckUsers: events.dailyCheckUsers ?? [],
    dailyGoodsUsers: events.dailyGoodsUsers ?? [],
  };
}

export const applyDailyCheckEvent = () => mutateOnce(documents.APPLY_DAILY_CHECK);

export const applyDailyGoodsEvent = (eventId: number, goods: string[]) =>
  mutateOnce(documents.APPLY_DAILY_GOODS, { eventId, goods });

/** `result` 0: issued; -1: all given out; -2: failed. */
export const applyEventCoupon = (eventId: number, partnerUserId: string) =>
  unwrap(mutateOnce(documents.APPLY_EVENT_COUPON, { eventId, partnerUserId }), 'applyEventCoupon');

export const checkEventCoupon = (eventMetaId: number) =>
  unwrap(queryWrapper(documents.CHECK_EVENT_COUPON, { eventMetaId }), 'checkEventCoupon');

/**
 * Taken from `current`, but `next` goes through the same function, so both selections in the
 * document must keep matching shapes.
 */
type TimeEvent = ResultOf<typeof documents.OPEN_AND_NEXT_TIME_EVENT>['current'];

/** Whoever has joined finds something in `joined`, be it a list, a text or a record. */
const fillTimeEvent = (event: TimeEvent) =>
  event && { ...event, end_time: event.end_time ?? '', joined: Object.keys(event.joined ?? '').length > 0 };

/**
 * Skips `fillTimeEvent`, so `joined` isn't reduced to a boolean here.
 */
export const getOpenTimeEvent = () => unwrap(queryWrapper(documents.OPEN_TIME_EVENT), 'openTimeEvent');

export async function getOpenAndNextTimeEvent() {
  const events = await queryWrapper(documents.OPEN_AND_NEXT_TIME_EVENT);
  // An event that is null stays null. In a present one `joined` becomes a boolean by counting
  // keys: the list [7] has one key and gives true, an empty list gives false.
  return succeeded(events)
    ? { current: fillTimeEvent(events.current), next: fillTimeEvent(events.next) }
    : undefined;
}

/** -1: not valid; 0: already joined; above 0: joined. */
export const joinTimeEvent = (eventId: number, eventSub: number) =>
  unwrap(mutateOnce(documents.JOIN_TIME_EVENT, { eventId, eventSub }), 'joinTimeEvent');

export const listTimeEventHistory = () => queryWrapper(documents.TIME_EVENT_HISTORY);

export const applyUserSubscribe = (eventKey: string, nextMonth?: boolean) =>
  done(mutateOnce(documents.APPLY_USER_SUBSCRIBE, { eventKey, nextMonth }));

export const getSeasonEvents = (_flag = true) => queryWrapper(documents.SEASON_EVENTS);

export const getUserSeasonEvents = () => queryWrapper(documents.USER_SEASON_EVENTS);

export const actionSeasonEvents = (actions: number[]) =>
  mutateWrapper(documents.ACTION_SEASON_EVENTS, { actions });

export const getQuestCurrent = () => queryWrapper(documents.QUEST_CURRENT);

/**
 * Narrowed to its one field, whereas `actionSeasonEvents` hands over the whole answer.
 */
export const applyQuestAction = (actions: number[], param: number) =>
  unwrap(mutateWrapper(documents.APPLY_QUEST_ACTION, { actions, param }), 'applyQuestAction');

export const userAchievements = () => unwrap(queryWrapper(documents.USER_ACHIEVEMENTS), 'userAchievements');
