/*
 * Lets the person choose one photo from the library, crops it and passes it on. The album
 * permission is asked for on mount, and the picker appears only once it is granted. The chosen
 * photo brings up a preview, a clear button and the submit bar, and submitting leads to the face
 * analysis or the profile editor, depending on where the page was opened from.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { checkAlbumPermission } from '@/api/media';
import { CameraRollPicker } from '@/components/CameraRollPicker/CameraRollPicker';
import { HeaderIcon } from '@/components/Header';
import { Page } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import type { LibraryItem } from '@/platform/photos';
import { commonToast, showToast } from '@/shared/toasts';
import { useOnMount } from '@/store/hooks/timing';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { handOver } from '@/store/navigation/handOver';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { bottomSpace, color, font, layout, unit, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { cropImage } from './cropImage';

/** One photo of the library, for the face analysis or for the profile. */
export default function PhotoGallery({ route }: ScreenProps<'PhotoGallery'>) {
  const navigation = useNavigation();
  const screen = useScreen();
  const [isPermitted, setPermitted] = useState(false);
  // Undefined means nothing is chosen, which hides the preview, the clear button and the submit
  // bar together.
  const [photo, setPhoto] = useState<LibraryItem>();

  async function checkPermission() {
    // The alert is handed to whenBack instead of being shown directly, as the permission request
    // may have taken the person away from this screen.
    if (await checkAlbumPermission()) setPermitted(true);
    else screen.whenBack(() => oneButtonAlert(t('alert'), t('albumPermission'), '확인'));
  }
  useOnMount(() => void checkPermission());

  const uploadProfileImg = useSingleRunCallback(async (chosen: LibraryItem) => {
    const uri = await cropImage(chosen.uri);
    // Without a cropped picture the page stays as it is, with the choice kept for another try.
    if (!uri) return;
    if (route.params?.from === 'analyser') {
      // The crop takes time, so the screen is asked again before navigating, and a negative answer
      // leaves the person where they are. FaceAnalyser reads the address back with received.
      if (await screen.isBack()) navigation.navigate('FaceAnalyser', { photo: handOver(uri) });
    } else {
      // Any other origin, a missing one included, counts as the profile.
      showToast(commonToast({ title: t('startUpload'), visibilityTime: 100 }));
      // Gives the toast time on this page before the move to the editor.
      await yieldFor(600);
      // With pop, the navigator goes back to an EditProfile already in the stack rather than
      // adding a second one.
      if (await screen.isBack()) navigation.navigate('EditProfile', { reload: handOver(uri) }, { pop: true });
    }
  });

  // The picker reports a list even for a single choice. An empty list gives undefined and so
  // clears the photo.
  const getSelectedImages = ([first]: LibraryItem[]) => setPhoto(first);
  const clear = (
    <HeaderIcon
      source={images.icon_close_black}
      label={t('selfie/clear')}
      onPress={() => setPhoto(undefined)}
    />
  );
  return (
    <Page title={t('allPicture')} buttons={photo ? [clear] : []}>
      {photo && (
        <View>
          <CachedImage source={{ uri: photo.uri }} style={styles.preview} />
          <Image source={images.gallary_round} style={[styles.preview, styles.over]} />
        </View>
      )}
      <View style={layout.flex}>
        {isPermitted && (
          <CameraRollPicker
            groupTypes="All"
            selectSingleItem
            hasMark={false}
            selected={photo ? [photo] : []}
            callback={getSelectedImages}
          />
        )}
      </View>
      {photo && (
        <Pressable role="button" style={styles.submit} onPress={() => void uploadProfileImg(photo)}>
          <Text style={styles.submitText}>{t('profileSave')}</Text>
        </Pressable>
      )}
    </Page>
  );
}

/**
 * The bar is taller by the bottom inset and padded by the same amount, so its label is centered in
 * the 54 above the inset, whatever the device.
 */
const styles = StyleSheet.create({
  preview: { width: unit(720), height: unit(720) },
  over: { position: 'absolute' },
  submit: {
    ...layout.center,
    height: unit2x(54) + bottomSpace,
    paddingBottom: bottomSpace,
    backgroundColor: color.primary_pink,
  },
  submitText: { ...font.baseB32, color: color.white },
});
