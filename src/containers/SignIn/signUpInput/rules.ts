import { t } from '@/store/texts';
import { isInviteCode } from '@/store/validators';

/** A code is a choice: none is fine too. */
export const getRecommendCodeErrorMessage = (text: string): string =>
  text === '' || isInviteCode(text) ? '' : t('error/invalidInviteCode');
