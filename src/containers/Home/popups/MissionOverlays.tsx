import { useEffect, useEffectEvent, useState } from 'react';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { useEventState } from '@/entities/mission/changes';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { OnBoardingMissionModal } from '@/entities/mission/home/missionToasts';
import { onTimeOverOnboardingMission } from '@/entities/mission/matchOnboarding';
import { isEmptyPopup } from '@/shared/popups';
import { isNewUserIn24Hour } from '@/store/session';
import { EventWatcher } from '../missions/EventWatcher';
import { FirstHomeToast } from '../missions/FirstHomeToast';
import { NewUserEventPopup } from '../missions/newUserGuides';

/** Decided only when the focus changes, so the toast waits for the first return to Home. */
function useFirstHomeToast(isFocused: boolean, isStarted: boolean) {
  const [isDue, setDue] = useRedDot(redDotNames.firstHomeToast, true);
  const [isShown, setShown] = useState(false);
  const decide = useEffectEvent((isInFront: boolean) => {
    const shows = isInFront && isStarted && isDue && isEmptyPopup();
    setShown(shows);
    if (shows) setDue(false);
  });
  useEffect(() => decide(isFocused), [isFocused]);
  return isShown;
}

/** Celebrations of missions and quests, and the hints for new members. */
export function MissionOverlays({ isFocused, isStarted }: { isFocused: boolean; isStarted: boolean }) {
  const showsToast = useFirstHomeToast(isFocused, isStarted);
  const hasAttendance = useEventState(() => Boolean(dailyCheckEvent.openedEvent()));
  return (
    <>
      {showsToast && <FirstHomeToast />}
      {!onTimeOverOnboardingMission() && <OnBoardingMissionModal isFocused={isFocused} />}
      <EventWatcher />
      {isNewUserIn24Hour() && hasAttendance && <NewUserEventPopup />}
    </>
  );
}
