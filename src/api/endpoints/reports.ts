import { post } from './endpoint';

/** How often an advertisement was seen and pressed. */
export interface AdCount {
  adId: number | string;
  location: string;
  click: number;
  view: number;
  media?: string;
  context?: string;
}

/** What the app tells about itself. */
export const reports = {
  logAdCtr: post<AdCount>('/api/v1/user/ad_ctr'),
  multiLogAdCtr: post<{ data: readonly AdCount[] }>('/api/v1/user/ad_ctr_multi'),
  appLog: post<{ level: number; title: string; message: string }>('/api/v2.5/appLog'),
  /** Up to 20 records of the log file. */
  log: post<{ eventList: readonly unknown[] }>('/api/v4/log'),
};
