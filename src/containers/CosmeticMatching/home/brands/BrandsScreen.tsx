/*
 * Shows the brands that came with the navigation in one scrolling grid, with a button to the brand
 * search below. It requests nothing itself: the brand section of the home passes its merged list,
 * so the sponsors keep their places here and are tracked by the same grid.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace, c, unit2x } from '@/theme';
import { Button, look } from '../../parts';
import { BrandGrid } from './BrandGrid';

/** All the brands that the home has handed over. */
export default function PopularityBrand({ route }: ScreenProps<'PopularityBrand'>) {
  // Without params the list is empty, and then neither the title nor the search button is drawn.
  const brands = route.params?.brands ?? [];
  const search = useDebouncedPress(() =>
    navigation.push('SearchBrandWithRecommendations', { from: 'cosmeticsmatch' }),
  );
  return (
    <Page showHeaderBottom={false}>
      {brands.length > 0 && (
        <ScrollView showsVerticalScrollIndicator={false}>
          <Text role="heading" style={look.headline}>
            {t('skinCare/popularity/brand')}
          </Text>
          <Text style={[look.text, look.centred, c.gray_400, styles.text]}>{t('use/frequent/brand')}</Text>
          <BrandGrid brands={brands} />
          <Button title={t('search/brand')} onPress={search} style={styles.button} />
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: unit2x(6), marginBottom: unit2x(30) },
  button: { marginHorizontal: unit2x(15), marginBottom: unit2x(30) + bottomSpace },
});
