/*
 * Makes one Jest test per person out of the rows in the browser tour's spec files. The rows are
 * visited in turn in one started app, and their faults are gathered, so a bad screen doesn't hide
 * those after it.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { people } from '../journeys/fixture';
import { titleOf, type Row } from '../journeys/tour/guide/row';
import { startAs } from './start';
import { visit } from './visit';

const TOUR = path.join(__dirname, '../journeys/tour');

function readRows() {
  const rows: Row[] = [];
  // Must stand before the require below: each spec file then hands its table to this tour(), which
  // only collects it.
  jest.doMock('../journeys/tour/guide', () => ({ tour: (table: Row[]) => rows.push(...table) }));
  for (const file of readdirSync(TOUR)) if (file.endsWith('.spec.ts')) require(path.join(TOUR, file));
  // Phones have no showroom.
  return rows.filter(({ route }) => (route as string) !== 'Showroom');
}

/** Draws a person's rows of the browser's tour with the makers of a phone. */
export function tourAs(person: NonNullable<Row['as']>) {
  const rows = readRows().filter(({ as = 'long-time member' }) => as === person);
  // visit() looks its person up by email, so a visitor borrows a member's.
  const email = people[person === 'visitor' ? 'long-time member' : person];

  test(`a phone draws every screen of the tour for the ${person}`, async () => {
    await startAs(person);

    const found: string[] = [];
    for (const row of rows) {
      const faults = await visit(row, email);
      found.push(...faults.map((fault) => `${titleOf(row)}: ${fault}`));
    }
    // Without rows, the check below would pass with nothing drawn.
    expect(rows).not.toEqual([]);
    expect(found).toEqual([]);
  }, 600_000);
}
