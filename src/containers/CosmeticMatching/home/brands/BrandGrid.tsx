/*
 * Draws brands as tiles and reports the sponsored ones to ad tracking. The logo of a sponsor is
 * wrapped in a watcher, and the watchers of one grid share a single callback that starts tracking
 * for all its sponsors. A press logs the brand, counts the ad where there is one, and opens the
 * products of the brand.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { AdTracking, AdWatcher, countAdClick, SponsoredMark, useSeen } from '@/components/AdTracking';
import { CachedImage } from '@/components/Pictures';
import { getBrandLogo } from '@/entities/cosmetic/goods';
import { COSMETIC_MATCHING } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { color, font, unit2x } from '@/theme';
import type { PopularBrandEntry } from '../../params';

/** Logo, name, and the room in which a sponsor's mark stands. */
export const BRAND_ROW_HEIGHT = unit2x(125);

/**
 * `adId` and `info` have defaults because a popular brand may come without them; they are read for
 * sponsors only. `index` is the place within this grid, and `order` counts from 1, so the first
 * tile is logged as 1.
 */
function openBrand(
  { id, brandNm, brandImg, isAdvertisement, adId = 0, info = '' }: PopularBrandEntry,
  index: number,
) {
  // Logged for sponsors too; the ad event below comes on top of it.
  logEvent('cosmeticsmatch_click_brand', { brand_id: String(id), brand_name: brandNm, place: 'popular' });
  if (isAdvertisement) {
    countAdClick(adId, COSMETIC_MATCHING);
    logEvent('click_display_ad', {
      place: 'CosmeticMatching',
      type: 'brand',
      ad_id: adId,
      ad_name: info,
      brand_id: id,
      brand_name: brandNm,
      order: index + 1,
    });
  }
  // The logo is worked out from the same two values as on the tile.
  navigation.push('BrandProducts', { brandName: brandNm, brandImage: getBrandLogo(brandImg, id) });
}

/** Logos in rows of four. Its sponsors stand side by side, and are counted as seen together. */
export function BrandGrid({ brands }: { brands: readonly PopularBrandEntry[] }) {
  const open = useDebouncedPress(openBrand);
  // The empty array makes flatMap leave popular brands out: two sponsors among eight brands give a
  // list of two.
  const onChange = useSeen(() =>
    AdTracking.startTracking(
      brands.flatMap(({ isAdvertisement, adId = 0 }) =>
        isAdvertisement ? { adId, location: COSMETIC_MATCHING } : [],
      ),
    ),
  );
  return (
    <View style={styles.grid}>
      {brands.map((brand, index) => {
        // Built ahead of the tile, so that sponsored and popular brands share one picture and
        // differ only in the watcher around it.
        const logo = (
          <View style={styles.circle}>
            <CachedImage
              source={{ uri: getBrandLogo(brand.brandImg, brand.id) }}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
            />
          </View>
        );
        return (
          <Pressable key={brand.id} role="link" onPress={() => open(brand, index)} style={styles.tile}>
            {brand.isAdvertisement ? (
              <AdWatcher adId={brand.adId} location={COSMETIC_MATCHING} onChange={onChange}>
                {logo}
              </AdWatcher>
            ) : (
              logo
            )}
            <Text numberOfLines={1} style={styles.name}>
              {brand.brandNm}
            </Text>
            <SponsoredMark isAdvertisement={brand.isAdvertisement} />
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Eight tiles fill two rows, as much as one full page of brands in the carousel.
 */
export const Skeletal = () => (
  <View style={styles.grid}>
    {Array.from({ length: 8 }, (_, place) => (
      <View key={place} style={styles.tile}>
        <View style={[styles.circle, styles.grey]} />
      </View>
    ))}
  </View>
);

/**
 * The width of a quarter makes the rows of four. The fixed height is what the carousel reckons
 * with, so a tile must not grow with its contents.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: unit2x(8) },
  tile: { width: '25%', height: BRAND_ROW_HEIGHT, alignItems: 'center' },
  circle: {
    width: unit2x(70),
    height: unit2x(70),
    borderRadius: unit2x(35),
    borderWidth: 1,
    borderColor: color.gray_90,
    overflow: 'hidden',
  },
  grey: { backgroundColor: color.gray_50 },
  name: {
    ...font.baseR26,
    lineHeight: unit2x(17),
    marginTop: unit2x(8),
    marginBottom: unit2x(2),
    color: color.defaultFontColor,
  },
});
