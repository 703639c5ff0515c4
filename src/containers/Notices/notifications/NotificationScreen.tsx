import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PushAgreement } from '@/api/endpoints/profile';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { isDone, loadAgree } from '@/api/rest';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { push } from '@/platform/push';
import { dispatchSaveNotificationView } from '@/store/dispatchers';
import { t } from '@/store/texts';
import { isIOS } from '@/store/utils/platform';
import { unit2x } from '@/theme';
import { NewNotification } from './NewNotification';

const activityTab = 'activity';
const benefitTab = 'benefit';

/**
 * Tells whether some consents are all off; what isn't known isn't off. They are read at each focus: people come back
 * from changing them.
 */
function useConsents() {
  const [consents, setConsents] = useState<PushAgreement>();

  useFocusEffect(
    useCallback(() => {
      loadAgree()
        .then((answer) => {
          if (!isDone(answer)) throw new Error('The consents were refused');
          setConsents(answer.response);
        })
        .catch((error: unknown) => logError('NotificationScreen_loadAgree', error));
      logEvent('Notification_show_main');
    }, []),
  );
  return (...names: (keyof PushAgreement)[]) => names.every((name) => consents?.[name] === 'N');
}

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
        <NewNotification alarmCode="st1" showGoToSettingButton={areOff('agreeYn', 'followYn')} />
        <NewNotification
          alarmCode="st2"
          showGoToSettingButton={areOff('adAgreeYn', 'eventYn', 'contentsYn')}
        />
      </SlidingPages>
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { marginHorizontal: unit2x(15) } });
