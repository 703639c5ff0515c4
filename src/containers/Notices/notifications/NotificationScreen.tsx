/*
 * Shows the notifications page with its two sliding tabs, activity and benefit. The chosen tab is
 * state of the screen, shared by the tab bar and the sliding pages. The consents are loaded apart
 * from the lists and decide whether a tab offers the way to the settings. Opening the screen also
 * records the view and, on iOS, clears the badge and the delivered notifications.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { fetchNotification, type ConsentKey, type Consents } from '@/entities/person/consents';
import { push } from '@/platform/push';
import { dispatchSaveNotificationView } from '@/store/dispatchers';
import { useOnShow } from '@/store/hooks/useOnShow';
import { t } from '@/store/texts';
import { isIOS } from '@/store/utils/platform';
import { unit2x } from '@/theme';
import { NewNotification } from './NewNotification';

/**
 * These strings serve as tab ids, as keys of the labels and as the values of the route's `tab`
 * parameter, so they must agree with the routes.
 */
const activityTab = 'activity';
const benefitTab = 'benefit';

/**
 * Tells whether some consents are all off; what isn't known isn't off. They are read at each focus: people come back
 * from changing them.
 */
function useConsents() {
  // Undefined until the first answer. A failed read is only logged, so the consents known before
  // stay in use.
  const [consents, setConsents] = useState<Consents>();

  useOnShow(() => {
    fetchNotification()
      .then(setConsents)
      .catch((error: unknown) => logError('NotificationScreen_loadAgree', error));
    logEvent('Notification_show_main');
  });
  // The strict comparison keeps unknown consents from counting as off: with `service` false and
  // `follow` undefined the result is false.
  return (...names: ConsentKey[]) => names.every((name) => consents?.[name] === false);
}

/**
 * `allSettled` lets either call fail without stopping the other, and its promise doesn't reject,
 * so the caller may drop it.
 */
const iosPushNotificationSetting = () => Promise.allSettled([push.setBadge(0), push.removeDelivered()]);

const NotificationTab = ({
  selectedTab,
  onClickTab,
}: {
  selectedTab: string;
  onClickTab: (tab: string) => void;
}) => (
  <GeneralTab
    tabs={[activityTab, benefitTab]}
    dict={{ [activityTab]: t('notification/list/myActivity'), [benefitTab]: t('notification/list/benefit') }}
    selectedTab={selectedTab}
    onChanged={onClickTab}
    style={styles.tabs}
  />
);

export default function NotificationScreen({ route: { params } }: ScreenProps<'Notification'>) {
  // The parameter only sets the first tab; after that the tab bar decides.
  const [tab, setTab] = useState(params?.tab === benefitTab ? benefitTab : activityTab);
  const areOff = useConsents();

  useEffect(() => {
    dispatchSaveNotificationView();
    if (isIOS()) void iosPushNotificationSetting();
  }, []);

  return (
    <Page title={t('notificationTitle')} showHeaderBottom={false}>
      <NotificationTab selectedTab={tab} onClickTab={setTab} />
      <SlidingPages index={tab === benefitTab ? 1 : 0}>
        <NewNotification alarmCode="st1" showGoToSettingButton={areOff('service', 'follow')} />
        <NewNotification alarmCode="st2" showGoToSettingButton={areOff('marketing', 'event', 'contents')} />
      </SlidingPages>
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { marginHorizontal: unit2x(15) } });
