import { get, post } from './endpoint';
import type { ColumnResponse, Id, RecordResponse } from './shapes';

export interface EventRecord {
  idx: number;
  stsCd: string;
  title?: string;
  img?: string;
  /** "YYYY-MM-DD" */
  fromYmd?: string;
  toYmd?: string;
  /** Where a row of a list leads. */
  param?: Record<string, unknown>;
}

export interface EventResult extends Omit<EventRecord, 'param'> {
  /** JSON text. */
  param?: string;
  mimg?: string;
  eventType?: string;
  content?: string;
  templateContent?: Record<string, unknown>[];
  bbsId?: number;
  manCnt?: number;
  prize?: Record<string, string>;
  prizeMember?: Record<string, string[]>[];
  eventNotice?: string[];
}

export interface EventListQuery {
  seq: number;
  count: number;
  step: string[];
  status: string;
  order: string;
}

export interface InitiativeQuery {
  type: string;
  seq: number;
  option: string;
  count: number;
}

/** An advertisement or a notice that the server runs for some time. */
export interface Initiative {
  idx: number;
  seq: number;
  type: string;
  /** Milliseconds since 1970; the end is not part of it. */
  startDate: number;
  endDate: number;
  status: string;
  path?: string;
  /** How long it shows, in milliseconds. */
  duration?: number;
}

export interface InitiativePage {
  target?: Initiative[];
  lastSeq: number;
  continuation: boolean;
}

export const events = {
  loadEventNotifyList: post<EventListQuery, { data?: { response?: EventRecord[] } }>('/api/v4/event/list'),
  getInitiativeInformation: get<InitiativeQuery, { data?: InitiativePage }>('/api/v4/client/initiative'),

  loadEventNotifyListLegacy: post<{ page: number; size: number }, ColumnResponse<EventRecord>>(
    '/api/v2.5/event/list',
  ),
  loadEventResult: post<{ eventId: Id }, RecordResponse<EventResult>>('/api/v2.5/event/result'),
  /** `ret` above 0: the application was taken. */
  eventApply: post<{ userId: number; eventId: Id; option: number }, { ret?: number }>(
    '/api/v2.5/event/apply',
  ),
  /** `tab`: "all", "st1" registered, "st2" won. */
  loadUserEventList: post<
    { userId: number; page: number; size: number; tab: string },
    ColumnResponse<Record<string, unknown> & { T1_EVENT?: EventRecord }>
  >('/api/v2.5/event/applications'),
};
