/*
 * What stands in place of a brand's products when there are none: one view leads to the product
 * request screen, the other offers a button to ask for the brand itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { SorryView } from '../parts/SorryView';
import type { BrandDetailRow } from './logs';
import { RequestBrandButton } from './RequestBrandButton';

/**
 * The keyword is handed on to the request screen as it is, even when it is undefined.
 */
export const EmptyBrand = ({ keyword }: { keyword: string | undefined }) => (
  <SorryView
    title={t('brand/empty/product')}
    onReport={() => navigation.push('ProductRequest', { keyword })}
  />
);

export const EmptyShoppingProducts = ({ brand }: { brand: BrandDetailRow }) => (
  <View style={styles.empty}>
    <Text style={styles.emptyText}>{t('empty/brand/products')}</Text>
    <RequestBrandButton brand={brand} />
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', rowGap: unit2x(14), paddingVertical: unit2x(100) },
  emptyText: { ...font.baseR28, color: color.gray_400 },
});
