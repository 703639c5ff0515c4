import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { expect, test as base } from '../../fixture';
import { Handset } from '../../Handset';
import { Guide } from './Guide';
import { titleOf, type Row } from './row';

export type { Hands, Row, Sample } from './row';

/** Set by `npm run screens`: where the pictures go, whether at full length, and of which rows. */
const { SCREENS, SCREENS_TALL, SCREENS_ONLY = '' } = process.env;

const test = base.extend<object, { handsetWithClock: Handset }>({
  handsetWithClock: [
    ({ browser, servers }, run) => run(new Handset(browser, servers.app, { hasClock: true })),
    { scope: 'worker' },
  ],
});

/** Without their steps, some rows are the same. */
function withoutRepeats(rows: Row[]) {
  const sameness = ({ route, as, settings, params, before }: Row) =>
    JSON.stringify([
      route,
      as,
      settings,
      typeof params === 'function' ? String(params) : params,
      String(before),
    ]);
  return rows.filter((row, index) => rows.findIndex((other) => sameness(other) === sameness(row)) === index);
}

function journey(title: string, rows: Row[], refuses: boolean) {
  test(title, async ({ handset, handsetWithClock, servers, backend }, info) => {
    test.setTimeout(60_000 + rows.length * 45_000);
    const family = path.basename(info.titlePath[0] ?? '', '.spec.ts');
    const guide = new Guide(refuses ? handsetWithClock : handset, servers.app, backend, refuses);
    const found: string[] = [];

    for (const [index, row] of rows.entries()) {
      const faults = await guide.visit(row).catch((error) => [stripVTControlCharacters(String(error))]);
      const file = `${family}-${String(index + 1).padStart(2, '0')} ${titleOf(row)}.png`.replace(
        /[\s/]/g,
        '-',
      );
      const picture = SCREENS ? path.join(SCREENS, file) : info.outputPath(file);
      if (SCREENS || faults.length) await guide.photograph(picture, { tall: Boolean(SCREENS_TALL) });
      if (faults.length)
        found.push(
          `${titleOf(row)} (${path.relative('.', picture)})`,
          ...faults.map((fault) => `  ${fault}`),
        );
      await (faults.length || SCREENS_TALL ? guide.close() : guide.leave(row));
    }
    await guide.close();
    expect(found.length, found.join('\n')).toBe(0);
  });
}

/**
 * Opens each row twice. With sample data: no script error, no request without an answer, no broken picture, no
 * text key shown raw, no barrier for a screen reader. With every request refused: a word, and a way back.
 */
export function tour(table: Row[]) {
  // Each row at fault leaves its own picture.
  test.use({ screenshot: 'off' });
  const rows = table.filter((row) => titleOf(row).toLowerCase().includes(SCREENS_ONLY.toLowerCase()));
  journey('every screen shows its sample data', rows, false);
  journey('no screen is a dead end when requests are refused', withoutRepeats(rows), true);
}
