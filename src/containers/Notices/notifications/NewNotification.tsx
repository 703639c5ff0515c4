import { Pressable, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { BottomSpinner, CommonError } from '@/components/Loading';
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
  const list = useNotifications(alarmCode);
  const banners = useCodeRows(bannerCode.AlarmBanner);
  const openSettings = useDebouncedPress(() => navigation.push('ServiceNotification'));

  if (list.isLoading || list.hasFailed) return <Waiting error={list.hasFailed} onRetry={list.retry} />;

  const card = showGoToSettingButton && <TurnOnAlarm onClickButton={openSettings} />;
  const footer = list.isError ? (
    <CommonError error="badRequest" onRetry={list.loadNextQuery} />
  ) : (
    <Blank size={bottomSpace} />
  );
  return (
    <RecyclingList
      data={list.rows}
      above={[
        <View key="head">
          <NotificationBanner banners={banners} />
          {list.isEmpty && (card ? <Blank size={unit2x(100)} /> : <EmptyNotification />)}
          {card}
        </View>,
      ]}
      keyExtractor={({ id }) => String(id)}
      getItemType={(row) => (isBenefit(row) ? 'imageNoti' : 'default')}
      renderItem={({ item }) => (
        <Pressable role="link" onPress={() => list.handleClickNotificationItem(item)}>
          {isBenefit(item) ? <BenefitNotificationItem item={item} /> : <NotificationItem item={item} />}
        </Pressable>
      )}
      onEndReached={list.isError ? undefined : list.loadNextQuery}
      ListFooterComponent={list.isNextDataFetching ? <BottomSpinner /> : footer}
      showsVerticalScrollIndicator={false}
    />
  );
}
