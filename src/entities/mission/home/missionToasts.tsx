import { lazy, Suspense, useEffect, useState } from 'react';
import { usePopupTurn } from '@/shared/popups';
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

/** Has a mission's result celebrated as soon as its screen is in front and no other popup is. */
export function OnBoardingMissionModal({ isFocused }: { isFocused: boolean }) {
  const missionResult = useAppSelector((state) => state.mission.missionResult);
  // The result is cleared as the celebration appears, which keeps its turn until it is closed.
  const [isShown, setShown] = useState(false);
  if (isShown && !isFocused) setShown(false);
  const isItsTurn = usePopupTurn('MISSION_RESULT', isFocused && (Boolean(missionResult) || isShown));

  useEffect(() => {
    if (!missionResult || !isItsTurn) return;
    setShown(true);
    const close = () => {
      hideToast();
      setShown(false);
    };
    showToast({
      type: 'onBoardingMissionPopup',
      props: { missionResult, hideToast: close },
      position: 'bottom',
      visibilityTime: 5000,
      autoHide: false,
    });
  }, [missionResult, isItsTurn]);
  return null;
}
