/*
 * Checks the list operations, the memoized suppliers and the schema check on small literal inputs,
 * mostly at their edges: odd indices, empty values, broken JSON and rejected results.
 */
import { validate } from '../validators/schema';
import { addSeparator, findIndices, insert, mapOnlyExist, nullFilterParseJson, replaceFirst } from './lists';
import { getMemoizedSupplier, getMemoizedSupplierAsync } from './memoize';

// `slice` sets the rules: -2 counts from the end, 10 and -10 stop at the ends, and 1.9 is cut to
// 1.
test.each([
  [-2, 'abXcd'],
  [10, 'abcdX'],
  [-10, 'Xabcd'],
  [1.9, 'aXbcd'],
  ['3', 'abcXd'],
])('inserting at %p gives %s', (index, expected) => {
  expect(insert('X')(index)(['a', 'b', 'c', 'd']).join('')).toBe(expected);
});

test('separators, matches and what counts as present', () => {
  // Gives 1 or 0, as a test need only be truthy or falsy.
  const isOdd = (n: number) => n % 2;
  expect(addSeparator((place) => place)(['a', 'b', 'c'])).toEqual(['a', 1, 'b', 2, 'c']);
  expect(replaceFirst(isOdd)((n) => -n)([1, 2, 3])).toEqual([-1, 2, -3]);
  expect([findIndices(isOdd)([1, 2, 3]), findIndices(isOdd)({ a: 2, b: 3 })]).toEqual([[0, 2], ['b']]);
  // 0, 7 and true have no keys of their own, so they drop out with the empty values.
  const values = [0, 7, true, '', [], {}, null, 'a', [0], { a: 0 }];
  expect(mapOnlyExist((value) => value)(values)).toEqual(['a', [0], { a: 0 }]);
});

test.each([
  ['[1,null,2]', [1, 2]],
  ['{"a":1,"b":null}', [1]],
  ['no json', []],
  ['5', []],
])('the members of %s', (text, members) => expect(nullFilterParseJson(text, [])).toEqual(members));

test('suppliers run until they have given something to keep', async () => {
  // It returns undefined, which still counts as kept.
  const nothing = jest.fn();
  const once = getMemoizedSupplier(nothing);
  once();
  once();
  expect(nothing).toHaveBeenCalledTimes(1);

  let runs = 0;
  // The first result, 1, is refused, so the second call runs again; its 2 is kept for the third.
  const get = getMemoizedSupplierAsync(
    () => Promise.resolve((runs += 1)),
    (value) => value > 1,
  );
  expect([await get(), await get(), await get()]).toEqual([1, 2, 2]);
});

test.each([
  [{ link: { to: 'rank' }, on: false, more: 1 }, true],
  [{ link: { to: 3 }, on: false }, false],
  [{ link: null, on: false }, false],
  [{ link: { to: 'rank' } }, false],
  [{ link: { to: 'rank' }, on: 'false' }, false],
])('%j passes its schema: %p', (record, passes) => {
  expect(
    validate(record, [
      ['link', 'object'],
      ['link.to', 'string'],
      ['on', false],
    ]),
  ).toBe(passes);
});
