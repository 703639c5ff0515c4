import type { EventApplyStatus } from '../../../src/api/endpoints/events';
import { DAY } from '../../time';
import type { BoardSeed } from '../comments';
import type { Person } from '../people';
import { createRandom } from '../random';
import { drafts } from './drafts';

/** A promotion on the event board. */
export type Promotion = {
  id: number;
  /** A running, C winners announced, E ended, F ended with winners, M a page of the web site. */
  stsCd: string;
  /** A: people apply. J: they take part by what they do. */
  type: 'A' | 'J';
  /** Two lines on its pictures. */
  title: string;
  line: string;
  tone: string;
  icon: string;
  /** The rank category whose best cosmetics it shows. */
  shows: string;
  startsAt: number;
  endsAt: number;
  /** The best one first. */
  prizes: string[];
  /** What its page says, in place of how to take part. */
  paragraphs?: string[];
  /** The words and the link of its button, where that doesn't apply. */
  action?: [words: string, link: Record<string, unknown>];
  /** Its row leads there, past any page. */
  link?: { link: string; [field: string]: unknown };
  /** A guide that only its own screen leads to. */
  isUnlisted?: boolean;
  isHtml?: boolean;
  code?: string;
  hasVideo?: boolean;
  /** What its winners are told. */
  winnerNotice?: string;
  hasNoDeliveryDay?: boolean;
};

export type EventApplication = {
  /** `applicationId(eventId, userId)` */
  id: string;
  eventId: number;
  userId: number;
  status: EventApplyStatus;
  /** Counts the prizes from 1. */
  rank?: number;
  at: number;
};

/** A partner's coupon, under "eventId_userId". The ID that was left for it isn't kept. */
type PartnerCoupon = { id: string; eventId: number; code: string };

/** A fortune that somebody liked, under "userId_messageIdx". */
type FavoriteFortune = { id: string };

/** It was deleted since, and only the applications to it are left. */
const DELETED_EVENT = 300;

export const applicationId = (eventId: number, userId: number) => `${eventId}_${userId}`;

const tones = ['#f6b4ae', '#bcd9ea', '#d9c8ee', '#f7ddb0', '#bfe0cf', '#f5c6dc'];

export function seedEvents({ people }: { people: Person[] }, start: number) {
  const random = createRandom(34);
  const [member, ...rest] = people;
  const others = rest.filter(
    ({ nickname, useYn, registeredAt }) => nickname && useYn === 'Y' && start - registeredAt > 100 * DAY,
  );
  const applications: EventApplication[] = [];

  const events = drafts.map(({ days: [from, to], status, ...draft }, index): Promotion => {
    const event = {
      type: 'A' as const,
      prizes: [],
      tone: tones[index % tones.length]!,
      ...draft,
      startsAt: start + from * DAY,
      endsAt: start + to * DAY,
    };
    const apply = (userId: number, standing: EventApplyStatus, rank?: number) =>
      applications.push({
        id: applicationId(event.id, userId),
        eventId: event.id,
        userId,
        status: standing,
        rank,
        at: event.startsAt + DAY / 2,
      });

    if (member && status) apply(member.id, status, status === 'reg' || status === 'out' ? undefined : 1);
    if (to < 0) {
      for (const [place, { id }] of random.some(others, 7).entries())
        apply(id, 'com', Math.min(event.prizes.length, place < 2 ? 1 : 2));
    } else if (event.prizes.length > 0) {
      for (const { id } of createRandom(event.id).some(others, 7)) apply(id, 'reg');
    }
    return event;
  });

  if (member) {
    const id = applicationId(DELETED_EVENT, member.id);
    const at = start - 90 * DAY;
    applications.push({ id, eventId: DELETED_EVENT, userId: member.id, status: 'out', at });
  }

  return {
    events,
    eventApplications: applications,
    partnerCoupons: [] as PartnerCoupon[],
    favoriteFortunes: [] as FavoriteFortune[],
  };
}

/** Events with prizes can be talked about. */
export const hasBoard = ({ prizes }: Promotion) => prizes.length > 0;

export const eventBoards = (events: Promotion[]) =>
  events.filter(hasBoard).map(({ id, startsAt }): BoardSeed => ({
    category: 162,
    bbsId: id,
    since: startsAt,
    roots: 2 + (id % 4),
    texts: [
      '응모했어요! 꼭 써 보고 싶던 거예요.',
      '이번에는 제발 당첨되게 해 주세요 🙏',
      '친구한테도 알려 줬어요.',
      '경품 구성이 정말 알차네요.',
      '발표 날만 기다릴게요!',
    ],
  }));
