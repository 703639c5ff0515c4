import { t } from '@/store/texts';
import { getProhibitionWord, isValidNickName } from '@/store/validators';

/** What is wrong with a nickname; nothing when it may be sent. */
export function getNicknameErrorMessage(text: string): string {
  if (getProhibitionWord(text)) return t('nick/prohibitionWord');
  return isValidNickName(text) ? '' : t('nick/error');
}

export const INVITE_CODE_LENGTH = 7;

/** A code is a choice: none is fine too. */
export const getRecommendCodeErrorMessage = (text: string): string =>
  text === '' || /^\d{7}$/.test(text) ? '' : t('error/invalidInviteCode');

/** The decade of the Korean age, or nothing without a year. */
export const getAgeGroup = (birthYear: number, thisYear = new Date().getFullYear()) =>
  Math.floor((thisYear - birthYear + 1) / 10) * 10;
