/*
 * Checks what a `Screen` knows and does while it is not in front, with a real navigator and a
 * made-up app state. Each page leaves its `Screen` in `screens`, so tests can use it after others
 * have covered or closed the page. Waits are started first and looked at after each move, to see
 * when they end.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Stack } from '@/app/Stack';
import { stackRules } from '@/app/stackRules';
import type { AppStateName } from '@/platform/appState/contract';
import { navigationRef } from '.';
import { markScreen, useScreen, type Screen } from './screen';

/**
 * Jest lets a lifted mock factory use outside variables only if their names begin with "mock".
 */
let mockState: AppStateName = 'active';
const mockListeners = new Set<() => void>();
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => mockState,
    onChange: (listener: () => void) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

const screens: Record<string, Screen> = {};
/**
 * Taken before a navigator is mounted, so it has no key and its waits end at once.
 */
const beforeAnyScreen = markScreen();
function Page({ route }: { route: { name: string } }) {
  screens[route.name] = useScreen();
  return null;
}

const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Page} />
    <Tab.Screen name="Rank" component={Page} />
  </Tab.Navigator>
);

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const go = (name: string) => act(async () => navigationRef.navigate(name as never));
const back = () => act(async () => navigationRef.goBack());

/** What a wait for this screen has brought so far. */
function wait(name: string) {
  const told = jest.fn();
  void screens[name]?.isBack().then(told);
  return async () => {
    // Lets promises that are due run first. An empty list then means that the wait goes on.
    await act(async () => {});
    return told.mock.calls.flat();
  };
}

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={stackRules}>
        <Stack.Screen name="Tabs" component={Tabs} />
        {['Form', 'Notice', 'MyInquiryHistory'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a screen waits for its turn while others, another tab or another app cover it', async () => {
  expect(await wait('Home')()).toEqual([true]);
  expect(await beforeAnyScreen.isBack()).toBe(true);

  await go('Rank');
  const home = wait('Home');
  await go('Form');
  await go('Notice');
  const form = wait('Form');
  expect([await home(), await form()]).toEqual([[], []]);

  mockState = 'background';
  await back();
  // The form is on top again, but the app is in the background, so nobody sees it.
  expect(await form()).toEqual([]);
  mockState = 'active';
  // Changing the variable tells nobody; the listeners have to be called by hand.
  mockListeners.forEach((look) => look());
  expect(await form()).toEqual([true]);

  await back();
  // Closing the form uncovers the tabs with Rank in front, so Home is still hidden.
  expect(await home()).toEqual([]);
  await go('Home');
  expect(await home()).toEqual([true]);
  // Each wait that ended has taken its listener away.
  expect(mockListeners.size).toBe(0);
});

test('a closed screen waits no longer; closing and replacing reach a covered one, and never the one above', async () => {
  await go('Form');
  await go('Notice');
  const form = wait('Form');
  await act(async () => screens.Form?.replace('MyInquiryHistory', {}));
  // The replaced form's key is gone from the state, which ends its wait with false.
  expect(await form()).toEqual([false]);
  expect(names()).toEqual(['Tabs', 'MyInquiryHistory', 'Notice']);

  // `screens.Form` still holds the closed form. Its `goBack` must not hit the screen that took its
  // place, nor Notice.
  await act(async () => screens.Form?.goBack());
  expect(names()).toEqual(['Tabs', 'MyInquiryHistory', 'Notice']);
});
