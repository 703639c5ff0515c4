import { reports, type AdCount } from '../endpoints/reports';
import { address } from '../endpoints/address';
import { source } from '../logging/source';
import { send } from './client';
import { optPost } from './options';

export const logAdCtr = (
  adId: number | string,
  location: string,
  click: number,
  view: number,
  media?: string,
  context?: string,
) => send(reports.logAdCtr, { adId, location, click, view, media, context });

export const multiLogAdCtr = (data: readonly AdCount[]) => send(reports.multiLogAdCtr, { data });

/** Stores an error record. Goes past the logging client: a log that fails must not become the next log. */
export async function appLog(level: number, title: string, message: string): Promise<void> {
  const { url, rest } = address(reports.appLog, { level, title, message });
  await fetch(url, optPost(rest)).catch(() => {});
}

source.storeError = appLog;
