import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { modifyServerTimeString } from './index';

dayjs.extend(relativeTime);

/** "3분 전", of a server's time. What was just written may lie a moment ahead; it is never "in a few seconds". */
export const timeAgo = (time: string) =>
  dayjs(Math.min(dayjs(modifyServerTimeString(time)).valueOf(), Date.now())).fromNow();
