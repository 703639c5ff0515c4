import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { DateInput } from './index';

dayjs.extend(relativeTime);

/** "3분 전". What was just written may lie a moment ahead of this phone's clock; it is never "in a few seconds". */
export const timeAgo = (time: DateInput) => dayjs(Math.min(dayjs(time).valueOf(), Date.now())).fromNow();
