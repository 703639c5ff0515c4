import { StyleSheet, Text, View } from 'react-native';
import { CartButton, SearchButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { BottomSpinner, LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { DynamicHeightImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { LoadFailed } from '../LoadFailed';
import { ProductList } from '../products/layouts';
import { useProductSection } from './useProductSection';

const buttons = [<SearchButton key="search" />, <CartButton key="cart" />];

function Section({ sectionNo }: { sectionNo: number }) {
  const { sectionInfo, sectionProducts, isError, isNextDataFetching, loadNextQuery, retry } =
    useProductSection({ sectionNo });
  if (isError) return <LoadFailed onRetry={retry} />;
  if (!sectionProducts) return <LoadingSpinner customStyle={layout.flex} />;
  return (
    <ProductList
      products={sectionProducts}
      above={[
        <View key="title">
          <DynamicHeightImage uri={sectionInfo?.sectionImageUrl} />
          <Text role="heading" style={styles.title}>
            {sectionInfo?.sectionTitle}
          </Text>
        </View>,
      ]}
      ListFooterComponent={isNextDataFetching ? <BottomSpinner /> : <Blank size={bottomSpace} />}
      onEndReached={loadNextQuery}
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
