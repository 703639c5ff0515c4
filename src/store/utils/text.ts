import { settings } from '@/config/settings';
import { getFullDotFormattedDate } from '../dates';
import { t } from '../texts';

export const forceEnterNumber = (text: string) => text.replace(/\D/g, '');

/** Contacts and pasted numbers may begin with Korea's code. */
export const withoutCountryCode = (phone: string) => phone.trim().replace(/^\+82/, '0');

/** With hyphens or without. */
export const isSamePhone = (one = '', other = '') =>
  forceEnterNumber(withoutCountryCode(one)) === forceEnterNumber(withoutCountryCode(other));

/** For a mobile number while it is typed. */
export function autoHyphenPhone(text: string) {
  const digits = forceEnterNumber(text);
  if (digits.length < 4) return digits;
  const start = digits.slice(0, 3);
  if (digits.length < 7) return `${start}-${digits.slice(3)}`;
  const middle = digits.length < 11 ? 6 : 7;
  return `${start}-${digits.slice(3, middle)}-${digits.slice(middle)}`;
}

/** Whether more has changed than one key can. */
const isPasted = (text: string, old: string) =>
  !Array.from(text).some((_, at) => old.startsWith(text.slice(0, at)) && old.endsWith(text.slice(at + 1)));

/** Korea's code before a whole mobile number, as in "82-10-1234-5678" and "+82 (0)10-1234-5678". */
const CODE_OF_MOBILE = /^\D*82\D*0?\D*(?=1(\D*\d){8})/;

/** What a field gets, with a pasted mobile number as it is dialled in Korea. */
export const withoutPastedCode = (text: string, old: string) =>
  isPasted(text, old) ? text.replace(CODE_OF_MOBILE, '0') : text;

/** What a field for a mobile number holds after a change. Of a long paste the first digits count; one more that is typed doesn't. */
export function typedPhone(text: string, old: string, longest = 13) {
  const phone = autoHyphenPhone(withoutCountryCode(withoutPastedCode(text, old)));
  return phone.length > longest && text.length === old.length + 1 ? old : phone.slice(0, longest);
}

const PHONE = /^(02|050\d|0\d\d|1\d{3}(?=\d{4}$))(\d{3,4})?(\d{4})$/;

/** A whole number of any kind, as people write it. One from abroad stays as it came. */
export const readablePhone = (text: string) =>
  PHONE.exec(forceEnterNumber(text))?.slice(1).filter(Boolean).join('-') ?? text;

export const removeSpace = (text: string) => text.replace(/\s/g, '');

export const replaceAll = (text: string, from: string, to: string) =>
  from ? text.split(from).join(to) : text;

/** The first so many characters, and three dots if there are more. */
export function shortened(text: string, most: number) {
  // An emoji is one character, though it takes two places.
  const characters = Array.from(text);
  return characters.length > most ? `${characters.slice(0, most).join('')}...` : text;
}

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/** 1234567 as "1,234,567". */
export const toCommaNumber = (value: number | string) => String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** What a screen reader calls a control with a count beside its sign. */
export const labelWithCount = (label: string, count?: number | null) =>
  count ? `${label} ${toCommaNumber(count)}` : label;

export { formatText } from '../texts';

const units = [
  { size: 100_000_000, key: 'hMillion' },
  { size: 10_000, key: 'tenThousand' },
  { size: 1_000, key: 'thousand' },
];

/** Whether a number has a fraction. */
export const floatCheck = (value: number) => value % 1 !== 0;

/** A count as people read it at a glance: "1.2만+". */
export function unitNumber(count: number) {
  if (count < 1000) return `${count}+`;
  for (const { size, key } of units) {
    const rounded = Number((count / size).toFixed(1));
    if (rounded >= 1) return `${rounded.toFixed(floatCheck(rounded) ? 1 : 0)}${t(key)}+`;
  }
  return `${count}+`;
}

/** Where the characters of a word occur in a text, character by character of the word. */
export const intersection = (word: string, text: string) =>
  [...new Set(word.split(''))]
    .filter((character) => character !== ' ')
    .flatMap((character) => text.split('').flatMap((other, at) => (other === character ? [at] : [])));

/** "2026년 3월 5일". */
export const makeDayText = (day = new Date()) =>
  `${day.getFullYear()}년 ${day.getMonth() + 1}월 ${day.getDate()}일`;

/** What a person reads after changing the consent to marketing pushes. */
export function makeToastMsg(code: string) {
  const answer = t(code === '2N' ? 'toast/disagree' : 'toast/agree');
  return [makeDayText(), t('toast/NewPushAgree', { answer }), t('toast/canChange')].join('\n');
}

/** When a stamp room opens, from "YYYY-MM-DD HH". */
export function calendarYMD(text: string) {
  const [, month, day, hour = 0] = text.split(/\D+/).map(Number);
  const time = hour < 12 ? `오전 ${hour}:00` : `오후 ${hour === 12 ? 12 : hour - 12}:00`;
  return `${month}월 ${day}일 ${time}에 스탬프방 오픈 예정`;
}

export const getTodayDate = () => getFullDotFormattedDate(new Date());

/** Option 0 stands for all options of a cosmetic. */
export const isEveryOption = (option: unknown) => option === 0;

const colors = ['#d9a6ff', '#ff8396', '#ffc77d', '#5cff7f', '#78dbff', '#fffb4c'] as const;

export const randomColor = () => colors[Math.floor(Math.random() * colors.length)] ?? colors[0];

export function getRandomFilter() {
  const color = randomColor();
  return { backgroundColor: color, borderColor: color };
}

const domainItem = (domain: string) => ({ label: domain, value: domain });

export const signUpEmailList = () => [domainItem(settings.MAIL_DOMAIN)];

/** The mail domains to pick from; "direct" lets a person type one. */
export const emailList = () => [
  ...settings.PUBLIC_MAIL_DOMAINS.split(',').map(domainItem),
  ...signUpEmailList(),
  { label: t('emailInput/directWrite'), value: 'direct' },
];
