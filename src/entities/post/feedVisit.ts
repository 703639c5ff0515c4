import { isStaging } from '@/config/environment';
import { serverTime } from '@/store/dates';

/** The red dot "dailyCheckReviewFeed" holds the day on which the feed was last seen; staging builds count hours. */
export const CURRENT_DATE = serverTime().format(isStaging() ? 'YYYY-MM-DD HH' : 'YYYY-MM-DD');
export const INIT_DATE: string = isStaging() ? '2022-11-21 09' : '2022-11-28';
