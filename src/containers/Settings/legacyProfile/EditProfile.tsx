/*
 * Lays out photo, nickname, introduction, phone, address and tags as one scrolling form. The
 * values are held by useEditProfile: each editable field shows its part of fields and reports an
 * edit through change as an object with that one key, so this component keeps no draft. One footer
 * button calls save for the whole form. Phone and postcode can't be typed here: the phone comes
 * from the store and links to VerifyPhone, and the postcode is read-only beside a button that
 * opens EventSearchAddress.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useKeyboardHandler } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { IsIOS } from '@/config/environment';
import { UserFieldItem } from '@/entities/person/fields';
import { INTRO_MAX_LENGTH, NICKNAME_MAX_LENGTH } from '@/entities/person/profile';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useAppSelector } from '@/store/hooks/state';
import navigation from '@/store/navigation';
import { received } from '@/store/navigation/handOver';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { getMyProfileImgForUpdate } from '@/store/urls/content';
import { bg, color, font, isIPhoneX, layout, unit, unit2x } from '@/theme';
import { Field, form, FormButton } from '../parts/form';
import KeyboardDoneBar from '../parts/KeyboardDoneBar';
import { UserImage } from '../profile/UserImage';
import { limited } from '../rules';
import { FormRow } from './FormRow';
import { useEditProfile } from './useEditProfile';
import { UserTag } from './UserTag';

/** The whole profile on one screen, as it was before each part of it had an editor. */
export default function EditProfile({ route }: ScreenProps<'EditProfile'>) {
  // What isn't named here is gathered in tags, which brings the failure flag and the reload
  // function for the tag section. The screen may be opened without params, in which case received
  // gets undefined.
  const { fields, change, changePhoto, save, userTagInfo, onChangeUserTagInfo, ...tags } = useEditProfile(
    received(route.params?.reload),
  );
  // This goes into the photo's URL, so a new value in the store renders the screen again and has
  // the URL built anew.
  const version = useAppSelector(({ profile }) => profile);
  // Read straight from the store, so a number changed on another screen appears here without
  // passing through change.
  const phoneNumber = useAppSelector(({ auth }) => auth.phoneNumber);
  // The save button is taken away while useKeyboardHandler reports a keyboard, so the form can't
  // be saved until it's gone.
  const showFooter = !useKeyboardHandler();

  // With "handled", a tap on a button in the scroll view works at once while the keyboard is open,
  // instead of only closing it. The tags load apart from the rest: until they arrive Waiting
  // stands in their place, with a retry if they failed, and the other fields can be used
  // meanwhile.
  return (
    <Page title={t('profileEditTile')}>
      <AboveKeyboard style={layout.flex}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.form}
        >
          <UserImage
            profile={{ uri: getMyProfileImgForUpdate(getUserId(), version) }}
            onClickChangeProfile={changePhoto}
          />
          <FormRow title="profileNick">
            <Field
              aria-label={t('profileNick')}
              value={fields.nickname}
              onChangeText={limited(NICKNAME_MAX_LENGTH, fields.nickname, (nickname) => change({ nickname }))}
            />
            <Text style={form.hint}>{t('nickNotice2')}</Text>
          </FormRow>
          <FormRow title="profileIntroduce">
            <Field
              multiline
              aria-label={t('profileIntroduce')}
              maxLength={INTRO_MAX_LENGTH}
              value={fields.intro}
              onChangeText={(intro) => change({ intro })}
            />
          </FormRow>
          <FormRow title="editInfo/phone">
            <View style={styles.phone}>
              <UserFieldItem
                navigateType={{ link: 'VerifyPhone', params: { isModifyMode: true } }}
                text={phoneNumber}
                emptyText="editInfo/phonePlaceHolder"
              />
            </View>
          </FormRow>
          <FormRow title="address">
            <View style={form.row}>
              <Field
                readOnly
                placeholder={t('settings/postNo')}
                value={fields.postNo}
                style={[styles.postalInputBox, bg.gray_50]}
              />
              <FormButton
                label={t('searchAddress')}
                onPress={() => navigation.navigate('EventSearchAddress')}
              />
            </View>
            <Field
              placeholder={t('address')}
              value={fields.address1}
              onChangeText={(address1) => change({ address1 })}
            />
            <Field
              placeholder={t('addrPlaceHold')}
              value={fields.address2}
              onChangeText={(address2) => change({ address2 })}
            />
          </FormRow>
          {userTagInfo ? (
            <UserTag userTagInfo={userTagInfo} onChangeUserTagInfo={onChangeUserTagInfo} />
          ) : (
            <Waiting error={tags.tagsHaveFailed} onRetry={tags.reloadTags} />
          )}
        </ScrollView>
        {showFooter && (
          <Pressable role="button" onPress={save} style={styles.save}>
            <Text style={styles.saveText}>{t('profileSave')}</Text>
          </Pressable>
        )}
      </AboveKeyboard>
      {IsIOS && <KeyboardDoneBar />}
    </Page>
  );
}

/**
 * The styles are made once, when the module loads, so isIPhoneX picks the footer height of 140 or
 * 100 units for the whole run. The postcode field takes whatever width its button leaves.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: unit2x(16), paddingBottom: unit(100), rowGap: unit2x(14) },
  postalInputBox: { flex: 1, minWidth: 0 },
  phone: { justifyContent: 'center', height: unit2x(44) },
  save: { ...layout.center, height: unit(isIPhoneX() ? 140 : 100), backgroundColor: color.primary_pink },
  saveText: { ...font.baseB30, color: color.white },
});
