import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeupSdkCriticalError } from '@/api/logging/errors';
import { LOG_ERROR_KEY, reportSdkError } from '@/entities/makeupSdk/sdkJob';
import { useMakeupSdkInitialization } from '@/entities/makeupSdk/useMakeupSdkInitialization';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { STATUS_ON_READY } from '@/platform/makeupSdk';
import { alertMissingPermission } from '@/shared/missingPermission';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { color, layout } from '@/theme';
import type { CameraResult } from '../model/submit';
import { CloseButton, ErrorPopup } from '../parts';
import { CaptureQualityPanel, CountDown, FaceGuide, Initializing } from './overlays';
import { Progress } from './Progress';
import { SkincareView, type SkincareHandle } from './SkincareView';
import { useCapture } from './useCapture';

/** True once the camera may be used and its library is ready. Where it never will be, an alert leads out. */
function useSkincareInitializer() {
  const navigation = useNavigation();
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  useOnMount(requestPermissions);
  const state = useMakeupSdkInitialization({
    retry: 3,
    enabled: permissionStatus === 'granted',
    onFinalFailed: reportSdkError,
  });

  useEffect(() => {
    if (permissionStatus === 'denied') alertMissingPermission('permission/skinMatching', navigation);
    else if (state === 'error' && navigation.isFocused())
      oneButtonAlert(
        t('skinMatching/failInitialize/title'),
        t('skinMatching/failInitialize/desc'),
        t('ok'),
        () => navigation.goBack(),
      );
  }, [navigation, permissionStatus, state]);

  return state === 'success';
}

interface FaceAnalyzeProps {
  /** No picture is taken meanwhile. */
  isHeld: boolean;
  onComplete: (result: CameraResult) => void;
  onClickClose: () => void;
}

export function FaceAnalyze({ isHeld, onComplete, onClickClose }: FaceAnalyzeProps) {
  const navigation = useNavigation();
  const isInitialized = useSkincareInitializer();
  const view = useRef<SkincareHandle>(null);
  const [hasCamera, setHasCamera] = useState(false);
  const [isReady, setReady] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const { state, picture, ...capture } = useCapture(isHeld, () => view.current?.analyze());
  useAfter(500, () => setHasCamera(true));
  useAfter(1000, () => setReady(true), isInitialized);

  function onLoadStatusChange(status: number) {
    setReady(true);
    if (status === STATUS_ON_READY) return;
    setFailed(true);
    makeupSdkCriticalError(LOG_ERROR_KEY, `skinMatching camera status: ${status}`);
  }

  return (
    <View style={layout.flex}>
      <View style={styles.camera}>
        {isInitialized && hasCamera && (
          <SkincareView
            ref={view}
            onLoadStatusChange={onLoadStatusChange}
            onChangeQuality={capture.check}
            onTakePicture={capture.setPicture}
            onCompleteAnalyze={onComplete}
            onFailAnalyze={capture.fail}
          />
        )}
        {isInitialized && <FaceGuide isTextVisible={state === 'idle'} isVisibleWarning={capture.isWarning} />}
        <CountDown count={capture.count} />
        <Initializing isShown={!isReady} />
        <CloseButton onPress={() => state !== 'analyze' && onClickClose()} />
      </View>
      <CaptureQualityPanel {...capture.qualities} />
      {state === 'analyze' && picture && <Progress pictureUri={picture} />}
      {hasFailed && <ErrorPopup onClose={() => navigation.goBack()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { ...layout.center, flex: 1, overflow: 'hidden', backgroundColor: color.black },
});
