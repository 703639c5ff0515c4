/*
 * Tests the line of waiting alerts with a spy in place of the system's alert and a mocked app
 * state. The spy shows nothing and records each call, so a test answers an alert by the number of
 * its call. The line lives in the module and outlasts a test, so each test has to answer all that
 * it showed.
 */
import { Alert } from 'react-native';
import { showAlert } from '.';
import { appState } from '../appState';
import type { AppStateName } from '../appState/contract';

jest.mock('../appState', () => ({ appState: { current: jest.fn(() => 'active'), onChange: jest.fn() } }));
/**
 * The alert module subscribes while it is imported, so its listener is already in the first
 * recorded call.
 */
const [tell] = jest.mocked(appState.onChange).mock.calls[0]!;
/**
 * Sets the state before telling it, because the listener ignores its argument and reads
 * `current()`.
 */
const turn = (state: AppStateName) => {
  jest.mocked(appState.current).mockReturnValue(state);
  tell(state);
};

const system = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const shown = () => system.mock.calls.map(([title]) => title);
const press = (call: number) => system.mock.calls[call]?.[2]?.[0]?.onPress?.();
const dismiss = (call: number) => system.mock.calls[call]?.[3]?.onDismiss?.();
beforeEach(() => system.mockClear());

test('on a phone an alert waits until the one before it is answered or dismissed', () => {
  const retry = jest.fn(() => showAlert('third'));

  showAlert('first', '', [{ text: 'retry', onPress: retry }]);
  showAlert('second', '', [], { cancelable: true });
  expect(shown()).toEqual(['first']);

  press(0);
  expect(retry).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['first', 'second']);

  dismiss(1);
  expect(shown()).toEqual(['first', 'second', 'third']);
  press(2);
});

test('an alert that Android lost while the app was covered comes again with the return', () => {
  const onPress = jest.fn();
  const onDismiss = jest.fn();
  // The app learns late that it is covered.
  showAlert('lost', '', [{ text: 'delete', onPress }], { onDismiss });
  turn('background');
  showAlert('in the background');
  expect(shown()).toEqual(['lost']);

  turn('active');
  expect(shown()).toEqual(['lost', 'lost']);
  // Had the first one been there after all, Android would take it away for the second.
  dismiss(0);
  // The return made a second asking, so an answer to the first no longer counts.
  expect(onDismiss).not.toHaveBeenCalled();

  press(1);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['lost', 'lost', 'in the background']);
  press(2);
  turn('active');
  expect(system).toHaveBeenCalledTimes(3);
});
