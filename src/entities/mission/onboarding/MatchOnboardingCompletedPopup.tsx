import { useIsFocused } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { memo } from '@/platform/memo';
import { getUserId } from '@/store/session';
import { onTimeOverOnboardingMission } from '../matchOnboarding';
import type { MatchType } from './matchings';
import { useOnboardingProgress } from './useOnboarding';

const CompletedCard = lazy(() => import('./CompletedCard'));

/** A matching is celebrated once, as soon as the server has counted it for the mission. */
export function useCelebration(matchType: MatchType) {
  const isCounted = useOnboardingProgress()[matchType];
  const [celebrated, setCelebrated] = useRedDot<string[]>(redDotNames.matchOnboarding, []);
  const mark = `${getUserId()}_${matchType}`;
  return {
    isDue: isCounted && !celebrated.includes(mark) && !onTimeOverOnboardingMission(),
    end: () => setCelebrated((marks) => [...marks, mark]),
  };
}

/** For a result screen. What else the screen has to tell waits until the celebration is over. */
export const MatchOnboardingCompletedPopup = memo(({ matchType }: { matchType: MatchType }) => {
  const isFocused = useIsFocused();
  const { isDue, end } = useCelebration(matchType);
  return isDue && isFocused ? (
    <Suspense>
      <CompletedCard matchType={matchType} onClose={end} />
    </Suspense>
  ) : null;
});
