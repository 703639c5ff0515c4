/*
 * Shows the fortune-cookie event in steps: find the scheduled event's index, download the settings
 * file for it, then draw the cookie page from that file. Until both are there the page waits, and
 * an event that is over ends in a popup that leads back. On the cookie page a single query hook
 * holds today's message, which the header and the body share. A successful draw starts the body's
 * animation through its ref and scrolls the list to it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { downloadJson } from '@/api/files';
import { needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { loadEventNotifyList } from '@/api/rest/events';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { usePopup, withPopupProvider } from '@/components/Popup';
import { useScheduledEventIdx } from '@/entities/event/useScheduledEventIdx';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { getFortuneCookieJsonUrl } from '@/store/urls/media';
import { bottomSpace, unit2x } from '@/theme';
import { EventSuggest } from '../EventSuggest';
import { FortuneCookieBody, Header, type FortuneCookieBodyHandle } from './blocks';
import { executeTask, isValidImage, sizeOf, type FortuneCookieMeta } from './meta';
import { cookieLog, useFortuneCookieMessageQuery } from './useFortuneCookieMessageQuery';

/**
 * An empty list stands in until the answer comes, so EventSuggest can be drawn from the start.
 */
const useOngoingEventList = (seq = 1, count = 30) =>
  useLoad(() =>
    loadEventNotifyList({ seq, count, step: ['ON_PROGRESS'], status: 'ACTIVE', order: 'SHUFFLE' }),
  ).data?.data?.response ?? [];

function useFortuneCookieEventDetail(idx: number | undefined) {
  // While the index is unknown the second argument is false and not a key. The page tests idx as
  // well before it draws the cookie.
  const { data, hasFailed, retry } = useLoad(
    () => needed(downloadJson<FortuneCookieMeta>(getFortuneCookieJsonUrl(idx ?? 0))),
    idx !== undefined && String(idx),
  );
  return { fortuneCookieEventDetail: data, hasFailed, retry };
}

function CookiePage({ idx, meta }: { idx: number; meta: FortuneCookieMeta }) {
  const list = useRef<ScrollView>(null);
  const body = useRef<FortuneCookieBodyHandle>(null);
  // A ref, as the height is needed just at the moment of a draw; a state would render the page
  // again at each layout.
  const headerHeight = useRef(0);
  const ongoing = useOngoingEventList();
  const { message, loading, requestFortuneCookieMessage, pressLike } = useFortuneCookieMessageQuery(
    idx,
    () => {
      // Runs after a successful draw. The header is the first child of the list, so its measured
      // height is the distance to scroll for the body to come into view. Both refs may be empty by
      // then, if the page has closed.
      body.current?.play();
      list.current?.scrollTo({ y: headerHeight.current });
    },
  );
  // Spread into the header and the body alike, so their buttons start the same draw and become
  // inactive together once there is a message.
  const drawing = {
    activated: !message,
    onPressFetchFortuneCookieButton: () => void requestFortuneCookieMessage(),
  };

  return (
    <ScrollView ref={list} showsVerticalScrollIndicator={false}>
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
        <Header {...meta.header} {...drawing} loading={loading} />
      </View>
      <FortuneCookieBody
        ref={body}
        {...meta.body}
        {...drawing}
        fortuneCookieMessage={message}
        onLikePress={pressLike}
      />
      {meta.footerImages?.map((image, index) => {
        const { task } = image;
        const picture = isValidImage(image) && (
          <CachedImage key={index} source={{ uri: image.url }} style={[sizeOf(image), image.style]} />
        );
        // A footer image without a task is a plain picture; with one it becomes a link.
        if (!task) return picture;
        return (
          <Pressable key={index} role="link" aria-label={t('event/open')} onPress={() => executeTask(task)}>
            {picture}
          </Pressable>
        );
      })}
      <EventSuggest suggestEvents={ongoing} excludeEventIdx={meta.eventIdx} />
      <Blank size={bottomSpace + unit2x(20)} />
    </ScrollView>
  );
}

function FortuneCookieEvent() {
  const popup = usePopup();
  const navigation = useNavigation();
  // Serves as the key of CookiePage: when it changes, the page is mounted anew, and the body's
  // broken or whole state is worked out again from the message of the new day.
  const today = useAppSelector(({ status }) => status.dayCheck);
  const { idx, missing, retry } = useScheduledEventIdx({ category: 'cookie' });
  // An event that is over leaves nothing to retry, so the popup's closing goes back and no Waiting
  // is shown. After any other reason the person stays and can try again.
  const isOver = missing === 'over';
  // An effect event sees the latest isOver, popup and navigation without being a dependency, so
  // the effect below runs again just when missing changes.
  const tell = useEffectEvent(() => {
    // Given for confirming and for dismissing, so both ways out of the popup end alike.
    const close = () => {
      popup.hide();
      if (isOver) navigation.goBack();
    };
    popup.show({ title: t(isOver ? 'event/over' : 'error/share'), onConfirm: close, onDismiss: close });
  });
  useEffect(() => {
    if (missing) tell();
  }, [missing]);
  // Two loads can fail, and each has its own retry: without an index the search for the event is
  // repeated, with one the download.
  const { fortuneCookieEventDetail: meta, hasFailed, retry: reload } = useFortuneCookieEventDetail(idx);
  useEffect(
    () => logEvent('Event_show_detail', { ...cookieLog, post_type: 'apply', place: 'FortuneCookieEvent' }),
    [],
  );

  return (
    <Page title={meta?.title}>
      {idx !== undefined && meta ? (
        <CookiePage key={today} idx={idx} meta={meta} />
      ) : (
        !isOver && <Waiting error={missing ?? hasFailed} onRetry={idx === undefined ? retry : reload} />
      )}
    </Page>
  );
}

/**
 * The provider has to be outside, because usePopup is called in the component itself and again in
 * the message query below it.
 */
export default withPopupProvider(FortuneCookieEvent);
