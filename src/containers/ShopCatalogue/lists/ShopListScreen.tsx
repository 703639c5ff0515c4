/*
 * Loads the shop's events once the screen opens and lists them with number and label. Until there
 * is an answer, Waiting stands in for the list. A press opens the chosen event by its number.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { getEventList } from '@/api/shop';
import { Page, Waiting } from '@/components/Page';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

/** Every exhibition that the shop holds, by its number. */
export default function ShopListScreen() {
  const {
    data: events,
    isLoading,
    retry,
  } = useLoad(async () => {
    // A refused request becomes undefined, not an empty list. The screen tells the two apart:
    // undefined with loading over shows the error and its retry, while an empty list shows an
    // empty page.
    const result = await getEventList();
    return result.isOk() ? result.value() : undefined;
  });
  // Debounced, so that a quick double tap doesn't push the event screen twice.
  const open = useDebouncedPress((eventNo: number) => navigation.push('ShopEvent', { eventNo }));
  return (
    <Page showHeaderBottom={false}>
      {events ? (
        <ScrollView contentContainerStyle={styles.list}>
          {events.map(({ eventNo, label }) => (
            <Pressable key={eventNo} role="link" onPress={() => open(eventNo)} style={styles.box}>
              <Text style={styles.number}>{t('shopList/eventNo', eventNo)}</Text>
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
        </ScrollView>
      ) : (
        <Waiting error={!isLoading} onRetry={retry} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: unit2x(16), rowGap: unit2x(10) },
  box: {
    padding: unit2x(16),
    rowGap: unit2x(4),
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  number: { ...font.baseR24, color: color.gray_400 },
  label: { ...font.baseB30, color: color.defaultFontColor },
});
