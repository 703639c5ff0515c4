/*
 * Draws the attachment part of the review form: one button for photos, one for a video, and the
 * files chosen so far. It holds no files itself; `photos` and `video` come from the parent, and
 * each pick or removal goes back through a callback. The photo button asks for a source and passes
 * on the room left, while the video button accepts a pick only when no video is held.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { openCamera, openImgPicker, openVideoPicker, type PickedImage } from '@/api/media/pickers';
import { showActionSheet } from '@/components/ActionSheet';
import { showShortToast } from '@/shared/toasts';
import { MAX_IMAGE_ATTACHMENTS, REVIEW_CROP_SIZE } from '@/store/constants/app';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { ChosenFiles } from '../parts/ChosenFiles';

interface ImageUploaderProps {
  photos: readonly PickedImage[];
  video: readonly PickedImage[];
  onCloseAndSave: (picked: PickedImage[]) => void;
  /**
   * Receives the very object from `photos`, because `useSampleReview` removes by identity and a
   * copy would match nothing.
   */
  onRemove: (photo: PickedImage) => void;
  onClickSelectVideo: (picked: PickedImage[]) => void;
  /**
   * Takes no argument, since the parent empties the whole video list.
   */
  onClickRemoveVideo: () => void;
}

/**
 * `room` is how many more photos fit. The result is undefined when there is no room or no source
 * was chosen, and `addPhotos` then leaves the list as it is.
 */
async function pickPhotos(room: number) {
  // The position in `options` is what the branches below test: 1 is the camera and 2 is the
  // picker. Reordering the options means changing those numbers too.
  const source = await showActionSheet({ options: [t('cancel'), t('takePhoto'), t('editProfile/edit')] });
  // This has to come before the source branches, or a full list would still open the camera, or
  // the picker with a `maxFiles` of zero or less.
  if (room <= 0) showShortToast(t('rozozaReview/maxLimitToastMsg'));
  else if (source === 1)
    return openCamera({ cropperCircleOverlay: false, croppingSize: REVIEW_CROP_SIZE, isReviewPicker: true });
  else if (source === 2)
    return openImgPicker({ multiple: true, cropping: false, croppingSize: REVIEW_CROP_SIZE, maxFiles: room });
  return undefined;
}

/**
 * The callbacks are gathered into `on`, apart from the data, and are called as `on.name`.
 */
export function ImageUploader({ photos, video, ...on }: ImageUploaderProps) {
  const addPhotos = useSingleRunCallback(async () => {
    // With a limit of 5 and 3 photos held, for example, the room is 2, so the picker is told to
    // return at most 2.
    const picked = await pickPhotos(MAX_IMAGE_ATTACHMENTS - photos.length);
    if (picked) on.onCloseAndSave(picked);
  });
  const addVideo = useSingleRunCallback(async () => {
    // Null leads to a toast and undefined ends quietly. A video already held gives null without
    // opening the picker, and the length test below then picks the limit message over the failure
    // message.
    const picked = video.length > 0 ? null : await openVideoPicker();
    if (picked) on.onClickSelectVideo(picked);
    else if (picked === null)
      showShortToast(
        t(video.length > 0 ? 'rozozaReview/limitVideoToastMsg' : 'rozozaReview/uploadVideo/fail'),
      );
  });
  // The video is listed before the photos. Each entry carries its own `remove`, so the handler on
  // `ChosenFiles` need not ask which type it was given.
  const files = [
    ...video.map((file) => ({ type: 'video' as const, path: file.path, remove: on.onClickRemoveVideo })),
    ...photos.map((file) => ({ type: 'image' as const, path: file.path, remove: () => on.onRemove(file) })),
  ];

  return (
    <View style={styles.section}>
      <View style={styles.bar}>
        <Half
          icon={images.ic_24_photo}
          title={t('rozozaReview/inputPageUploadPictureTitle')}
          onPress={addPhotos}
        />
        <View style={styles.rule} />
        <Half
          icon={images.ic_24_video}
          title={t('rozozaReview/inputPageUploadVideoTitle')}
          onPress={addVideo}
        />
      </View>
      {files.length === 0 && <Text style={styles.hint}>{t('rozozaReview/inputPageUploadPictureDesc')}</Text>}
      <ChosenFiles files={files} onRemove={({ remove }) => remove()} />
    </View>
  );
}

/**
 * `void` drops whatever the handler returns, here the promise of an async callback, so nothing
 * waits for it.
 */
const Half = ({ icon, title, onPress }: { icon: PackagedImage; title: string; onPress: () => unknown }) => (
  <Pressable role="button" onPress={() => void onPress()} style={styles.half}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  section: { marginTop: unit2x(12), gap: unit2x(10) },
  bar: {
    flexDirection: 'row',
    height: unit2x(44),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit2x(6) },
  rule: { width: 1, backgroundColor: color.gray_100 },
  icon: { width: unit2x(24), height: unit2x(24) },
  title: { ...font.baseM28, color: color.gray_800 },
  hint: { ...font.baseR24, color: color.gray_400, textAlign: 'center' },
});
