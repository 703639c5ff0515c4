import { checkVersion } from '@/api/gateway';
import { fetchRemoteConfig, isSuccessRemoteConfig } from '@/api/remoteConfig';
import { checkShopAuth } from '@/api/shop';
import { IsIOS, isStaging } from '@/config/environment';
import { postCheckServiceInBackground } from '@/containers/StartUp/serviceFlags';
import { flushContentActions } from '@/shared/contentActions';
import { loadHomeAds } from '@/shared/sagas/postLogin';
import { renewPerson } from '@/shared/signIn/renewal';
import { contentDate, timeSec } from '@/store/dates';
import { countLongAbsences } from '@/store/hooks/useIsShown';
import { dispatchStore } from '@/store/rootStore';
import { getUserId, isAppActive } from '@/store/session';
import { stopMovieTimer } from '@/video-player/movieTimer';

const MINUTE = 60_000;
const TICK_PERIOD = isStaging() ? 2 * MINUTE : 10 * MINUTE;
/** Ticks of user work between two readings of the remote configuration. */
const TICK_THRESHOLD = 10;
const DAILY_INTERVAL = 3600;

const lastCheck = { day: contentDate(), time: timeSec() };
let forced = false;
let started = false;
let tickCount = 0;
/** How many long absences there had been when the person was last read anew. */
let knownAbsences = 0;

export const isChangedDay = () => contentDate() !== lastCheck.day;

/** Makes the next daily check run whatever the day and the time. */
export function forceCheckDaily() {
  forced = true;
}

/** Banners, offers and rankings are those of a day. The tabs read theirs once they hear of the new one. */
async function beginDay(dayCheck: string) {
  const codes = import('@/shared/startUpData').then(({ renewCommonCodes }) =>
    renewCommonCodes(dispatchStore),
  );
  await Promise.allSettled([codes, loadHomeAds()]);
  dispatchStore({ type: 'STORE_STATUS', data: { dayCheck } });
}

/** Loads missions and achievements anew when a day or an hour has gone by. */
export function checkDaily(force = false) {
  const due = force || forced || isChangedDay() || timeSec() - lastCheck.time > DAILY_INTERVAL;
  if (getUserId() <= 0 || !due) return;
  forced = false;
  const isNewDay = isChangedDay();
  lastCheck.day = contentDate();
  lastCheck.time = timeSec();
  dispatchStore({ type: 'FETCH_ALL_MISSIONS' });
  dispatchStore({ type: 'FETCH_ACTION_ACHIEVEMENTS' });
  if (isNewDay) void beginDay(lastCheck.day);
}

export const checkDailyForAppActive = () => checkDaily();

function tick() {
  if (!isAppActive()) return;
  let refetch = false;
  if (getUserId() > 0) {
    tickCount += 1;
    if (tickCount > TICK_THRESHOLD) {
      refetch = true;
      tickCount = 0;
    } else {
      dispatchStore({ type: 'FETCH_USER_CHECKING' });
      checkDaily();
      flushContentActions();
      void checkShopAuth();
    }
  }
  // Out of reach now, it is asked again at the next tick.
  if (refetch || !isSuccessRemoteConfig()) fetchRemoteConfig().catch(() => {});
}

export function initBackgroundHandler() {
  if (started) return;
  started = true;
  setInterval(tick, TICK_PERIOD);
}

/** After a failure it is due at the next return, however soon that is. */
async function renewPersonIfDue() {
  const known = knownAbsences;
  knownAbsences = countLongAbsences();
  if (knownAbsences === known) return;
  await renewPerson().catch(() => (knownAbsences = known));
}

/** The app came back to the front. */
export async function activateApp() {
  void renewPersonIfDue();
  const reply = await checkVersion(IsIOS ? 'ios' : 'android');
  if (!reply?.data || getUserId() <= 0) return;
  checkDailyForAppActive();
  postCheckServiceInBackground(reply.service);
  void checkShopAuth();
}

/** A signed-in person left the app. */
export function deactivateApp() {
  stopMovieTimer();
  flushContentActions();
}
