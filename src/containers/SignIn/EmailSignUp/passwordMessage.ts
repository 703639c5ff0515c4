import { t } from '@/store/texts';
import { isValidPassword, passwordDiffCheck } from '@/store/validators';

/** What to say about two passwords that a person may still be writing. */
export function passwordMessage(password: string, confirmation: string): string {
  if (isValidPassword(password) && isValidPassword(confirmation)) {
    return passwordDiffCheck(password, confirmation) ? '' : t('errorPasswordDiff');
  }
  return password && confirmation ? t('passwordInput/errorPasswordLength') : '';
}
