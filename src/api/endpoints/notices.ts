import { own, post } from './endpoint';
import type { ColumnResponse, ColumnRow, Id, Unread } from './shapes';

export interface Question {
  userId: number;
  name: string;
  email: string;
  type: string;
  title: string;
  desc: string;
  id1: Id;
  id2: Id;
  tel: string;
}

/** Fields of single categories stand beside these. */
export type NotificationRecord = ColumnRow & {
  id: Id;
  categ: string;
  /** "A" activity, "S" suggestion, "M" event notice. */
  category: string;
  /** "N" unread, "Y" read. */
  mark: string;
  updDatm: string;
  fromId?: number;
  note?: string;
  cd1?: number;
  reason?: string;
  image?: string;
  bbsImage?: string;
  params?: Record<string, unknown>;
};

/** `C00` title, `C01` subtitle, `C02` HTML, `C03` date, `C04` number. */
export type AnnouncementRow = { C00: string; C01?: string; C02?: string; C03?: string; C04: number };

export const notices = {
  /** `C01` of the first row is -1 when the same request was registered before. */
  submitQuestion: post<Question, ColumnResponse>('/api/v2.5/question', { once: true }),
  submitQuestionHelp: post<Question & { fileUrl: string; mediaUrl: string }, Unread>(
    '/api/v2.5/question/help',
    { once: true },
  ),
  /** `C00` code, `C01` label. */
  getQuestionType: own.post<object, ColumnResponse>('/api/v2.5/question/types'),

  getNotificationPlainList: own.post<
    { userId: number; page: number; size: number; alarmCode: string },
    ColumnResponse<NotificationRecord>
  >('/api/v2.5/notification/list'),
  markNotification: own.post<{ userId: number; id: Id }, Unread>('/api/v2.5/notification/mark', {
    insists: 'each',
  }),

  loadAnnouncelist: own.post<
    { page: number; size: number; targetIndex?: Id },
    ColumnResponse<AnnouncementRow>
  >('/api/v2.5/announce/list'),
};
