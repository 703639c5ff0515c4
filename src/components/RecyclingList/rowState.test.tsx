/*
 * Checks that a row's state lives in the map given to `RowStates` and not in the component, so it
 * outlasts both a change of key and an unmount.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { RowStates, useRowState } from './rowState';

test('a row finds what was done in it, also drawn anew or in the place of another', () => {
  // Each `draw` shares this one map, which is how the last one finds what the first left.
  const states = new Map<string, unknown>();
  const wrapper = ({ children }: { children: ReactNode }) => <RowStates value={states}>{children}</RowStates>;
  const draw = (initialProps: string) =>
    renderHook((key: string) => useRowState(key, false), { initialProps, wrapper });

  const row = draw('1');
  act(() => row.result.current[1](true));
  row.rerender('2');
  expect(row.result.current[0]).toBe(false);
  row.rerender('1');
  expect(row.result.current[0]).toBe(true);
  row.unmount();
  expect(draw('1').result.current[0]).toBe(true);
});
