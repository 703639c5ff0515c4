/*
 * Shows the delivery and return terms of one product. The product is loaded for its delivery fee
 * alone, which becomes the titled rows in the box; until there are rows, a waiting view stands in
 * their place.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getProduct } from '@/api/shop';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { getPolicyDescriptions } from './model';
import { PolicyRows } from './PolicyRows';

export default function PolicyDeliveryScreen({ route: { params } }: ScreenProps<'PolicyDelivery'>) {
  const {
    data: rows,
    isLoading,
    retry,
  } = useLoad(async () => {
    // A refused request becomes undefined instead of an exception, so it shows up below as missing
    // rows.
    const result = await getProduct(params?.productId ?? 0);
    return result.isOk() ? getPolicyDescriptions(result.value().deliveryFee) : undefined;
  });
  const title = t('inquiry/deliveryPolicy/title');
  // Missing rows mean waiting while the load runs and an error once it has ended, which is when
  // the retry is of use.
  return (
    <Page title={title} showHeaderBottom={false}>
      {rows ? (
        <ScrollView contentContainerStyle={styles.body}>
          <Text style={styles.heading}>{title}</Text>
          <View style={styles.box}>
            <PolicyRows rows={rows} />
          </View>
        </ScrollView>
      ) : (
        <Waiting error={!isLoading} onRetry={retry} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { padding: unit2x(16), rowGap: unit2x(12) },
  heading: { ...font.baseB32, color: color.gray_800 },
  box: { borderWidth: 1, borderColor: color.gray_100, borderRadius: unit2x(10) },
});
