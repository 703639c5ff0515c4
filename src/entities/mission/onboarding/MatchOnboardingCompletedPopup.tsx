import { useIsFocused } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { memo } from '@/platform/memo';
import { getUserId } from '@/store/session';
import { onTimeOverOnboardingMission } from '../matchOnboarding';
import type { MatchType } from './matchings';
import { useOnboardingProgress } from './useOnboarding';

const CompletedCard = lazy(() => import('./CompletedCard'));

/** For a result screen: celebrates its matching once, as soon as the server has counted it for the mission. */
export const MatchOnboardingCompletedPopup = memo(({ matchType }: { matchType: MatchType }) => {
  const isCounted = useOnboardingProgress()[matchType];
  const isFocused = useIsFocused();
  const [celebrated, setCelebrated] = useRedDot<string[]>(redDotNames.matchOnboarding, []);
  const mark = `${getUserId()}_${matchType}`;
  if (!isCounted || !isFocused || celebrated.includes(mark) || onTimeOverOnboardingMission()) return null;

  return (
    <Suspense>
      <CompletedCard matchType={matchType} onClose={() => setCelebrated((marks) => [...marks, mark])} />
    </Suspense>
  );
});
