import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { reportSdkError } from '@/entities/makeupSdk/sdkJob';
import { useMakeupSdkInitialization } from '@/entities/makeupSdk/useMakeupSdkInitialization';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { alertMissingPermission } from '@/shared/missingPermission';
import { useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

/** True once the camera may be used and its library is ready. Where it never will be, an alert leads out. */
export function useSkincareInitializer() {
  const navigation = useNavigation();
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  useOnMount(requestPermissions);
  const initializationState = useMakeupSdkInitialization({
    retry: 3,
    enabled: permissionStatus === 'granted',
    onFinalFailed: reportSdkError,
  });

  useEffect(() => {
    if (permissionStatus === 'denied') alertMissingPermission('permission/skinMatching', navigation);
    else if (initializationState === 'error' && navigation.isFocused())
      oneButtonAlert(
        t('skinMatching/failInitialize/title'),
        t('skinMatching/failInitialize/desc'),
        t('ok'),
        () => navigation.goBack(),
      );
  }, [navigation, permissionStatus, initializationState]);

  return initializationState === 'success';
}
