import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { filterAd, type AdPlacementRow } from '@/api/rest';
import { BANNER, RANKING } from '@/store/constants/ads';
import { toSlides, type Slide } from './slides';

/** The slides of a placement, read when its screen comes to the front. Only the rankings ask each time. */
export function useAdSlides(location: string, filter: string | undefined) {
  const [slides, setSlides] = useState<Slide[]>([]);
  const cached = useRef<readonly AdPlacementRow[]>([]);

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      async function load() {
        if (location === RANKING || cached.current.length === 0) {
          const rows = await filterAd(BANNER, location);
          // Without an answer the slides stay as they were.
          if (!isCurrent || !rows?.length) return;
          cached.current = rows;
        }
        setSlides(toSlides(cached.current, filter));
      }
      void load();
      return () => {
        isCurrent = false;
      };
    }, [location, filter]),
  );
  return slides;
}
