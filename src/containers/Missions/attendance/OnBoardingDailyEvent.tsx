/*
 * Puts the daily attendance event on screen. `useOnBoardingEvent` supplies the settings, the
 * number of stamps and the popup flags, and this component keeps no state of its own. Each entry
 * of `contents` becomes a row, a press on the stamp button goes back up to the hook, and the
 * hook's flags decide which popup lies over the rows.
 */
import { View } from 'react-native';
import { Page, Waiting } from '@/components/Page';
import { EventRows } from '@/entities/mission/page/EventRows';
import { t } from '@/store/texts';
import { getStatusBarHeight, layout } from '@/theme';
import { VersionPopup } from '../VersionPopup';
import { OnBoardingDailyEventItem } from './boards';
import { OnBoardingDailyCompletePopup } from './OnBoardingDailyCompletePopup';
import { useOnBoardingEvent } from './useOnBoardingEvent';

export default function OnBoardingDailyEvent() {
  const { eventMeta, eventDays, ...event } = useOnBoardingEvent();
  // The error and the retry matter only while there are no settings; once these are present, the
  // rows show and `event.error` is not looked at.
  if (!eventMeta) {
    return (
      <Page title={t('attendance/title')}>
        <Waiting error={event.error} onRetry={event.retry} />
      </Page>
    );
  }

  // The popups come after the rows so that they are drawn over them.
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
        renderRow={(data) => (
          <OnBoardingDailyEventItem
            data={data}
            shareInfo={eventMeta.share}
            eventDays={eventDays}
            isAvailableEvent={event.isAvailableDailyEvent}
            onClickAttendanceButton={event.onClickAttendanceButton}
          />
        )}
      />
      {event.showCompletePopup && (
        <OnBoardingDailyCompletePopup
          eventId={eventMeta.id}
          eventDays={eventDays}
          popup={eventMeta.popup}
          onClosePopup={event.onCloseCompletePopup}
        />
      )}
      {event.showUpdateVersionPopup && <VersionPopup {...eventMeta} />}
    </View>
  );
}
