import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { AdTracking } from '@/components/AdTracking';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { onVolumeChange } from '@/platform/volume';
import { HOTS_DETAIL } from '@/store/constants/ads';
import { useOnce } from '@/store/hooks/useOnce';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { isAndroid } from '@/store/utils/platform';
import { extractHots, type HotContentItem } from '../contents/hots';
import { logVolume, onHotsContentLog } from './logs';

/** Whoever has swiped in so many runs of the app knows how. */
const HINTED_RUNS = 3;
let isRunUncounted = true;

export const canPageShowNext = (index: number, initialIndex: number, isLast: boolean) =>
  index === initialIndex && !(isAndroid() && isLast);

async function loadHots() {
  try {
    const [entry] = (await graphqlApi.loadHomeContent('hot')) ?? [];
    const section = entry && extractHots(entry);
    return section?.type === 'Hots' ? section.content : [];
  } catch {
    return [];
  }
}

export function useHotsPager(initialId: number | undefined) {
  const navigation = useNavigation();
  const screen = useScreen();
  const [contents, setContents] = useState<HotContentItem[]>([]);
  const [current, setCurrent] = useState(-1);
  const [hasSwiped, setSwiped] = useState(false);
  const [hintedRuns, setHintedRuns] = useRedDot(redDotNames.hotsNext, 0);
  const item = contents[current];
  const initialIndex = contents.findIndex(({ id }) => id === initialId);

  const show = useEffectEvent((hots: HotContentItem[]) => {
    setContents(hots);
    setCurrent(
      Math.max(
        0,
        hots.findIndex(({ id }) => id === initialId),
      ),
    );
    if (hots.length > 0) return;
    screen.whenBack(() =>
      oneButtonAlert(t('alert/exceptionTitle'), '', t('ok'), () => navigation.navigate('Home')),
    );
  });
  useEffect(() => void loadHots().then(show), []);

  useEffect(() => {
    if (item) onHotsContentLog(item);
  }, [item]);
  useFocusEffect(
    useCallback(() => {
      if (item?.isAd && item.adId) AdTracking.startTracking([{ adId: item.adId, location: HOTS_DETAIL }]);
    }, [item]),
  );

  const { runOnce } = useOnce();
  useFocusEffect(
    useCallback(
      () => onVolumeChange(() => runOnce(current, () => logVolume(item))),
      [runOnce, current, item],
    ),
  );

  function settle(index: number) {
    if (isRunUncounted) setHintedRuns((runs) => runs + 1);
    isRunUncounted = false;
    setSwiped(true);
    setCurrent(index);
  }

  const showsHint = (index: number) =>
    !hasSwiped &&
    hintedRuns < HINTED_RUNS &&
    canPageShowNext(index, initialIndex, index === contents.length - 1);

  return { contents, current, initialIndex, settle, showsHint };
}
