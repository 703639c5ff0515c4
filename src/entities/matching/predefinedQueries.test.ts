/*
 * Checks that the cache settings and the table of invalidators agree with each other.
 */
import { validateReactQueries } from './predefinedQueries';

test('every query that is marked invalidatable can be invalidated', () => {
  expect(validateReactQueries).not.toThrow();
  expect(() => validateReactQueries({ 매칭2번카드: { invalidatable: true } })).toThrow('매칭2번카드가');
});
