import { t } from '@/store/texts';
import { signUpEmailList } from '@/store/utils/text';
import { isValidEmail, isValidPassword, passwordDiffCheck } from '@/store/validators';

/** What is wrong with the address of a new account; nothing when it may be sent. */
export function addressMessage(email: string): string {
  if (!isValidEmail(email)) return t('errorEmail');
  const domains = signUpEmailList().map(({ value }) => `@${value}`);
  if (domains.some((domain) => email.toLowerCase().endsWith(domain))) return '';
  return t('emailSignUp/otherDomain', { domain: domains.join(', ') });
}

/** What to say about two passwords that a person may still be writing. */
export function passwordMessage(password: string, confirmation: string): string {
  if (isValidPassword(password) && isValidPassword(confirmation)) {
    return passwordDiffCheck(password, confirmation) ? '' : t('errorPasswordDiff');
  }
  return password && confirmation ? t('passwordInput/errorPasswordLength') : '';
}
