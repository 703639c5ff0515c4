/*
 * Shows the all-missions popup on behalf of a toast: mounting logs the mission day, each new set
 * of properties clears the stored result, and closing hides the popup here before telling the
 * toast.
 */
import { useEffect, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import type { ToastProps } from '@/shared/toasts';
import { saveMissionResult } from '@/store/actions';
import { useOnMount } from '@/store/hooks/timing';
import { dispatchStore } from '@/store/rootStore';
import { getMissionDay } from '../context';
import { MissionSuccessAll } from './successPopups';

export default function FanSuccessModal({ props }: { props: ToastProps['onBoardingMissionPopup'] }) {
  // The host keeps its last toast: one with new properties opens again.
  const [closed, setClosed] = useState<typeof props>();
  useOnMount(() => logEvent('onboarding_daily_complete', { mission_day: getMissionDay() }));
  // Depends on the whole object, so a later toast's result is cleared too, without a fresh mount.
  useEffect(() => {
    if (props.missionResult) dispatchStore(saveMissionResult(undefined));
  }, [props]);

  function close() {
    setClosed(props);
    props.hideToast?.();
  }
  return <MissionSuccessAll isVisible={closed !== props} onClose={close} />;
}
