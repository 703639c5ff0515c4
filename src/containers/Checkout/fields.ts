import { t } from '@/store/texts';

/** A field's label and placeholder, from the label's key. */
export const labelled = (key: string) => ({ label: t(key), placeholder: t(`${key}/placeholder`) });
