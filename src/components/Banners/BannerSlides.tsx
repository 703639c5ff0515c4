import { useCallback, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Carousel, type CarouselRenderItemInfo } from 'react-native-reanimated-carousel';
import type { CommonCodeRow } from '@/store/constants/codes';
import { useStillPress } from '@/store/hooks/useStillPress';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { CachedImage } from '@/components/Pictures';

const INTERVAL = 4000;

interface BannerSlidesProps {
  banners: CommonCodeRow[];
  onPress: (banner: CommonCodeRow) => void;
  /** Some picture is there, or will not come. */
  onLoaded: () => void;
}

export function BannerSlides({ banners, onPress, onLoaded }: BannerSlidesProps) {
  const several = banners.length > 1;
  const stillPress = useStillPress();

  // The carousel stands still when its slides are drawn by another function each time.
  const latest = useRef({ onPress, onLoaded });
  useEffect(() => {
    latest.current = { onPress, onLoaded };
  });
  const count = banners.length;
  const renderItem = useCallback(
    ({ item, index }: CarouselRenderItemInfo<CommonCodeRow>) => (
      <Pressable
        role="button"
        aria-label={t('banner/open', { position: index + 1, count })}
        style={styles.slide}
        {...stillPress(() => latest.current.onPress(item))}
      >
        <CachedImage
          source={{ uri: makeBannerImageUrl(item.cdId) }}
          style={styles.picture}
          onLoadEnd={() => latest.current.onLoaded()}
        />
        {count > 1 && (
          <View style={styles.badge}>
            <Text style={styles.page}>{`${index + 1}/${count}`}</Text>
          </View>
        )}
      </Pressable>
    ),
    [count, stillPress],
  );

  return (
    <Carousel
      data={banners}
      renderItem={renderItem}
      loop={several}
      scrollEnabled={several}
      autoplay={several}
      autoplayInterval={INTERVAL}
      style={styles.slide}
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
