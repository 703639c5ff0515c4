import { own } from './endpoint';
import type { ColumnResponse, Paged, Unread } from './shapes';

/** A creator whom a selfie resembles. */
export interface FaceMatchMember {
  MEM_ID: number;
  MEM_NM: string;
  MEM_IMG: string;
  /** The match in per cent. */
  CONF_ID: number;
  /** 1 for the best match. */
  IDX: number;
  MEM_NOTE: string;
  /** 1 when the user likes the creator. */
  ME: number;
  MOV_CNT: number;
  /** JSON text of a list of videos. */
  MOV_URL: string;
}

export interface FaceMatchHistoryRow {
  CHASU: number;
  /** JSON text of a list of members, best match first. */
  MEM_URL: string;
  REG_YMD: string;
}

export const matching = {
  /** Without `chasu` the newest matching. */
  loadMatchResult: own.post<{ userId: number; chasu?: number }, ColumnResponse<FaceMatchMember>>(
    '/api/v2.5/match/result',
  ),
  loadMatchHistory: own.post<Paged, ColumnResponse<FaceMatchHistoryRow>>('/api/v2.5/match/history'),
  deleteMatchHistory: own.post<{ userId: number; chasu: number }, Unread>('/api/v2.5/match/history/delete'),
  checkSelfieEventBanner: own.post<{ userId: number }, ColumnResponse<{ DongFileNm?: string }>>(
    '/api/v2.5/match/banner',
  ),
};
