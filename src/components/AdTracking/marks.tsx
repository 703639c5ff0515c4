/*
 * Draws two small marks: a badge with the waiting views of an advertisement, on staging only, and
 * the picture before the name of a sponsored product. The tracker holds its counters in a plain
 * module variable and notifies nobody of changes, so the badge has to ask for them at intervals.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { IsIOS, isStaging } from '@/config/environment';
import { DEFAULT } from '@/store/constants/ads';
import { useEvery } from '@/store/hooks/useEvery';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Blank } from '../Layout';
import { AdTracking, type AdReport } from './tracker';

interface CountViewForAdProps {
  id: AdReport['adId'];
  location: string;
  topPosition?: number;
  leftPosition?: number;
}

/** Shows testers how many views of an advertisement wait to be sent. */
export const CountViewForAd = (props: CountViewForAdProps) => (isStaging() ? <ViewCount {...props} /> : null);

/**
 * Kept apart from CountViewForAd so that its state and its timer exist only where the badge is
 * drawn.
 */
function ViewCount({ id, location, topPosition = 0, leftPosition = 0 }: CountViewForAdProps) {
  // Undefined until the first tick, which leaves the badge blank at first.
  const [count, setCount] = useState<number>();
  useEvery(500, () => {
    // The id is matched strictly, so 1 doesn't find the counter of '1', and views in other
    // contexts are left out.
    const counter = AdTracking.getCurrentAdTrackingInfos().find(
      (info) => info.adId === id && info.context === DEFAULT && info.location === location,
    );
    // Sending a batch empties the counters, so the badge drops back to 0 then.
    setCount(counter?.view ?? 0);
  });
  return (
    <View style={[styles.badge, { top: topPosition, left: leftPosition }]}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

/** Stands in front of the name of a product that somebody pays to show. */
export const SponsoredMark = ({
  isAdvertisement,
  marginRight = 0,
}: {
  isAdvertisement?: boolean;
  /** In design points. */
  marginRight?: number;
}) =>
  isAdvertisement ? (
    <>
      <Image role="img" source={images.defaultAd} aria-label="AD" style={styles.mark} />
      <Blank horizontal size={unit2x(marginRight)} />
    </>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    width: unit2x(20),
    height: unit2x(20),
    borderRadius: unit2x(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'red',
  },
  count: { ...font.baseB24, color: color.white },
  mark: { width: unit2x(19), height: unit2x(13), marginBottom: IsIOS ? unit2x(-1.3) : 0 },
});
