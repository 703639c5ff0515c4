/*
 * Loads events, schedule, quests and user status from the server and hands each answer to the
 * module that keeps it. One action type starts these four side by side, each under its own
 * `keepTrying`; two others start the season events or the quests alone.
 */
import { downloadJson } from '@/api/files';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { startOn } from '@/shared/sagas/startOn';
import { dispatchStore } from '@/store/rootStore';
import { isNewUserIn24Hour, saveUserStatus } from '@/store/session';
import { getDailyGoodsEventMetaUri } from '@/store/urls/content';
import { dailyCheckEvent, dailyGoodsEvent } from './dailyEvents';
import { keepTrying, renewHome } from './keepTrying';
import { saveEvents } from './metaEvents';
import { fetchAllQuest } from './quests';
import { saveMetaSchedule } from './schedule';
import { saveSeasonEventDefines, saveUserSeasonEvents } from './seasonEvents';

const loadMetaEvents = async () => saveEvents(await needed(graphqlApi.getMetaEvents()));

export async function loadScheduledEvents() {
  const scheduled = await needed(graphqlApi.listScheduledEvent());
  const { dailyGoodsEventId } = scheduled;
  // Saved before the daily events, because their saving announces a change, and `availableDaily`
  // then looks up the event's days in the schedule module.
  saveMetaSchedule(scheduled.listScheduleEvents);
  dailyCheckEvent.saveDailyEvent(scheduled.dailyCheckEventId, scheduled.dailyCheckUsers);
  dailyGoodsEvent.saveDailyEvent(dailyGoodsEventId, scheduled.dailyGoodsUsers);
  if (dailyGoodsEventId && isNewUserIn24Hour()) {
    // Has to come after `saveDailyEvent`, whose `reset` empties this list. Outside the first 24
    // hours the download is spared.
    dailyGoodsEvent.saveDailyEventMeta(await downloadJson(getDailyGoodsEventMetaUri(dailyGoodsEventId)));
  }
}

export async function checkUserStatus(): Promise<void> {
  const { userStatus } = await needed(graphqlApi.getUserStatus(false));
  saveUserStatus(userStatus);
  // Set after the status is saved, so that whoever waits for the flag finds it in place.
  dispatchStore({ type: 'STORE_STATUS', data: { loadUserStatus: true } });
}

/** None of them waits for another one that fails. */
async function loadEvents() {
  const areDone = await Promise.all([
    keepTrying(loadMetaEvents),
    keepTrying(loadScheduledEvents, renewHome),
    keepTrying(fetchAllQuest),
    keepTrying(checkUserStatus),
  ]);
  // If one of the four is not done, "loaded" is not set, though what the others brought has been
  // kept.
  if (areDone.every(Boolean)) dispatchStore({ type: 'SET_POST_ACHIEVEMENTS', data: 'loaded' });
}

async function loadSeasonEvents() {
  const reply = await needed(graphqlApi.getSeasonEvents(true));
  saveSeasonEventDefines(reply.seasonEventsDefines);
  saveUserSeasonEvents(reply.userSeasonEvents);
}

export function* watchAllAchievementsAsync() {
  yield startOn('FETCH_ACTION_ACHIEVEMENTS', loadEvents);
  yield startOn('FETCH_ALL_CHALLENGES', loadSeasonEvents);
  yield startOn('FETCH_ALL_QUESTS', fetchAllQuest);
}
