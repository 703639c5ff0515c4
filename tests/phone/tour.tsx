import { render } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { AppRegistry } from 'react-native';
import { signInAs } from '@/shared/signIn';
import { people } from '../journeys/fixture';
import { titleOf, type Row } from '../journeys/tour/guide/row';
import { connect, settle } from './traffic';
import { visit } from './visit';

jest.mock('../../scripts/serve', () => ({}));
jest.mock('@playwright/test', () => {
  // What a row expects is the browser's business.
  const anything: object = new Proxy(() => {}, {
    get: (_, name) => (name === 'then' ? undefined : anything),
    apply: () => anything,
  });
  return { test: anything, expect: anything };
});

const TOUR = path.join(__dirname, '../journeys/tour');

function readRows() {
  const rows: Row[] = [];
  jest.doMock('../journeys/tour/guide', () => ({ tour: (table: Row[]) => rows.push(...table) }));
  for (const file of readdirSync(TOUR)) if (file.endsWith('.spec.ts')) require(path.join(TOUR, file));
  // Phones have no showroom.
  return rows.filter(({ route }) => (route as string) !== 'Showroom');
}

/**
 * Draws a person's rows of the browser's tour with the makers of a phone. Only a new start lets somebody else in,
 * so each person has a test file.
 */
export function tourAs(person: NonNullable<Row['as']>) {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  connect();
  require('@/app');
  const Root = register.mock.calls.find(([name]) => name === 'Quorvel')![1]();
  const rows = readRows().filter(({ as = 'long-time member' }) => as === person);
  const email = people[person === 'visitor' ? 'long-time member' : person];

  test(`a phone draws every screen of the tour for the ${person}`, async () => {
    render(<Root />);
    await settle();
    if (person !== 'visitor') void signInAs(email);
    await settle();

    const found: string[] = [];
    for (const row of rows) {
      const faults = await visit(row, email);
      found.push(...faults.map((fault) => `${titleOf(row)}: ${fault}`));
    }
    expect(rows).not.toEqual([]);
    expect(found).toEqual([]);
  }, 600_000);
}
