import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { CachedImage } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { memo } from '@/platform/memo';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { color, font, layout, unit2x } from '@/theme';
import { openBrand, openCreator } from '../model/opening';
import type { SearchedBrand, SearchedCreator } from '../model/records';
import { Tap } from '../parts/Tap';
import { Band, SectionTitle } from './pieces';

/** The rest is behind the last tile. */
const MOST_TILES = 10;

interface StripProps<Item> {
  title: string;
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  gap: number;
  moreStyle: ViewStyle;
  onPressMore: () => void;
}

const Strip = <Item extends { id: number }>({
  title,
  items,
  renderItem,
  gap,
  moreStyle,
  onPressMore,
}: StripProps<Item>) =>
  items.length > 0 && (
    <>
      <SectionTitle title={title} />
      <ScrollView
        // Another result starts at its beginning.
        key={items[0]?.id}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.strip, { columnGap: unit2x(gap) }]}
      >
        {items.slice(0, MOST_TILES).map((item, index) => renderItem(item, index))}
        {items.length > MOST_TILES && (
          <Tap
            aria-label={`${title} ${t('seeMore')}`}
            onPress={onPressMore}
            style={[moreStyle, layout.center]}
          >
            <Text style={styles.more}>{t('seeMore')}</Text>
            <Veil />
          </Tap>
        )}
      </ScrollView>
      <Band />
    </>
  );

export const SearchedBrandSection = ({
  brands,
  keyword,
}: {
  brands: readonly SearchedBrand[];
  keyword: string;
}) => (
  <Strip
    title={t('searchText12')}
    items={brands}
    renderItem={(brand, index) => (
      <BrandHorizontal key={brand.id} brand={brand} index={index} keyword={keyword} />
    )}
    gap={12}
    moreStyle={styles.brand}
    onPressMore={() => navigation.push('SearchBrand', { keyword })}
  />
);

const BrandHorizontal = memo(function BrandHorizontal({
  brand,
  index,
  keyword,
}: {
  brand: SearchedBrand;
  index: number;
  keyword: string;
}) {
  return (
    <Tap role="link" onPress={() => openBrand(brand, keyword)} style={[styles.brand, layout.center]}>
      <CachedImage
        source={{ ...brand.image, priority: getImagePriorityWithIndex(index) }}
        contentFit="contain"
        style={styles.logo}
      />
      <Text numberOfLines={1} style={styles.name}>
        {brand.name}
      </Text>
      <Veil />
    </Tap>
  );
});

export const CreatorList = ({
  creators,
  keyword,
}: {
  creators: readonly SearchedCreator[];
  keyword: string;
}) => (
  <Strip
    title={t('searchText14')}
    items={creators}
    renderItem={(creator) => <CreatorItem key={creator.id} creator={creator} />}
    gap={14}
    moreStyle={styles.circle}
    onPressMore={() => navigation.push('SearchCreator', { keyword })}
  />
);

const CreatorItem = memo(function CreatorItem({ creator }: { creator: SearchedCreator }) {
  return (
    <Tap role="link" onPress={() => openCreator(creator)} style={styles.creator}>
      <View style={[styles.circle, styles.ground]}>
        <CachedImage
          source={attachWebCache(creator.image)}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {creator.name}
      </Text>
    </Tap>
  );
});

const styles = StyleSheet.create({
  strip: { paddingTop: unit2x(15), paddingHorizontal: unit2x(15) },
  more: { ...font.baseM28, color: color.black3 },
  brand: {
    width: unit2x(100),
    height: unit2x(80),
    rowGap: unit2x(4),
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  logo: { width: unit2x(84), height: unit2x(40) },
  name: { ...font.baseM24, textAlign: 'center', color: color.black3 },
  creator: { width: unit2x(70), rowGap: unit2x(8) },
  circle: { width: unit2x(70), height: unit2x(70), borderRadius: unit2x(35), overflow: 'hidden' },
  ground: { backgroundColor: 'rgba(7, 17, 17, 0.03)' },
});
