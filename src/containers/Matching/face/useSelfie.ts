/*
 * Runs the selfie camera: permissions, countdown, shot and the way on. Both the shutter and the
 * album end in a cropped square handed to the analysis, except that in gallery mode a shot is
 * saved to the library instead. The camera runs only with all permissions and while the screen is
 * focused, and without permission the shutter and the album show the alert again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ANDROID_IMAGE_PERMISSIONS, handlePermission, openImgPicker } from '@/api/media';
import type { CameraHandle, Facing } from '@/platform/camera';
import { dropCopy, narrowTo, photoLibrary } from '@/platform/photos';
import { alertMissingPermission } from '@/shared/missingPermission';
import { showShortToast } from '@/shared/toasts';
import { useOnMount } from '@/store/hooks/timing';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useCountdownTimer } from '@/store/hooks/useCountdownTimer';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { handOver } from '@/store/navigation/handOver';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { cropImage } from './cropImage';
import { PHOTO_SIDE } from './model';

export function useSelfie(isForGallery: boolean) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const [facing, setFacing] = useState<Facing>('front');
  const [isPermitted, setPermitted] = useState(false);
  const [newestPhoto, setNewestPhoto] = useState<string>();

  const alertMessage = () => alertMissingPermission('selfiePermission', screen);

  async function checkAndRequestPermissions() {
    // The two requests are awaited in turn, so their prompts don't overlap, and the second is made
    // even if the first was denied.
    const answers = [await handlePermission('CAMERA'), await handlePermission(ANDROID_IMAGE_PERMISSIONS)];
    if (answers.includes(false)) return alertMessage();
    setPermitted(true);
    // Read after the permission is set, so the camera needn't wait for it. If reading fails, the
    // album button just stays empty.
    const newest = await photoLibrary.read({ first: 1, assetType: 'Photos' }).catch(() => undefined);
    return setNewestPhoto(newest?.items[0]?.uri);
  }
  useOnMount(() => void checkAndRequestPermissions());

  const [isTaking, takePicture] = useBusyCallback(async () => {
    const shot = await camera.current?.takePicture({
      size: narrowTo(720),
      quality: 0.5,
      mirror: facing === 'front',
    });
    // Without a mounted camera there is no shot, and nothing to drop.
    if (!shot) return;
    try {
      if (isForGallery) {
        await photoLibrary.save(shot.uri);
        screen.whenBack(() => navigation.navigate('PhotoGallery'));
      } else if (shot.width > shot.height) showShortToast(t('selfieWarnning'));
      else {
        const uri = await cropImage(shot.uri);
        if (uri && (await screen.isBack())) screen.replace('FaceAnalyser', { photo: handOver(uri) });
      }
    } finally {
      // Runs however the branch above ends: saved, refused for being wider than high, cropped or
      // failed.
      dropCopy(shot.uri);
    }
  });
  // After a failed shot the camera simply stays, for another try.
  const countdown = useCountdownTimer(700, 0, () => void takePicture().catch(() => {}));

  const startReadyTimer = () => countdown.start(3);

  const onPressOpenPicker = useSingleRunCallback(async () => {
    // Otherwise the countdown could end and take a picture behind the open picker.
    countdown.stop();
    const picked = await openImgPicker({ cropping: true, croppingSize: PHOTO_SIDE });
    if (!picked) return;
    const uri = await cropImage(picked).finally(() => dropCopy(picked));
    // The camera screen stays underneath here, whereas a shot replaces it.
    if (uri && (await screen.isBack())) navigation.navigate('FaceAnalyser', { photo: handOver(uri) });
  });

  return {
    camera,
    facing,
    isRunning: isPermitted && isFocused,
    newestPhoto,
    count: countdown.count,
    /** From the countdown's end until the photo is handed on. */
    isTaking,
    toggleFacing: () => setFacing(facing === 'front' ? 'back' : 'front'),
    readyForTakePicture: () => (isPermitted ? startReadyTimer() : alertMessage()),
    openAlbum: () => (isPermitted ? void onPressOpenPicker() : alertMessage()),
  };
}
