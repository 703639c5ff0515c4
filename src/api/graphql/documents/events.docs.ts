/*
 * Holds the documents for scheduled events, daily checks, coupons, timed events, seasons and
 * quests. Queries read the state of a user, and several mutations answer with the same fields as
 * the matching query, so that a caller can take the new state from the answer without asking
 * again. Selections needed in more than one place are fragments, whose fields are written out in
 * the request.
 */
import { graphql } from '../document';

/**
 * Shared by `SCHEDULED_EVENTS` and `APPLY_DAILY_GOODS`, so the entry has one shape before and
 * after applying. A field added here reaches both.
 */
const dailyGoodsEntry = graphql(`
  fragment DailyGoodsParts on DailyGoodsEntry {
    days
    applied
    eventId
    goods
    done
  }
`);

/**
 * `OPEN_AND_NEXT_TIME_EVENT` spreads this twice, which gives its `current` and `next` the same
 * type. `OPEN_TIME_EVENT` doesn't use it and reads the two identifying fields only.
 */
const timeEvent = graphql(`
  fragment TimeEventParts on TimeEvent {
    event_id
    event_sub
    begin_time
    end_time
    body {
      imgUrl
      brand
      goodsNm
    }
    joined
  }
`);

/**
 * `SEASON_EVENTS` reads the definitions together with the user's state; `USER_SEASON_EVENTS` reads
 * the state alone, and `ACTION_SEASON_EVENTS` answers with it. These three selections of
 * `userSeasonEvents` fields are written separately, so a new field has to be added to each. The
 * same holds for `done` and `progress` of the quests. `USER_ACHIEVEMENTS` asks for `__typename`
 * only: an object type needs some selection, and this is the smallest, so its answer carries no
 * details of an achievement.
 */
export const eventDocuments = {
  SCHEDULED_EVENTS: graphql(
    `
      query ($userId: ID!) {
        listScheduleEvents {
          category
          event
          days
          begin
          end
        }
        dailyCheckEventId
        dailyCheckUsers(userId: $userId) {
          days
          applied
        }
        dailyGoodsEventId
        dailyGoodsUsers(userId: $userId) {
          ...DailyGoodsParts
        }
      }
    `,
    [dailyGoodsEntry],
  ),
  APPLY_DAILY_CHECK: graphql(`
    mutation ($userId: ID!) {
      applyDailyCheck(userId: $userId) {
        days
        applied
      }
    }
  `),
  APPLY_DAILY_GOODS: graphql(
    `
      mutation ($userId: ID!, $eventId: Int!, $goods: [String!]!) {
        applyDailyGoods(userId: $userId, eventId: $eventId, goods: $goods) {
          ...DailyGoodsParts
        }
      }
    `,
    [dailyGoodsEntry],
  ),
  CHECK_EVENT_COUPON: graphql(`
    query ($userId: ID!, $eventMetaId: Int!) {
      checkEventCoupon(userId: $userId, eventMetaId: $eventMetaId) {
        result
        coupon
      }
    }
  `),
  APPLY_EVENT_COUPON: graphql(`
    mutation ($userId: ID!, $eventId: Int!, $partnerUserId: String!) {
      applyEventCoupon(userId: $userId, eventId: $eventId, partnerUserId: $partnerUserId) {
        result
        coupon
      }
    }
  `),
  OPEN_TIME_EVENT: graphql(`
    query ($userId: ID!) {
      openTimeEvent(userId: $userId) {
        event_id
        event_sub
      }
    }
  `),
  OPEN_AND_NEXT_TIME_EVENT: graphql(
    `
      query ($userId: ID!) {
        current: openTimeEvent(userId: $userId) {
          ...TimeEventParts
        }
        next: nextTimeEvent(userId: $userId) {
          ...TimeEventParts
        }
      }
    `,
    [timeEvent],
  ),
  JOIN_TIME_EVENT: graphql(`
    mutation ($userId: ID!, $eventId: Int!, $eventSub: Int!) {
      joinTimeEvent(userId: $userId, eventId: $eventId, eventSub: $eventSub)
    }
  `),
  TIME_EVENT_HISTORY: graphql(`
    query ($userId: ID!) {
      listTimeEventHistory(userId: $userId) {
        title
      }
    }
  `),
  APPLY_USER_SUBSCRIBE: graphql(`
    mutation ($userId: ID!, $eventKey: String!, $nextMonth: Boolean) {
      applyUserSubscribe(userId: $userId, eventKey: $eventKey, nextMonth: $nextMonth)
    }
  `),
  SEASON_EVENTS: graphql(`
    query ($userId: ID!) {
      seasonEventsDefines {
        id
        end
        actions {
          actionId
          action
          isActive
          params
        }
      }
      userSeasonEvents(userId: $userId) {
        eventId
        done
        completed
        pending
      }
    }
  `),
  USER_SEASON_EVENTS: graphql(`
    query ($userId: ID!) {
      userSeasonEvents(userId: $userId) {
        eventId
        done
        completed
        pending
      }
    }
  `),
  ACTION_SEASON_EVENTS: graphql(`
    mutation ($userId: ID!, $actions: [Int!]!) {
      actionSeasonEvents(userId: $userId, actions: $actions) {
        eventId
        done
        completed
        pending
      }
    }
  `),
  QUEST_CURRENT: graphql(`
    query ($userId: ID!) {
      questItemCurrent {
        version
        actions {
          id
          action
          param
        }
      }
      questUserCurrent(userId: $userId) {
        done
        progress
      }
    }
  `),
  APPLY_QUEST_ACTION: graphql(`
    mutation ($userId: ID!, $actions: [Int!]!, $param: Int!) {
      applyQuestAction(userId: $userId, actions: $actions, param: $param) {
        done
        progress
      }
    }
  `),
  USER_ACHIEVEMENTS: graphql(`
    query ($userId: ID!) {
      userAchievements(userId: $userId) {
        __typename
      }
    }
  `),
};
