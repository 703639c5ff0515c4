/*
 * Lets a developer pick two pictures, see them and upload both to a test folder under the member's
 * own id. Each slot reports its picture to the page, where an empty string means an empty slot.
 * Submitting needs both slots filled, and they are emptied only once both uploads have succeeded.
 * In production the page opens without any content.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { openImgPicker } from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { Page } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { isProduction } from '@/config/environment';
import { showAlert } from '@/platform/alert';
import { getUserId } from '@/store/session';
import { color, font, unit2x } from '@/theme';
import { FormButton } from '../parts/form';

const upload = (uri: string) =>
  mediaUploader.uploadToReviewImage(
    { uri, name: uri.slice(uri.lastIndexOf('/') + 1), type: 'image/jpg' },
    `feedImageTest/${getUserId()}`,
  );

/** Tries the photo picker and the upload of review pictures. */
export default function CropPickerDemo() {
  const [first, setFirst] = useState('');
  const [second, setSecond] = useState('');

  async function submit() {
    // Checked before any upload starts, so a single picture is never sent alone.
    if (!first || !second) {
      showAlert('알림', '이미지를 두개 넣어주세요.');
      return;
    }
    // The uploads run side by side. One falsy result is enough to stop here, and both pictures
    // then stay in their slots for another try, which sends both again.
    if (!(await Promise.all([first, second].map(upload))).every(Boolean)) return;
    setFirst('');
    setSecond('');
    showAlert('알림', '성공!');
  }

  return (
    <Page>
      {!isProduction() && (
        <ScrollView contentContainerStyle={styles.column}>
          <Slot label="이미지 1" uri={first} onChange={setFirst} />
          <Slot label="이미지 2" uri={second} onChange={setSecond} />
          <FormButton label="제출" onPress={submit} style={styles.submit} />
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * When the picker returns nothing, the slot reports the picture it already had, so backing out
 * doesn't empty it. The remove button is there only for a filled slot and clears it by reporting
 * ''.
 */
const Slot = ({ label, uri, onChange }: { label: string; uri: string; onChange: (uri: string) => void }) => (
  <View>
    <Pressable
      role="button"
      aria-label={label}
      onPress={async () => onChange((await openImgPicker()) ?? uri)}
    >
      <CachedImage source={{ uri }} style={styles.slot} />
    </Pressable>
    {uri !== '' && (
      <Pressable role="button" onPress={() => onChange('')} style={styles.remove}>
        <Text style={font.baseB28}>X</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: unit2x(64), rowGap: unit2x(70) },
  slot: {
    width: unit2x(160),
    height: unit2x(160),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_100,
  },
  remove: { position: 'absolute', top: 0, right: 0, padding: unit2x(8) },
  submit: { width: unit2x(160), height: unit2x(60) },
});
