/*
 * Uploads the photo once on mount and keeps the first outcome: a failure, a timeout or the groups
 * of face points. Groups are stepped through by `renderCount`; when it passes the last one `dots`
 * is undefined, and that starts the move to the result. A failure is left to the caller's popup,
 * while a timeout raises its own alert.
 */
import { useEffect, useState } from 'react';
import { uploadUserPhoto } from '@/api/rest/profile';
import { showAlert } from '@/platform/alert';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { invalidateLatestFaceMatchingForMatchingsTab } from './latest';
import { toLandmarkGroups, type Point } from './model';

const TIME_LIMIT = 15_000;
const GROUP_SHOWS = 700;

type Outcome = 'failed' | 'timedOut' | Point[][];

const showTimeoutAlert = (backToCamera: () => void) =>
  showAlert(t('alert'), t('faceAnalyserMsg1'), [{ text: t('confirmed'), onPress: backToCamera }], {
    cancelable: false,
  });

async function detectFaces(uri: string | undefined): Promise<Outcome> {
  if (!uri) return 'failed';
  const reply = await uploadUserPhoto(getUserId(), uri).catch(() => undefined);
  if (!reply?.result) return 'failed';
  // Runs even if the reply has no landmarks, since the server has accepted the photo by then.
  invalidateLatestFaceMatchingForMatchingsTab();
  return reply.landmarks?.length ? toLandmarkGroups(reply.landmarks) : 'failed';
}

/** Sends a photo, shows the points of its face group by group, and goes on to the result. */
export function useFaceAnalysis(uri: string | undefined, isFocused: boolean) {
  const screen = useScreen();
  const backToCamera = () => screen.replace('SelfieCamera');
  const [outcome, setOutcome] = useState<Outcome>();
  const [renderCount, setRenderCount] = useState(0);
  const groups = Array.isArray(outcome) ? outcome : undefined;
  const dots = groups?.[renderCount];

  // The first outcome stands: an answer after the time limit changes nothing.
  useOnMount(() => void detectFaces(uri).then((answer) => setOutcome((first) => first ?? answer)));
  useAfter(
    TIME_LIMIT,
    () => {
      setOutcome('timedOut');
      showTimeoutAlert(backToCamera);
    },
    !outcome && isFocused,
  );

  // A group keeps its identity between renders, so the timer restarts only when the next one comes
  // up. 20 points make three groups, shown for 2.1 s in all; the result follows 1 s later if the
  // screen is focused.
  useEffect(() => {
    if (!dots) return undefined;
    const timer = setTimeout(() => setRenderCount((count) => count + 1), GROUP_SHOWS);
    return () => clearTimeout(timer);
  }, [dots]);
  useAfter(1000, () => screen.replace('MatchResult'), Boolean(groups) && !dots && isFocused);

  return { dots: dots ?? [], showFailPopup: outcome === 'failed', backToCamera };
}
