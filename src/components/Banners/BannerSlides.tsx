/*
 * Shows banners of whatever type as a looping carousel that moves on by itself. The caller
 * supplies the address of a picture and handles the press, so nothing here depends on a banner's
 * fields.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { Carousel } from '../Carousel';
import { CachedImage } from '../Pictures';

const INTERVAL = 4000;

interface BannerSlidesProps<Banner> {
  banners: readonly Banner[];
  uriOf: (banner: Banner) => string;
  /**
   * Used as it is, while the width is scaled here, so callers pass a height that already went
   * through unit2x.
   */
  height: number;
  onPress: (banner: Banner) => void;
  /**
   * Handed to the carousel as it is, to receive the index of the slide it snaps to.
   */
  onSettle?: (index: number) => void;
  /** Lies over a slide. */
  renderMark?: (banner: Banner) => ReactNode;
}

export function BannerSlides<Banner>({
  banners,
  uriOf,
  height,
  onPress,
  onSettle,
  renderMark,
}: BannerSlidesProps<Banner>) {
  const size = { width: unit2x(360), height };
  // Positions are spoken and shown from 1: index 0 of 3 reads 1/3. A single banner gets no badge.
  const count = banners.length;
  return (
    <Carousel
      {...size}
      data={banners}
      loop
      onSnapToItem={onSettle}
      autoplayInterval={INTERVAL}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          aria-label={t('banner/open', { position: index + 1, count })}
          style={size}
          onPress={() => onPress(item)}
        >
          <CachedImage source={{ uri: uriOf(item) }} style={size} />
          {count > 1 && (
            <View style={styles.badge}>
              <Text style={styles.page}>{`${index + 1}/${count}`}</Text>
            </View>
          )}
          {renderMark?.(item)}
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: unit2x(12),
    right: unit2x(12),
    width: unit2x(40),
    height: unit2x(18),
    borderRadius: unit2x(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  page: { ...font.baseR22, color: color.white },
});
