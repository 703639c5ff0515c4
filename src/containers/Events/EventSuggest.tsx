/*
 * Shows a strip of suggested events and holds the rule for opening an event row, which other lists
 * can use too. A press runs through a debounce into that rule, which either follows the row's link
 * or goes to the event's own page. The strip always pushes, so a suggestion opened from an event
 * page goes on top of it.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { EventRecord } from '@/api/endpoints/events';
import { CachedImage } from '@/components/Pictures';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getEventBoardImage } from '@/store/urls/media';
import { bg, c, font, unit2x } from '@/theme';
import { getLinkData } from './event';

/** Gives what opens a row of any event list: its link if it has one, else its page. */
export function useOpenEvent(move: 'navigate' | 'push') {
  const openLink = useOpenLink('EventBoard');
  return (row: EventRecord) => {
    // Link data without a link in it counts as having none, so such a row still opens its event
    // page.
    const link = getLinkData(row);
    if (link?.link) openLink(link);
    else navigation[move]('EventDetail', { idx: row.idx, stsCd: row.stsCd });
  };
}

export function EventSuggest({
  suggestEvents,
  excludeEventIdx,
}: {
  suggestEvents: readonly EventRecord[];
  /**
   * Meant for the event already on screen. Left undefined, it matches no row and nothing is
   * dropped.
   */
  excludeEventIdx?: number;
}) {
  const open = useDebouncedPress(useOpenEvent('push'));
  // Without suggestions the heading goes too, instead of standing over an empty strip. The hooks
  // come before this return, because React needs them called in the same order each time.
  if (suggestEvents.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {t('event/result/recommend/title')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {suggestEvents
          .filter(({ idx }) => idx !== excludeEventIdx)
          .map((row) => (
            <Pressable
              key={row.idx}
              role="link"
              aria-label={row.title ?? t('event')}
              onPress={() => open(row)}
            >
              <CachedImage source={{ uri: getEventBoardImage(row.img ?? '') }} style={styles.banner} />
            </Pressable>
          ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: unit2x(14), paddingVertical: unit2x(24) },
  title: { ...font.baseB32, ...c.gray_800, marginHorizontal: unit2x(12) },
  strip: { gap: unit2x(10), paddingHorizontal: unit2x(12) },
  banner: { ...bg.gray_50, width: unit2x(260), height: unit2x(146), borderRadius: unit2x(5) },
});
