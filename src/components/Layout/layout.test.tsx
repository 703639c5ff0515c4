/*
 * Checks the remounting view and the keyboard hooks against a fake keyboard. The mock stores
 * listeners in two sets, and `raise` and `lower` call them as the device would. The measured
 * height lives in a variable of the module and outlasts a single test, so only one test here
 * mounts the hook that writes it.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { KeyboardShown } from '@/platform/keyboard';
import { unit2x } from '@/theme';
import { RemountView, useDeviceKeyboardHeight, useKeyboardHandler, useKeyboardShow } from '.';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The sets are read when a hook subscribes, by which time they exist.
 */
const mockListeners = { shown: new Set<(event: KeyboardShown) => void>(), hidden: new Set<() => void>() };
jest.mock('@/platform/keyboard', () => ({
  keyboard: {
    isShown: () => false,
    onShown: (listener: (event: KeyboardShown) => void) => {
      mockListeners.shown.add(listener);
      return () => mockListeners.shown.delete(listener);
    },
    onHidden: (listener: () => void) => {
      mockListeners.hidden.add(listener);
      return () => mockListeners.hidden.delete(listener);
    },
  },
}));
const raise = (height: number) =>
  act(() => mockListeners.shown.forEach((listener) => listener({ endCoordinates: { height } })));
const lower = () => act(() => mockListeners.hidden.forEach((listener) => listener()));

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`count ${count}`}</Text>;
}

test('children start afresh with every change of a dependency, and only then', () => {
  const view = (version: number) => (
    <RemountView dependencies={[version]}>
      <Counter />
    </RemountView>
  );
  render(view(1));
  // Two rounds, because the children alternate between two slots: version 2 moves them to the
  // second, version 3 back to the first. Each round first renders the old version again, which
  // must keep the count at 1.
  for (const version of [2, 3]) {
    fireEvent.press(screen.getByText('count 0'));
    screen.rerender(view(version - 1));
    expect(screen.getByText('count 1')).toBeTruthy();

    screen.rerender(view(version));
    expect(screen.getByText('count 0')).toBeTruthy();
  }
});

test('the first keyboard of a run is measured, and its height kept', () => {
  const height = () => renderHook(() => useDeviceKeyboardHeight()).result;
  const first = height();
  const second = height();
  expect(first.current.deviceKeyboardHeight).toBe(unit2x(260));

  // A height of 0 must not be stored, or the fallback would be lost.
  raise(0);
  expect(first.current.deviceKeyboardHeight).toBe(unit2x(260));
  raise(300);
  // Comes too late to count: the 300 before it is already kept.
  raise(280);
  expect(first.current.deviceKeyboardHeight).toBe(300);
  expect(second.current.deviceKeyboardHeight).toBe(300);
  // Mounted after the measuring, this one starts with 300 without hearing any event.
  expect(height().current.deviceKeyboardHeight).toBe(300);
});

test('screens that are covered do not hear the keyboard', () => {
  const heard = jest.fn();
  const { rerender, unmount } = renderHook(
    ({ focused }: { focused: boolean }) => useKeyboardShow(heard, focused),
    {
      initialProps: { focused: false },
    },
  );
  raise(300);
  expect(heard).not.toHaveBeenCalled();

  rerender({ focused: true });
  raise(300);
  // Of the three events only the middle one is heard: the first comes before focus, the last after
  // the listener is removed.
  unmount();
  raise(300);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a screen knows whether the keyboard is up', () => {
  const { result } = renderHook(() => useKeyboardHandler());
  expect(result.current).toBe(false);
  raise(300);
  expect(result.current).toBe(true);
  lower();
  expect(result.current).toBe(false);
});
