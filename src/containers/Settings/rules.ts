import { getDaysDiffFromToday } from '@/store/dates';
import { getProhibitionWord, isValidNickName } from '@/store/validators';

/** A change that makes a text too long is refused whole; one that is too long already may still shrink. */
export const limited = (limit: number, present: string, change: (text: string) => void) => (text: string) => {
  if (text.length <= limit || text.length < present.length) change(text);
};

export function nicknameFault(nickname: string) {
  if (!isValidNickName(nickname)) return 'form';
  return getProhibitionWord(nickname) ? 'word' : undefined;
}

export const isValidSnsId = (id: string) => id === '' || /^[a-z0-9._-]{2,30}$/.test(id);

/** On the day of signing up and the three after it. */
export const canEnterInviteCode = (registeredDate: string) => getDaysDiffFromToday(registeredDate) <= 3;

export interface AddressForm {
  newAddress: string;
  detailAddress: string;
  postNo: string;
}

/** What saving would do; nothing while the form is half filled. */
export function addressAction({ newAddress, detailAddress, postNo }: AddressForm) {
  if (!newAddress && !detailAddress) return 'delete';
  return newAddress && detailAddress && postNo ? 'save' : undefined;
}

export const reasons = ['A', 'B', 'C', 'D', 'E', 'F'] as const;
export type Reason = (typeof reasons)[number];
export const OWN_WORDS: Reason = 'F';

export const isActiveButton = (reason: Reason | undefined, note: string) =>
  reason !== undefined && (reason !== OWN_WORDS || note !== '');
