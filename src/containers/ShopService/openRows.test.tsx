/*
 * Checks that a row's open state outlives its unmounting: row 1 is toggled and unmounted, then
 * drawn again from the same set, next to an untouched row 2.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useOpenRow, useOpenRows } from './openRows';

test('a row that is drawn anew stands open as it was left', () => {
  const { current: openRows } = renderHook(useOpenRows).result;
  const draw = (id: number) => renderHook(() => useOpenRow(openRows, id));
  const row = draw(1);
  act(() => row.result.current[1]());
  row.unmount();
  expect([draw(1), draw(2)].map(({ result }) => result.current[0])).toEqual([true, false]);
});
