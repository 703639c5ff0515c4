import { logEvent } from '@/api/logging/analytics';
import { isValidEmail } from '@/store/validators';

/** The sign-in address as the reply address, unless it is a relay's or too short to be real. */
export function checkEmail(email: string | null | undefined) {
  if (email === null || email === undefined) {
    logEvent('includes_error_common');
    return '';
  }
  return /kakao|appleid/.test(email) || email.indexOf('@') > email.length - 5 ? '' : email;
}

/** Places in the list of types, which begins with the sheet's cancel entry. */
export const needsTel = (typeIndex: number) => typeIndex === 2 || typeIndex === 9;
export const isTelEntered = (typeIndex: number, tel: string) => !needsTel(typeIndex) || tel !== '';

/** The text key of the first thing that a form lacks; nothing when it may be sent. */
export function validateSubmitRequest(isWritten: boolean, email: string, hasTel = true) {
  if (!isWritten) return 'warningQuestion';
  if (!email) return 'partner/placeholderEmail';
  if (!isValidEmail(email)) return 'errorEmail';
  return hasTel ? undefined : 'alert/address/contact';
}
