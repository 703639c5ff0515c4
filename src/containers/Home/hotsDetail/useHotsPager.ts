/*
 * Loads the hot contents and keeps the state of the pager that swipes through them: which page is
 * current, whether loading failed and where the swiping hint shows. A call to `settle` changes
 * `current` and with it the item that the logging, ad tracking and volume effects follow. The
 * number of hinted runs is kept through the red-dot hook, while a module variable limits the
 * counting to one per run.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { AdTracking } from '@/components/AdTracking';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { onVolumeChange } from '@/platform/volume';
import { HOTS_DETAIL } from '@/store/constants/ads';
import { useLoad } from '@/store/hooks/useLoad';
import { useOnce } from '@/store/hooks/useOnce';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { isAndroid } from '@/store/utils/platform';
import { extractHots } from '../contents/hots';
import { logVolume, onHotsContentLog } from './logs';

/** Whoever has swiped in so many runs of the app knows how. */
const HINTED_RUNS = 3;
/**
 * Stands outside the hook so that opening the pager again in the same run doesn't count twice.
 * With 2 runs counted, the first swipe makes it 3 and later swipes leave it there.
 */
let isRunUncounted = true;

/**
 * The hint belongs to the page the pager opened on. On Android it is withheld if that page is also
 * the last.
 */
export const canPageShowNext = (index: number, initialIndex: number, isLast: boolean) =>
  index === initialIndex && !(isAndroid() && isLast);

/**
 * No entry, a section of another type and a section without contents all end in the same error, so
 * the caller sees a failure instead of an empty pager.
 */
async function loadHots() {
  const [entry] = (await graphqlApi.loadHomeContent('hot')) ?? [];
  const section = entry && extractHots(entry);
  if (section?.type !== 'Hots' || section.content.length === 0) throw new Error('No contents came');
  return section.content;
}

export function useHotsPager(initialId: number | undefined) {
  const navigation = useNavigation();
  const screen = useScreen();
  const { data: contents = [], hasFailed, retry } = useLoad(loadHots);
  const [settledAt, setSettledAt] = useState<number>();
  const [hasSwiped, setSwiped] = useState(false);
  const [hintedRuns, setHintedRuns] = useRedDot(redDotNames.hotsNext, 0);
  const initialIndex = contents.findIndex(({ id }) => id === initialId);
  // Until a page has settled, the requested one counts: an id found at 2 gives 2, while an unknown
  // id gives -1 and is raised to 0. As long as nothing is loaded the result is -1 and `item` is
  // undefined.
  const current = settledAt ?? (contents.length > 0 ? Math.max(0, initialIndex) : -1);
  const item = contents[current];

  // As an effect event it reads the latest `screen` and `navigation`, while the effect below
  // depends on `hasFailed` alone and doesn't repeat the alert when those change.
  const tellFailure = useEffectEvent(() =>
    screen.whenBack(() =>
      oneButtonAlert(t('alert/exceptionTitle'), '', t('ok'), () => navigation.navigate('Home')),
    ),
  );
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  useEffect(() => {
    if (item) onHotsContentLog(item);
  }, [item]);
  useFocusEffect(
    useCallback(() => {
      // Runs again when the screen regains focus, unlike the log above, which follows the item
      // alone.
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
    setSettledAt(index);
  }

  // One swipe ends the hint for this visit, even after a return to the page where it began.
  const showsHint = (index: number) =>
    !hasSwiped &&
    hintedRuns < HINTED_RUNS &&
    canPageShowNext(index, initialIndex, index === contents.length - 1);

  return { contents, hasFailed, retry, current, initialIndex, settle, showsHint };
}
