import { NoAccessError, photoPickers, type PickedFile } from '@/platform/photos';
import { hideSpinner, showSpinner } from '@/store/actions';
import { DEFAULT_CROP_SIZE, MAX_IMAGE_ATTACHMENTS, MAX_VIDEO_SIZE } from '@/store/constants/app';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { logError } from '../logging/errors';
import { MAX_COMMERCE_IMAGE_SIZE } from '../shop/constants';
import { modifyCroppedPath } from './paths';
import { checkAlbumPermission, getAlertButtonForOpeningSetting } from './permissions';

const CROP_SIDE = 1024;

export interface PickedImage {
  path: string;
  filename: string;
}

interface ImgPickerOptions {
  cropping?: boolean;
  multiple?: boolean;
  /** The library, or the camera. */
  mode?: 'album' | 'camera';
  /** Refuses photos that the shop wouldn't take. */
  limitImageSize?: boolean;
  /** The picture is at most so wide, in pixels. */
  croppingSize?: number;
  maxFiles?: number;
  /** For callers that count on a JPEG. Every picked photo is one, so it can't be switched off. */
  forceJpg?: true;
  cropperCircleOverlay?: boolean;
  /** The size of the crop, in pixels. */
  width?: number;
  height?: number;
}

interface CameraOptions {
  cropping?: boolean;
  cropperCircleOverlay?: boolean;
  /** Accepted for the sake of screens that offer library and camera; a new photo keeps its size. */
  croppingSize?: number;
  isReviewPicker?: boolean;
}

const toPath = ({ uri }: PickedFile) => modifyCroppedPath(uri);
const toPickedImage = (file: PickedFile): PickedImage => ({
  path: toPath(file),
  filename: file.uri.slice(file.uri.lastIndexOf('/') + 1),
});

const isWithin = ({ fileSize }: PickedFile, limit: number) => (fileSize ?? 0) <= limit;

/** Until the photos are there: a form that is sent in the meantime would go without them. */
const onChosen = () => void dispatchStore(showSpinner());

const alertNoAccess = (withSettings: boolean) =>
  alertWithOK(
    t('permission/camera/title'),
    t('permission/camera/note'),
    withSettings ? [getAlertButtonForOpeningSetting()] : [],
  );

/**
 * Opens a picker. Whatever goes wrong is told to the person here and gives nothing. The way to the settings is
 * offered when access to the photos is refused, or when the picker itself lacks access.
 */
async function pickWith<Result>(offerSettings: 'refused' | 'lacking', pick: () => Promise<Result>) {
  try {
    if (await checkAlbumPermission()) return await pick();
    alertNoAccess(offerSettings === 'refused');
  } catch (error) {
    if (error instanceof NoAccessError) {
      alertNoAccess(offerSettings === 'lacking');
    } else {
      alertWithOK(t('feed/picker/alert'), t('feed/alert/retry'));
      logError('cropImgPicker_openImgPicker', error);
    }
  } finally {
    dispatchStore(hideSpinner());
  }
  return undefined;
}

/** Lets the person choose photos: one path with a crop or a size limit, else a list. */
export function openImgPicker(
  options: ImgPickerOptions & { cropping: false; limitImageSize?: false },
): Promise<PickedImage[] | undefined>;
export function openImgPicker(options?: ImgPickerOptions): Promise<string | undefined>;
export function openImgPicker({
  cropping = true,
  multiple = false,
  mode = 'album',
  limitImageSize = false,
  croppingSize = DEFAULT_CROP_SIZE,
  maxFiles = MAX_IMAGE_ATTACHMENTS,
  cropperCircleOverlay: circle,
  width = CROP_SIDE,
  height = CROP_SIDE,
}: ImgPickerOptions = {}): Promise<PickedImage[] | string | undefined> {
  const options = {
    crop: cropping ? { width, height, circle } : undefined,
    maxWidth: croppingSize,
    onChosen,
  };

  return pickWith('refused', async () => {
    const files =
      mode === 'album'
        ? await photoPickers.pickPhotos({ ...options, limit: multiple && !cropping ? maxFiles : 1 })
        : [await photoPickers.takePhoto(options)].filter((photo) => photo !== undefined);
    const [first] = files;
    if (!first) return undefined;
    if (limitImageSize && !isWithin(first, MAX_COMMERCE_IMAGE_SIZE)) {
      alertWithOK(t('upload/commerce/limitImage'));
      return undefined;
    }
    return cropping || limitImageSize ? toPath(first) : files.map(toPickedImage);
  });
}

/** Lets the person choose a video; null when it is too large, which the caller tells. */
export const openVideoPicker = (): Promise<PickedImage[] | null | undefined> =>
  pickWith('lacking', async () => {
    const video = await photoPickers.pickVideo();
    if (!video) return undefined;
    return isWithin(video, MAX_VIDEO_SIZE) ? [toPickedImage(video)] : null;
  });

/** Lets the person take a photo: a list of one for reviews, else its path. */
export function openCamera(
  options: CameraOptions & { isReviewPicker: true },
): Promise<PickedImage[] | undefined>;
export function openCamera(options?: CameraOptions): Promise<string | undefined>;
export function openCamera({
  cropping = true,
  cropperCircleOverlay: circle,
  isReviewPicker = false,
}: CameraOptions = {}): Promise<PickedImage[] | string | undefined> {
  return pickWith('lacking', async () => {
    const crop = cropping ? { width: CROP_SIDE, height: CROP_SIDE, circle } : undefined;
    const photo = await photoPickers.takePhoto({ crop, onChosen });
    return photo && (isReviewPicker ? [toPickedImage(photo)] : toPath(photo));
  });
}
