import dayjs from 'dayjs';
import { isStaging } from '@/config/environment';

/** The red dot "dailyCheckReviewFeed" holds the day on which the feed was last seen; staging builds count hours. */
export const CURRENT_DATE = dayjs().format(isStaging() ? 'YYYY-MM-DD HH' : 'YYYY-MM-DD');
export const INIT_DATE: string = isStaging() ? '2022-11-21 09' : '2022-11-28';
