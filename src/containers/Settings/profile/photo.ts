/*
 * Stores or deletes the person's profile photo on the server and reports the outcome by toast.
 * After a success both paths go through `followChange`, so that the picture is renewed. Failures
 * come back as false instead of an exception.
 */
import { logError } from '@/api/logging/errors';
import { deleteProfilePhoto, uploadProfilePhoto } from '@/api/rest/profile';
import { renewPicture } from '@/components/Pictures/CachedImage/renewals';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { hideSpinner, showSpinner, updateProfile } from '@/store/actions';
import { PROFILE_CROP_SIZE } from '@/store/constants/app';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getProfileImgUri } from '@/store/urls/content';

export const roundCrop = { cropping: true, croppingSize: PROFILE_CROP_SIZE, cropperCircleOverlay: true };

/**
 * The time becomes the new `profile` value in the store, which `useEditProfileImage` puts into the
 * picture's address. The picture under the plain address is renewed separately.
 */
function followChange() {
  dispatchStore(updateProfile(Date.now()));
  renewPicture(getProfileImgUri(getUserId()));
}

/**
 * A falsy answer becomes an error, so the second attempt and the error toast treat it like a
 * failed request.
 */
async function send(path: string) {
  if (!(await uploadProfilePhoto(getUserId(), path))) throw new Error(t('feed/alert/retry'));
}

/** True once the picture is stored. Either way the person is told. */
export async function uploadPhoto(path: string, errorTitle: string) {
  const toast = toastForPress();
  dispatchStore(showSpinner());
  try {
    // One failure is forgiven: the same file is sent a second time, and only the second error
    // reaches the catch below.
    await send(path).catch(() => send(path));
    followChange();
    toast(t('completeUpload'));
    return true;
  } catch (error) {
    toastRefusal(`${t('failUpload')} ${error instanceof Error ? error.message : ''}`);
    logError(errorTitle, error);
    return false;
  } finally {
    // Runs after both returns, so the spinner can't stay on after a failed upload.
    dispatchStore(hideSpinner());
  }
}

/** True once it is gone. Either way the person is told. */
export async function removePhoto() {
  const toast = toastForPress();
  // A failed request counts as not removed, so callers get a plain boolean.
  const isRemoved = await deleteProfilePhoto(getUserId()).catch(() => false);
  if (isRemoved) {
    followChange();
    toast(t('completeDelete'));
  } else toastRefusal();
  return isRemoved;
}
