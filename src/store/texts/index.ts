import 'dayjs/locale/ko';
import dayjs from 'dayjs';
import { createInstance } from 'i18next';
import { registerDevice } from '@/platform/device';
import { commonTexts } from './common';

type TextTable = Readonly<Record<string, string>>;

dayjs.locale('ko');

/** The app speaks Korean whatever the phone is set to; the English table holds the same texts. */
const tables = { global: { ...commonTexts }, tutorial: {} };

const i18n = createInstance();
void i18n.init({
  lng: 'ko',
  fallbackLng: 'ko',
  ns: ['global', 'tutorial'],
  defaultNS: 'global',
  resources: { ko: tables, en: tables },
  keySeparator: false,
  nsSeparator: false,
  initAsync: false,
  interpolation: { escapeValue: false },
});

export default i18n;

type Value = string | number;

/** Fills "{0}", "{1}" … of a text that a server sent. The app's own texts are filled by `t`. */
export const formatText = (pattern: string, ...values: readonly Value[]) =>
  pattern.replace(/\{(\d+)\}/g, (gap, place: string) => String(values[Number(place)] ?? gap));

/**
 * The text of a key, filled with values by their place ("{0}") or with one record of them by name ("{{name}}").
 * A key without a text comes back as it is.
 */
export function t(key: string, ...values: Value[] | [named: Record<string, unknown> | undefined]): string {
  const [first] = values;
  if (typeof first === 'object') return i18n.t(key, first);
  return first === undefined ? i18n.t(key) : formatText(i18n.t(key), ...(values as Value[]));
}

registerDevice({ text: (key, values) => t(key, { ...values }) });

/** Adds the texts of the screen families; the app does so once, before it draws anything. */
export function addTexts(...families: TextTable[]) {
  Object.assign(tables.global, ...families);
}

export const languageCode = () => i18n.language.slice(0, 2);

export const limitNicknameLength = () => (languageCode() === 'ko' ? 10 : 20);

/** Nothing to wait for: the texts are there as soon as this module is. */
export async function initLocale() {}

/** There is one language, so the choice changes nothing. */
export async function changeLocale(_language: string) {}
