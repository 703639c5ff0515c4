/*
 * Loads the app's real entry once with the modules of a phone and follows it from a message to the
 * closed app, through the loading of the screens and the sign-in, to the tabs and a first heart.
 * `shown` tells which notifications the app scheduled by itself. The last two tests need no
 * running app: they try the push module and the form data alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import Scheduler from 'expo-notifications/build/NotificationScheduler';
import { AppRegistry, DeviceEventEmitter } from 'react-native';
import { formFile } from '@/api/formFile';
import type { Push } from '@/platform/push/contract';
import { signInAs } from '@/shared/signIn';
import { t } from '@/store/texts';
import { connect } from '../../tests/phone/traffic';
import { routes } from './routes';

// In the browser and in all other tests the browser's makers answer. Here the app runs with those of a phone.
// tests/phone goes on from here to every screen of the tour.

const register = jest.spyOn(AppRegistry, 'registerComponent');
connect();
// The entry registers the app as it loads, so the spy on `registerComponent` has to be there
// first: the test of the start takes the root component from its calls.
require('.');

const patient = { timeout: 10_000 };
const tab = (name: string) => screen.findByRole('tab', { name }, patient);

const wordy = { title: '새 댓글', message: '좋아요!', link: 'feeds' };
const noted = jest.spyOn(Scheduler, 'scheduleNotificationAsync' as never);
/** The app's own notifications since the last call. */
async function shown() {
  await jest.advanceTimersByTimeAsync(100);
  // `splice(0)` empties the list while reading it, so one test's notifications don't count in the
  // next. The second argument of a call is the content.
  return noted.mock.calls.splice(0).map((call: unknown[]) => call[1]);
}

test('a closed app shows a message whose words are data, and leaves the others to the system', async () => {
  // Two messages go in and one notification is expected. The system shows the one with a
  // `notification` itself, so the app would show it twice.
  for (const notification of [undefined, { title: '새 댓글' }]) {
    const message = { data: wordy, notification };
    AppRegistry.startHeadlessTask(1, 'ReactNativeFirebaseMessagingHeadlessTask', message);
  }
  expect(await shown()).toMatchObject([{ title: '새 댓글', body: '좋아요!', data: wordy }]);
});

test('the code of every screen loads', async () => {
  const screens = Object.values(routes) as unknown as { preload: () => Promise<unknown> }[];
  // `preload` imports the code of a lazy screen, so a broken import fails here and not when
  // somebody opens the screen.
  for (const each of screens) await each.preload();
}, 120_000);

test('the app starts, signs in, shows its tabs and keeps a heart', async () => {
  // The entry also registers the root as "main", hence the search by name. The second argument is
  // a function that returns the component.
  const Root = register.mock.calls.find(([name]) => name === 'Quorvel')![1]();
  render(<Root />);
  await screen.findByRole('button', { name: '카카오로 시작하기' }, patient);

  const signedIn = signInAs('member@example.com');
  await tab('홈');
  await signedIn;
  for (const name of ['홈', '스토어', '마이', '매칭', '랭킹']) {
    fireEvent.press(await tab(name));
    expect(await tab(name)).toBeSelected();
  }

  const heart = { name: '좋아요', checked: false };
  // The element is kept, since after the press it no longer matches `checked: false`.
  const [first, ...others] = await screen.findAllByRole('checkbox', heart, patient);
  fireEvent.press(first!);
  await screen.findByText(t('addToMyQiv'));
  expect(first).toBeChecked();
  expect(others.length).toBeGreaterThan(2);
});

test('an open app shows a message whose words are data, and none without words', async () => {
  for (const data of [wordy, { link: 'feeds' }])
    DeviceEventEmitter.emit('rnfb_messaging_message_received', { data });
  expect(await shown()).toMatchObject([{ title: '새 댓글', body: '좋아요!', data: wordy }]);
});

test('without its settings Firebase sends nothing, and the rest goes on', async () => {
  // A registry of its own makes the push module load anew and meet the throwing mock. `doMock` is
  // not hoisted, so it has to stand before the `require`.
  jest.isolateModules(() => {
    jest.doMock('@react-native-firebase/messaging', () => ({
      getMessaging: () => {
        throw new Error('No Firebase App');
      },
    }));
    const { push } = require('@/platform/push') as { push: Push };
    const onRegistrationError = jest.fn();
    push.configure({ onRegister: jest.fn(), onNotification: jest.fn(), onRegistrationError });
    // Nothing is awaited before this, so the error has to be reported within `configure` itself.
    expect(onRegistrationError).toHaveBeenCalled();
  });
});

test('a file travels in a form by its address, which the system reads', async () => {
  const { default: NativeForm } = require('react-native/Libraries/Network/FormData');
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  // React Native's own class with Expo's patch over it is the form a phone would send.
  const form = new (installFormDataPatch(NativeForm))();
  const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
  form.append('file', await formFile(photo));
  expect(form.getParts()).toEqual([expect.objectContaining({ uri: photo.uri, fieldName: 'file' })]);
});
