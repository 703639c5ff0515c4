import { Alert } from 'react-native';
import { showAlert } from '.';

test('on a phone an alert waits until the one before it is answered or dismissed', () => {
  const system = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  const shown = () => system.mock.calls.map(([title]) => title);
  const retry = jest.fn(() => showAlert('third'));

  showAlert('first', '', [{ text: 'retry', onPress: retry }]);
  showAlert('second', '', [], { cancelable: true });
  expect(shown()).toEqual(['first']);

  system.mock.calls[0]?.[2]?.[0]?.onPress?.();
  expect(retry).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['first', 'second']);

  system.mock.calls[1]?.[3]?.onDismiss?.();
  expect(shown()).toEqual(['first', 'second', 'third']);
});
