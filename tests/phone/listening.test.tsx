/*
 * Follows a person who uses the app by ear: the year of birth is changed through a slider's
 * accessibility action, and a toast has to land in a live region. Timers are moved on by hand, so
 * each change needs its wait before the next look.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showShortToast } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { startAs } from './start';
import { settle } from './traffic';

/** What Android reads out by itself. */
const announced = () =>
  screen.root
    .findAll((view) => typeof view.type === 'string' && /polite|assertive/.test(view.props['aria-live']))
    .flatMap((view) => view.findAll(({ type }) => String(type) === 'Text'))
    .flatMap(({ children }) => children);

test('who listens to a phone hears its toasts, and chooses a year in a sheet that hides what lies behind', async () => {
  await startAs('fresh member');
  act(() => navigation.push('BeautyProfile', { showIntro: false }));
  await settle();

  const row = screen.getByRole('button', { name: '태어난 해' });
  fireEvent.press(row);
  await settle();
  // The slider has the same name but another role. The row itself must be out of reach while the
  // sheet is open.
  expect(screen.queryByRole('button', { name: '태어난 해' })).toBeNull();

  const wheel = screen.getByRole('slider', { name: '태어난 해' });
  const year = wheel.props['aria-valuenow'];
  expect(wheel.props['aria-valuetext']).toBe(`${year}년`);
  // One increment raises the year by one, so 1990 must come back as 1991 in the row.
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  fireEvent.press(screen.getByText('선택 완료'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('button', { name: '태어난 해' })).toBeVisible();
  expect(screen.getByText(new RegExp(String(year + 1)))).toBeVisible();

  act(() => showShortToast('저장했어요'));
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(announced()).toContain('저장했어요');
}, 100_000);
