/*
 * Serves events: their lists, the page of one event, applying, a person's own applications and the
 * daily fortune cookie. The plain Hono handlers are chained where the router is made, and the
 * typed endpoints are attached to it below through `answer` and `answerMember`. Both lists, the
 * result and the own applications call `endEvents()` before they read, so that the statuses in
 * their rows fit the present clock. Applying leaves that out and checks the end time itself
 * through `isRunning`.
 */
import { Hono } from 'hono';
import {
  events,
  type EventApplyRecord,
  type EventRecord,
  type EventResult,
} from '../../src/api/endpoints/events';
import { onOtherSite, siteAddress } from '../addresses';
import { answer, answerMember } from '../answer';
import { caller } from '../caller';
import { pageOf } from '../paging';
import { DAY } from '../time';
import { now, stamp, world } from '../world';
import { newestFirst, nicknameOf } from '../world/derive';
import { applicationId, hasBoard, type EventApplication, type Promotion } from '../world/events';
import { endEvents } from '../world/events/draw';
import { COOKIE, fortunes } from '../world/events/fortunes';
import { htmlOf, notices, templateOf, titleOf } from '../world/events/pages';

/** A question of this type brings an ID card. */
const ID_CARD = 'R';

/**
 * Keeps the first ten characters of the stamp, which are its date.
 */
const dayOf = (time: number) => stamp(time).slice(0, 10);

/**
 * Events are closed before the filter runs; otherwise a list could still show one as open whose
 * time is over.
 */
function listed() {
  endEvents();
  return world.events.filter(({ isUnlisted }) => !isUnlisted);
}
/**
 * The status alone is not enough, because it changes only when `endEvents()` runs. The moment
 * `endsAt` itself no longer counts as running.
 */
const isRunning = ({ stsCd, endsAt }: Promotion) => 'AM'.includes(stsCd) && now() < endsAt;
/**
 * Winning is defined by exclusion, so 'win', 'snd' and 'com' all count. A new status that is no
 * win has to be added here, or it shows up among the winners.
 */
const hasWon = ({ status }: EventApplication) => !['reg', 'out', 'cnc'].includes(status);
/**
 * Keys are ranks counted from 1: `['cream', 'toner']` becomes `{ 1: 'cream', 2: 'toner' }`.
 */
const prizesOf = ({ prizes }: Promotion) =>
  Object.fromEntries(prizes.map((name, index) => [index + 1, name]));

/** A web event may lie on a site of its own. */
const promotionSite = (id: number) => onOtherSite(siteAddress(`events/${id}`));

const listRow = (event: Promotion): EventRecord => ({
  idx: event.id,
  stsCd: event.stsCd,
  title: titleOf(event),
  // Some names are kept as addresses have them.
  img: event.id % 2 === 0 ? `${event.id}.png?v=2` : `${event.id}_banner_%EC%97%AC%EB%A6%84.png`,
  fromYmd: dayOf(event.startsAt),
  toYmd: dayOf(event.endsAt),
  param: event.link ?? null,
});

/**
 * The list row is spread first because `param` is replaced after it: here it is a JSON string with
 * the site's link for status 'M', and null otherwise. Winners and notice stay null until somebody
 * has won, while `manCnt` is then 0.
 */
function wholeEvent(event: Promotion): EventResult {
  const winners = world.eventApplications.where('eventId', event.id).filter(hasWon);
  const hasWinners = winners.length > 0;
  // Several winners may share a rank. A rank nobody holds gives an empty list, so `prizeMember`
  // still has one entry for each prize.
  const nicknames = (rank: number) =>
    winners.filter((winner) => winner.rank === rank).map(({ userId }) => nicknameOf(userId));
  return {
    ...listRow(event),
    param: event.stsCd === 'M' ? JSON.stringify({ link: promotionSite(event.id) }) : null,
    // What no board lists is not to be shared either.
    mimg: event.isUnlisted ? null : `${event.id}.png`,
    eventType: event.type,
    ...(event.isHtml ? { content: htmlOf(event) } : { templateContent: templateOf(event) }),
    bbsId: hasBoard(event) ? event.id : null,
    manCnt: winners.length,
    prize: prizesOf(event),
    prizeMember: hasWinners ? event.prizes.map((_, index) => ({ [index + 1]: nicknames(index + 1) })) : null,
    eventNotice: hasWinners ? [...notices, '궁금한 점은 event@example.com 으로 보내 주세요.'] : null,
  };
}

/**
 * One card is enough for all prizes, since the question is not tied to an event.
 */
const hasHandedInIdCard = (userId: number) =>
  world.questions.where('userId', userId).some(({ type }) => type === ID_CARD);

/**
 * An application can outlive its event: the row then has status 'E' and no `T1_EVENT`. Delivery is
 * dated 15 days after the end, so an event ending on 1 March names 16 March.
 */
function applicationRow({ eventId, userId, status, rank }: EventApplication): EventApplyRecord {
  const event = world.events.get(eventId);
  return {
    idx: eventId,
    stsCd: event?.stsCd ?? 'E',
    status,
    rank,
    T1_EVENT: event && {
      title: titleOf(event),
      stsCd: event.stsCd,
      eventType: event.type,
      prize: prizesOf(event),
      delevYmd: event.hasNoDeliveryDay ? null : dayOf(event.endsAt + 15 * DAY),
    },
    winnerNotice: event?.winnerNotice,
    cardRequired: status === 'win' && !hasHandedInIdCard(userId) ? 'Y' : 'N',
    invoiceNo: status === 'snd' ? siteAddress('trend/parcel') : '',
  };
}

/**
 * A tab without an entry here filters nothing, which is how the full list is asked for.
 */
const tabs: Record<string, ((application: EventApplication) => boolean) | undefined> = {
  st1: ({ status }) => status === 'reg',
  st2: hasWon,
};

const signedOut = { message: '로그인이 필요해요.' };

export const eventRoutes = new Hono()
  .get('/web/events/:id', (c) => {
    const event = world.events.get(Number(c.req.param('id')));
    return event ? c.html(htmlOf(event, true)) : c.text('찾을 수 없는 이벤트예요.', 404);
  })
  .get('/api/v4/fortune-cookie', (c) => {
    const me = caller(c);
    if (!me) return c.json(signedOut, 401);
    // A missing `eventIdx` becomes NaN, which equals no number, and so ends here too.
    if (Number(c.req.query('eventIdx')) !== COOKIE) return c.json({ message: '끝난 이벤트예요.' }, 404);
    // The same one all day, however often somebody asks.
    const messageIdx = (me.id + Date.parse(dayOf(now())) / DAY) % fortunes.length;
    // The index adds the person's id to the count of whole days since 1970. With 30 fortunes,
    // person 7 on day 20000 gets 20007 % 30 = 27, and 28 the day after.
    return c.json({
      data: { messageIdx, message: fortunes[messageIdx], createDate: new Date(now()).toISOString() },
    });
  })
  .post('/api/v4/fortune-cookie/favorite', async (c) => {
    const me = caller(c);
    if (!me) return c.json(signedOut, 401);
    const { messageIdx, favorite } = await c.req.json<{ messageIdx: number; favorite: number }>();
    // Person and fortune together form the key, so taking a favourite back finds the very entry
    // that was added.
    const id = `${me.id}_${messageIdx}`;
    if (favorite) world.favoriteFortunes.add({ id });
    else world.favoriteFortunes.remove(id);
    return c.json({ data: { favorite } });
  });

answer(eventRoutes, events.loadEventNotifyListLegacy, ({ page, size }) => ({
  result: true,
  response: pageOf(listed(), page, size).map(listRow),
}));

// Filtering comes before paging, so a page is not thinned out by events that have ended.
answer(eventRoutes, events.loadEventNotifyList, ({ seq, count }) => ({
  data: { response: pageOf(listed().filter(isRunning), seq, count).map(listRow) },
}));

// The lookup goes past `listed()`, so an unlisted event can be opened by its id. An unknown id
// leaves `response` undefined while `result` stays true.
answer(eventRoutes, events.loadEventResult, ({ eventId }) => {
  endEvents();
  const event = world.events.get(Number(eventId));
  return { result: true, response: event && wholeEvent(event) };
});

// `ret` is 1 for a new application, 0 if this person applied before, and -1 if the event is
// unknown, not of type 'A' or no longer running.
answerMember(eventRoutes, events.eventApply, ({ eventId }, me) => {
  const event = world.events.get(Number(eventId));
  if (event?.type !== 'A' || !isRunning(event)) return { ret: -1 };
  // The id is derived from event and person, which is what makes a second application detectable.
  const id = applicationId(event.id, me.id);
  if (world.eventApplications.get(id)) return { ret: 0 };
  world.eventApplications.add({ id, eventId: event.id, userId: me.id, status: 'reg', at: now() });
  return { ret: 1 };
});

// The order is filter, sort, page, row: paging before the filter would leave gaps in a tab.
answerMember(eventRoutes, events.loadUserEventList, ({ page, size, tab }, me) => {
  endEvents();
  const own = world.eventApplications.where('userId', me.id).filter(tabs[tab] ?? (() => true));
  return { result: true, response: pageOf(newestFirst(own), page, size).map(applicationRow) };
});
