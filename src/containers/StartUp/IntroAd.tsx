/*
 * Shows the advertisement of the intro and tells the parent when it may move on. A single timer
 * decides this: it starts with the longest wait for the picture and is set anew once loading ends.
 * A picture that is there after 800 ms with the default duration gives way at about 2300 ms, and
 * one that never reports gives way at 3000 ms.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Initiative } from '@/api/endpoints/events';
import { AdTracking } from '@/components/AdTracking';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { getAdBannerImage } from '@/store/urls/media';
import { unit2x } from '@/theme';

const SHOWING_TIME = 1500;
/** A picture that takes longer isn't waited for. */
const LONGEST_LOAD = 3000;

interface Props {
  adIntroInfo: Initiative;
  /** The advertisement has had its time. */
  handleNextAllowed: () => void;
}

export function IntroScreenWithAd({ adIntroInfo, handleNextAllowed }: Props) {
  const { idx, path = '', duration = SHOWING_TIME } = adIntroInfo;
  useEffect(() => {
    if (idx) AdTracking.startTracking([{ adId: idx, location: 'intro' }]);
  }, [idx]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function leaveAfter(time: number) {
    // Without this the limit for loading would still run and could cut short the time of a picture
    // that came late.
    clearTimeout(timer.current);
    timer.current = setTimeout(handleNextAllowed, time);
  }
  const startLoading = useEffectEvent(() => leaveAfter(LONGEST_LOAD));
  // Before the picture can report anything.
  useLayoutEffect(() => startLoading(), []);

  return (
    <CachedImage
      source={{ uri: getAdBannerImage(path), priority: 'high', cache: 'web' }}
      style={styles.picture}
      contentFit="cover"
      onLoadEnd={() => leaveAfter(duration)}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, bottom: 0, width: unit2x(360) },
});
