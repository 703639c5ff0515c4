/*
 * Runs the mission, quest, season and daily event code against the app's store, with server calls,
 * files and logging mocked. Tests drive it by dispatching actions or calling the exported
 * functions, let the promises settle, then read the store and the recorded calls. The store and
 * the modules' own state are not reset between tests, so a test has to set up what it relies on.
 */
import type { ActionProgress, MissionRecord } from '@/api/endpoints/missions';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { applyMissionAll, loadMissions } from '@/api/rest/missions';
import store from '@/app/store';
import { setUserLoginContext } from '@/shared/signIn/loginContext';
import { notifyEvent } from '@/store/buses/likes';
import { addShortDate, serverDateString, termDate } from '@/store/dates';
import { clientAction, currentAvailableMissions, getMissionDay, myMissionId } from './context';
import { dailyCheckEvent, dailyGoodsEvent } from './dailyEvents';
import { onMatchOnboardingCheckMission } from './matchOnboarding';
import { storeCurrentQuest } from './quests';
import { openChallengeId } from './schedule';
import { saveUserSeasonEvents } from './seasonEvents';
import { stickerAction } from './stickers';

// The reducer is handed through unwrapped, so the store starts from its initial state and nothing
// is restored.
jest.mock('redux-persist', () => ({
  persistReducer: (_: unknown, reducer: unknown) => reducer,
  persistStore: () => undefined,
}));
// Starts empty: tests attach the calls they need with `Object.assign`, which reaches the modules
// under test because they import the same object.
jest.mock('@/api/graphql', () => ({ graphqlApi: {} }));
jest.mock('@/api/gateway', () => ({}));
jest.mock('@/api/shop', () => ({}));
jest.mock('@/api/rest/missions', () => ({ loadMissions: jest.fn(), applyMissionAll: jest.fn() }));
jest.mock('@/api/files', () => ({ downloadJson: async () => [{ title: 'pouch' }] }));
jest.mock('@/api/logging/errors', () => ({ logError: jest.fn() }));
jest.mock('@/api/logging/analytics', () => ({
  logEvent: jest.fn(),
  amplitudeLogger: { setUser: jest.fn(), setUserProfileAttachObject: jest.fn() },
}));

/**
 * Waits on a timer, which fires only after the promise callbacks already queued have run. Under
 * fake timers it would hang until the clock is moved.
 */
const finished = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * Each stage entry holds an action id, its count and the count it needs: `[12, 3, 3]` is finished
 * and `[7, 0, 1]` is still open.
 */
const mission = (day: number, date: string, ...stage: ActionProgress[]) => ({
  ver: '5',
  record: { id: '20', day, stage: '1', date, open: { 1: stage } },
});

/**
 * `face_match` counts under both 7 and 12, `skin_match` under 12 alone. Integer-like keys are
 * listed ascending, so the ids come out as `[7, 12]` although 12 is written first.
 */
const meta = {
  version: '1',
  actions: { 12: { action: ['face_match', 'skin_match'] }, 7: { action: ['face_match'] } },
  defines: { 10: { tags: [] }, 20: { tags: ['new'] } },
};

async function load(open: Record<string, MissionRecord>) {
  jest.mocked(loadMissions).mockResolvedValue({ open, meta });
  store.dispatch({ type: 'FETCH_ALL_MISSIONS' });
  await finished();
}

// Forgets the recorded calls but keeps implementations, so an answer set by one test still holds
// in the next until it is replaced.
beforeEach(() => jest.clearAllMocks());

test('an action is reported while a mission waits for it, and its answer moves the mission on', async () => {
  await load({ 20: mission(1, addShortDate(0), [12, 3, 3], [7, 0, 1]) });
  expect([currentAvailableMissions(), myMissionId()]).toEqual([[7], '20']);

  const { record } = mission(2, addShortDate(1), [12, 0, 1]);
  jest.mocked(applyMissionAll).mockResolvedValue({ result: [{ missionId: '20', status: 'open', record }] });
  // Counts under 12 alone, which already stands at 3 of 3, so nothing is sent.
  clientAction('skin_match');
  expect(applyMissionAll).not.toHaveBeenCalled();
  clientAction('face_match');
  await finished();

  expect(applyMissionAll).toHaveBeenCalledWith(0, [7, 12]);
  // The answer carries a record without a version, so the known `5` has to be kept.
  expect(store.getState().mission).toMatchObject({
    missionResult: 'day',
    open: { 20: { ver: '5', record } },
  });
  // The next stage counts from tomorrow on.
  expect(currentAvailableMissions()).toEqual([]);
});

test('a matching whose missions got lost is reported once, and what came of it is read', async () => {
  jest.useFakeTimers();
  store.dispatch({ type: 'CLEAR_MISSION' });
  // The first load fails and is repeated after 3 seconds, the second brings day 3, and the last,
  // read after the failed report, has no open missions.
  jest
    .mocked(loadMissions)
    .mockRejectedValueOnce(new Error('lost'))
    .mockResolvedValueOnce({ open: { 20: mission(3, addShortDate(0), [7, 0, 1]) }, meta })
    .mockResolvedValue({ open: null });
  jest.mocked(applyMissionAll).mockRejectedValue(new Error('lost'));

  onMatchOnboardingCheckMission('facematch', 'face_match');
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();

  expect(applyMissionAll).toHaveBeenCalledTimes(1);
  expect([store.getState().mission.open, getMissionDay()]).toEqual([{}, 3]);
});

test('a quest counts what is asked and still open, and celebrates once', async () => {
  const apply = jest.fn();
  Object.assign(graphqlApi, { applyQuestAction: apply });
  const actions = [
    { id: 1, action: 'search', param: 0 },
    { id: 2, action: 'search', param: 3 },
    { id: 3, action: 'like_goods', param: 0 },
  ];
  // Action 1 starts finished, so a plain search has nothing left to count; a search with `3`
  // matches action 2, and a like matches action 3 with parameter 0.
  storeCurrentQuest({ version: 9, actions }, { done: 0, progress: [[1, 1, 1]] });

  await stickerAction('search');
  expect(apply).not.toHaveBeenCalled();

  apply.mockResolvedValueOnce({ done: 0, progress: [[2, 1, 1]] });
  await stickerAction('search', '3');
  apply.mockResolvedValueOnce({ done: 1, progress: [[3, 1, 1]] });
  notifyEvent('like_goods', 'any');
  await finished();
  // With the quest done, this must add neither a third call nor a second celebration.
  await stickerAction('search');

  expect(apply.mock.calls).toEqual([
    [[2], 3],
    [[3], 0],
  ]);
  expect(store.getState().event.quests).toEqual([1]);
});

test('season missions done since the last answer are told once', () => {
  const progress = { eventId: 4, completed: false, pending: [] };

  // The first answer only sets the baseline: 1 is known from then on, so just 3 and 5 are told
  // later.
  saveUserSeasonEvents({ ...progress, done: [1] });
  expect(logEvent).not.toHaveBeenCalled();
  saveUserSeasonEvents({ ...progress, done: [1, 3, 5] });

  expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual([
    'Event_qd_mission_3',
    'Event_qd_mission_5',
  ]);
  expect(store.getState().done.challenges).toEqual([3, 5]);
});

test('all events of a person are loaded, each into its place', async () => {
  setUserLoginContext(1, 'token', {});
  // One entry serves both lists of users: its three goods satisfy the length check, and its old
  // `applied` date leaves today's stamp open.
  const entry = { days: 3, applied: '20200101', eventId: 31, goods: ['1_2_0', '1_3_0', '1_4_0'], done: '1' };
  const invite = { id: 1, category: 'invite_point', term: termDate() };
  const reply = {
    getMetaEvents: [{ ...invite, term: '202001' }, invite],
    listScheduledEvent: {
      listScheduleEvents: [
        { category: 'daily', event: 30, days: '7' },
        { category: 'challenge', event: 40 },
      ],
      dailyCheckEventId: 30,
      dailyCheckUsers: [entry],
      dailyGoodsEventId: 31,
      dailyGoodsUsers: [entry],
    },
    getQuestCurrent: {},
    getUserStatus: { userStatus: {} },
    applyDailyCheckEvent: { applyDailyCheck: { days: 4, applied: serverDateString() } },
  };
  for (const [name, answer] of Object.entries(reply))
    Object.assign(graphqlApi, { [name]: async () => answer });

  store.dispatch({ type: 'FETCH_ACTION_ACHIEVEMENTS' });
  await finished();

  const { challenges, status, serverData } = store.getState();
  expect([challenges.events, status.loadUserStatus, serverData.achievements]).toEqual([
    { invite },
    true,
    'loaded',
  ]);
  expect(openChallengeId()).toBe(40);
  expect([dailyGoodsEvent.isDone(), dailyGoodsEvent.getDailyEventMeta()]).toEqual([
    true,
    [{ title: 'pouch' }],
  ]);
  expect(() => dailyGoodsEvent.setEventGoods(['1_2_0'])).toThrow('input goods length not 3');

  expect(dailyCheckEvent.availableDaily()).toBe(true);
  // The answer's day 4 replaces 3, and its date of today makes the stamp unavailable.
  await dailyCheckEvent.applyDailyEvent();
  expect([dailyCheckEvent.currentDailyDay(), dailyCheckEvent.availableDaily()]).toEqual([4, false]);
});
