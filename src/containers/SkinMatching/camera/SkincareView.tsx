/*
 * Wraps the native skin camera and turns its separate events into one analysis: a picture, the
 * reports, one image for each pictured feature, and then a single result. A ref collects the
 * parts; while it is empty no analysis runs, and only then are quality checks passed on. A failed
 * picture, empty reports or a failed feature image throw the collection away and start the camera
 * again.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  Skincare,
  STATUS_ON_READY,
  type Quality,
  type SkincareCommands,
  type SkinFeature,
  type SkinReport,
} from '@/platform/makeupSdk';
import { editPhoto, type Size } from '@/platform/photos';
import { isIOS } from '@/store/utils/platform';
import { unit2x, windowH } from '@/theme';
import { keyToFeatureType } from '../model/calculator';
import type { CameraResult } from '../model/submit';
import { shownPart, squareIn } from './crop';

export type Qualities = Record<'light' | 'area' | 'angle', boolean>;
export type SkincareHandle = Record<'analyze' | 'pause' | 'stop', () => void>;

interface SkincareViewProps {
  ref: Ref<SkincareHandle>;
  onSuccessedInitialize: (isReady: boolean, status: number) => void;
  onChangeQuality: (qualities: Qualities) => void;
  onTakePicture: (uri: string) => void;
  onCompleteAnalyze: (result: CameraResult) => void;
  onFailAnalyze: () => void;
}

/**
 * Features whose images are fetched, in this order. The result goes out only when each has its
 * picture.
 */
const pictured: SkinFeature[] = ['acne', 'texture', 'age_spot', 'wrinkle'];
const isGood = (quality: Quality) => quality === 'Good' || quality === 'Normal';

/** Nothing for a picture that failed, or that can't be cut. */
async function crop(success: boolean, image: string) {
  if (!success) return undefined;
  // On Android the box is cut to the visible part first. With a picture 1080 wide and a window 800
  // design points high, that part is 620 * 1080 / 360 = 1860 high, and the square has a side of
  // 933 at x 73.5, y 463.5.
  const square = (own: Size) => squareIn(isIOS() ? own : shownPart(own.width, windowH() / unit2x(1)));
  const photo = await editPhoto(`data:image/png;base64,${image}`, { crop: square, mirror: isIOS() }).catch(
    () => undefined,
  );
  return photo?.uri;
}

/** The skin camera, with the order of commands that one analysis takes. */
export function SkincareView({ ref, ...told }: SkincareViewProps) {
  const camera = useRef<SkincareCommands>(null);
  const capture = useRef<{ scores: SkinReport[]; pictures: Record<string, string> }>(undefined);

  useImperativeHandle(ref, () => ({
    analyze() {
      // The fresh record marks the analysis as begun and silences the quality checks.
      capture.current = { scores: [], pictures: {} };
      camera.current?.pause();
      camera.current?.takePicture();
    },
    pause: () => camera.current?.pause(),
    stop: () => camera.current?.stop(),
  }));

  function restart() {
    camera.current?.start();
    // Emptying the record lets quality checks through again and makes late answers of this attempt
    // fail their test.
    capture.current = undefined;
    camera.current?.resume();
    told.onFailAnalyze();
  }

  const missing = () => pictured.find((feature) => !capture.current?.pictures[feature]);

  // Asks for one image at a time; each answer is stored and leads back here. With acne and texture
  // in place, age_spot is next.
  function goOn() {
    if (!capture.current) return;
    const { scores, pictures } = capture.current;
    const next = missing();
    if (next) camera.current?.getAnalyzedImage([next]);
    else
      told.onCompleteAnalyze({
        pictures: keyToFeatureType(pictures) as CameraResult['pictures'],
        score: keyToFeatureType(Object.fromEntries(scores.map(({ feature, score }) => [feature, score]))),
      });
  }

  async function onPicture(success: boolean, image: string) {
    if (!success) return restart();
    camera.current?.stop();
    camera.current?.getReports();
    const uri = await crop(success, image);
    // The reports were requested before the crop, so a restart may have emptied the record during
    // the wait; the picture is then not announced.
    return uri && capture.current && told.onTakePicture(uri);
  }

  function onReports(reports: SkinReport[] | undefined) {
    if (!reports?.length || !capture.current) return restart();
    capture.current.scores = reports;
    camera.current?.getOverallScore();
    return goOn();
  }

  async function onAnalyzedImage(success: boolean, image: string) {
    // The answer doesn't say which feature it shows. As only one is requested at a time, it
    // belongs to the first one missing, which is read before the wait for the crop.
    const [feature, uri] = [missing(), await crop(success, image)];
    if (!feature || !uri || !capture.current) return restart();
    capture.current.pictures[feature] = uri;
    return goOn();
  }

  return (
    <Skincare
      ref={camera}
      style={StyleSheet.absoluteFill}
      onLoadStatusChange={(status) => told.onSuccessedInitialize(status === STATUS_ON_READY, status)}
      onCheckResult={({ lightingQuality, faceAreaQuality, faceFrontalQuality }) => {
        if (!capture.current)
          told.onChangeQuality({
            light: isGood(lightingQuality),
            area: isGood(faceAreaQuality),
            angle: isGood(faceFrontalQuality),
          });
      }}
      onTakePictureDone={(success, image) => void onPicture(success, image)}
      onGetReports={onReports}
      onGetAnalyzedImage={(success, image) => void onAnalyzedImage(success, image)}
    />
  );
}
