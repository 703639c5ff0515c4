/*
 * Picks which mission overlays are mounted over Home and tells the ones that need it whether Home
 * is in front. The toast for the daily stamp goes through a hook that decides once per focus
 * change and remembers the answer; the other overlays are chosen anew on each render. `canStamp`
 * feeds both the toast and the new member's popup.
 */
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

/** Asks for the day's stamp. Decided only when the focus changes, so it waits for the first return to Home. */
function useFirstHomeToast(isFocused: boolean, isStarted: boolean, canStamp: boolean) {
  const [isDue, setDue] = useRedDot(redDotNames.firstHomeToast, true);
  const [isShown, setShown] = useState(false);
  // An effect event reads the latest `isStarted`, `isDue` and `canStamp` without being run by
  // them: a change in those alone decides nothing until the focus changes again.
  const decide = useEffectEvent((isInFront: boolean) => {
    const shows = isInFront && isStarted && isDue && canStamp && isEmptyPopup();
    setShown(shows);
    // Showing uses up the red dot, while a refusal leaves it due for the next focus. Losing focus
    // gives false, which takes the toast down.
    if (shows) setDue(false);
  });
  useEffect(() => decide(isFocused), [isFocused]);
  return isShown;
}

/** Celebrations of missions and quests, and the hints for new members. */
export function MissionOverlays({ isFocused, isStarted }: { isFocused: boolean; isStarted: boolean }) {
  const canStamp = useEventState(() => dailyCheckEvent.availableDaily());
  const showsToast = useFirstHomeToast(isFocused, isStarted, canStamp);
  return (
    <>
      {showsToast && <FirstHomeToast />}
      {!onTimeOverOnboardingMission() && <OnBoardingMissionModal isFocused={isFocused} />}
      <EventWatcher isFocused={isFocused} />
      {isNewUserIn24Hour() && canStamp && <NewUserEventPopup />}
    </>
  );
}
