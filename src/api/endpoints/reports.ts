import { own, post } from './endpoint';

/** How often an advertisement was seen and pressed. */
export interface AdCount {
  adId: number | string;
  location: string;
  click: number;
  view: number;
  media?: string;
  context?: string;
}

/** One line of the log file. */
export interface LogRecord {
  /** Milliseconds since 1970. */
  eventDate: string;
  /** "0" while nobody is signed in. */
  userIdx: string;
  eventType: string;
  ipAddress: string;
  deviceId: string;
  os: string;
  appVersion: string;
  eventVersion: 0;
  /** In bytes. */
  systemInfo: { totalMemory: number; freeMemory: number };
  /** The screen that showed. */
  occuredAt?: string;
  formatVersion: 1;
  appInfo: Record<string, never>;
  data: Record<string, unknown>;
}

/** What the app tells about itself. */
export const reports = {
  logAdCtr: post<AdCount>('/api/v1/user/ad_ctr'),
  multiLogAdCtr: post<{ data: readonly AdCount[] }>('/api/v1/user/ad_ctr_multi'),
  appLog: own.post<{ level: number; title: string; message: string }>('/api/v2.5/appLog'),
  /** Up to 20 records of the log file. */
  log: post<{ eventList: readonly LogRecord[] }>('/api/v4/log'),
};
