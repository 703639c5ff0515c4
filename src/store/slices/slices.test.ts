/*
 * Runs the slices as plain reducers, without a store: `after` feeds actions to one slice, from an
 * undefined state so that its first value applies, and the tests compare the outcome. Most cases
 * sit in two tables. Where a change is also written to the device, the test reads AsyncStorage
 * back through `keptUnder`. Dates are set relative to today, so that the cases hold on whichever
 * day they run.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { slices } from '.';
import { ActionTypes } from '../actionTypes';
import { addDayYmd, loggingDate } from '../dates';
import type { StoreAction } from '../state';

type Name = keyof typeof slices;

/** What a slice becomes after some actions, one after the other. */
const after = (name: Name, ...actions: StoreAction[]) =>
  actions.reduce<unknown>((state, action) => slices[name](state as never, action), undefined);

/**
 * A key that was never written gives null, because the text 'null' is parsed in its place.
 */
const keptUnder = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');

test('the store has its 44 slices, and an action that nobody knows changes none', () => {
  // This number has to change whenever a slice is added or removed.
  expect(Object.keys(slices)).toHaveLength(44);
  for (const slice of Object.values<(state: undefined, action: { type: unknown }) => unknown>(slices)) {
    // `toBe` compares records by identity, so a slice that copied its state on an unknown action
    // would fail. 'toString' is a name that plain objects inherit: looking changes up in an object
    // instead of a Map would find a function there.
    expect(slice(undefined, { type: 53 })).toBe(slice(undefined, { type: 'toString' }));
  }
});

const search = (data: string): StoreAction => ({ type: ActionTypes.SAVE_RECENT_SEARCH_KEYWORD, data });
/**
 * What `challenges` must fill in for a user when the action brings no data at all.
 */
const season = { eventId: 0, done: [], completed: false, pending: [], events: {} };
const mission = { ver: '5', record: { id: '7', day: 1, stage: '1', date: '260101', open: {} } };
/**
 * Differs from the first record in `day` alone. The mission that takes it must still keep its
 * `ver`.
 */
const nextDay = { ...mission.record, day: 2 };
const missions: StoreAction = { type: 'STORE_ALL_MISSIONS', data: { open: { 7: mission } } };

// Each row gives a title, a slice, its actions in order and the expected state. In the keyword
// rows the front is the newest: after a, b, c the list is c, b, a, and b again makes it b, c, a.
// Nine keywords leave 9 to 2, as 1 falls off the end. In the achievements row the second action
// has no `done`, so [1] from the first must survive.
test.each<[string, Name, StoreAction[], unknown]>([
  [
    'a text that starts with digits scrolls there',
    'navigation',
    [{ type: 'SCROLL_TO', data: '12px' }],
    { scrollTo: 12 },
  ],
  [
    'the last pip is remembered when there is no new one',
    'navigation',
    [{ type: 'NAVIGATION_PIP', data: { id: 1 } }, { type: 'NAVIGATION_PIP' }],
    { pip: {}, prevPip: { id: 1 } },
  ],
  [
    'a hidden alert keeps its content',
    'globalAlert',
    [{ type: 'SHOW_GLOBAL_ALERT', data: { title: 'A' } }, { type: 'HIDE_GLOBAL_ALERT' }],
    { isVisible: false, alert: { title: 'A' } },
  ],
  [
    'a server red dot leaves the others alone',
    'serverData',
    [
      { type: 'SET_SERVER_RED_DOT', data: { a: ['1', 'x'] } },
      { type: 'SET_SERVER_RED_DOT', data: { b: ['0', ''] } },
    ],
    { redDot: { a: ['1', 'x'], b: ['0', ''] } },
  ],
  [
    'a key is taken out',
    'kv',
    [
      { type: 'UPDATE_KV', data: { a: 1, b: 2 } },
      { type: 'REMOVE_KV', data: 'a' },
    ],
    { b: 2 },
  ],
  [
    'an empty record empties the list',
    'memoryContent',
    [
      { type: 'ADD_TOPDOWN', data: 'a' },
      { type: 'REMOVE_TOPDOWN', data: {} },
    ],
    { topDown: [] },
  ],
  [
    'a video is remembered once',
    'video',
    [
      { type: 'PLAY_VIDEO', data: 'a' },
      { type: 'PLAY_VIDEO', data: 'b' },
      { type: 'PLAY_VIDEO', data: 'a' },
    ],
    { playing: true, video: 'a', history: ['a', 'b'] },
  ],
  [
    'code lists join those that are there',
    'commonCode',
    [
      { type: ActionTypes.LOAD_COMMON_CODE, data: { code: 1, list: [] } },
      {
        type: ActionTypes.LOAD_FULL_COMMON_CODE,
        data: [
          { code: 2, list: [] },
          { code: 3, list: [] },
        ],
      },
    ],
    { 1: [], 2: [], 3: [] },
  ],
  [
    'a keyword searched again moves to the front',
    'recentKeywords',
    ['a', 'b', 'c', 'b'].map(search),
    ['b', 'c', 'a'],
  ],
  [
    'a ninth keyword drops the oldest',
    'recentKeywords',
    '123456789'.split('').map(search),
    '98765432'.split(''),
  ],
  [
    'the newest keyword is at position 0',
    'recentKeywords',
    [search('a'), search('b'), { type: ActionTypes.DELETE_RECENT_SEARCH_KEYWORD, data: 0 }],
    ['a'],
  ],
  [
    'a mission gets its new record',
    'mission',
    [missions, { type: 'STORE_MISSION', data: { missionId: 7, record: nextDay } }],
    { open: { 7: { ver: '5', record: nextDay } } },
  ],
  [
    'a mission that is not open stays out',
    'mission',
    [missions, { type: 'STORE_MISSION', data: { missionId: 8, record: nextDay } }],
    { open: { 7: mission } },
  ],
  [
    'achievements come with what is done',
    'achievements',
    [
      { type: 'STORE_ACHIEVEMENTS_USER', data: {}, done: [1] },
      { type: 'STORE_ACHIEVEMENTS_USER', data: { complete: [5] } },
    ],
    { user: { complete: [5], pending: [] }, done: [1] },
  ],
  ['no season progress is the first one', 'challenges', [{ type: 'STORE_CHALLENGE_USER' }], { user: season }],
  [
    'done challenges are joined without repeats',
    'done',
    [
      { type: 'SYSTEM_DONE', data: { challenges: [1, 3] } },
      { type: 'SYSTEM_DONE_CHALLENGE', data: [3, 4] },
    ],
    { challenges: [1, 3, 4] },
  ],
])('%s', (_, name, actions, expected) => {
  const state = after(name, ...actions);

  // A list must match in full, order included. A record is checked just for the members that the
  // row names, so { scrollTo: 12 } says nothing about `authState`.
  expect(state).toEqual(Array.isArray(expected) ? expected : expect.objectContaining(expected as object));
});

test('likes count towards the store review only once its waiting time is over', async () => {
  const like: StoreAction = { type: ActionTypes.ADD_LIKE_COSMETIC_COUNT };
  const waitUntil = (days: number): StoreAction => ({
    type: ActionTypes.SAVE_OPTIONS,
    data: { showReviewDate: addDayYmd(undefined, days) },
  });

  // The first like counts, as no date is set: 1. With the date at tomorrow the second is passed
  // over. With the date at today the wait is over, since only a later date holds likes back, and
  // the third makes 2.
  expect(after('options', like, waitUntil(1), like, waitUntil(0), like)).toMatchObject({ likeCosmetics: 2 });
  expect(await keptUnder('options')).toMatchObject({ likeCosmetics: 2 });
});

test('keywords are kept on the device, but not written back when they are read', async () => {
  // Had loading gone through `keeping` as saving does, the device would end up with ['read'].
  after('recentKeywords', search('kept'), { type: ActionTypes.LOAD_RECENT_SEARCH_KEYWORD, data: ['read'] });

  expect(await keptUnder('history')).toEqual(['kept']);
});

describe('the time-jump event', () => {
  // The period is given in days from today, with both ends included. A `TODAY_CNT` of 0 leaves the
  // day unfinished, as 1 alone marks it finished.
  const event = (from: number, to: number): StoreAction => ({
    type: ActionTypes.LOAD_TIME_JUMP_EVENT_DATA,
    data: {
      DUE_YN: 'Y',
      TOT_CNT: 3,
      TODAY_CNT: 0,
      FROM_YMD: addDayYmd(undefined, from),
      TO_YMD: addDayYmd(undefined, to),
    },
  });
  const jump: StoreAction = { type: ActionTypes.ADD_VIDEO_TIME_JUMP };
  const finish: StoreAction = { type: ActionTypes.SET_TIME_JUMP_TODAY_FINISH };

  // Each jump first checks the period. Inside it two jumps add up to 2. Once it has ended, or
  // before it was told, the state is replaced by a fresh day before the jump is added, so even two
  // jumps give 1 and the flag falls back to 'N'. Finishing adds 1 to the server's 3, and the
  // second finish finds `todayFinish` set and changes nothing.
  test.each<[string, StoreAction[], object]>([
    [
      'counts on its first day',
      [event(0, 1), jump, jump],
      { todayVideoCnt: 2, totalCnt: 3, eventDueYN: 'Y' },
    ],
    ['counts on its last day', [event(-1, 0), jump, jump], { todayVideoCnt: 2 }],
    [
      'starts over once it has ended',
      [event(-2, -1), jump],
      { todayVideoCnt: 1, totalCnt: 0, eventDueYN: 'N' },
    ],
    ['does not count before it was told', [jump, jump], { todayVideoCnt: 1, eventDueYN: 'N' }],
    ['finishes a day once', [event(0, 1), finish, finish], { totalCnt: 4, todayFinish: true }],
  ])('%s', (_, actions, expected) => {
    expect(after('timejumpevent', ...actions)).toMatchObject(expected);
  });

  test('starts a new day from nothing', () => {
    const running = after('timejumpevent', event(-3, 3), jump) as object;
    // Only the day is old. The period still covers today, so the reset of the one counted video
    // can come from the date alone.
    const stored = { ...running, today: '2020-01-01' } as never;

    // The slice starts from its first value here: this action ignores the state in the store and
    // judges the stored record instead.
    const state = after('timejumpevent', { type: ActionTypes.RETRIVE_TIME_JUMP_EVENT_DATA, data: stored });

    expect(state).toMatchObject({ todayVideoCnt: 0, today: loggingDate() });
  });
});
