/*
 * Checks the pure rules behind the MyQiv pages: exchange limits, expiry hints, reason wording and
 * the beauty page's layout helpers. The app's texts are registered first, since the wording test
 * compares against translated strings.
 */
import { addTexts } from '@/store/texts';
import { eventEntries, formatCount, pouchColumns } from './beauty/model';
import { amountOf, exchangeProblem, onConvertFormattingInputValue } from './exchange/rules';
import { pointReasonText } from './points/model';
import { expiringKind, hasRecentConfirmation } from './shopping/hints';
import { texts } from './texts';

addTexts(texts);

// A problem of undefined means that the exchange may go ahead, and the && below passes it on
// instead of building a text key.
test.each([
  ['', 0, 'noPoint'],
  ['', 500, 'notice'],
  [onConvertFormattingInputValue(80), 80, 'notice'],
  ['150', 500, 'unitNotice'],
  ['1,000,000', 5000, 'limit'],
  ['2,000,000', 3_000_000, undefined],
  [onConvertFormattingInputValue(1250), 1250, undefined],
])('exchanging "%s" of %i points: %s', (typed, holding, problem) => {
  expect(exchangeProblem(amountOf(typed), holding)).toBe(problem && `alert/exchange/${problem}`);
});

/**
 * Months count from zero, so this is 10 May 2025. The fixed time is handed to the hint functions,
 * which would otherwise ask the server clock.
 */
const NOW = Date.UTC(2025, 4, 10);
const inHours = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

// Seven days are 168 hours: money at 169 is passed over while points at exactly 168 count. Coupons
// get one day, so 20 hours shows the hint and 30 doesn't.
test.each([
  [[72], [24], [20], 'money'],
  [[-168], [], [], undefined],
  [[169], [168], [20], 'point'],
  [[], [], [20], 'coupon'],
  [[], [], [30], undefined],
])('money ends in %j hours, points in %j, coupons in %j: the hint is at %s', (money, point, coupon, kind) => {
  // The leading null stands for money without an expiry, which must not bring up a hint.
  const ends = {
    money: [null, ...money.map(inHours)],
    point: point.map(inHours),
    coupon: coupon.map(inHours),
  };
  expect(expiringKind(ends, NOW)).toBe(kind);
});

test('a review is suggested for a week after a purchase was confirmed', () => {
  expect(hasRecentConfirmation([null, inHours(-167)], NOW)).toBe(true);
  expect(hasRecentConfirmation([null, inHours(-192)], NOW)).toBe(false);
});

test('a reason is worded by the app, else by the server, else as it came', () => {
  const codes = [
    { reasonId: 'exchange', reason: '서버의 말' },
    { reasonId: '7', reason: '미션' },
    { reasonId: '8', reason: '' },
  ];
  // Reason '8' has an empty server wording and so falls through to its own id, and undefined
  // becomes an empty string.
  const shown = ['exchange', '7', '8', undefined].map((reason) => pointReasonText(reason, codes));
  expect(shown).toEqual([texts['point/exchange'], '미션', '8', '']);
});

test('the beauty page counts, fills its boxes and orders its shortcuts', () => {
  expect([undefined, 999, 1000].map(formatCount)).toEqual(['0', '999', '999+']);
  expect(pouchColumns([1, 2])).toEqual([[1], [2, null]]);
  expect(pouchColumns([1, 2, 3])).toEqual([[1], [2, 3]]);
  // Of five items four are left, in the order 1, 3, 2, 4; the fifth is dropped.
  expect(pouchColumns([1, 2, 3, 4, 5]).flat()).toEqual([1, 3, 2, 4]);
  expect(eventEntries(true, true)[0]).toBe('newUser');
  expect(eventEntries(false, false)).toEqual(['friendInvite']);
});
