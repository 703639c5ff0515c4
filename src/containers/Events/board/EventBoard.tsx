/*
 * Shows the listed events as cards and leads on to an event, its winners or the person's own
 * applications. The rows are loaded once and serve three purposes: they fill the list, they supply
 * the suggestions for the winners screen, and they are searched for an event named in the route.
 * If that event is among them, the board arranges to be replaced by its detail screen. EventCard
 * only draws and reports presses; navigation and logging stay in EventBoard.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { EventRecord } from '@/api/endpoints/events';
import { logEvent } from '@/api/logging/analytics';
import { loadEventNotifyListLegacy } from '@/api/rest/events';
import { rowsOf } from '@/api/rest/isDone';
import { RiseIn } from '@/components/Animation/RiseIn';
import { OutlinePill } from '@/components/Choices/pills';
import { StagingLabel } from '@/components/Layout/StagingLabel';
import { Page, Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { RecyclingList } from '@/components/RecyclingList';
import { TextWithNumberFont } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { getEventBoardImage } from '@/store/urls/media';
import { bd, bg, c, font, layout, unit2x } from '@/theme';
import { convertEventPeriodText, isListed, statusOf, suggestionsFor } from '../event';
import { useOpenEvent } from '../EventSuggest';

/**
 * The filter runs after loading, so the board may show fewer rows than were fetched, or none at
 * all.
 */
const loadBoard = async () => (await rowsOf(loadEventNotifyListLegacy(1, 20))).filter(isListed);

function EventCard({
  row,
  onOpen,
  onOpenWinners,
}: {
  row: EventRecord;
  onOpen: () => void;
  onOpenWinners: () => void;
}) {
  // The status code alone decides the label, its colour and whether the winners button exists.
  const { text, color, hasWinners } = statusOf(row.stsCd);
  // The winners button lies outside the Pressable that opens the event, so each press has just one
  // meaning.
  return (
    <View role="listitem" style={styles.card}>
      <Pressable role="link" onPress={onOpen}>
        <CachedImage source={{ uri: getEventBoardImage(row.img ?? '') }} style={styles.picture} />
        <View style={styles.words}>
          <Text style={[font.baseB24, { color }]}>{t(text)}</Text>
          <Text numberOfLines={2} style={[font.baseB32, c.gray_800]}>
            {row.title}
          </Text>
          <TextWithNumberFont style={[font.baseR24, c.gray_400]}>
            {convertEventPeriodText(row.fromYmd, row.toYmd, ' - ')}
          </TextWithNumberFont>
        </View>
      </Pressable>
      {hasWinners && (
        <Pressable role="button" onPress={onOpenWinners} style={styles.winners}>
          <Text style={[font.baseB28, c.white]}>{t('event/winnerButton/title')}</Text>
        </Pressable>
      )}
      <StagingLabel text={`EventId : ${row.idx}`} />
    </View>
  );
}

export default function EventBoard({ route }: ScreenProps<'EventBoard'>) {
  const { data: rows, hasFailed, retry } = useLoad(loadBoard);
  // The empty dependency list ties this to the mounting of the screen, not to the arrival of rows
  // or to later renders.
  useEffect(() => logEvent('Event_show_default'), []);

  const screen = useScreen();
  // The route's idx may be text, hence the conversion: '12' finds the event 12. Without an idx the
  // result is NaN, which equals nothing, so the board simply stays.
  const wanted = rows?.find(({ idx }) => idx === Number(route.params?.idx));
  // Runs once the rows contain the wanted event. The replacement is handed to whenBack instead of
  // being carried out here directly. As find returns the same object from the same rows, ordinary
  // renders do not register it again.
  useEffect(() => {
    if (wanted)
      screen.whenBack(() => screen.replace('EventDetail', { idx: wanted.idx, stsCd: wanted.stsCd }));
  }, [wanted, screen]);

  const open = useOpenEvent('navigate');
  const openStatus = useDebouncedPress(() => {
    // This press belongs to no particular event, so the event fields are sent as null explicitly.
    logEvent('Event_click_status', { place: 'eventBoard', event_id: null, event_name: null });
    navigation.push('EventApply');
  });
  // The suggestions are picked from the rows already on the board, so they need no request here.
  // The empty array only satisfies the type: a card can be pressed only after rows have loaded.
  const openWinners = useDebouncedPress(({ idx, title }: EventRecord) => {
    navigation.push('EventResult', { idx, suggestEvents: suggestionsFor(idx, rows ?? []) });
    logEvent('Event_click_winners', { event_id: idx, event_name: title });
  });

  // An empty array still counts as loaded and leads to the list's empty text; Waiting covers only
  // loading and failure. The cards rise one after another: row 0 starts at once, row 3 after 900
  // ms, and with a duration of 800 ms it is done at 1700 ms.
  return (
    <Page
      title={t('event')}
      buttons={[<OutlinePill key="status" label={t('apply/status/title')} onPress={openStatus} />]}
    >
      {rows ? (
        <View role="list" style={layout.flex}>
          <RecyclingList
            data={rows}
            keyExtractor={({ idx }) => String(idx)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
            ListEmptyComponent={<Text style={styles.empty}>{t('event/empty')}</Text>}
            renderItem={({ item, index }) => (
              <RiseIn duration={800} delay={300 * index}>
                <EventCard row={item} onOpen={() => open(item)} onOpenWinners={() => openWinners(item)} />
              </RiseIn>
            )}
          />
        </View>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
      <TabBar />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: unit2x(40) },
  card: {
    ...bd.gray_100,
    alignSelf: 'center',
    width: unit2x(330),
    marginBottom: unit2x(20),
    borderWidth: 1,
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  picture: { ...bg.gray_50, width: unit2x(330), height: unit2x(180) },
  words: { gap: unit2x(6), padding: unit2x(15) },
  winners: { ...layout.center, ...bg.gray_850, height: unit2x(44) },
  empty: { ...font.baseR28, ...c.gray_400, marginTop: unit2x(200), textAlign: 'center' },
});
