/*
 * Lists the user's own account details, each with a link to the screen that edits it. The profile
 * row is turned by `valuesOf` into texts keyed by field title, and `infoList` decides the order,
 * the link and the text for an empty field. Until the row is there, a waiting view with a retry
 * takes the place of the list. A popup that offers phone verification can lie over the loaded
 * page, and the way to leave the service stands at the bottom.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ProfileRow } from '@/api/endpoints/profile';
import { logEvent } from '@/api/logging/analytics';
import { Band } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { TabBar } from '@/components/TabBar';
import { UserFieldItem, UserFieldTitle, type FieldLink } from '@/entities/person/fields';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { getUserId, isEmailLogin } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';

/** The server has codes of its own for the ways to sign in. */
const signInText = (code = '') => code && t(`login/info/${code}`, { defaultValue: t('login/info') });

/**
 * The keys serve twice: as field titles and as the names `infoList` may use. The password entry is
 * a fixed string and holds nothing of the user's. Type 'A' shows the email, and a missing type
 * gives an empty text. The address needs both parts: with `addr1` set and `addr2` empty the result
 * is '', so the field counts as empty.
 */
const valuesOf = ({ oAuthType, userNm, tel, addr1, addr2 }: ProfileRow, email = '') => ({
  profileId: oAuthType === 'A' ? email : signInText(oAuthType),
  password: 'changePassword',
  name: userNm,
  'editInfo/phone': tel,
  address: addr1 && addr2 ? `${addr1}\n${addr2}` : '',
});

/**
 * Shown in this order. `title` is typed by the keys of `valuesOf`, so a row without a value does
 * not compile.
 */
const infoList: { title: keyof ReturnType<typeof valuesOf>; navigateType: FieldLink; emptyText?: string }[] =
  [
    { title: 'profileId', navigateType: { link: 'email' } },
    { title: 'password', navigateType: { link: 'EditPassword' } },
    { title: 'name', navigateType: { link: 'EditUserName' }, emptyText: 'editInfo/namePlaceHolder' },
    {
      title: 'editInfo/phone',
      navigateType: { link: 'VerifyPhone', params: { isModifyMode: true } },
      emptyText: 'editInfo/phonePlaceHolder',
    },
    { title: 'address', navigateType: { link: 'EditAddress' }, emptyText: 'editInfo/addressPlaceHolder' },
  ];

/**
 * The password row is filtered out unless the user signed in by email.
 */
export default function EditUserInfo() {
  // Hides the popup while another screen lies on top, without forgetting that it was open.
  const isFocused = useIsFocused();
  const { email, authYn } = useAppSelector(({ auth }) => auth);
  const { data: row, hasFailed, reload } = useOwnProfile();
  // `authYn` counts only at the first render: 'N' opens the popup, and a later change in the store
  // neither opens nor closes it.
  const [offersVerification, setOffersVerification] = useState(authYn === 'N');
  const closePopup = () => setOffersVerification(false);
  // Closes the popup as well as leaving, or it would be there again when the user comes back.
  const verify = useDebouncedPress(() => {
    navigation.push('VerifyPhone');
    closePopup();
  });
  // Stays undefined until the row arrives, which holds back both the list and the popup.
  const values = row && valuesOf(row, email);

  return (
    <Page title={t('setting/userInfo')}>
      {values ? (
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <View style={styles.fields}>
            {infoList
              .filter(({ title }) => title !== 'password' || isEmailLogin())
              .map(({ title, ...item }) => (
                <View key={title} style={styles.field}>
                  <UserFieldTitle title={title} />
                  <UserFieldItem text={values[title]} {...item} />
                </View>
              ))}
          </View>
          <Band />
          <LeaveOutUser />
        </ScrollView>
      ) : (
        <Waiting error={hasFailed} onRetry={reload} />
      )}
      <TabBar />
      {values && offersVerification && isFocused && (
        <CommonCustomPopUp
          mainTitle="userInfo/verifyTitle"
          colorButtonText="userInfo/verifyBtn"
          onClickColorButton={verify}
          bottomButtonText="selfieSkip"
          onClickTextButton={closePopup}
          onDismiss={closePopup}
        />
      )}
    </Page>
  );
}

function LeaveOutUser() {
  const open = useDebouncedPress(() => {
    navigation.navigate('WithdrawalGuide');
    // The id is turned into a string for the event.
    logEvent('show_withdraw', { user_id: String(getUserId()) });
  });
  return (
    <Pressable role="button" hitSlop={getHitslop(10, 10, 0, 0)} onPress={open} style={styles.leave}>
      <UserFieldTitle title="unsubscribe/title" textStyle={styles.leaveText} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fields: { paddingVertical: unit2x(20), paddingHorizontal: unit2x(12), rowGap: unit2x(25) },
  field: { flexDirection: 'row', columnGap: unit2x(36) },
  leave: { marginVertical: unit2x(20), marginHorizontal: unit2x(12) },
  leaveText: { ...font.baseM28, color: color.gray_400 },
});
