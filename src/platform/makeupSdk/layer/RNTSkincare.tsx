/*
 * Shows a camera and gives two kinds of answer: a running check of light and face position, and,
 * on command, measures of the skin on one larger picture. Commands arrive through the ref, and
 * their results come back as `onFunctionReturns` events instead of return values. `takePicture`
 * has to come first, since the reports, the score and the marked image all read the one picture it
 * keeps. The checks run only while the camera is ready and not paused. Once stopped, the last
 * picture stands in the camera's place.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';
import { Camera, type CameraHandle } from '../../camera';
import { centred, narrowTo } from '../../photos/sizes';
import { analyse, markFindings, overallOf, type Analysis } from './analysis';
import {
  STATUS_FAILED,
  STATUS_ON_READY,
  type CheckResult,
  type FunctionReturn,
  type SkincareCommands,
} from './contract';
import { checkFace } from './face';
import { isOrderedToFail, library } from './library';
import { decodePng, encodePng, type Pixels } from './png';

/** Between two checks, in milliseconds. */
const CHECK_PAUSE = 500;
/** In pixels. */
const [CHECK_WIDTH, PICTURE_WIDTH] = [48, 540];

export interface RNTSkincareProps extends ViewProps {
  ref?: Ref<SkincareCommands>;
  onLoadStatusChange?: (event: { status: number }) => void;
  onCheckResult?: (event: { checkResult: CheckResult }) => void;
  onFunctionReturns?: (event: { functionRet: FunctionReturn }) => void;
}

/** The front camera, which keeps checking the face in it and measures the skin on a picture of what it shows. */
export function RNTSkincare({
  ref,
  onLoadStatusChange,
  onCheckResult,
  onFunctionReturns,
  onLayout,
  children,
  ...view
}: RNTSkincareProps) {
  const camera = useRef<CameraHandle>(null);
  const shape = useRef(3 / 4);
  // The pixels stay beside their analysis because the findings are positions in exactly this
  // picture.
  const taken = useRef<{ pixels: Pixels; analysis: Analysis | undefined }>(undefined);
  const [still, setStill] = useState<string>();
  const [state, setState] = useState<'opening' | 'ready' | 'stopped'>('opening');
  const [isPaused, setPaused] = useState(false);

  // With the camera unmounted this rejects instead of throwing at once, and both of its users turn
  // that into `undefined`.
  async function look(width: number) {
    const edit = { crop: centred(shape.current), size: narrowTo(width), mirror: true, asPng: true };
    const { uri, base64 = '' } = await camera.current!.takePicture(edit);
    return { uri, image: base64, pixels: decodePng(base64) };
  }

  const glance = useEffectEvent(async () => checkFace((await look(CHECK_WIDTH)).pixels));
  const report = useEffectEvent((checkResult: CheckResult) => onCheckResult?.({ checkResult }));
  useEffect(() => {
    if (state !== 'ready' || isPaused) return undefined;
    let isOver = false;
    // The next check is set only after the last one has ended, so slow pictures don't pile up
    // within a run. A failed one is skipped and the loop goes on.
    let timer = setTimeout(async function check() {
      const result = await glance().catch(() => undefined);
      // Cleanup can't stop a picture under way. Without this line its result would be reported
      // after a pause, and a new timer would start that nothing clears.
      if (isOver) return;
      if (result) report(result);
      timer = setTimeout(check, CHECK_PAUSE);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [state, isPaused]);

  const listener = useRef(onFunctionReturns);
  useEffect(() => {
    listener.current = onFunctionReturns;
    return () => void (listener.current = undefined);
  });
  // An answer never comes within its command, so the screen draws between two of them.
  const answer = (make: () => FunctionReturn) =>
    void setTimeout(() => listener.current?.({ functionRet: make() }));

  useImperativeHandle(ref, () => ({
    start: () => setState((now) => (now === 'stopped' ? 'opening' : now)),
    stop: () => setState('stopped'),
    pause: () => setPaused(true),
    resume: () => setPaused(false),
    async takePicture() {
      const shot = await look(PICTURE_WIDTH).catch(() => undefined);
      // A picture with too little skin still counts as a success, but its analysis is `undefined`.
      // A failed picture clears the one before it, so later commands don't answer from an old
      // face.
      taken.current = shot && { pixels: shot.pixels, analysis: analyse(shot.pixels) };
      setStill(shot?.uri);
      answer(() => ({ function: 'takePicture', ret: { success: Boolean(shot), image: shot?.image ?? '' } }));
    },
    getReports: () =>
      answer(() => {
        const analysis = isOrderedToFail('reports') ? undefined : taken.current?.analysis;
        return { function: 'getReports', ret: analysis?.map(({ feature, score }) => ({ feature, score })) };
      }),
    // Without an analysis the mean is 0, which gives a score of 0 and an age of 60.
    getOverallScore: () =>
      answer(() => ({ function: 'getOverallScore', ret: overallOf(taken.current?.analysis ?? []) })),
    getAnalyzedImage: (features) =>
      answer(() => {
        const { pixels, analysis } = taken.current ?? {};
        // Asking for an ordered failure uses up one try, so it stands last: without an analysis
        // the count is left alone.
        const isDrawn = pixels && analysis && !isOrderedToFail('analyzedImage');
        const image = isDrawn ? encodePng(markFindings(pixels, analysis, features)) : '';
        return { function: 'getAnalyzedImage', ret: { success: image !== '', image } };
      }),
  }));

  return (
    <View
      {...view}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        if (width > 0 && height > 0) shape.current = width / height;
        onLayout?.(event);
      }}
    >
      {state === 'stopped' ? (
        still !== undefined && <Image source={{ uri: still }} style={StyleSheet.absoluteFill} />
      ) : (
        <Camera
          hasSmallShots
          ref={camera}
          onReady={() => {
            if (library.configuration) setState('ready');
            onLoadStatusChange?.({ status: library.configuration ? STATUS_ON_READY : STATUS_FAILED });
          }}
          onError={() => onLoadStatusChange?.({ status: STATUS_FAILED })}
          style={StyleSheet.absoluteFill}
        />
      )}
      {children}
    </View>
  );
}
