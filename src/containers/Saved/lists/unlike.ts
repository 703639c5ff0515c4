import { logError } from '@/api/logging/errors';
import { isDone } from '@/api/rest';

/** Sends all removals at once, and gives the rows that are still saved. */
export async function removeAll<Row>(
  rows: readonly Row[],
  send: (row: Row) => Promise<unknown>,
  onRemoved: (row: Row) => void,
  errorTitle = 'profile',
) {
  const outcomes = await Promise.all(rows.map((row) => send(row).then(isDone, () => false)));
  const kept = rows.filter((_, place) => !outcomes[place]);
  for (const row of rows) if (!kept.includes(row)) onRemoved(row);
  if (kept.length > 0) logError(errorTitle, `${kept.length} of ${rows.length} likes were not removed`);
  return kept;
}
