/*
 * Reads a brand by the number in the route and shows its page, a text for an unknown brand, or a
 * waiting view. The brand's name appears in the title bar only once `BrandPage` reports that its
 * top, where the name also stands, has been scrolled away.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { CartButton, SearchButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TabBar } from '@/components/TabBar';
import { t } from '@/store/texts';
import { color, font } from '@/theme';
import { BrandPage } from './BrandPage';
import { useBrand } from './data';

export default function BrandScreen({ route: { params } }: ScreenProps<'Brand'>) {
  // The parameter may be missing or unreadable as a number: '1042' gives 1042, while 'abc' or
  // nothing gives NaN and then 0.
  const { data: brand, hasFailed, retry } = useBrand(Number(params?.brandNo) || 0);
  const [showBrandName, setShowBrandName] = useState(false);

  // `null` and `undefined` mean different things here: an answer without a brand, and no answer
  // yet or a failed read. Keying the page by brand number makes another brand start with fresh
  // tabs and scroll state.
  return (
    <Page
      title={showBrandName ? brand?.BRAND_NM : ''}
      showHeaderBottom={showBrandName}
      buttons={[<SearchButton key="search" />, <CartButton key="cart" />]}
    >
      {brand && (
        <BrandPage
          key={brand.brandNo}
          brand={brand}
          keyword={params?.keyword}
          onLeaveTop={setShowBrandName}
        />
      )}
      {brand === null && <Text style={styles.unknown}>{t('brand/unknown')}</Text>}
      {brand === undefined && <Waiting error={hasFailed} onRetry={retry} />}
      <TabBar focusEnabled={false} />
    </Page>
  );
}

const styles = StyleSheet.create({
  unknown: { ...font.baseR30, marginVertical: 'auto', textAlign: 'center', color: color.gray_400 },
});
