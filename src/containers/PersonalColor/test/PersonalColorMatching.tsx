/*
 * Shows the make-up camera with the test on top of it and ties the two together. The matcher
 * reports the chip under judgement, which is kept in state and applied to the camera by an effect
 * once the camera is ready. It also reports finished steps, which raise the loading layer, and the
 * last picks, which go to the submission hook. The camera's status decides whether the test may
 * appear, whether the screen closes or whether a retry is offered.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { NavigationTitleCenter } from '@/components/Header';
import { CommonCustomPopUp } from '@/components/Popup';
import { isSimulator } from '@/config/environment';
import { outOfReach } from '@/platform/focus';
import {
  MakeupCam,
  STATUS_FAILED,
  STATUS_ON_READY,
  VtoSettingBuilder,
  type MakeupCamHandle,
} from '@/platform/makeupSdk';
import { showShortToast } from '@/shared/toasts';
import { useLeaveGuard, useOwnQuestion } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { PersonalColorChip } from './chips';
import { getLoadingProps, Loading } from './Loading';
import { Matcher, type StepsDone } from './Matcher';
import { PANEL_HEIGHT } from './panel';
import { StartAnimationPlayer } from './players';
import { Tooltip } from './Tooltip';
import { useSubmission } from './useSubmission';

/**
 * A palette is optional on a chip, so without one the setting is built from the product and SKU
 * alone.
 */
function settingOf({ product, sku, palette }: PersonalColorChip) {
  const setting = new VtoSettingBuilder().setProduct(product.guid).setSku(sku.guid);
  return (palette ? setting.setPalette(palette.guid) : setting).build();
}

/** The make-up camera, with the test over it and the colour under judgement on the lips. */
export function PersonalColorMatching({ colorChips }: { colorChips: readonly PersonalColorChip[] }) {
  const navigation = useNavigation();
  const screen = useScreen();
  const camera = useRef<MakeupCamHandle>(null);
  const [cameraStatus, setCameraStatus] = useState<number>();
  // Serves as the camera's `key`: raising it unmounts the failed camera and mounts a new one.
  const [cameraNo, setCameraNo] = useState(0);
  // Never goes back to false. This keeps the matcher, and with it the answers given so far,
  // mounted while a failed camera is replaced.
  const [hasBegun, setBegun] = useState(false);
  const isReady = cameraStatus === STATUS_ON_READY;
  const [chip, setChip] = useState<PersonalColorChip>();
  const [loadingStep, setLoadingStep] = useState<StepsDone>();
  const save = useSubmission();

  // Depends on readiness as well as on the chip. A chip chosen before the camera was ready is
  // applied as soon as it is, and a camera mounted by a retry gets the current chip again.
  useEffect(() => {
    if (chip && isReady) camera.current?.apply(settingOf(chip));
  }, [chip, isReady]);

  // Sorts failures by whether the camera has ever been ready. A first failure closes the screen
  // with a toast, while a later one returns early and leaves the retry popup to show, because that
  // popup needs `hasBegun` too.
  function followCamera(status: number) {
    setCameraStatus(status);
    if (status === STATUS_ON_READY) setBegun(true);
    // One that was on before can be tried again: its test has answers to lose.
    if (status !== STATUS_FAILED || hasBegun) return;
    screen.whenBack(() => {
      showShortToast(t('error/makeupCameraCreateFailed'));
      screen.goBack();
    });
  }

  // After the last step there is nothing left to continue, nor to lose: the result is saved wherever one goes.
  const [answer, ask] = useOwnQuestion();
  // `ask` opens the first popup below, whose buttons settle the question: false for going on with
  // the test, true for stopping.
  useLeaveGuard(loadingStep !== 3, { ask });

  return (
    <View style={layout.safeArea}>
      <View {...outOfReach(loadingStep !== undefined)} style={layout.flex}>
        <NavigationTitleCenter navigation={navigation} title={t('personalColor/title')} />
        <View style={styles.area}>
          {!isSimulator() && (
            <MakeupCam key={cameraNo} ref={camera} style={layout.flex} onLoadStatusChange={followCamera} />
          )}
          {hasBegun && (
            <StartAnimationPlayer style={styles.controls}>
              <Image source={images.icon_logo_white} style={styles.logo} />
              <View style={styles.panel}>
                <Matcher
                  colorChips={colorChips}
                  onSelectColor={setChip}
                  onShowLoading={setLoadingStep}
                  onFinish={(picks) => void save(picks)}
                />
              </View>
              <Tooltip />
            </StartAnimationPlayer>
          )}
        </View>
      </View>
      {loadingStep && (
        <Loading
          key={loadingStep}
          {...getLoadingProps(loadingStep)}
          // The last one stays until the report takes this screen's place.
          onLoadingEnd={() => loadingStep < 3 && setLoadingStep(undefined)}
        />
      )}
      <CommonCustomPopUp
        isVisible={answer !== undefined}
        mainTitle="personalColor/stopPopup/mainTitle"
        mainTitleStyle={font.baseM40}
        subTitle="personalColor/stopPopup/subTitle"
        colorButtonText="personalColor/stopPopup/continue"
        onClickColorButton={() => answer?.(false)}
        bottomButtonText="personalColor/stopPopup/stop"
        onClickTextButton={() => answer?.(true)}
      />
      <CommonCustomPopUp
        isVisible={hasBegun && cameraStatus === STATUS_FAILED && loadingStep !== 3}
        mainTitle="error/makeupCameraCreateFailed"
        colorButtonText="system/retry"
        onClickColorButton={() => {
          // Clearing the status hides the popup at once and lets it come back if the new camera
          // fails as well. The new number has to go with it, since the status alone would leave
          // the old camera mounted.
          setCameraStatus(undefined);
          setCameraNo(cameraNo + 1);
        }}
        bottomButtonText="personalColor/stopPopup/stop"
        onClickTextButton={() => screen.goBack()}
      />
    </View>
  );
}

/**
 * The controls fill the camera area and push the panel to its bottom, while the logo is placed
 * absolutely and takes no room from it.
 */
const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_850 },
  controls: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  logo: { position: 'absolute', top: unit2x(20), right: unit2x(20), width: unit2x(94), height: unit2x(17) },
  panel: { height: PANEL_HEIGHT },
});
