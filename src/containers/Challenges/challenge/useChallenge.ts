/*
 * Drives the challenge page: it loads the open challenge, decides whether the requested one has
 * ended, and keeps the state of all overlays. Presses arrive at handleEvent, which either fills an
 * overlay's field or scrolls the rows. Each overlay is closed by a handler made with close. The
 * ended and shown flags depend on both the schedule and the loaded entry, so the welcome and the
 * scroll to an anchor wait for them.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { redDotNames, useRedDot } from '@/components/RedDot';
import type { ScreenProps } from '@/components/screens';
import { loadScheduledEvents } from '@/entities/mission/achievements';
import { useEventState } from '@/entities/mission/changes';
import type { EventRowsHandle } from '@/entities/mission/page/EventRows';
import { isOpenChallenge, openChallengeId } from '@/entities/mission/schedule';
import { getMeta, reloadUserSeasonEvents } from '@/entities/mission/seasonEvents';
import { previewFactories, sharePreview } from '@/shared/links';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { dispatchStore } from '@/store/rootStore';
import { getClientMeta } from './challengeUtil';
import type { AppliedGiveawaysParams, ApplyPopupParams, ChallengePageEvent } from './settings';

/** The open challenge's entry; null when none is open. */
async function loadEntry() {
  // A link can open the page before the start has brought the schedule.
  if (!isOpenChallenge()) await loadScheduledEvents();
  // Read after the wait, since loading the schedule may have just made a challenge known.
  const id = openChallengeId();
  if (!id) return null;
  // With the season data at hand the user's part is enough; otherwise everything is requested. The
  // entry does not wait for either.
  if (getMeta()) reloadUserSeasonEvents();
  else dispatchStore({ type: 'FETCH_ALL_CHALLENGES' });
  const entry = (await getClientMeta(id))?.find((each) => each.id === id);
  // Missing settings count as a failed load that can be retried, unlike null, which means no
  // challenge is open.
  if (!entry) throw new Error('The challenge has no settings');
  return entry;
}

/**
 * An undefined field means that overlay is closed. The fields are independent, so one can change
 * while another stays open.
 */
interface Overlays {
  imageUri?: string;
  apply?: ApplyPopupParams;
  applied?: AppliedGiveawaysParams;
  isWelcome?: boolean;
}

export function useChallenge({
  id,
  anchorIndex,
  inviteCode,
}: NonNullable<ScreenProps<'EventPageChallenge'>['route']['params']>) {
  const navigation = useNavigation();
  const openId = useEventState(openChallengeId);
  const { data: entry, hasFailed, retry } = useLoad(loadEntry, String(openId));
  // An undefined openId can mean that the schedule has not arrived, so it proves an end only once
  // the load has returned null. For a requested id 5, an open 7 means ended, while undefined
  // during loading does not.
  const isEnded = Boolean(id) && id !== openId && (openId !== undefined || entry === null);
  const isShown = Boolean(entry) && !isEnded;
  const rows = useRef<EventRowsHandle>(null);
  const [overlays, setOverlays] = useState<Overlays>({});
  // Merges into the latest state, so two changes in a row, such as a popup's follow-up event and
  // its closing, both take effect.
  const change = (part: Overlays) => setOverlays((shown) => ({ ...shown, ...part }));
  useOnMount(() => logEvent('Event_qd_show_default'));

  const [wasWelcomed, setWelcomed] = useRedDot(redDotNames.challengeWelcomePopup, false);
  // Marking the welcome as seen makes the next run return early, so closing the card does not
  // bring it back.
  useEffect(() => {
    if (!isShown || !inviteCode || wasWelcomed) return;
    setOverlays((shown) => ({ ...shown, isWelcome: true }));
    setWelcomed(true);
  }, [isShown, inviteCode, wasWelcomed, setWelcomed]);

  // Clearing the parameter turns the timer's condition off again, and the same anchor can be asked
  // for later.
  function scrollToAnchor() {
    rows.current?.scrollToRow(Number(anchorIndex));
    navigation.setParams({ anchorIndex: null });
  }
  // Undefined and null both mean no anchor, while 0 is the first row and must count.
  useAfter(1000, scrollToAnchor, isShown && (anchorIndex ?? null) !== null);

  function handleEvent(event: ChallengePageEvent | undefined) {
    if (event?.type === 'viewImage') change({ imageUri: event.params.uri });
    if (event?.type === 'applyTimeEvent') change({ apply: event.params });
    if (event?.type === 'appliedGiveaways') change({ applied: event.params });
    if (event?.type === 'anchor') rows.current?.scrollToRow(event.params.index);
  }

  const handleClickShare = useSingleRunCallback(async () => {
    const share = entry?.definition?.share?.default;
    if (!share) return;
    await sharePreview(
      share.description,
      previewFactories.event(
        { link: 'eventChallenge' },
        share.thumbnailUri,
        share.description,
        share.subTitle,
      ),
    );
  });

  // close('apply') returns a handler that empties that field and leaves the others as they are.
  const close = (overlay: keyof Overlays) => () => change({ [overlay]: undefined });
  return { entry, isEnded, hasFailed, retry, rows, overlays, close, handleEvent, handleClickShare };
}
