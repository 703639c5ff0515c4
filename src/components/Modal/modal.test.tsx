import { act, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { showShortToast } from '@/shared/toasts';
import { Modal } from '.';
import { ToastHost } from '../Toast';

test('on a phone, where a modal covers the toasts, it shows them as long as they stand', () => {
  render(
    <>
      <ToastHost />
      <Modal testID="window">
        <Text>Unfollow?</Text>
      </Modal>
    </>,
  );
  const covering = within(screen.getByTestId('window'));
  act(() => showShortToast('Not saved'));
  expect(covering.getByText('Not saved')).toBeVisible();
  act(() => jest.advanceTimersByTime(3000));
  expect(covering.queryByText('Not saved')).toBeNull();
});
