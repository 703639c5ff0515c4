/*
 * Runs taps through the real selection logic and checks the request and the change test that
 * follow from them.
 */
import { alertWithOK } from '@/store/utils/alerts';
import {
  getChangedReviewTagFiltersStatus,
  handleClickReviewFilterTag,
  toReviewFilter,
  type ReviewTagGroup,
} from './selection';

// Replaced so that the refusal can be counted without showing an alert.
jest.mock('@/store/utils/alerts', () => ({ alertWithOK: jest.fn() }));

/**
 * Starts from an empty selection and applies the taps in order, with the default limit of each
 * group.
 */
const tap = (...taps: [ReviewTagGroup, string | number][]) =>
  taps.reduce(
    (selection, [group, value]) => handleClickReviewFilterTag(selection, { value, label: '' }, group),
    {},
  );

test('taps become the request: a rating replaces, a second tap removes, empty groups are left out', () => {
  // The last tap gives "8" as a string and still removes the number 8.
  const selection = tap(
    ['age', '20'],
    ['point', 5],
    ['skinType', 8],
    ['age', '30'],
    ['point', 4],
    ['skinType', '8'],
  );
  // Strict equality also fails on a key that is present but undefined, so this proves skinType is
  // really absent.
  expect(toReviewFilter(false, selection)).toStrictEqual({ isImage: false, age: ['20', '30'], point: 4 });
});

test('a full group takes no further choice', () => {
  const selection = tap(['age', '10'], ['age', '20'], ['age', '30'], ['age', '40']);
  expect(toReviewFilter(true, selection).age).toEqual(['10', '20', '30']);
  expect(alertWithOK).toHaveBeenCalledTimes(1);
});

test('the order inside a group is no change', () => {
  const before = tap(['age', '10'], ['age', '20']);
  // The same ages in reverse and as numbers, then one age swapped, then none at all.
  const changes = [tap(['age', 20], ['age', 10]), tap(['age', '10'], ['age', '30']), {}];
  expect(changes.map((after) => getChangedReviewTagFiltersStatus(before, after))).toEqual([
    false,
    true,
    true,
  ]);
});
