import { lazy, Suspense, useEffect } from 'react';
import { hideToast, showToast, type ToastProps } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';

const FanSuccessModal = lazy(() => import('./FanSuccessModal'));

export const missionToasts = {
  onBoardingMissionPopup: ({ props }: { props: ToastProps['onBoardingMissionPopup'] }) => (
    <Suspense>
      <FanSuccessModal props={props} />
    </Suspense>
  ),
};

/** Has a mission's result celebrated as soon as its screen is in front. */
export function OnBoardingMissionModal({ isFocused }: { isFocused: boolean }) {
  const missionResult = useAppSelector((state) => state.mission.missionResult);
  useEffect(() => {
    if (!missionResult || !isFocused) return;
    showToast({
      type: 'onBoardingMissionPopup',
      props: { missionResult, hideToast },
      position: 'bottom',
      visibilityTime: 5000,
      autoHide: false,
    });
  }, [missionResult, isFocused]);
  return null;
}
