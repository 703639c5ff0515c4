/*
 * Draws the horizontal strips of brands and creators that stand above search results. Both
 * exported sections hand their items, a tile renderer and a last tile to the generic Strip, which
 * decides between a retry section, nothing at all, and a titled row of tiles. Tiles are memoized
 * and get the caller's press handler unchanged, so they are redrawn only if that handler or their
 * item changes.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { CachedImage } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { color, font, layout, unit2x } from '@/theme';
import type { SearchedBrand, SearchedCreator } from '../model/records';
import { Tap } from '../parts/Tap';
import { Band, MissingSection, ShoppingSectionTitle } from './pieces';
import { limitLengthOfListBy } from './rules';

/** The rest is behind the last tile. */
const MOST_TILES = 10;

interface StripProps<Item> {
  title: string;
  items: readonly Item[];
  /**
   * The results go straight into a mapped array, so the returned element has to carry its own key.
   */
  renderItem: (item: Item, index: number) => ReactNode;
  /**
   * A plain number: Strip passes it through unit2x itself, and a value converted beforehand would
   * be scaled twice.
   */
  gap: number;
  /**
   * Appears only when items are left over. Ten items are all shown without it; with eleven, the
   * first ten are shown and this tile follows them.
   */
  lastTile: ReactNode;
  /** Where the items could not be read. */
  onRetry: (() => void) | undefined;
}

/**
 * The retry is tested before the items, so a failed part shows its button even if some items are
 * at hand. With neither, the result is false, which React draws as nothing, so title and band
 * vanish too. Items need an id because the first one keys the ScrollView: a result that begins
 * with another item is scrolled back to the start.
 */
const Strip = <Item extends { id: number }>({
  title,
  items,
  renderItem,
  gap,
  lastTile,
  onRetry,
}: StripProps<Item>) =>
  onRetry ? (
    <MissingSection title={title} onRetry={onRetry} />
  ) : (
    items.length > 0 && (
      <>
        <ShoppingSectionTitle title={title} />
        <ScrollView
          // Another result starts at its beginning.
          key={items[0]?.id}
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.strip, { columnGap: unit2x(gap) }]}
        >
          {limitLengthOfListBy(items, MOST_TILES).map((item, index) => renderItem(item, index))}
          {items.length > MOST_TILES && lastTile}
        </ScrollView>
        <Band />
      </>
    )
  );

/**
 * The shape gives the tile the size and corners of its neighbours, and comes first so that the
 * centring is added to it.
 */
const ShowMore = ({ title, shape, onPress }: { title: string; shape: ViewStyle; onPress: () => void }) => (
  <Tap aria-label={`${title} ${t('seeMore')}`} onPress={onPress} style={[shape, layout.center]}>
    <Text style={styles.more}>{t('seeMore')}</Text>
    <Veil />
  </Tap>
);

const BrandShowMore = ({ onPress }: { onPress: () => void }) => (
  <ShowMore title={t('searchText12')} shape={styles.brand} onPress={onPress} />
);

/**
 * Borrows only the circle of a creator tile, without the name beneath, so it is lower than its
 * neighbours.
 */
const CreatorShowMore = ({ onPress }: { onPress: () => void }) => (
  <ShowMore title={t('searchText14')} shape={styles.circle} onPress={onPress} />
);

/**
 * onRetry may be undefined but cannot be left out, which makes a caller state what happens on
 * failure.
 */
interface SearchedBrandSectionProps extends Pick<StripProps<SearchedBrand>, 'onRetry'> {
  brands: readonly SearchedBrand[];
  onPressBrandItem: (brand: SearchedBrand) => void;
  onPressMoreBrand: () => void;
}

export const SearchedBrandSection = ({
  brands,
  onRetry,
  onPressBrandItem,
  onPressMoreBrand,
}: SearchedBrandSectionProps) => (
  <Strip
    title={t('searchText12')}
    items={brands}
    renderItem={(brand, index) => (
      <BrandHorizontal key={brand.id} brand={brand} index={index} onPress={onPressBrandItem} />
    )}
    gap={12}
    onRetry={onRetry}
    lastTile={<BrandShowMore onPress={onPressMoreBrand} />}
  />
);

/**
 * The index must be the position in the strip, since the load priority of the logo is worked out
 * from it. That priority is spread in last and replaces one the image may already carry.
 */
const BrandHorizontal = memo(function BrandHorizontal({
  brand,
  index,
  onPress,
}: {
  brand: SearchedBrand;
  index: number;
  onPress: (brand: SearchedBrand) => void;
}) {
  return (
    <Tap role="link" onPress={() => onPress(brand)} style={[styles.brand, layout.center]}>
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

type PressCreator = { onPressItem: (creator: SearchedCreator) => void };

/**
 * Takes the whole list and not a shortened one: Strip needs the full length to know whether the
 * tile for more belongs at the end.
 */
export const CreatorList = ({
  creators,
  onRetry,
  onPressItem,
  onPressMore,
}: PressCreator &
  Pick<StripProps<SearchedCreator>, 'onRetry'> & {
    creators: readonly SearchedCreator[];
    onPressMore: () => void;
  }) => (
  <Strip
    title={t('searchText14')}
    items={creators}
    renderItem={(creator) => <CreatorItem key={creator.id} creator={creator} onPressItem={onPressItem} />}
    gap={14}
    onRetry={onRetry}
    lastTile={<CreatorShowMore onPress={onPressMore} />}
  />
);

/**
 * The picture fills the circle and is clipped by it. The name stands outside, where the clipping
 * cannot cut it, and may take two lines.
 */
const CreatorItem = memo(function CreatorItem({
  creator,
  onPressItem,
}: PressCreator & { creator: SearchedCreator }) {
  return (
    <Tap role="link" onPress={() => onPressItem(creator)} style={styles.creator}>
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

/**
 * The circle's radius of 35 is half its side of 70, so the two have to change together. Ten brands
 * span 10 × 100 + 9 × 12 + 2 × 15 = 1138 units.
 */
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
