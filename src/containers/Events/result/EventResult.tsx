/*
 * Shows the outcome of one event: prizes, notices, further events and a popup telling the user
 * whether they won. The event is loaded by the index in the route, and what the load returns
 * decides the screen. A failure offers a retry, an event that doesn't exist leads back, and
 * anything else fills the page. The popup's status is worked out during render from the event's
 * winners and the user's nickname.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { loadEventResult } from '@/api/rest/events';
import { isDone } from '@/api/rest/isDone';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { onCheckUserEventWinningStatus } from '../event';
import { EventSuggest } from '../EventSuggest';
import { EventResultCheckButton, EventResultPopup, GoToEventApplyButton } from './controls';
import {
  EventResultNotice,
  EventResultPrize,
  EventResultPrizeInfo,
  EventResultTitle,
  EventResultUserUpdate,
} from './sections';

/** Null where the server has no such event. */
async function fetchEventResult(idx: number) {
  const answer = await loadEventResult(idx);
  // A refusal has to throw, so that it ends as a failed load with a retry. Returning null would be
  // taken for a missing event and close the screen.
  if (!isDone(answer)) throw new Error('The result was refused');
  // An answer without a status code counts as no event.
  return answer.response?.stsCd ? answer.response : null;
}

export default function EventResult({ route }: ScreenProps<'EventResult'>) {
  // Opened without parameters, the screen asks for index 0 and suggests nothing.
  const { idx = 0, suggestEvents = [] } = route.params ?? {};
  const screen = useNavigation();
  const isFocused = useIsFocused();
  const { data: event, hasFailed, retry } = useLoad(() => fetchEventResult(idx), String(idx));
  const [showsPopup, setShowsPopup] = useState(false);
  useEffect(() => {
    // Only null leads back: while the load is running or has failed, event isn't null and the
    // waiting view stays. If the answer comes while another screen is in front, nothing happens
    // until this one has the focus again, which reruns the effect.
    if (event === null && isFocused) screen.goBack();
  }, [event, isFocused, screen]);

  const handleClickOpenWinningPopup = () => setShowsPopup(true);
  const handleClickCloseWinningPopup = () => setShowsPopup(false);
  // The header button asks for all applications, the popup's prize button for the wins. The header
  // button is there before the event has loaded, so the logged title can be undefined.
  const openApplications = useDebouncedPress((tab: 'all' | 'win') => {
    // Closed before moving on, so the popup neither stays over the next screen nor greets the user
    // on return.
    handleClickCloseWinningPopup();
    logEvent('Event_click_status', { event_id: idx, event_name: event?.title, place: 'eventWinners' });
    navigation.push('EventApply', { tab });
  });
  const openChannel = useDebouncedPress(() => void opener.open(settings.MESSENGER_CHANNEL_URL));

  return (
    <Page
      title={t('event')}
      buttons={[<GoToEventApplyButton key="status" onClick={() => openApplications('all')} />]}
    >
      {event ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false}>
            <EventResultTitle event={event} />
            <EventResultPrizeInfo event={event} />
            <EventResultPrize event={event} />
            <EventResultUserUpdate />
            <EventSuggest suggestEvents={suggestEvents} />
            <Pressable role="link" aria-label={t('event/result/channel')} onPress={openChannel}>
              <Image source={images.img_kakao_channel} style={styles.channel} />
            </Pressable>
            <EventResultNotice notice={event.eventNotice} />
          </ScrollView>
          <EventResultCheckButton onClickButton={handleClickOpenWinningPopup} />
          <EventResultPopup
            isVisible={showsPopup}
            resultStatus={onCheckUserEventWinningStatus(event.prizeMember, getNickname())}
            onClose={handleClickCloseWinningPopup}
            onClickPrizeButton={() => openApplications('win')}
          />
        </>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ channel: { width: '100%', height: unit2x(116) } });
