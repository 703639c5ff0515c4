/*
 * Builds the settings menu: rows that lead to other screens, the user's own invite code to copy,
 * the app version and the logout. Most rows come from one table that maps a text key to a
 * navigation call, and the row helper turns an entry into a pressable line. Some rows depend on
 * state: the staging build adds the roulette and developer entries, a hint appears while
 * notifications are off, and the row for a received code depends on the registration date. The
 * store review can be opened from its row or by a route parameter.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Band } from '@/components/Layout';
import { Page } from '@/components/Page';
import { lazy, type ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { isStaging } from '@/config/environment';
import { settings } from '@/config/settings';
import { appVersion } from '@/config/version';
import { generateInviteCode } from '@/entities/person/inviteCode';
import { StoreReview } from '@/entities/storeReview/StoreReview';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/shared/copyText';
import { signOut } from '@/shared/signIn/signOut';
import { showStoreReview } from '@/store/actions';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { getRegisteredDate } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { useSystemNotification } from '../parts/useSystemNotification';
import { canEnterInviteCode } from '../rules';
import { NotificationOffHint, RenderItem } from './rows';

/**
 * Loaded lazily because it is rendered on staging only, so other builds do not need the module to
 * show this menu.
 */
const DevInfo = lazy(() => import('../developer/DevInfo'));

/**
 * Each key is both the name of the target and the text key of the row's label, so renaming one
 * also changes which text is looked up. The calls are wrapped in functions so that navigation
 * happens on the press and not when the module loads.
 */
const targets = {
  RouletteEvent: () => navigation.navigate('RouletteEvent'),
  'setting/contactLink': () => navigation.navigate('ContactMain'),
  'setting/inviteFriend': () => navigation.navigate('InviteFriend'),
  editProfile: () => navigation.navigate('EditUserProfile'),
  'setting/userInfo': () => navigation.navigate('EditUserInfo'),
  'setting/editNotification': () => navigation.navigate('ServiceNotification'),
  'setting/receivedCode': () => navigation.navigate('InviteCode'),
  'setting/notice': () => navigation.navigate('Announcelist'),
  'setting/contact': () => navigation.navigate('Question'),
  'question/orderInquiry': () => navigation.navigate('OneToOneInquiry'),
  'setting/businessContact': () =>
    navigation.navigate('WebViewer', { url: `${settings.HOME_URL}/creator/inapp`, isActiveBackBtn: false }),
  'setting/blockedUser': () => navigation.navigate('BlockedUserlist'),
};

const openStoreReview = () => void dispatchStore(showStoreReview());

/**
 * Signing out hangs on the confirm button alone. The cancel button has no handler, and cancelable
 * allows the alert to be dismissed without choosing either.
 */
const confirmLogout = () =>
  showAlert(
    t('alertLogout'),
    t('alertLogoutText'),
    [{ text: t('confirmed'), onPress: () => void signOut() }, { text: t('cancel') }],
    { cancelable: true },
  );

export default function ProfileSetting({ route }: ScreenProps<'ProfileSetting'>) {
  const { isOnNotification } = useSystemNotification();
  const showStoreReviewYn = route.params?.showStoreReviewYn;
  const inviteCode = generateInviteCode(String(getUserId()));

  // Lets a caller open the review by navigating here with 'Y'. The effect depends on the parameter
  // alone, so other renders, such as one after a change of the notification state, do not ask
  // again.
  useEffect(() => {
    if (showStoreReviewYn === 'Y') openStoreReview();
  }, [showStoreReviewYn]);

  // One debounce is shared by all rows of the table, so quick taps on two different rows are held
  // back like a double tap on one, and two screens are not pushed on top of each other.
  const open = useDebouncedPress((go: () => void) => go());
  // The key type admits only entries of the table, so a row without a target does not compile.
  const row = (key: keyof typeof targets) => <RenderItem text={key} onClickText={() => open(targets[key])} />;
  const logOut = useDebouncedPress(confirmLogout);

  return (
    <Page title={t('searchText7')}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
      >
        {isStaging() && row('RouletteEvent')}
        {row('setting/contactLink')}
        {row('editProfile')}
        {row('setting/userInfo')}
        <View>
          {row('setting/editNotification')}
          {!isOnNotification && <NotificationOffHint />}
        </View>
        <Band />
        {isStaging() && (
          <View style={styles.developer}>
            <DevInfo />
          </View>
        )}
        {row('setting/inviteFriend')}
        <RenderItem
          text="setting/myCode"
          numberCode={inviteCode}
          rightText="stampEventCopy"
          onClickRightText={() => void copyText(inviteCode, t('codeCopy'))}
        />
        {row('setting/blockedUser')}
        {canEnterInviteCode(getRegisteredDate()) && row('setting/receivedCode')}
        <Band />
        {row('setting/notice')}
        {row('setting/contact')}
        {row('question/orderInquiry')}
        <RenderItem text="setting/appReview" onClickText={openStoreReview} />
        {row('setting/businessContact')}
        <Band />
        <RenderItem text="setting/version" numberCode={appVersion} />
        <RenderItem text="logout" onClickText={logOut} />
        {isStaging() && <Band />}
      </ScrollView>
      <StoreReview />
      <TabBar />
    </Page>
  );
}

/**
 * The gap of 20 falls between direct children of the list. The notification row and its hint
 * therefore share a View, where the hint's own smaller margin sets the distance.
 */
const styles = StyleSheet.create({
  rows: { paddingTop: unit2x(20), paddingBottom: unit2x(50), rowGap: unit2x(20) },
  developer: { width: unit2x(290), marginLeft: unit2x(50) },
});
