/*
 * Loads the attendance event for its page and hands that page the state and handlers it shows. A
 * load ends in one of three ways: with settings, with the knowledge that there is no event, or
 * with neither, which the hook turns into an error that can be retried. Day count and availability
 * come from dailyCheckEvent through useEventState, not from the loaded result, so the load has to
 * save the server's answer there first. Pressing the stamp checks the end date, logs, applies the
 * stamp and only then claims the prize and opens the popup.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { downloadJson } from '@/api/files';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { isJudge } from '@/config/environment';
import { useEventState } from '@/entities/mission/changes';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { saveMetaSchedule } from '@/entities/mission/schedule';
import { toastRefusal } from '@/shared/toasts';
import { ymdDate } from '@/store/dates';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { getOnBoardingEventMetaUri } from '@/store/urls/content';
import { oneButtonAlert } from '@/store/utils/alerts';
import { needsNewerApp } from '../VersionPopup';
import { claimEarned } from './prizes';
import type { AttendanceEventMeta } from './settings';

/** With neither, the event could not be read. */
type Loaded = { eventMeta?: AttendanceEventMeta; hasNoEvent?: boolean };

/**
 * Failures don't reject: a missing answer, settings without contents and a thrown error all come
 * back as an empty object, and only the thrown one is logged.
 */
async function fetchEventMeta(): Promise<Loaded> {
  try {
    const scheduled = await graphqlApi.listScheduledEvent();
    if (!scheduled) return {};
    const { dailyCheckEventId: id } = scheduled;
    if (!id || isJudge()) return { hasNoEvent: true };
    // Opened by a push, the page is the first to learn how many days the event has.
    saveMetaSchedule(scheduled.listScheduleEvents);
    // Has to come before currentDailyDay below, which asks the same object how far the user has
    // got.
    dailyCheckEvent.saveDailyEvent(id, scheduled.dailyCheckUsers);
    // The settings arrive as a list of which only the first entry is used; an empty or absent list
    // gives undefined and ends as unreadable.
    const eventMeta = (await downloadJson<AttendanceEventMeta[]>(getOnBoardingEventMetaUri(id)))?.[0];
    if (!eventMeta?.contents?.length) return {};
    // Claiming on load as well as after a stamp covers days stamped before this visit.
    claimEarned(eventMeta, dailyCheckEvent.currentDailyDay());
    return { eventMeta };
  } catch (error) {
    logError('Daily_Check_mission_Error', error);
    return {};
  }
}

export function useOnBoardingEvent() {
  const navigation = useNavigation();
  const { data: { eventMeta, hasNoEvent } = {}, isLoading, retry } = useLoad(fetchEventMeta);
  const eventDays = useEventState(() => dailyCheckEvent.currentDailyDay());
  const isAvailableDailyEvent = useEventState(() => dailyCheckEvent.availableDaily());
  const [showCompletePopup, setShowCompletePopup] = useState(false);
  const [, setTooltip] = useRedDot(redDotNames.isShowTabNavigationTooltip, true);
  useOnMount(() => setTooltip(false));

  const leave = (title: string, button: string) =>
    oneButtonAlert(t(title), '', t(button), () => navigation.goBack());
  // As an effect event it stays out of the dependencies below, so the alert opens when hasNoEvent
  // turns true and not again on each render.
  const sayThereIsNone = useEffectEvent(() => leave('empty/event/title', 'confirmed'));
  useEffect(() => {
    if (hasNoEvent) sayThereIsNone();
  }, [hasNoEvent]);

  async function handleClickApplyEvent() {
    const isStamped = await dailyCheckEvent.applyDailyEvent();
    // Undefined and false are told apart here: undefined gives the unknown-error text, false the
    // other one, and neither reaches the claim or the popup.
    if (!isStamped) {
      toastRefusal(t(isStamped === undefined ? 'error/unknown' : 'alert/exceptionTitle'));
      return;
    }
    // Whoever has left the page by now gets the prize as well.
    if (eventMeta) claimEarned(eventMeta, dailyCheckEvent.currentDailyDay());
    setShowCompletePopup(true);
  }

  // The stamp is awaited inside the callback, so the run counts as finished only once the stamp
  // has been settled.
  const onClickAttendanceButton = useSingleRunCallback(async () => {
    // The comparison is strict, so a press on the end date itself still goes through; settings
    // without an end date skip the check.
    if (eventMeta?.endEventDate && ymdDate() > eventMeta.endEventDate) {
      leave('change/event/info', 'confirm');
      return;
    }
    // Looks up the stamp about to be made, before applying it raises the count: with 3 days done,
    // it reads the button under 4.
    const prize = eventMeta?.popup.prizeButtonInfo?.[eventDays + 1];
    logEvent('Event_click_attendance', { is_money: prize?.type === 'shoppingMoney' });
    await handleClickApplyEvent();
  });

  return {
    eventMeta,
    error: !isLoading && !eventMeta && !hasNoEvent,
    retry,
    eventDays,
    isAvailableDailyEvent,
    onClickAttendanceButton,
    showUpdateVersionPopup: !!eventMeta && needsNewerApp(eventMeta),
    showCompletePopup,
    onCloseCompletePopup: () => setShowCompletePopup(false),
  };
}
