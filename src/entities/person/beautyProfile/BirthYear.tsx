/*
 * Wraps `YearWheel` with a fixed list of birth years and a default starting year.
 */
import { YearWheel, type YearWheelProps } from '@/components/YearWheel';
import { t } from '@/store/texts';
import { userSelectBirthList } from './model';

/**
 * Worked out once, when the module loads. `USUAL_BIRTH_YEAR` lies within this range, so the wheel
 * can start there.
 */
const years = userSelectBirthList();

/** Where the wheel starts for somebody who has named no year. */
export const USUAL_BIRTH_YEAR = new Date().getFullYear() - 22;

type BirthYearProps = Partial<Pick<YearWheelProps, 'initialYear' | 'onSelectYear' | 'onScrollPicker'>>;

export const BirthYear = ({ initialYear = USUAL_BIRTH_YEAR, ...reports }: BirthYearProps) => (
  <YearWheel aria-label={t('rozozaReview/list/birth')} years={years} initialYear={initialYear} {...reports} />
);
