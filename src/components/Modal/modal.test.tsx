import { act, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { showShortToast } from '@/shared/toasts';
import { Modal } from '.';
import { ToastHost } from '../Toast';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 780 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('on a phone, where a modal covers the toasts, it shows them as long as they stand', () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
      <Modal testID="window">
        <Text>Unfollow?</Text>
      </Modal>
    </SafeAreaProvider>,
  );
  const covering = within(screen.getByTestId('window'));
  act(() => showShortToast('Not saved'));
  expect(covering.getByText('Not saved')).toBeVisible();
  act(() => jest.advanceTimersByTime(3000));
  expect(covering.queryByText('Not saved')).toBeNull();
});
