/*
 * Lists past shop deals and opens the detail page of the one pressed. The rows from the server are
 * turned into items once, on loading, and the same item is drawn in the list and handed to the
 * detail page as a parameter.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { Page, Waiting } from '@/components/Page';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { Item } from './Item';
import { toShopEventItem } from './model';

const loadPastDeals = async () => (await needed(graphqlApi.shopPastSections())).map(toShopEventItem);

/**
 * Defined outside the screen so that its identity stays the same between renders and the
 * separators are not mounted anew.
 */
const Hairline = () => <View style={styles.hairline} />;

export default function EventHistory() {
  const { data, hasFailed, retry } = useLoad(loadPastDeals);
  // An empty array is truthy, so a loaded but empty history reaches the list and shows its empty
  // text. Waiting covers the time before data and failures.
  return (
    <Page title={t('deal/past')} showHeaderBottom={false}>
      {data ? (
        <FlatList
          data={data}
          renderItem={({ item }) => (
            <Item
              item={item}
              onPress={() => navigation.push('EventHistoryDetail', { shopEventItem: item })}
            />
          )}
          ItemSeparatorComponent={Hairline}
          ListEmptyComponent={<Text style={styles.empty}>{t('eventHistory/empty')}</Text>}
          contentContainerStyle={styles.list}
        />
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: unit2x(30) },
  hairline: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: unit2x(16),
    backgroundColor: color.gray_100,
  },
  empty: { ...font.baseM30, marginTop: unit2x(160), textAlign: 'center', color: color.gray3 },
});
