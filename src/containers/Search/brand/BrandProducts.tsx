/*
 * Lists a brand's cosmetics by category, with a row of category chips above a two-column list. Two
 * reads follow one another: the first brings the tabs with their counts, and only if these hold
 * products is the brand's name passed to the second, which reads the goods of the chosen tab. The
 * chosen tab is kept as a position in the array of tabs. `body` turns the state of both reads into
 * a waiting view, an empty text or the list.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { BrandProduct } from '@/entities/cosmetic/BrandProduct';
import { EmptySearchedCosmetic } from '@/entities/cosmetic/EmptySearchedCosmetic';
import { COSMETIC_MATCHING_FILTER } from '@/store/constants/app';
import { t } from '@/store/texts';
import { bd, bg, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useBrandByName, useBrandProducts, useBrandSkinMatchingPossilbeTab } from './data';
import { getProductCountFromTabs, INIT_COSMETIC_TAB, type CosmeticCategoryTab } from './model';

/**
 * Builds on the model's starting tab; the fields after the spread win over its own. The result is
 * the input for reading the tabs, and also the category in use while there is no tab at the chosen
 * position.
 */
const getInitCosmeticTab = (): CosmeticCategoryTab => ({
  ...INIT_COSMETIC_TAB(),
  categoryId: '4000',
  subCategories: Object.values(COSMETIC_MATCHING_FILTER),
});

/** Those of a brand's cosmetics that belong to the categories of cosmetic matching. */
export default function BrandProducts({ route: { params } }: ScreenProps<'BrandProducts'>) {
  const { brandName, brandImage } = params;
  // The image from the route stands in while the lookup gives null or undefined. If neither yields
  // an image, the round grey box is drawn empty, so the title keeps its place.
  const logo = useBrandByName(brandName, brandImage) ?? brandImage;
  const counts = useBrandSkinMatchingPossilbeTab(brandName, getInitCosmeticTab());
  const tabs = counts.cosmeticCategoryTab;
  // Guards three things: the name passed to the list's read, the chips, and the empty text.
  const hasProducts = getProductCountFromTabs(tabs) > 0;
  // Starts at the first tab and is only changed by pressing a chip, so it stays within the tabs as
  // long as their number doesn't shrink.
  const [index, setIndex] = useState(0);
  const list = useBrandProducts(hasProducts ? brandName : '', 'pop', tabs?.[index] ?? getInitCosmeticTab());

  // The order of the checks matters, since each relies on the ones before it.
  function body() {
    // Nothing can be said about the goods before the tabs are there. A failure here retries the
    // read of the tabs, not that of the list.
    if (!tabs) return <Waiting error={counts.hasFailed} onRetry={counts.retry} />;
    // Has to come before the check for missing list data: without products the brand's name was
    // never passed to `useBrandProducts`, so there is no answer for this brand to wait for. An
    // empty list for the chosen tab ends here too, with the chips still in place to pick another.
    if (!hasProducts || list.data?.length === 0)
      return <Text style={styles.empty}>{t('brandProducts/empty')}</Text>;
    // Reached only when the tabs hold products, so missing data means that the list is still being
    // read or has failed.
    if (!list.data) return <Waiting error={list.hasFailed} onRetry={list.retry} />;
    return (
      <RecyclingList
        // Another category begins at its top.
        key={index}
        pages={list}
        data={list.data}
        numColumns={2}
        keyExtractor={({ shopId, goodsNo }) => `${shopId}_${goodsNo}`}
        renderItem={({ item, index: place }) => (
          <View style={place % 2 ? styles.right : styles.left}>
            <BrandProduct type="searchBrand" product={item} />
          </View>
        )}
        ListFooterComponent={<EmptySearchedCosmetic keyword={brandName} />}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
      />
    );
  }

  return (
    <View style={layout.safeArea}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton source={images.ic_24_back} />}
        centerComponent={
          <View style={styles.title}>
            <View style={styles.logo}>
              {!!logo && <CachedImage source={{ uri: logo }} contentFit="contain" style={layout.flex} />}
            </View>
            <Text role="heading" numberOfLines={1} style={styles.name}>
              {brandName}
            </Text>
          </View>
        }
      />
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.tabRow}
        contentContainerStyle={styles.chips}
      >
        {hasProducts &&
          tabs?.map(({ categoryId, categoryName }, place) => (
            <Pressable
              key={categoryId}
              role="tab"
              aria-selected={place === index}
              onPress={() => setIndex(place)}
              style={[styles.chip, place === index && [bg.black3, bd.black3]]}
            >
              <Text style={place === index ? [font.baseB28, c.white] : [font.baseR28, c.black3]}>
                {categoryName}
              </Text>
            </Pressable>
          ))}
      </ScrollView>
      {body()}
    </View>
  );
}

/**
 * The chip row has a fixed height and is drawn even without chips, so the body below doesn't jump
 * when they arrive. `flexGrow: 0` is needed because a `ScrollView` otherwise grows and would share
 * the free height with the list.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: unit2x(12) },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(8), maxWidth: unit2x(260) },
  logo: {
    width: unit2x(28),
    height: unit2x(28),
    borderRadius: unit2x(14),
    overflow: 'hidden',
    backgroundColor: color.gray_100,
  },
  name: { ...font.baseB30, flexShrink: 1, color: color.black3 },
  tabRow: { flexGrow: 0, flexShrink: 0, height: unit2x(62), marginBottom: unit2x(6) },
  chips: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(10),
    paddingLeft: unit2x(15),
    paddingRight: unit2x(10),
  },
  chip: {
    height: unit2x(34),
    justifyContent: 'center',
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(5),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
  },
  left: { paddingLeft: unit2x(15) },
  right: { paddingLeft: unit2x(7) },
  empty: {
    ...font.baseR28,
    marginVertical: 'auto',
    paddingBottom: unit2x(124),
    textAlign: 'center',
    color: color.gray_400,
  },
});
