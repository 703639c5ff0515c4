import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

const formats = {
  date: 'YYYYMMDD',
  shortDate: 'YYMMDD',
  shortDateHour: 'YYMMDDHH',
  fullDate: 'YYYY-MM-DD',
  dateTime: 'YYYY-MM-DD HH:mm:ss',
  dotDate: 'YY.MM.DD',
  fullDotDate: 'YYYY.MM.DD',
  underBar: 'YYYY_MM',
  term: 'YYYYMM',
  log: 'YYYYMMDD_HHmmss',
};

/** A moment in any form that the servers and the screens hand around. */
export type DateInput = ConfigType;

/** How slow the device's clock is, in milliseconds. */
let delay = 0;

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** The servers write what the clocks of Korea show, which are nine hours ahead all year. */
const KOREA = 9 * HOUR;
/** What isn't in their form is read as it stands, such as a time that names its zone. */
const momentOf = (time: string) => Date.parse(`${time}+09:00`.replace(' ', 'T')) || dayjs(time).valueOf();

export function setServerTime(time: string | null | undefined) {
  const moment = momentOf(time ?? '');
  if (!Number.isNaN(moment)) delay = moment - Date.now();
}

/** The moment as everybody else knows it, in milliseconds since 1970, for those who refuse a wrong clock. */
export const trueNow = () => Date.now() + delay;

const clocksOfKorea = (moment: number) => dayjs(new Date(moment + KOREA).toISOString().slice(0, -1));

/** What the clocks of Korea show now. Wherever the phone is, this compares with the times and days of servers. */
export const serverTime = () => clocksOfKorea(trueNow());

// Counted in moments: on the phone's own clock an hour of that time may be missing, or come twice.
export const millisecondsBetween = (from: string, to: string) => momentOf(to) - momentOf(from);
export const millisecondsUntil = (time: string) => momentOf(time) - trueNow();
export const serverTimeSec = () => Math.floor(trueNow() / 1000);
export const serverDateString = () => serverTime().format(formats.date);
export const expiredServerDate = (time: DateInput) => serverTime().isAfter(time);
export const isAfterServerHour = (time: string, hours: number) => millisecondsUntil(time) < -hours * HOUR;
export function setEventEndTime(time: string, hours = 24) {
  const end = momentOf(time) + hours * HOUR;
  return Number.isNaN(end) ? '' : clocksOfKorea(end).format(formats.dateTime);
}

/** A server time as the device clock would tell it, so that "3 minutes ago" comes out right. */
export const modifyServerTimeString = (time: string) =>
  dayjs(momentOf(time) - delay).format(formats.dateTime);

export const ymdDate = () => serverTime().format(formats.date);
/** Both sides have eight digits, so they compare as text. */
export const expired = (date: string | null | undefined) => !date || date < ymdDate();
export const between = (from: string, to: string) => from <= ymdDate() && ymdDate() <= to;
export const setExpire = (days: number) => serverTime().add(days, 'day').format(formats.date);
export const addDayYmd = (date: DateInput, days: number) => dayjs(date).add(days, 'day').format(formats.date);
export const addDayToFullDate = (days: number) => serverTime().add(days, 'day').format(formats.fullDate);

export const shortDateFrom = (date: DateInput) => dayjs(date).format(formats.shortDate);
export const addShortDate = (days: number) => shortDateFrom(serverTime().add(days, 'day'));
export const shortDate = () => addShortDate(0);
export const contentDate = shortDate;
export const nextShortDate = () => addShortDate(1);
export const shortDateHour = () => serverTime().format(formats.shortDateHour);
export const termDate = () => serverTime().format(formats.term);
export const ymDateWithUnderBar = () => serverTime().format(formats.underBar);
export const loggingDate = () => serverTime().format(formats.fullDate);
export const getFullLogDate = () => serverTime().format(formats.log);
export const getDotFormattedDate = (date: DateInput) => dayjs(date).format(formats.dotDate);
export const getFullDotFormattedDate = (date: DateInput) => dayjs(date).format(formats.fullDotDate);

export const isBeforeFullDate = (days: number, date: string) =>
  !serverTime().isAfter(dayjs(date, formats.fullDate).subtract(days, 'day'));
export const diffDays = (date: DateInput) => dayjs(date).diff(serverTime(), 'day');
export const getDaysDiffFromToday = (date: DateInput) => serverTime().diff(date, 'day');
export const remainDays = (value: string, format: string) =>
  dayjs(value, format).diff(serverTime().startOf('day'), 'day');

/** The most recent such weekday, today included; 0 is Sunday. */
export function getDateOfLastTargetDay(weekday: number, format = formats.fullDate) {
  const today = serverTime();
  return today.subtract((today.day() - weekday + 7) % 7, 'day').format(format);
}

export const getOffsetYear = (years = 22) => serverTime().year() - years;
export const nowMinutes = () => serverTime().minute();
export const timeSec = () => Math.round(Date.now() / 1000);
export const timeMilliSec = () => Date.now();

const isDate = (value: unknown): value is Date | Dayjs => value instanceof Date || dayjs.isDayjs(value);

export const isSameDay = (a: unknown, b: unknown) => isDate(a) && isDate(b) && dayjs(a).isSame(b, 'day');
const dayInKorea = (moment: number) => Math.floor((moment + KOREA) / DAY);
/** For moments, such as that in which something was put away for today. */
export const isToday = (date: unknown) =>
  isDate(date) && dayInKorea(date.valueOf()) === dayInKorea(Date.now());
/** Whether a lies on a later day than b. */
export const compareDay = (a: unknown, b: unknown) => isDate(a) && isDate(b) && dayjs(a).isAfter(b, 'day');

export function isBetween({ now, begin, end }: { now: unknown; begin: unknown; end: unknown }) {
  if (!isDate(now) || !isDate(begin) || !isDate(end)) return false;
  return begin.valueOf() <= now.valueOf() && now.valueOf() <= end.valueOf();
}

/** The servers send "0000-00-00" for a date that never was set. */
export const isInvalidDate = (text: string | null | undefined) => !text || text.startsWith('0000-00-00');

export const twoDigits = (value: number) => String(value).padStart(2, '0');

function clock(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds)) || 0;
  return { hours: Math.floor(whole / 3600), minutes: Math.floor(whole / 60) % 60, seconds: whole % 60 };
}

export function convertSecToMinute(duration: number) {
  const { minutes, seconds } = clock(duration);
  return `${minutes}:${twoDigits(seconds)}`;
}

export function playDuration(duration: number) {
  const { hours, minutes, seconds } = clock(duration);
  return duration >= 3600 ? [hours, minutes, seconds].map(twoDigits).join(':') : convertSecToMinute(duration);
}
