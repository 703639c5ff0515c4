/*
 * Tries out three camera views, one at a time: a plain selfie, a skin analysis and a lipstick
 * try-on. Content asks for the camera permission once a view is chosen and mounts the view when
 * both the permission and the makeup SDK are ready. The views drive their cameras through refs and
 * show what comes back next to the picture.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { MakeupSdkReleaser } from '@/entities/makeupSdk/MakeupSdkReleaser';
import { useMakeupSdkInitialization } from '@/entities/makeupSdk/useMakeupSdkInitialization';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { Camera, type CameraHandle } from '@/platform/camera';
import {
  effectLipstick,
  MakeupCam,
  Skincare,
  SkuHandler,
  VtoSettingBuilder,
  type MakeupCamHandle,
  type SkincareCommands,
} from '@/platform/makeupSdk';
import { centred } from '@/platform/photos';
import { c, font, unit2x } from '@/theme';

export const title = '카메라';

const note = [font.baseR24, c.gray_400];

/**
 * Draws nothing until there is a picture, so the camera stands alone at first.
 */
const Shot = ({ label, uri }: { label: string; uri?: string }) =>
  uri ? <Image role="img" aria-label={label} source={{ uri }} style={styles.view} /> : null;

/**
 * The photo is cropped and mirrored on capture. If no picture comes back, `uri` becomes undefined
 * and the previous photo disappears.
 */
function Selfie() {
  const camera = useRef<CameraHandle>(null);
  const [uri, setUri] = useState<string>();
  const shoot = async () =>
    setUri((await camera.current?.takePicture({ crop: centred(), mirror: true }))?.uri);
  return (
    <Shelf name="Camera">
      <View style={styles.pair}>
        <Camera ref={camera} style={styles.view} />
        <Shot label="찍은 사진" uri={uri} />
      </View>
      <PressRow text="찍기" onPress={shoot} />
    </Shelf>
  );
}

/**
 * One press runs a chain of callbacks: takePicture, then getReports once the picture is done, then
 * getAnalyzedImage once the reports arrive. Each step starts the next, so dropping a callback ends
 * the analysis there.
 */
function Skin() {
  const camera = useRef<SkincareCommands>(null);
  const [qualities, setQualities] = useState('');
  const [scores, setScores] = useState('');
  const [uri, setUri] = useState<string>();
  return (
    <Shelf name="Skincare">
      <View style={styles.pair}>
        <Skincare
          ref={camera}
          style={styles.view}
          onCheckResult={(result) => setQualities(Object.values(result).join(' '))}
          onTakePictureDone={() => camera.current?.getReports()}
          onGetReports={(reports) => {
            // Missing reports are shown as a message that there is no face.
            setScores(
              reports?.map(({ feature, score }) => `${feature} ${score}`).join(', ') ?? '얼굴이 없어요',
            );
            // Asked for whether or not reports came. A result without success clears the picture,
            // so an old one doesn't stay beside new scores.
            camera.current?.getAnalyzedImage(['acne', 'age_spot', 'wrinkle']);
          }}
          onGetAnalyzedImage={(success, image) =>
            setUri(success ? `data:image/png;base64,${image}` : undefined)
          }
        />
        <Shot label="분석한 사진" uri={uri} />
      </View>
      <PressRow text="분석하기" onPress={() => camera.current?.takePicture()} />
      <Text style={note}>{qualities}</Text>
      <Text style={note}>{scores}</Text>
    </Shelf>
  );
}

function Lips() {
  const camera = useRef<MakeupCamHandle>(null);
  // A ref, because nothing on screen depends on it. It starts at 0 again when the view is mounted
  // anew.
  const turn = useRef(0);
  async function tryNext() {
    // The sync has to finish before the list is read, or the list could miss what the update
    // brings.
    if (await SkuHandler.checkNeedUpdate()) await SkuHandler.syncServer();
    const [product] = await SkuHandler.getList(effectLipstick);
    const skus = (await product?.getSkus()) ?? [];
    // Steps five shades on and wraps round: with 12 shades the presses give 5, 10, then 3.
    turn.current = (turn.current + 5) % skus.length;
    camera.current?.apply(new VtoSettingBuilder().setSku(skus[turn.current]?.guid ?? '').build());
  }
  return (
    <Shelf name="MakeupCam">
      <View style={styles.pair}>
        <MakeupCam ref={camera} style={styles.view} />
      </View>
      <PressRow text="다음 색 바르기" onPress={tryNext} />
    </Shelf>
  );
}

// A phone has one front camera, so one view at a time shows it.
const views = { 셀카: Selfie, 피부: Skin, 입술: Lips };

export function Content() {
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  const isReady = useMakeupSdkInitialization() === 'success' && permissionStatus === 'granted';
  const [chosen, setChosen] = useState<keyof typeof views>();
  const Chosen = chosen && views[chosen];
  // Nothing is asked for when the section opens, since `chosen` is still undefined; the first
  // press brings up the request.
  useEffect(() => {
    if (chosen) requestPermissions();
  }, [chosen, requestPermissions]);
  return (
    <Page>
      <MakeupSdkReleaser />
      {(Object.keys(views) as (keyof typeof views)[]).map((name) => (
        <PressRow key={name} text={`${name} 카메라`} onPress={() => setChosen(name)} />
      ))}
      {isReady && Chosen && <Chosen />}
    </Page>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: unit2x(10), marginBottom: unit2x(8) },
  view: { width: unit2x(160), height: unit2x(213) },
});
