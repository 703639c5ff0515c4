/*
 * Lets a person pick a birth year on a wheel and reports it once the wheel has come to rest.
 */
import { useRef, useState } from 'react';
import { YearWheel } from '@/components/YearWheel';
import { getOffsetYear } from '@/store/dates';
import { t } from '@/store/texts';
import type { StepPlace } from '../parts/motion';
import { PageContainer } from '../parts/PageContainer';
import { useReport } from './useReport';

const OLDEST = 72;
/**
 * Runs from the offset of 72 down to 0, which makes 73 entries.
 */
const years = Array.from({ length: OLDEST + 1 }, (_, index) => getOffsetYear(OLDEST - index));

/** Milliseconds after which the wheel counts as standing. */
const REST = 100;

interface BirthYearProps extends StepPlace {
  /** Nothing while the wheel turns. */
  onSelectYear: (year: number | undefined) => void;
}

/** A wheel of years: the one in the frame is chosen. */
export function BirthYear({ onSelectYear, ...place }: BirthYearProps) {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [year, setYear] = useState<number>();
  useReport(year, place.isFocused, onSelectYear);

  // Each year that passes the frame withdraws the choice and restarts the timer, so only the last
  // one is set. If 1990 and 1991 pass 40 ms apart, the timer for 1990 is cleared and 1991 is set
  // 100 ms after it came.
  function onPass(framed: number) {
    setYear(undefined);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setYear(framed), REST);
  }

  return (
    <PageContainer {...place}>
      <YearWheel
        aria-label={t('rozozaReview/list/birth')}
        years={years}
        initialYear={getOffsetYear()}
        onSelectYear={onPass}
      />
    </PageContainer>
  );
}
