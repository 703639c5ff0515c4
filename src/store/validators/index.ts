import { prohibitionWord } from './prohibitionWord';

/** Letters, digits, underscores and whole Hangul syllables. */
export const isValidNickName = (text: string) => /^[A-Za-z0-9_가-힣]{2,}$/.test(text);

/** The first prohibited word that a nickname holds. Nicknames are kept in small letters. */
export function getProhibitionWord(text: string) {
  const kept = text.toLowerCase();
  return prohibitionWord.find((word) => kept.includes(word));
}

/** The last seven digits of the inviter's id. */
export const isInviteCode = (text: string) => /^\d{7}$/.test(text);

export const nicknameValidator = (_text: string) => true;

const words = /^\w+(?:[.-]\w+)*$/;
const lastLabel = /\.\w{2,3}$/;

/** Whether the whole text is an address: groups of word characters with single separators around the "@". */
export function isValidEmail(text: string) {
  const [local = '', domain = '', ...more] = text.split('@');
  return !more.length && words.test(local) && words.test(domain) && lastLabel.test(domain);
}

export const isValidPassword = (text: string) => text.length >= 6;
export const passwordValidator = isValidPassword;
export const passwordDiffCheck = (a: string, b: string) => a === b;

const isMediaUri = (value: unknown, ending: RegExp) =>
  typeof value === 'string' && value.startsWith('https://') && ending.test(value);

export const isValidVideoUri = (value: unknown) => isMediaUri(value, /\.mp4$/);
export const isValidImageUri = (value: unknown) => isMediaUri(value, /\.(jpg|jpeg|png)$/);
