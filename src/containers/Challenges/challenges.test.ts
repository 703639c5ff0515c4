/*
 * Checks the calculations behind the challenge pages with fixed inputs: countdowns, fetch delays,
 * answers to an application, date ranges, picks and season progress. Each test calls plain
 * functions and compares what they return, without rendering anything. The modules that would
 * reach the server are replaced before the imports are used.
 */
import dayjs from 'dayjs';
import { nextFetchIn } from '@/entities/mission/giveaway';
import { toClock } from '@/entities/mission/page/useRemainTime';
import { presentPicks } from '@/entities/mission/pouch/picks';
import { challengeUtil } from './challenge/challengeUtil';
import { outcomeOf } from './challenge/giveaway/rules';
import { dateRange } from './deals/model';
import { appliedGoods } from './pouch/model';

// Jest moves these mocks above the imports. The fixed registration date is what the isLate cases
// further down count from.
jest.mock('@/api/graphql', () => ({}));
jest.mock('@/api/shop', () => ({}));
jest.mock('@/store/session/newUser', () => ({ getRegisteredDate: () => '2026-03-01' }));

const HOUR = 3_600_000;

// 184,900 ms are 3 minutes and 4.9 seconds, and the fraction is dropped. With the flag set, 26
// hours stay 26; without it a full day is taken out, so 25 hours show as 01. A negative rest stops
// at zero.
test.each([
  [26 * HOUR + 184_900, true, '26:03:04'],
  [25 * HOUR, false, '01:00:00'],
  [-5000, true, '00:00:00'],
])('%i ms left (one day counts: %s) show as %s', (left, countsOneDay, shown) => {
  expect(toClock(left, countsOneDay).join(':')).toBe(shown);
});

test('prizes are asked for three seconds after the end, and ever later while that stays in the past', () => {
  // 2000 ms left plus the 3 seconds make 5000, and the stale count of 4 plays no part while the
  // end lies ahead. After the end the 3 seconds double with each stale answer, up to 300,000 ms.
  expect(nextFetchIn(2000, 4)).toBe(5000);
  expect([0, 1, 2, 20].map((stale) => nextFetchIn(-9000, stale))).toEqual([3000, 6000, 12_000, 300_000]);
});

test.each([
  [-1, true, undefined],
  [undefined, true, undefined],
  [0, true, 'duplicated'],
  [8, true, 'success'],
  [8, false, 'successLast'],
])('the answer %s to a join (another prize follows: %s) means %s', (answer, hasNext, outcome) => {
  expect(outcomeOf(answer, hasNext)).toBe(outcome);
});

// The first pair crosses New Year, so the end carries its year; the second stays within 2025 and
// leaves it out.
test('a range names the second year only when it is another', () => {
  expect(dateRange('2024-12-28 10:00:00', '2025-01-03 10:00:00')).toBe('24.12.28-25.01.03');
  expect(dateRange('2025-03-01 10:00:00', '2025-03-07 10:00:00')).toBe('25.03.01-03.07');
});

test('picks of an earlier event count no more', () => {
  const pick = (goodsNo: number) => ({
    shopId: 1,
    goodsNo,
    option: 1,
    goodsNm: '',
    goodsBrand: '',
    brandName: '',
  });
  // Group 1 still offers item 10, so that pick stays. Item 99 is not among group 2's goods and
  // group 7 does not exist, so both are dropped.
  const offered = { 1: { titleText: '', goods: [pick(10)] }, 2: { titleText: '', goods: [pick(20)] } };
  expect(presentPicks({ 1: pick(10), 2: pick(99), 7: pick(70) }, offered)).toEqual({ 1: pick(10) });
});

test('what was handed in is named on any phone, and its options where they were picked', () => {
  const goods = (goodsNo: number) => ({ shopId: 1, goodsNo, brandName: '모모', goodsNm: `틴트 ${goodsNo}` });
  const offered = { 1: { titleText: '', goods: [goods(1), goods(10)] } };
  // In '1_10_2' the 10 is the goodsNo and the 2 equals this pick's option, so the option's name
  // can be given. '1_1_3' has no pick here, and its name comes from the offered goods alone.
  const pick = { shopId: 1, goodsNo: 10, option: 2, goodsNm: '', goodsBrand: '', optionName: '01 코랄' };
  expect(appliedGoods(['1_1_3', '1_10_2'], offered, { 1: pick })).toEqual([
    { name: '모모 틴트 1' },
    { name: '모모 틴트 10', option: '01 코랄' },
  ]);
});

test("a season's days and progress", () => {
  const season = (end: string) => ({
    id: 1,
    end,
    actions: [{ actionId: 7, action: '', isActive: true, params: [3] }],
  });
  // Dates are made relative to today, so the expected 1, 0 and -1 hold whenever the test runs.
  const inDays = (days: number) => season(dayjs().add(days, 'day').format('YYYY-MM-DD'));
  expect([1, 0, -1].map((days) => challengeUtil.getRemainDays(inDays(days)))).toEqual([1, 0, -1]);

  // Counting from the registration on 1 March with both ends included, the 6th makes six days,
  // short of the limit of 7 and so late. The 7th makes exactly seven and is not.
  const entry = { id: 1, name: '', contents: [], definition: { registerLimitDay: 7 } };
  expect(['2026-03-06', '2026-03-07'].map((end) => challengeUtil.isLate(season(end), entry))).toEqual([
    true,
    false,
  ]);

  const progress = (done: number[], ...pending: number[][]) => ({
    eventId: 1,
    completed: false,
    done,
    pending,
  });
  // The second number of a pending pair is the count so far. An id comes back only for the first
  // case: one pending action at 1 and nothing done. In the last case action 7 is done, so its
  // progress is the full goal of 3 from params, whatever the pending pair says.
  const cases = [
    progress([], [7, 1]),
    progress([], [7, 2]),
    progress([], [7, 1], [8, 1]),
    progress([7], [7, 1]),
  ];
  expect(cases.map((each) => challengeUtil.getOnlyOneProgressMissionId(each))).toEqual([
    7,
    undefined,
    undefined,
    undefined,
  ]);
  expect(cases.map((each) => challengeUtil.getProgressCurrent(each, inDays(1), 7))).toEqual([1, 2, 1, 3]);
});
