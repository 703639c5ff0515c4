import { t } from '@/store/texts';

/** The server's own words for a refusal. Those of a lost connection or an unreadable answer are for developers. */
export const problemOf = (error: unknown) =>
  (error instanceof Error && error.name === 'Error' && error.message) || t('error/share');
