/*
 * Checks with fake timers that the end of one toast doesn't cut the next one short.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { showShortToast } from '@/shared/toasts';
import { ToastHost } from '.';
import { useStanding } from './standing';

test('a toast that comes just when the last one goes stands as long as any other', () => {
  render(<ToastHost />);
  const { result } = renderHook(useStanding);
  const standing = () => (result.current?.props as { title: string } | undefined)?.title;
  act(() => showShortToast('first'));
  act(() => jest.advanceTimersByTime(1999));
  // The second toast comes at 1999 ms, and the clock reaches 2000 within the same act.
  act(() => {
    showShortToast('second');
    jest.advanceTimersByTime(1);
  });
  act(() => jest.advanceTimersByTime(1900));
  expect(standing()).toBe('second');
  // Now 1 + 1900 + 200 = 2101 ms have passed since the second toast came.
  act(() => jest.advanceTimersByTime(200));
  expect(standing()).toBeUndefined();
});
