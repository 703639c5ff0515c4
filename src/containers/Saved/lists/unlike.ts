import type { QueryKey } from '@tanstack/react-query';
import { logError } from '@/api/logging/errors';
import { toastRefusal } from '@/shared/toasts';
import { outdate } from '@/store/queryCache';

interface Removal<Row> {
  send: (row: Row) => Promise<boolean>;
  onRemoved: (row: Row) => void;
  /** What the removals make stale. */
  outdates: QueryKey;
  errorTitle?: string;
}

/** Sends all removals at once, says if one was refused, and gives the rows that are still saved. */
export async function removeAll<Row>(
  rows: readonly Row[],
  { send, onRemoved, outdates, errorTitle = 'profile' }: Removal<Row>,
) {
  const outcomes = await Promise.all(rows.map(send));
  const kept = rows.filter((_, place) => !outcomes[place]);
  for (const row of rows) if (!kept.includes(row)) onRemoved(row);
  void outdate(outdates);
  if (kept.length > 0) {
    toastRefusal();
    logError(errorTitle, `${kept.length} of ${rows.length} likes were not removed`);
  }
  return kept;
}
