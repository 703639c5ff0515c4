/*
 * Plays two nested guides through closing, loss of focus and the end of the outer action, counting
 * the visible close buttons after each step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { t } from '@/store/texts';
import { FanGuideModal } from './FanGuideModal';

/**
 * Jest lets its hoisted mock factories use outer variables only if their names begin with "mock".
 * They are read at each call, so the test can change them between renders.
 */
let mockIsFocused = true;
let mockOpenActions = ['face_video', 'face_like'];
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/store/hooks/state', () => ({ useAppSelector: () => ({}) }));
jest.mock('./context', () => ({
  availableActionWithMission: (name: string) => mockOpenActions.includes(name),
}));

test('two guides of a screen follow each other, and stay closed on return', () => {
  const page = () => (
    <FanGuideModal missionId="102" actionString="face_video">
      <FanGuideModal missionId="101" actionString="face_like" />
    </FanGuideModal>
  );
  const { rerender } = render(page());
  const shown = () => screen.queryAllByLabelText(t('close')).length;
  const numbers = [shown()];
  for (let guide = 0; guide < 2; guide += 1) {
    fireEvent.press(screen.getByLabelText(t('close')));
    numbers.push(shown());
  }
  for (mockIsFocused of [false, true]) rerender(page());
  numbers.push(shown());
  // The outer guide is no longer due, but the inner one stays mounted and still knows that it was
  // closed.
  mockOpenActions = ['face_like'];
  rerender(page());
  expect([...numbers, shown()]).toEqual([1, 1, 0, 0, 0]);
});
