import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';

const INTERVAL = 4000;

interface BannerSlidesProps {
  banners: CommonCodeRow[];
  onPress: (banner: CommonCodeRow) => void;
  /** Some picture is there, or will not come. */
  onLoaded: () => void;
}

export function BannerSlides({ banners, onPress, onLoaded }: BannerSlidesProps) {
  const count = banners.length;
  return (
    <Carousel
      {...size}
      data={banners}
      loop
      autoplayInterval={INTERVAL}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          aria-label={t('banner/open', { position: index + 1, count })}
          style={styles.slide}
          onPress={() => onPress(item)}
        >
          <CachedImage
            source={{ uri: makeBannerImageUrl(item.cdId) }}
            style={styles.picture}
            onLoadEnd={onLoaded}
          />
          {count > 1 && (
            <View style={styles.badge}>
              <Text style={styles.page}>{`${index + 1}/${count}`}</Text>
            </View>
          )}
        </Pressable>
      )}
    />
  );
}

const size = { width: unit2x(360), height: unit2x(196) };

const styles = StyleSheet.create({
  slide: size,
  picture: size,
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
