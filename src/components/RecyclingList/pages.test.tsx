/*
 * Checks when an empty list shows its empty text and when it asks for more pages instead. Rows are
 * empty in each case; only the state differs.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { NoRows } from './pages';

test.each([
  ['a list that has none says so', { isEnded: true }, true, false],
  ['one whose rows were all let go looks for others first', { isEnded: false }, false, true],
  ['and says nothing while they are missing', { isEnded: false, isError: true }, false, true],
])('%s', (_, state, isNone, asks) => {
  const loadNextQuery = jest.fn();
  const pages = { data: [], isError: false, isNextDataFetching: false, retry: jest.fn(), loadNextQuery };
  render(
    <NoRows pages={{ ...pages, ...state }}>
      <Text>None yet</Text>
    </NoRows>,
  );
  expect(screen.queryByText('None yet') !== null).toBe(isNone);
  // `Number` turns the flag into a count: exactly one request, or none.
  expect(loadNextQuery).toHaveBeenCalledTimes(Number(asks));
});
