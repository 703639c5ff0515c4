/*
 * Drives the retry hook through losses, a change of picture and a hidden screen, with a faked
 * clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ShownWhile } from '@/store/hooks/useIsShown';
import { useNextTry } from './nextTry';

test('a lost picture is asked for after growing pauses, a refused one once more, and neither without end', () => {
  let isShown = true;
  const wrapper = ({ children }: PropsWithChildren) => <ShownWhile isShown={isShown}>{children}</ShownWhile>;
  const { result, rerender } = renderHook<ReturnType<typeof useNextTry>, { uri: string }>(
    ({ uri }) => useNextTry(uri),
    { initialProps: { uri: 'a' }, wrapper },
  );
  const lose = (isRefused: boolean, seconds: number) => {
    act(() => result.current.onLost(isRefused));
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return result.current.tries;
  };
  // The first pause lasts 2 seconds and the second 4, so 3 seconds are too few for the second try.
  expect([lose(false, 2), lose(false, 3), lose(false, 4)]).toEqual([1, 1, 2]);
  // An hour outlasts even the longest pause, so only the limit of ten can stop the count.
  for (let more = 0; more < 20; more += 1) lose(false, 3600);
  expect(result.current.tries).toBe(10);

  // A row that is used again for another picture.
  rerender({ uri: 'b' });
  expect([result.current.tries, lose(true, 3600), lose(true, 3600)]).toEqual([0, 1, 1]);

  isShown = false;
  rerender({ uri: 'c' });
  // The pause runs out while hidden, but the try stays due until the screen shows again.
  expect(lose(false, 3600)).toBe(0);
  isShown = true;
  rerender({ uri: 'c' });
  expect(result.current.tries).toBe(1);
});
