/*
 * Leads to the skin test through an entrance and a timed progress page. The camera permission is
 * requested on mount and, together with the device check, decides whether the progress may run.
 * When that wait is over, the test takes this screen's place in the stack.
 */
import { useEffect, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { useRedDot } from '@/components/RedDot';
import type { ScreenProps } from '@/components/screens';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { deviceInfo } from '@/platform/deviceInfo';
import { alertMissingPermission } from '@/shared/missingPermission';
import { useOnMount } from '@/store/hooks/timing';
import stack, { getCurrentRouteName } from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { isIOS } from '@/store/utils/platform';
import { ErrorPopup } from '../parts';
import { SkinMatchingEntrance } from './SkinMatchingEntrance';
import { SkinMatchingProgress } from './SkinMatchingProgress';

const tooOld = new Set(['iPhone8,1', 'iPhone8,2', 'iPhone8,4']);
/**
 * Number.parseInt keeps the major version: '12.5' gives 12 and is refused, '13.1' gives 13 and
 * passes unless the model is in the set. Outside iOS nothing is refused.
 */
const isUnsupported = () =>
  isIOS() && (Number.parseInt(deviceInfo.osVersion(), 10) <= 12 || tooOld.has(deviceInfo.model()));

function useCheckSettings() {
  const screen = useScreen();
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  useOnMount(requestPermissions);
  useEffect(() => {
    if (permissionStatus === 'denied') alertMissingPermission('permission/skinMatching', screen);
  }, [screen, permissionStatus]);
  return { isError: isUnsupported(), isPermissionGranted: permissionStatus === 'granted' };
}

export default function SkinMatchingIntroduction({ route }: ScreenProps<'SkinMatchingIntroduction'>) {
  const { skipInformation = false, type } = route.params ?? {};
  const screen = useScreen();
  // The route decides only the first value; after that, the start button does.
  const [isAtEntrance, setAtEntrance] = useState(!skipInformation);
  const [, setGuideDue] = useRedDot('newUserSkinMatchingGuide', true);
  const { isError, isPermissionGranted } = useCheckSettings();
  // Also false while the permission is undecided. A press on start then leaves the entrance up,
  // and a progress page that is already showing waits.
  const mayStart = !isError && isPermissionGranted;
  const leave = () => screen.goBack();

  // On mount the previous route is still the one that led here, which is what the log should name.
  useOnMount(() => {
    logEvent('skinmatch_show_main', { place: getCurrentRouteName().prevRouteName, type });
    setGuideDue(false);
  });

  return (
    <>
      {isAtEntrance ? (
        <SkinMatchingEntrance
          onPressHistory={() => stack.push('SkinMatchingHistory', { from: 'skinmatchmain' })}
          onPressStart={() => setAtEntrance(!mayStart)}
        />
      ) : (
        <SkinMatchingProgress
          start={mayStart}
          showMoreDetail={skipInformation}
          onClose={leave}
          onFinishAnimation={() => screen.replace('SkinMatching')}
        />
      )}
      {isError && <ErrorPopup desc="skinMatching/notSupportedVersion" onClose={leave} />}
    </>
  );
}
