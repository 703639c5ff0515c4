import { View } from 'react-native';
import { Page, Waiting } from '@/components/Page';
import { isStaging } from '@/config/environment';
import { EventRows } from '@/entities/mission/page/EventRows';
import { LinkedImage } from '@/entities/mission/page/pieces';
import type { AttendanceRow } from '@/entities/mission/settings/attendance';
import type { EventShare } from '@/entities/mission/settings/common';
import { ymdDate } from '@/store/dates';
import { t } from '@/store/texts';
import { getStatusBarHeight, layout } from '@/theme';
import { needsNewerApp, VersionPopup } from '../VersionPopup';
import { OnBoardingDailyAlarm, OnBoardingDailyEventBoard, OnBoardingDailyEventTopBoard } from './boards';
import { OnBoardingDailyCompletePopup } from './OnBoardingDailyCompletePopup';
import { showsOn } from './rules';
import { useOnBoardingEvent } from './useOnBoardingEvent';

export default function OnBoardingDailyEvent() {
  const { eventMeta, eventDays, ...event } = useOnBoardingEvent();
  if (!eventMeta) {
    return (
      <Page title={t('attendance/title')}>
        <Waiting error={event.error} onRetry={event.retry} />
      </Page>
    );
  }

  function drawRow(row: AttendanceRow, share: EventShare) {
    switch (row.type) {
      case 'EventTopBoard':
        return (
          <OnBoardingDailyEventTopBoard
            data={row.params}
            shareInfo={share}
            eventDays={eventDays}
            isAvailableEvent={event.isAvailableDailyEvent}
            onClickAttendanceButton={event.onClickAttendanceButton}
          />
        );
      case 'EventBoard':
        return <OnBoardingDailyEventBoard data={row.params} eventDays={eventDays} />;
      case 'AlarmButton':
        return <OnBoardingDailyAlarm {...row.params} />;
      case 'Image':
        return (isStaging() || showsOn(ymdDate(), row.params)) && <LinkedImage {...row.params} />;
      default:
        return null;
    }
  }

  return (
    <View style={layout.flex}>
      <EventRows
        head={
          <View
            style={{
              height: getStatusBarHeight(),
              backgroundColor: eventMeta.statusBarColor ?? 'transparent',
            }}
          />
        }
        rows={eventMeta.contents}
        renderRow={(row) => drawRow(row, eventMeta.share)}
      />
      {event.showCompletePopup && (
        <OnBoardingDailyCompletePopup
          eventId={eventMeta.id}
          eventDays={eventDays}
          popup={eventMeta.popup}
          onClosePopup={event.onCloseCompletePopup}
        />
      )}
      {needsNewerApp(eventMeta) && <VersionPopup {...eventMeta} />}
    </View>
  );
}
