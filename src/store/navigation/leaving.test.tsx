/*
 * Puts a guarded form on the app's own stack rules and tries to leave it by links, the back key
 * and its own `Screen`. `ask` stays open until a test calls `answer`, so more moves can come in
 * between. What shows at the end tells which held move was carried out, and the calls of `ask`
 * whether the person was bothered.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Stack } from '@/app/Stack';
import { stackRules } from '@/app/stackRules';
import { getActiveRoute, navigationRef } from '.';
import { useLeaveGuard } from './leaving';
import { useScreen, type Screen } from './screen';

const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Blank} />
    <Tab.Screen name="Rank" component={Blank} />
  </Tab.Navigator>
);
const Blank = () => null;

const open: { form?: Screen } = {};
let answer: (mayLeave: boolean) => void;
const ask = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
function Form({ route: { params = {} } }: { route: { params?: { isSending?: boolean; isSlow?: boolean } } }) {
  open.form = useScreen();
  // The route's parameters go into the guard, so `setParams` can change the sending state from
  // outside.
  useLeaveGuard(true, { ask, ...params });
  return null;
}

const go = (name: string, params?: object) =>
  act(async () => navigationRef.navigate(...([name, params] as never)));
const shown = () => getActiveRoute(navigationRef.getRootState())?.name;

beforeEach(async () => {
  ask.mockClear();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={stackRules}>
        <Stack.Screen name="TabNavigation" component={Tabs} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Notice" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Each test starts with the form over the tabs, of which Home is in front.
  await go('Form');
});

test('a form asks once, and the last of several links opens', async () => {
  await go('Home');
  await go('Rank');
  // The second link takes the place of the first while the question is still open.
  expect([shown(), ask.mock.calls.length]).toEqual(['Form', 1]);
  await act(async () => answer(true));
  expect(shown()).toBe('Rank');
});

test('the back key closes the form that asked, not what came to lie over it', async () => {
  await act(async () => navigationRef.goBack());
  await go('Notice');
  await act(async () => answer(true));
  // The held back action goes through the form's own `navigation`; sent to the top it would have
  // closed Notice.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['TabNavigation', 'Notice']);
});

test.each([
  ['opens once the form was sent', () => open.form?.goBack(), 'Rank'],
  ['waits also when that takes long', () => navigationRef.setParams({ isSlow: true } as never), 'Rank'],
  ['is forgotten when that failed', () => navigationRef.setParams({ isSending: false } as never), 'Home'],
  ['is forgotten for a later one', () => navigationRef.navigate('Notice' as never), 'Notice'],
])('a link that comes while a form is sent %s', async (_, end, last) => {
  await go('Form', { isSending: true });
  await go('Notice');
  // The form comes forward, and shows what the link waits for.
  await go('Rank');
  // The back key is ignored while sending, and must not push out the link to Rank that is held.
  await act(async () => navigationRef.goBack());
  expect([shown(), ask.mock.calls.length]).toEqual(['Form', 0]);
  await act(async () => end());
  // In the first case the form is closed already, and this does nothing. In the others it closes
  // the form, which opens the link if it is still held.
  await act(async () => open.form?.goBack());
  expect(shown()).toBe(last);
});

test('a form that the server has taken keeps nobody who is on another screen', async () => {
  await go('Form', { isSending: true });
  await go('Notice');
  // Not awaited here: the form is covered, so this ends only once it shows again or is closed.
  const isBack = open.form?.finish();
  expect(shown()).toBe('Notice');
  await go('Rank');
  // The link closes the finished form without a question, hence false: it never came back into
  // view.
  expect([shown(), ask.mock.calls.length, await isBack]).toEqual(['Rank', 0, false]);
});
