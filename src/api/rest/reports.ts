/*
 * Hands clicks and views of advertisements to `send`, for a single advertisement or as a list of
 * counts in one request.
 */
import { reports, type AdCount } from '../endpoints/reports';
import { send } from './client';

export const logAdCtr = (
  adId: number | string,
  location: string,
  click: number,
  view: number,
  media?: string,
  context?: string,
) => send(reports.logAdCtr, { adId, location, click, view, media, context });

export const multiLogAdCtr = (data: readonly AdCount[]) => send(reports.multiLogAdCtr, { data });

export { appLog } from './appLog';
