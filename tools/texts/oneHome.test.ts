/*
 * Reads the text tables of src/ as plain text, notes for each key the files that hold it, and
 * fails with the key and its files where there is more than one.
 */
import { readdirSync, readFileSync } from 'node:fs';

// All tables become one, in which a later text would silently replace an earlier one.
test('no key stands in two tables: what several families say belongs to an entity or to the common texts', () => {
  const tables = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(\/texts|\/texts\/(common\/)?\w+)\.ts$/.test(file),
  );
  const homes = new Map<string, string[]>();
  for (const table of tables) {
    for (const [, key = ''] of readFileSync(`src/${table}`, 'utf8').matchAll(
      /^ {2}'?([^\s':]+)'?:\s+['"`]/gm,
    )) {
      homes.set(key, [...(homes.get(key) ?? []), table]);
    }
  }
  // Shows that the pattern still finds keys; if it matched nothing, the check below would pass on
  // an empty map.
  expect(homes.get('seeAll')).toHaveLength(1);
  expect(
    [...homes].flatMap(([key, found]) => (found.length > 1 ? `${key}: ${found.join(', ')}` : [])),
  ).toEqual([]);
});
