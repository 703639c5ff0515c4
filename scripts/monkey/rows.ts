import { readdirSync } from 'node:fs';
import path from 'node:path';
import { titleOf, type Row } from '../../tests/journeys/tour/guide/row';

const TOUR = path.resolve('tests/journeys/tour');
/** No press leads to these. */
const UNREACHABLE = new Set(['Showroom', 'TasteSteps']);

export type Person = NonNullable<Row['as']>;

export const isMember = (person: Person = 'long-time member') =>
  person !== 'visitor' && person !== 'newcomer';

/** The tour's rows that the person can come to, of those whose family or title holds one of the words. */
export function readRows(person: Person, words: string[]) {
  const rows: Row[] = [];
  let family = '';
  const isWanted = (row: Row) =>
    !UNREACHABLE.has(row.route) &&
    (isMember(person) ? isMember(row.as) : row.as === person) &&
    words.some((word) => `${family} ${titleOf(row)}`.toLowerCase().includes(word));

  // The tables hand their rows to us in place of the guide.
  const tour = (table: Row[]) => rows.push(...table.filter(isWanted));
  require.cache[require.resolve(`${TOUR}/guide`)] = { loaded: true, exports: { tour } } as NodeJS.Module;
  for (family of readdirSync(TOUR)) if (family.endsWith('.spec.ts')) require(`${TOUR}/${family}`);
  return rows;
}
