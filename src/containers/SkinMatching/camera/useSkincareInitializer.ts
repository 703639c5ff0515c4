/*
 * Asks for the camera on mount and lets the makeup library initialize only after the permission is
 * granted, so the two waits follow one another. A denial or a final initialization error ends in
 * an alert, and the hook goes on returning false.
 */
import { useEffect } from 'react';
import { reportSdkError } from '@/entities/makeupSdk/sdkJob';
import { useMakeupSdkInitialization } from '@/entities/makeupSdk/useMakeupSdkInitialization';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { alertMissingPermission } from '@/shared/missingPermission';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

/** True once the camera may be used and its library is ready. Where it never will be, an alert leads out. */
export function useSkincareInitializer() {
  const screen = useScreen();
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  useOnMount(requestPermissions);
  const initializationState = useMakeupSdkInitialization({
    retry: 3,
    enabled: permissionStatus === 'granted',
    onFinalFailed: reportSdkError,
  });

  useEffect(() => {
    // A denial is looked at first, so one run of the effect raises at most one of the two alerts.
    if (permissionStatus === 'denied') alertMissingPermission('permission/skinMatching', screen);
    else if (initializationState === 'error')
      screen.whenBack(() =>
        oneButtonAlert(
          t('skinMatching/failInitialize/title'),
          t('skinMatching/failInitialize/desc'),
          t('ok'),
          () => screen.goBack(),
        ),
      );
  }, [screen, permissionStatus, initializationState]);

  return initializationState === 'success';
}
