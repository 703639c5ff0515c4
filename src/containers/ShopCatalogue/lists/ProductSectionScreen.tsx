/*
 * Shows one product section as an endless list under its picture and title. The section number
 * comes from the route, useProductSection loads the pages for it, and Section chooses between
 * failure, spinner and list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CartButton, SearchButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { DynamicHeightImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { LoadFailed } from '../LoadFailed';
import { ProductList } from '../products/layouts';
import { useProductSection } from './useProductSection';

const buttons = [<SearchButton key="search" />, <CartButton key="cart" />];

function Section({ sectionNo }: { sectionNo: number }) {
  const { sectionInfo, pages } = useProductSection({ sectionNo });
  // The number 0 stands for a missing one, so no retry is offered. The check comes after the hook
  // because hooks must run in the same order at each render.
  if (sectionNo === 0) return <LoadFailed />;
  // A failure is checked before the data, so it replaces the list even if there are products to
  // show.
  if (pages.hasFailed) return <LoadFailed onRetry={pages.retry} />;
  if (!pages.data) return <LoadingSpinner customStyle={layout.flex} />;
  return (
    <ProductList
      pages={pages}
      products={pages.data}
      above={[
        <View key="title">
          <DynamicHeightImage uri={sectionInfo?.sectionImageUrl} />
          <Text role="heading" style={styles.title}>
            {sectionInfo?.sectionTitle}
          </Text>
        </View>,
      ]}
      ListFooterComponent={<Blank size={bottomSpace} />}
    />
  );
}

export default function ProductSectionScreen({ route }: ScreenProps<'ProductSection'>) {
  return (
    <Page showHeaderBottom={false} buttons={buttons}>
      <Section sectionNo={route.params?.sectionNo ?? 0} />
    </Page>
  );
}

const styles = StyleSheet.create({
  title: {
    ...font.baseB40,
    marginHorizontal: unit2x(16),
    marginVertical: unit2x(20),
    color: color.defaultFontColor,
  },
});
