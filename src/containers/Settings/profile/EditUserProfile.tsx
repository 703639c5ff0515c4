/*
 * Shows the profile form once the profile has been read, and a waiting view with a retry until
 * then. All state and saving come from `useProfileEditor`; this screen only passes its parts on to
 * the picture and the text fields. The header button follows `editable` and starts the save. While
 * a save runs, a loading window is shown with the form.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Band } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import { HeaderAction } from '@/entities/person/editors/EditPageHeader';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { form } from '../parts/form';
import { useProfileEditor } from './useProfileEditor';
import { UserImage } from './UserImage';
import { UserProfileSetting } from './UserProfileSetting';

/**
 * A partner's own `memImg` comes before `photo.uri`; the fallback applies only when it is null or
 * undefined, not when it is an empty string.
 */
export default function EditUserProfile() {
  const { profile, error, retry, photo, fields, editable, isSaving, startUpdate } = useProfileEditor();
  // This is also true while the profile is missing, which has no effect because the form is not
  // rendered then. For a partner it turns off both the photo button and nickname editing.
  const isNotPartner = !profile?.partner;

  return (
    <Page
      title={t('editProfile/title')}
      buttons={[<HeaderAction key="done" label={t('completed')} isActive={editable} onPress={startUpdate} />]}
    >
      {profile ? (
        <AboveKeyboard style={layout.flex}>
          <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
            <UserImage
              profile={{ uri: profile.partner?.memImg ?? photo.uri }}
              canChangeProfilePhoto={isNotPartner}
              onClickChangeProfile={photo.onClickChangeProfile}
            />
            <UserProfileSetting {...fields} isNotPartner={isNotPartner} />
            <Band />
            <BeautyProfile />
          </ScrollView>
          {isSaving && <LoadingWindow />}
        </AboveKeyboard>
      ) : (
        <Waiting error={error} onRetry={retry} />
      )}
    </Page>
  );
}

/**
 * Opens a separate screen, so nothing typed in this form is saved or passed along by the press.
 * The empty flexible view pushes the hint and the arrow to the right edge.
 */
function BeautyProfile() {
  const open = useDebouncedPress(() => navigation.push('BeautyProfile'));
  return (
    <Pressable role="button" onPress={open} style={[form.row, styles.beauty]}>
      <Text style={styles.title}>{t('editProfile/beautyProfile/title')}</Text>
      <View style={layout.flex} />
      <Text style={form.hint}>{t('editProfile/beautyProfile/desc')}</Text>
      <Image source={images.ic_12_next} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  beauty: { paddingHorizontal: unit2x(12), paddingVertical: unit2x(20), marginBottom: unit2x(40) },
  title: { ...font.baseB28, color: color.gray_800 },
  arrow: { width: unit2x(12), height: unit2x(12) },
});
