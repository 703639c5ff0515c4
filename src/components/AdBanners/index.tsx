/*
 * Loads the slides of one placement, shows them in a looping carousel with page dots, and reports
 * what is seen and pressed. Slides come from useAdSlides by `location`, while views, presses and
 * the logged place go by `trackingLocation`, which is the same unless a caller sets it. The
 * carousel tells the strip which slide is active, and each slide calls back when it is sighted or
 * pressed. A press is counted and logged before its link opens.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { memo } from '@/platform/memo';
import { openNotificationLink } from '@/shared/links';
import { unit2x } from '@/theme';
import { AdTracking } from '../AdTracking';
import { Carousel, PageDots } from '../Carousel';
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
  /**
   * Above zero it puts a gap over the carousel; at the default 0 that gap is not drawn at all.
   */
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
  // The hooks run before the early return for an empty list, because React needs the same hooks in
  // the same order at each draw.
  const navigation = useNavigation();
  const slides = useAdSlides(location, filter);
  // Can outlive the list it was set for: if 4 was active and a reload brings three slides, the
  // dots fall back to 0.
  const [active, setActive] = useState(0);
  const countView = useViewCount(trackingLocation);

  function open(slide: Slide) {
    // Empty for a placement that the table in slides.ts doesn't name; the event and the link then
    // go out with an empty place.
    const place = placeOf(trackingLocation);
    AdTracking.startTracking([{ adId: slide.id, location: trackingLocation }], true);
    // `order` counts from one, so the third slide sends 3; indexOf compares by identity, so the
    // slide must be an object out of `slides`. The spread of tabNames comes before personalColor,
    // which therefore wins over a tab name with the same key. An empty skin concern or skin type
    // adds no key, while an empty personal colour is sent.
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

  // Carousel and slides share this scaled size, so that one slide fills one page.
  const size = { width: unit2x(width), height: unit2x(height) };
  if (slides.length === 0) return null;
  return (
    <View style={customStyle}>
      {topInset > 0 && <Blank size={unit2x(topInset)} />}
      <Carousel
        {...size}
        data={slides}
        loop
        onIndexChange={setActive}
        renderItem={({ item }) => (
          <AdSlide
            slide={item}
            placement={trackingLocation}
            size={size}
            adPosition={scaled(adPosition)}
            onSight={countView}
            onPress={open}
          />
        )}
      />
      <PageDots count={slides.length} index={active < slides.length ? active : 0} style={styles.dots} />
      <Blank size={unit2x(bottomInset)} />
    </View>
  );
});

/**
 * Scales each side that is given, so { top: 8, right: 8 } keeps its keys and gets unit2x(8) twice;
 * without a position the result is an empty object.
 */
const scaled = (position: AdBannersProps['adPosition']) =>
  Object.fromEntries(Object.entries(position ?? {}).map(([side, length]) => [side, unit2x(length)]));

const styles = StyleSheet.create({ dots: { width: unit2x(330), marginTop: unit2x(10) } });
