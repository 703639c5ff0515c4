/*
 * Shows an event page whose contents are rows of data. `useChallenge` supplies the entry, the
 * overlays and the handlers; `Row` picks a component by the row's type, and what happens inside it
 * comes back through `handleEvent`. The viewer and the popups are drawn from `overlays`, and each
 * is closed under its own key.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { HomeButton, ShareButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import type { ScreenProps } from '@/components/screens';
import { EventRows } from '@/entities/mission/page/EventRows';
import { EmptyEvent } from '@/entities/mission/page/pieces';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { unit2x } from '@/theme';
import { Giveaway } from './giveaway/Giveaway';
import { AppliedGiveaways, ApplyPopup } from './giveaway/popups';
import { ImageRow } from './ImageRow';
import { ImageViewer, WelcomePopup } from './overlays';
import { Quests } from './quests/Quests';
import type { ApplyOutcome, ChallengeClientMeta, ChallengeContentRow, ChallengePageEvent } from './settings';
import { useChallenge } from './useChallenge';

interface RowProps {
  row: ChallengeContentRow;
  entry: ChallengeClientMeta;
  onEvent: (event: ChallengePageEvent) => void;
}

function Row({ row, entry, onEvent }: RowProps) {
  // Passes on how an application went. An `applyTimeEvent` gets the outcome and the name laid over
  // its own parameters, so these two win over fields of the same name; other events go on as they
  // are.
  function report(event: ChallengePageEvent, applyState: ApplyOutcome, name: string) {
    // Only a success is logged, while the page hears of every outcome.
    if (applyState === 'success') logEvent('MKT_event_complete', { event_name: entry.name });
    onEvent(
      event.type === 'applyTimeEvent' ? { ...event, params: { ...event.params, applyState, name } } : event,
    );
  }

  switch (row.type) {
    case 'Image':
      return <ImageRow params={row.params} onEvent={onEvent} />;
    case 'Blank':
      return (
        <View style={{ height: unit2x(row.params.size), backgroundColor: row.params.backgroundColor }} />
      );
    case 'Giveaway': {
      // `event` is held back from the component's props. A row without one neither logs nor
      // reports an outcome.
      const { event, ...look } = row.params;
      return <Giveaway {...look} onClickApply={(outcome, name) => event && report(event, outcome, name)} />;
    }
    case 'Quest':
      return <Quests {...row.params} progressColor={entry.definition?.colors?.primary} onEvent={onEvent} />;
    // A row of another type leaves a gap, and the rest of the page still shows.
    default:
      return null;
  }
}

export default function Challenge({ route }: ScreenProps<'EventPageChallenge'>) {
  const navigation = useNavigation();
  const { entry, isEnded, hasFailed, retry, rows, overlays, close, handleEvent, handleClickShare } =
    useChallenge(route.params ?? {});
  const leave = useDebouncedPress(() => navigation.goBack());

  // Stands before the check of `entry`, so an ended event shows nothing but this popup, whether
  // its entry is there or not.
  if (isEnded)
    return (
      <CommonCustomPopUp
        mainTitle="notification/challenge/endEvent"
        colorButtonText="ok"
        onClickColorButton={leave}
      />
    );
  // `null` and `undefined` differ here: `null` shows the empty page, while `undefined` keeps
  // waiting and offers another try after a failure.
  if (!entry)
    return <Page>{entry === null ? <EmptyEvent /> : <Waiting error={hasFailed} onRetry={retry} />}</Page>;

  return (
    <Page
      showHeaderBottom={false}
      buttons={[<HomeButton key="home" />, <ShareButton key="share" onClickButton={handleClickShare} />]}
    >
      <EventRows
        ref={rows}
        rows={entry.contents}
        renderRow={(row) => <Row row={row} entry={entry} onEvent={handleEvent} />}
      />
      {overlays.imageUri ? (
        <ImageViewer source={{ uri: overlays.imageUri }} onClick={close('imageUri')} />
      ) : null}
      {overlays.apply && (
        <ApplyPopup applyParams={overlays.apply} onEvent={handleEvent} onClose={close('apply')} />
      )}
      {overlays.applied && <AppliedGiveaways params={overlays.applied} onClose={close('applied')} />}
      {overlays.isWelcome && <WelcomePopup onClick={close('isWelcome')} />}
    </Page>
  );
}
