/*
 * Supplies the pieces from which cosmetic cards are put together: a picture with its overlays, the
 * brand and name, and the rating. They share one data shape but no state, and the card that uses
 * them sets sizes, line limits and formatted numbers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { AdWatcher, SponsoredMark } from '@/components/AdTracking';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CosmeticOption } from './CosmeticOptionIcon';
import type { Sponsorship } from './matchingItem';

/** What cards read of a cosmetic. */
export interface CardCosmetics extends Sponsorship {
  /**
   * Stays mounted under `coverImage`, so it shows wherever the cover is missing or transparent.
   */
  thumbnail?: ImageSource | null;
  /** Lies over the thumbnail, as the option's own picture does. */
  coverImage?: ImageSource | null;
  brandName: string;
  name: string;
  option?: CosmeticOption | null;
  /**
   * `Rating` takes a ready string, so a card has to deal with null and rounding first.
   */
  starRate?: number | null;
  reviewCount?: number | null;
}

interface CardPictureProps {
  cosmetics: CardCosmetics;
  /** Where the views of a sponsored one count. */
  location: string;
  size: { width: number; height: number };
  style: StyleProp<ViewStyle>;
  /** Below the picture, under the same veil. */
  children?: ReactNode;
}

/**
 * The order of the children is the order of the layers: thumbnail, cover, children, veil. The veil
 * comes last to tint all of them and lets touches through. `AdWatcher` is keyed by the goods id,
 * so a reused card that goes on to another cosmetic mounts a new watcher instead of carrying over
 * the old one's state.
 */
export const CardPicture = ({ cosmetics, location, size, style, children }: CardPictureProps) => (
  <View style={[styles.box, style]}>
    <View style={size}>
      <CachedImage source={attachWebCache(cosmetics.thumbnail)} style={StyleSheet.absoluteFill} />
      {cosmetics.coverImage && (
        <CachedImage source={attachWebCache(cosmetics.coverImage)} style={StyleSheet.absoluteFill} />
      )}
    </View>
    {cosmetics.isAdvertisement && (
      <AdWatcher key={cosmetics.goodsId} adId={cosmetics.adId} location={location} />
    )}
    {children}
    <Veil />
  </View>
);

/** Sets a picture with a white ground off from the page. */
export const Veil = () => <View style={styles.veil} />;

interface NamesProps {
  brandName: string;
  name: string;
  isMarked?: boolean;
  lines: number;
  nameStyle?: StyleProp<TextStyle>;
}

/**
 * The sponsored mark lies inside the name's text, so it flows with the first line and uses up part
 * of the room that `lines` allows.
 */
export const Names = ({ brandName, name, isMarked, lines, nameStyle }: NamesProps) => (
  <>
    <Text numberOfLines={1} style={styles.brand}>
      {brandName}
    </Text>
    <Text numberOfLines={lines} style={[styles.name, nameStyle]}>
      <SponsoredMark isAdvertisement={isMarked} marginRight={2} />
      {name}
    </Text>
  </>
);

/**
 * The count is nested in the rate's text, so both share a baseline and it inherits whatever its
 * own style leaves unset.
 */
export const Rating = ({ rate, count }: { rate: string; count: string | number }) => (
  <View style={styles.rating}>
    <CachedImage source={images.ic_28_star_yellow} style={styles.star} />
    <Text style={styles.rate}>
      {rate}
      <Text style={styles.count}>{t('rank/reviewCountUnit', count)}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { justifyContent: 'center', overflow: 'hidden', backgroundColor: color.white },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#11111107', pointerEvents: 'none' },
  brand: { ...font.baseB26, lineHeight: unit2x(17), color: color.defaultFontColor },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.defaultFontColor },
  rating: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(2) },
  star: { width: unit2x(10), height: unit2x(10) },
  rate: { ...font.baseM24, lineHeight: unit2x(14), color: color.defaultFontColor },
  count: { ...font.baseR24, color: color.gray_400 },
});
