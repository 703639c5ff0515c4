/*
 * Checks that a toast also appears inside an open modal, ignores a press that comes too early,
 * accepts a later one and then disappears. The steps share one clock, so their order matters.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { commonToast, showToast } from '@/shared/toasts';
import { Modal } from '.';
import { ToastHost } from '../Toast';

test('on a phone, where a modal covers the toasts, it shows them as long as they stand', () => {
  render(
    <View>
      <ToastHost />
      <Modal testID="window">
        <Text>Unfollow?</Text>
      </Modal>
    </View>,
  );
  // Searches the modal alone, since the host beside it may show the same toast.
  const covering = within(screen.getByTestId('window'));
  const onPress = jest.fn();
  act(() => showToast(commonToast({ title: 'Not saved', buttonTitle: 'Again', onPress })));
  expect(covering.getByText('Not saved')).toBeVisible();

  // A press at its first moment was meant for what lay there.
  fireEvent.press(covering.getByText('Again'));
  expect(onPress).not.toHaveBeenCalled();
  // Enough time for the button to start taking presses.
  act(() => jest.advanceTimersByTime(600));
  fireEvent.press(covering.getByText('Again'));
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(3000));
  expect(covering.queryByText('Not saved')).toBeNull();
});
