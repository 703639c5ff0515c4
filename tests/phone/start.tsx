import { render } from '@testing-library/react-native';
import { AppRegistry } from 'react-native';
import { signInAs } from '@/shared/signIn';
import { people } from '../journeys/fixture';
import { connect, settle } from './traffic';

jest.mock('../../scripts/serve', () => ({}));
jest.mock('@playwright/test', () => {
  // What a row expects is the browser's business.
  const anything: object = new Proxy(() => {}, {
    get: (_, name) => (name === 'then' ? undefined : anything),
    apply: () => anything,
  });
  return { test: anything, expect: anything };
});

/** Starts the app with the makers of a phone. Only a new start lets somebody else in, so each person has a test file. */
export async function startAs(person: keyof typeof people | 'visitor') {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  connect();
  require('@/app');
  const Root = register.mock.calls.find(([name]) => name === 'Quorvel')![1]();
  render(<Root />);
  await settle();
  if (person === 'visitor') return;
  void signInAs(people[person]);
  await settle();
}
