/*
 * Picks the files of an inquiry on the device and uploads them when it is sent. `pickAttachment`
 * offers the sources, enforces the limits and tags the file with its kind;
 * `generateS3PathFromLocalPath` later finds a file by that kind and stores it. Refused picks are
 * explained in a toast, while upload errors go to the log.
 */
import { logError } from '@/api/logging/errors';
import { openCamera, openImgPicker, openVideoPicker, type PickedImage } from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { storeOnce } from '@/api/uploads/storeOnce';
import { showActionSheet } from '@/components/ActionSheet';
import { showShortToast } from '@/shared/toasts';
import { DEFAULT_CROP_SIZE, REVIEW_CROP_SIZE } from '@/store/constants/app';
import { t } from '@/store/texts';
import { makeUserSupportUrl } from '@/store/urls/media';

export type QuestionAttachment = PickedImage & { type: 'image' | 'video' };

const limitTexts = { image: 'question/maxLimitToastMsg', video: 'rozozaReview/limitVideoToastMsg' };

const takePhoto = (cropping: boolean) =>
  openCamera({
    cropperCircleOverlay: false,
    croppingSize: DEFAULT_CROP_SIZE,
    isReviewPicker: true,
    cropping,
  });

const choosePhoto = () =>
  openImgPicker({
    width: DEFAULT_CROP_SIZE,
    height: DEFAULT_CROP_SIZE,
    cropping: false,
    forceJpg: true,
    croppingSize: REVIEW_CROP_SIZE,
  });

function refuse(key: string) {
  showShortToast(t(key));
  return undefined;
}

/** One photo and one video at most. An ID card is a photo, and is taken whole. */
export async function pickAttachment(
  attached: QuestionAttachment[],
  isIdCard: boolean,
): Promise<QuestionAttachment | undefined> {
  if (attached.length >= 2) return refuse('limit/upload/files');
  const sources = [
    { label: 'takePhoto', type: 'image', pick: () => takePhoto(!isIdCard) },
    { label: 'editProfile/edit', type: 'image', pick: choosePhoto },
    { label: 'rozozaReview/inputPageUploadVideoTitle', type: 'video', pick: openVideoPicker },
  ] as const;
  const offered = sources.filter(({ type }) => !isIdCard || type === 'image');
  const index = await showActionSheet({ options: [t('cancel'), ...offered.map(({ label }) => t(label))] });
  // Index 0 is the cancel entry, so 1 stands for the first offered source; cancelling reads
  // `offered[-1]`, which is undefined.
  const source = offered[index - 1];
  if (!source) return undefined;
  if (attached.some(({ type }) => type === source.type)) return refuse(limitTexts[source.type]);

  const files = await source.pick();
  // Null is reported as a video that is too large; undefined or an empty list ends without a
  // toast.
  if (files === null) return refuse('question/videoTooLarge');
  return files?.[0]?.path ? { ...files[0], type: source.type } : undefined;
}

const stores = {
  image: storeOnce(mediaUploader.uploadUserSupportImage),
  video: storeOnce(mediaUploader.uploadUserSupportVideo),
};

/** The stored path of the file of a kind: empty without such a file, nothing when it couldn't be stored. */
export async function generateS3PathFromLocalPath(
  attached: QuestionAttachment[],
  kind: QuestionAttachment['type'],
) {
  const file = attached.find(({ type }) => type === kind);
  if (!file) return '';
  const store = stores[kind];
  try {
    // A second attempt follows only when the first gives null or undefined; a thrown error skips
    // it and goes to the catch.
    const url = (await store(file.path)) ?? (await store(file.path));
    // Cuts off as many characters as a URL made for the one-letter path 'x' has besides that
    // letter: if that URL had 31, the first 30 would go.
    return url?.slice(makeUserSupportUrl('x').length - 1);
  } catch (error) {
    logError(`Question_1on1_${kind}Path_Error`, error);
    return undefined;
  }
}
