/*
 * Loads the popular brands, merges the sponsors into them and shows the first 24 in a carousel.
 * The button below hands the whole merged list, up to 40 brands, to the next screen. As long as
 * there are fewer than three pages a skeleton stands in, with a retry button over it after a
 * failure.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { Carousel, PageDots } from '@/components/Carousel';
import { RetryButton } from '@/components/Loading';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { chunk } from '@/store/utils/lists';
import { font, layout, unit2x } from '@/theme';
import type { PopularBrandEntry } from '../../params';
import { Button, look } from '../../parts';
import { BRAND_ROW_HEIGHT, BrandGrid, Skeletal } from './BrandGrid';
import { mergeBrands, MOST_BRANDS } from './brands';

const PAGES = 3;
/**
 * Two rows of four tiles; the height of the carousel, twice BRAND_ROW_HEIGHT, rests on this.
 */
const PAGE_SIZE = 8;

/** The brands that are matched most, in three pages. */
export function InformalPopularityBrand({ ad }: { ad: readonly PopularBrandEntry[] }) {
  const {
    data: popular,
    hasFailed,
    retry,
  } = useLoad(() => needed(graphqlApi.listPopGoodsBrand(MOST_BRANDS)));
  // Until the popular brands arrive the sponsors are merged alone. Four of them make one page,
  // which is less than PAGES, so the skeleton stays.
  const brands = useMemo(() => mergeBrands(ad, popular ?? []), [ad, popular]);
  // 40 brands give five chunks, of which the first three are kept.
  const pages = useMemo(() => chunk(brands, PAGE_SIZE).slice(0, PAGES), [brands]);
  const [index, setIndex] = useState(0);
  // Passes `brands` and not `pages`, so the brands beyond the third page are included.
  const showAll = useDebouncedPress(() => navigation.push('PopularityBrand', { brands }));

  return (
    <View style={styles.section}>
      <Text role="heading" style={[look.title, font.baseB36, styles.title]}>
        {t('skinCare/popularity/brand')}
      </Text>
      {pages.length < PAGES ? (
        <View>
          <Skeletal />
          {hasFailed && (
            <View style={[StyleSheet.absoluteFill, layout.center]}>
              <RetryButton onPress={retry} />
            </View>
          )}
        </View>
      ) : (
        <Carousel
          data={pages}
          width={unit2x(360)}
          height={2 * BRAND_ROW_HEIGHT}
          onIndexChange={setIndex}
          renderItem={({ item }) => <BrandGrid brands={item} />}
        />
      )}
      <PageDots count={pages.length || PAGES} index={index} style={styles.dots} />
      <Button title={`${t('brandList')} ${t('seeMore')}`} onPress={showAll} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: unit2x(30), paddingBottom: unit2x(40) },
  title: { marginHorizontal: unit2x(16), marginBottom: unit2x(20) },
  dots: { columnGap: unit2x(6), marginBottom: unit2x(20) },
  button: { marginHorizontal: unit2x(15) },
});
