/*
 * Takes the hook with three cards through its hand-overs, a drag and a loss of visibility, noting
 * in `played` what runs after each step.
 */
import { act, renderHook } from '@testing-library/react-native';
import { unit2x } from '@/theme';
import { usePreviews } from './usePreviews';

jest.useFakeTimers();

test('previews hand over card by card, stop under a finger and go on at the nearest card', async () => {
  const scrollTo = jest.fn();
  const { result, rerender } = renderHook((isVisible: boolean) => usePreviews(3, isVisible, scrollTo), {
    initialProps: true,
  });
  const played = [result.current.playing];
  async function then(step: (previews: typeof result.current) => unknown) {
    await act(async () => void step(result.current));
    played.push(result.current.playing);
  }

  await then(({ onEnd }) => onEnd());
  await then(({ onEnd }) => onEnd());
  await then(({ onEnd }) => onEnd());
  // `splice(0)` also empties the list, so the next check sees only what follows.
  expect(played.splice(0)).toEqual([0, 1, 2, undefined]);
  // Three ends but two scrolls, as the last card has no next one.
  expect(scrollTo).toHaveBeenCalledTimes(2);

  await then(({ gestures }) => {
    gestures.onScrollBeginDrag?.();
    gestures.onScroll?.({ nativeEvent: { contentOffset: { x: unit2x(190) } } } as never);
    gestures.onScrollEndDrag?.();
  });
  await then(() => jest.advanceTimersByTime(300));
  // No glide began, so the 300 ms lead back to a search: 190 over a step of 184 rounds to card 1.
  expect(played).toEqual([undefined, 1]);

  rerender(false);
  expect(result.current.playing).toBeUndefined();
});
