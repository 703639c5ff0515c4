/*
 * Runs the camera part of the skin test, from starting the SDK to handing over the result. The
 * capture hook keeps the state and the countdown, while the camera view carries out the analysis
 * and reports quality, picture and failure back to the hook. A finished result goes straight to
 * the caller. Which overlay or popup shows follows from that state and a few local flags.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeupSdkCriticalError } from '@/api/logging/errors';
import { LOG_ERROR_KEY } from '@/entities/makeupSdk/sdkJob';
import { useAfter } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { color, layout } from '@/theme';
import type { CameraResult } from '../model/submit';
import { CloseButton, ErrorPopup, StopPopup } from '../parts';
import { CaptureQualityPanel, CountDown, FaceGuide, Initializing } from './overlays';
import { Progress } from './Progress';
import { SkincareView, type SkincareHandle } from './SkincareView';
import { useCapture } from './useCapture';
import { useSkincareInitializer } from './useSkincareInitializer';

export interface FaceAnalyzeHandle {
  /** Stops the camera, and leaves the test a second later. A picture that is analysed comes first: it may go on. */
  closePage: () => void;
}

interface FaceAnalyzeProps {
  ref: Ref<FaceAnalyzeHandle>;
  /** No picture is taken meanwhile. */
  isHeld: boolean;
  onComplete: (result: CameraResult) => void;
}

export function FaceAnalyze({ ref, isHeld, onComplete }: FaceAnalyzeProps) {
  const screen = useScreen();
  const isInitialized = useSkincareInitializer();
  const view = useRef<SkincareHandle>(null);
  const [hasCamera, setHasCamera] = useState(false);
  const [isReady, setReady] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [asksToStop, setAsksToStop] = useState(false);
  const [isClosing, setClosing] = useState(false);
  // The caller, the stop question and closing each hold the capture. The camera is looked up when
  // the call is made, because the view mounts later than this hook runs.
  const { state, picture, ...capture } = useCapture(isHeld || asksToStop || isClosing, () =>
    view.current?.analyze(),
  );
  useAfter(500, () => setHasCamera(true));
  // Lifts the cover a second after initialisation even if the camera hasn't reported yet; its
  // report can lift it sooner.
  useAfter(1000, () => setReady(true), isInitialized);
  // The second starts only when no analysis is running, so closing during one waits for the state
  // to change.
  useAfter(1000, () => screen.goBack(), isClosing && state !== 'analyze');

  function closePage() {
    setAsksToStop(false);
    setFailed(false);
    setClosing(true);
    // During an analysis the camera view gives its own commands in order, so none are added here.
    if (state === 'analyze') return;
    view.current?.pause();
    view.current?.stop();
  }
  // Without a dependency list the handle is renewed on each render, so the caller's closePage sees
  // the current state.
  useImperativeHandle(ref, () => ({ closePage }));

  function onSuccessedInitialize(isCameraReady: boolean, status: number) {
    // Set on failure too, or the cover would go on spinning beneath the error popup.
    setReady(true);
    if (isCameraReady) return;
    setFailed(true);
    makeupSdkCriticalError(LOG_ERROR_KEY, `skinMatching camera status: ${status}`);
  }

  // While the caller holds the page, the stop question is only hidden: its flag stays set, and it
  // comes back afterwards.
  return (
    <View style={layout.flex}>
      <View style={styles.camera}>
        {isInitialized && hasCamera && (
          <SkincareView
            ref={view}
            onSuccessedInitialize={onSuccessedInitialize}
            onChangeQuality={capture.check}
            onTakePicture={capture.setPicture}
            onCompleteAnalyze={onComplete}
            onFailAnalyze={capture.fail}
          />
        )}
        {isInitialized && <FaceGuide isTextVisible={state === 'idle'} isVisibleWarning={capture.isWarning} />}
        <CountDown count={capture.count} />
        <Initializing isShown={!isReady} />
        <CloseButton onPress={() => state !== 'analyze' && !isClosing && setAsksToStop(true)} />
      </View>
      <CaptureQualityPanel {...capture.qualities} />
      {state === 'analyze' && picture && <Progress pictureUri={picture} />}
      {hasFailed && <ErrorPopup onClose={closePage} />}
      {asksToStop && !isHeld && <StopPopup onContinue={() => setAsksToStop(false)} onStop={closePage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { ...layout.center, flex: 1, overflow: 'hidden', backgroundColor: color.black },
});
