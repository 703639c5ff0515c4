import { t } from '@/store/texts';

/** The decade of the Korean age, in which everyone is one year older: "20대". */
export const getUserAgeGroup = (birthYear: number, thisYear = new Date().getFullYear()) =>
  `${Math.floor((thisYear - birthYear + 1) / 10) * 10}${t('generation')}`;
