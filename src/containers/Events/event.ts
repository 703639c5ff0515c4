import type { EventApplyRecord, EventRecord, EventResult } from '@/api/endpoints/events';
import { getHideVersion, isBannerVisible } from '@/store/constants/banners';
import { t } from '@/store/texts';

const PINK = '#f917f9';
const GREY = '#999999';

type Status = { text: string; color: string; hasWinners?: boolean; logged?: string };

const statuses = new Map<string, Status>([
  ['A', { text: 'eventContinue', color: PINK, logged: 'active' }],
  ['C', { text: 'eventWinner', color: PINK, hasWinners: true, logged: 'contest' }],
  ['E', { text: 'eventExit', color: GREY, logged: 'end' }],
  ['F', { text: 'eventExit', color: GREY, hasWinners: true }],
  ['M', { text: 'event/web', color: PINK, logged: 'webEvent' }],
]);

export const statusOf = (stsCd: string): Status => statuses.get(stsCd) ?? { text: 'eventExit', color: PINK };

/** People apply to an event of the one type, and take part in the other by what they do. */
export const eventTypes = { apply: 'A', auto: 'J' } as const;

export const isListed = ({ param }: EventRecord) =>
  !param || isBannerVisible('all', 'all', getHideVersion(param));

/** The running events with a page of their own, which a winners' page suggests. */
export const suggestionsFor = (idx: number, rows: readonly EventRecord[]) =>
  rows.filter((row) => row.stsCd === 'A' && !row.param && row.idx !== idx);

/** The web viewer shares an event by its index. */
export const getLinkData = ({ idx, param }: EventRecord) =>
  param?.link === 'webViewer' ? { ...param, idx } : param;

type Text = string | null | undefined;

export const convertEventPeriodText = (from: Text, to: Text, between = ' ~ ') =>
  from && to ? [from, to].map((date) => date.replaceAll('-', '.')).join(between) : '';

export function convertEventDate(date: Text) {
  if (!date) return null;
  const [year = '', month = '', day = ''] = date.split('-');
  return t('date/ymd', year, month, day);
}

type Winners = EventResult['prizeMember'];

export const onCheckUserEventWinningStatus = (prizeMember: Winners, nickname: string) =>
  !!prizeMember?.some((prize) => Object.values(prize).flat().includes(nickname));

export const makePrizeMembersWithRewardName = (prize: EventResult['prize'], prizeMember: Winners) =>
  (prizeMember ?? [])
    .flatMap((record) => Object.entries(record).slice(0, 1))
    .map(([key, members]) => ({ name: prize?.[key], members }));

export const eventPrizeName = (rank: EventApplyRecord['rank'], prize: EventResult['prize']) =>
  prize?.[String(rank)] ?? null;

/** Month and day as they are written, zeros and all; "soon" while the day isn't known. */
export function deliveryDay(delevYmd: Text) {
  if (!delevYmd) return t('trend/soon');
  const [, month = '01', day = '01'] = delevYmd.split('-');
  return `${month}월 ${day}일`;
}
