/*
 * Draws one notification list, chosen by its alarm code. `useNotifications` supplies the paging
 * state, the rows ready to draw and the press handler, while the banners come from a hook of their
 * own. Until there is data, a waiting view stands in for the list. After that the banners, the
 * empty notice and the alarm card form the head of the list and scroll with it.
 */
import { Pressable, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { bannerCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { bottomSpace, unit2x } from '@/theme';
import { isBenefit } from './messages';
import { BenefitNotificationItem, NotificationItem } from './NotificationItem';
import { EmptyNotification, NotificationBanner, TurnOnAlarm } from './parts';
import { useNotifications } from './useNotifications';

interface NewNotificationProps {
  alarmCode: string;
  showGoToSettingButton?: boolean;
}

/** The list of one tab. */
export function NewNotification({ alarmCode, showGoToSettingButton = false }: NewNotificationProps) {
  const { pages, rows, handleClickNotificationItem } = useNotifications(alarmCode);
  const banners = useCodeRows(bannerCode.AlarmBanner);
  const openSettings = useDebouncedPress(() => navigation.push('ServiceNotification'));

  // The hooks above must stay before this return, since React needs them in the same order on each
  // render. An empty array passes the test, so a tab without rows still gets its head.
  if (!pages.data) return <Waiting error={pages.hasFailed} onRetry={pages.retry} />;

  // `false` draws nothing. When the card shows, it replaces the empty notice of a list that ended
  // without rows.
  const card = showGoToSettingButton && <TurnOnAlarm onClickButton={openSettings} />;
  return (
    <RecyclingList
      pages={pages}
      data={rows}
      above={[
        <View key="head">
          <NotificationBanner banners={banners} />
          {pages.isEnded &&
            rows.length === 0 &&
            (card ? <Blank size={unit2x(100)} /> : <EmptyNotification />)}
          {card}
        </View>,
      ]}
      keyExtractor={({ id }) => String(id)}
      getItemType={(row) => (isBenefit(row) ? 'imageNoti' : 'default')}
      renderItem={({ item }) => (
        <Pressable role="link" onPress={() => handleClickNotificationItem(item)}>
          {isBenefit(item) ? <BenefitNotificationItem item={item} /> : <NotificationItem item={item} />}
        </Pressable>
      )}
      ListFooterComponent={<Blank size={bottomSpace} />}
      showsVerticalScrollIndicator={false}
    />
  );
}
