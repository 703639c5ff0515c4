import { t } from '@/store/texts';

export type Check = { isValid: boolean; message?: string };

/** Any inquiry needs a text; blanks count as one. */
export const checkContent = (content: string): Check =>
  content === ''
    ? { isValid: false, message: t('productInquiryWriter/error/emptyContent') }
    : { isValid: true };
