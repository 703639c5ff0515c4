import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { loadEventResult } from '@/api/rest/events';
import { isDone } from '@/api/rest/isDone';
import { OutlinePill } from '@/components/Choices/pills';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { bg, c, font, isIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { onCheckUserEventWinningStatus } from '../event';
import { EventSuggest } from '../EventSuggest';
import { OutcomePopup } from '../OutcomePopup';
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
  if (!isDone(answer)) throw new Error('The result was refused');
  return answer.response?.stsCd ? answer.response : null;
}

interface PopupProps {
  isVisible: boolean;
  hasWon: boolean;
  onClose: () => void;
  onClickPrizeButton: () => void;
}

const EventResultPopup = ({ hasWon, onClickPrizeButton, ...popup }: PopupProps) =>
  hasWon ? (
    <OutcomePopup {...popup} isGood title={t('popup/winner/title')} text={t('popup/winner/subTitle')}>
      <Pressable role="button" onPress={onClickPrizeButton} style={styles.prize}>
        <Text style={[font.baseB30, c.white]}>{t('popup/button/text/showPrize')}</Text>
      </Pressable>
      <Pressable role="button" hitSlop={layout.hitSlop} onPress={popup.onClose}>
        <Text style={[font.baseM28, c.gray_400]}>{t('confirm')}</Text>
      </Pressable>
    </OutcomePopup>
  ) : (
    <OutcomePopup
      {...popup}
      isGood={false}
      title={t('popup/unWinnable/title')}
      text={t('popup/unWinnable/subTitle')}
    />
  );

export default function EventResult({ route }: ScreenProps<'EventResult'>) {
  const { idx = 0, suggestEvents = [] } = route.params ?? {};
  const screen = useNavigation();
  const isFocused = useIsFocused();
  const { data: event, hasFailed, retry } = useLoad(() => fetchEventResult(idx), String(idx));
  const [showsPopup, setShowsPopup] = useState(false);
  useEffect(() => {
    if (event === null && isFocused) screen.goBack();
  }, [event, isFocused, screen]);

  const openApplications = useDebouncedPress((tab: 'all' | 'win') => {
    setShowsPopup(false);
    logEvent('Event_click_status', { event_id: idx, event_name: event?.title, place: 'eventWinners' });
    navigation.push('EventApply', { tab });
  });
  const openChannel = useDebouncedPress(() => void opener.open(settings.MESSENGER_CHANNEL_URL));

  return (
    <Page
      title={t('event')}
      buttons={[
        <OutlinePill key="status" label={t('apply/status/title')} onPress={() => openApplications('all')} />,
      ]}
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
          <Pressable role="button" onPress={() => setShowsPopup(true)} style={styles.check}>
            <Text style={[font.baseB32, c.white]}>{t('button/check/winningResult')}</Text>
          </Pressable>
          <EventResultPopup
            isVisible={showsPopup}
            hasWon={onCheckUserEventWinningStatus(event.prizeMember, getNickname())}
            onClose={() => setShowsPopup(false)}
            onClickPrizeButton={() => openApplications('win')}
          />
        </>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

const notch = isIPhoneX() ? unit2x(20) : 0;

const styles = StyleSheet.create({
  channel: { width: '100%', height: unit2x(116) },
  check: { ...layout.center, ...bg.gray_850, height: unit2x(70) + notch, paddingBottom: notch },
  prize: {
    ...layout.center,
    ...bg.primary_pink,
    width: unit2x(180),
    height: unit2x(44),
    borderRadius: unit2x(22),
  },
});
