import { get, own, post } from './endpoint';
import type { ColumnResponse, Gaps, Id, RecordResponse } from './shapes';

type EventFields = Gaps<{
  title: string;
  /** "YYYY-MM-DD" */
  fromYmd: string;
  toYmd: string;
}> & { idx: number; stsCd: string };

export type EventRecord = EventFields &
  Gaps<{
    img: string;
    /** Where a row of a list leads. */
    param: { link?: string; hideAndroidVersion?: string; hideIosVersion?: string; [field: string]: unknown };
  }>;

/** One block of an event page that is built from data. Types other than these four draw nothing. */
export interface EventTemplateItem {
  id: Id;
  type: 'image' | 'text' | 'video' | 'spacer' | (string & {});
  /** What a press on an image opens. */
  link?: { link?: string; type?: string; [field: string]: unknown } | null;
  contents: {
    /** Stands under the list, and always as an image. */
    isFloating?: boolean;
    /** An image's address, or a video's id. */
    uri?: string;
    copyText?: string;
    /** A press applies, with the option `chasu` and these texts for the result. */
    isPopup?: boolean;
    chasu?: number;
    title?: string;
    desc?: string;
    completedTitle?: string;
    completedDesc?: string;
    log?: boolean;
    logData?: Partial<Record<'goodsOptionId' | 'goodsId' | 'goodsName' | 'optionName', string>>;
    /** Paragraphs. */
    text?: string[];
    fontSize?: number;
    fontWeight?: boolean;
    hideTextDecoration?: boolean;
    autoPlay?: boolean;
    height?: number;
  };
}

/** Applied, won, not selected, cancelled, complete, date fixed, sent, received. */
export type EventApplyStatus = 'reg' | 'win' | 'out' | 'cnc' | 'com' | 'fix' | 'snd' | 'rec';

/** An application, under the index of its event. */
export type EventApplyRecord = { idx: number; stsCd: string; status: EventApplyStatus } & Gaps<{
  T1_EVENT: Gaps<
    Pick<EventResult, 'title' | 'stsCd' | 'eventType' | 'prize'> & {
      /** "YYYY-MM-DD" */
      delevYmd: string;
    }
  >;
  /** A key of the event's prizes. */
  rank: Id;
  winnerNotice: string;
  /** "Y": the winner has to submit an identity card. */
  cardRequired: string;
  /** The address of the parcel's tracking page. */
  invoiceNo: string;
}>;

export type EventResult = EventFields &
  Gaps<{
    /** JSON text. */
    param: string;
    mimg: string;
    eventType: string;
    content: string;
    templateContent: EventTemplateItem[];
    bbsId: number;
    manCnt: number;
    prize: Record<string, string>;
    prizeMember: Record<string, string[]>[];
    eventNotice: string[];
  }>;

export interface EventListQuery {
  seq: number;
  count: number;
  step: string[];
  status: string;
  order: string;
}

interface InitiativeQuery {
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

interface InitiativePage {
  target?: Initiative[];
  lastSeq: number;
  continuation: boolean;
}

export const events = {
  loadEventNotifyList: post<EventListQuery, { data?: { response?: EventRecord[] } }>('/api/v4/event/list'),
  getInitiativeInformation: get<InitiativeQuery, { data?: InitiativePage }>('/api/v4/client/initiative'),

  loadEventNotifyListLegacy: own.post<{ page: number; size: number }, ColumnResponse<EventRecord>>(
    '/api/v2.5/event/list',
  ),
  loadEventResult: own.post<{ eventId: Id }, RecordResponse<EventResult>>('/api/v2.5/event/result'),
  /** `ret` above 0: the application was taken. */
  eventApply: own.post<{ userId: number; eventId: Id; option: number }, { ret?: number }>(
    '/api/v2.5/event/apply',
    { once: true },
  ),
  /** `tab`: "all", "st1" registered, "st2" won. */
  loadUserEventList: own.post<
    { userId: number; page: number; size: number; tab: string },
    ColumnResponse<EventApplyRecord>
  >('/api/v2.5/event/applications'),
};
