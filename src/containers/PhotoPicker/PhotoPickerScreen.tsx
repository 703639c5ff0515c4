/*
 * Asks for access to the album once, on mounting, and shows the grid only when it is granted; the
 * header is there from the start, so people can leave after a refusal. The selection lives here:
 * the grid changes it through `setSelection`, and the header passes it to the opener's
 * `onCloseAndSave`.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { checkAlbumPermission } from '@/api/media';
import { CameraRollPicker } from '@/components/CameraRollPicker/CameraRollPicker';
import type { ScreenProps } from '@/components/screens';
import { MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { layout, unit } from '@/theme';
import { PhotoHeader } from './PhotoHeader';

/** Chooses up to ten photos for the screen that opened it. */
export default function PhotoPickerScreen({ route }: ScreenProps<'PhotoPicker'>) {
  const { photos = [], onCloseAndSave } = route.params ?? {};
  const [selection, setSelection] = useState(photos);
  const [isPermitted, setPermitted] = useState(false);

  useEffect(() => {
    // Turned off on unmounting, so a late answer neither sets state nor raises an alert after the
    // screen has gone.
    let isOpen = true;
    const askForPhotos = async () => {
      // A check that throws counts as a refusal and leads to the same alert.
      const isGranted = await checkAlbumPermission().catch(() => false);
      if (!isOpen) return;
      setPermitted(isGranted);
      if (!isGranted) oneButtonAlert(t('alert'), t('albumPermission'), '확인');
    };
    void askForPhotos();
    return () => {
      isOpen = false;
    };
  }, []);

  return (
    <View style={layout.safeArea}>
      <PhotoHeader
        selectedImg={selection}
        selectedImgLen={selection.length}
        onCloseAndSave={onCloseAndSave}
      />
      {isPermitted && (
        <CameraRollPicker
          maximum={MAX_IMAGE_ATTACHMENTS}
          imageMargin={unit(6)}
          selected={photos}
          callback={setSelection}
        />
      )}
    </View>
  );
}
