import { useNavigation } from '@react-navigation/native';
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselRenderItemInfo,
} from 'react-native-reanimated-carousel';
import { logEvent } from '@/api/logging/analytics';
import { openNotificationLink } from '@/shared/links';
import { color, unit2x } from '@/theme';
import { AdTracking } from '../AdTracking';
import { Blank } from '../Layout';
import { AdSlide } from './AdSlide';
import { placeOf, type Slide } from './slides';
import { useAdSlides } from './useAdSlides';
import { useViewCount } from './useViewCount';

/** Lengths are design points. */
interface AdBannersProps {
  /** The placement to show. */
  location: string;
  /** Shows only advertisements that name this value. */
  filter?: string;
  /** Counts views and presses for another placement. */
  trackingLocation?: string;
  width?: number;
  height?: number;
  /** Where the mark of a paid slide lies. */
  adPosition?: { top?: number; right?: number; bottom?: number; left?: number };
  topInset?: number;
  bottomInset?: number;
  /** Sent with a press, as they are. */
  tabNames?: Readonly<Record<string, string>>;
  personalColorName?: string;
  skinConcernName?: string;
  skinTypeName?: string;
  customStyle?: StyleProp<ViewStyle>;
}

const topRight = { top: 8, right: 8 };
const noNames = {};

// A page that scrolls up and down keeps doing so where the carousel lies.
function leaveVerticalMoves(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y';
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
}

/** A strip of advertisements to push through; nothing while there are none. */
export const AdBanners = memo(function AdBanners({
  location,
  filter,
  trackingLocation = location,
  width = 330,
  height = 60,
  adPosition = topRight,
  topInset = 0,
  bottomInset = 0,
  tabNames = noNames,
  personalColorName = '',
  skinConcernName = '',
  skinTypeName = '',
  customStyle,
}: AdBannersProps) {
  const navigation = useNavigation();
  const slides = useAdSlides(location, filter);
  const [active, setActive] = useState(0);
  const countView = useViewCount(trackingLocation);
  const isSeveral = slides.length > 1;

  function open(slide: Slide) {
    const place = placeOf(trackingLocation);
    AdTracking.startTracking([{ adId: slide.id, location: trackingLocation }], true);
    logEvent('click_display_ad', {
      place,
      type: 'banner',
      order: slides.indexOf(slide) + 1,
      ad_id: slide.id,
      ad_name: slide.info,
      ...tabNames,
      personalColor: personalColorName,
      ...(skinConcernName && { skinConcern: skinConcernName }),
      ...(skinTypeName && { skin_name: skinTypeName }),
    });
    openNotificationLink(undefined, slide.params, place, navigation);
  }

  // The carousel stands still when its slides are drawn by another function each time.
  const latest = useRef(open);
  useEffect(() => {
    latest.current = open;
  });
  const size = { width: unit2x(width), height: unit2x(height) };
  const renderItem = useCallback(
    ({ item }: CarouselRenderItemInfo<Slide>) => (
      <AdSlide
        slide={item}
        placement={trackingLocation}
        size={{ width: unit2x(width), height: unit2x(height) }}
        adPosition={scaled(adPosition)}
        onSight={countView}
        onPress={(slide) => latest.current(slide)}
      />
    ),
    [trackingLocation, width, height, adPosition, countView],
  );
  const followProgress = useCallback(
    (progress: number) => setActive(Math.round(Math.abs(progress)) % slides.length),
    [slides.length],
  );

  if (slides.length === 0) return null;
  return (
    <View style={customStyle}>
      {topInset > 0 && <Blank size={unit2x(topInset)} />}
      <Carousel
        data={slides}
        renderItem={renderItem}
        loop={isSeveral}
        scrollEnabled={isSeveral}
        onConfigurePanGesture={leaveVerticalMoves}
        onProgressChange={followProgress}
        style={size}
      />
      {isSeveral && (
        <View style={styles.dots}>
          {slides.map(({ id }, index) => (
            <View
              key={id}
              style={[styles.dot, index !== (active < slides.length ? active : 0) && styles.resting]}
            />
          ))}
        </View>
      )}
      <Blank size={unit2x(bottomInset)} />
    </View>
  );
});

const scaled = (position: AdBannersProps['adPosition']) =>
  Object.fromEntries(Object.entries(position ?? {}).map(([side, length]) => [side, unit2x(length)]));

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    columnGap: unit2x(3),
    width: unit2x(330),
    marginTop: unit2x(10),
  },
  dot: { width: unit2x(6), height: unit2x(6), borderRadius: unit2x(3), backgroundColor: color.black3 },
  resting: { opacity: 0.4, transform: [{ scale: 0.7 }] },
});
