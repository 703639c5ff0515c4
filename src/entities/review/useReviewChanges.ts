/*
 * Applies a change to the rows already loaded, without waiting for the server, and then reloads
 * the list.
 */
import type { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { useRefresh } from '@/store/hooks/useRefresh';

/** Reads a list of reviews anew whenever one was written, changed, removed or reported. */
export function useReviewChanges<Row extends object>(
  pages: Pick<ReturnType<typeof usePaginationQuery<Row>>, 'changeRows' | 'reload'>,
  idField: keyof Row,
  textField: keyof Row,
) {
  useRefresh('rozozaReviewAll', (change) => {
    if (change) {
      const { id, text } = change;
      const toRows = (row: Row) => {
        if (Number(row[idField]) !== id) return [row];
        // A change without a text removes the row; an empty string is still a text and keeps it.
        return text === undefined ? [] : [{ ...row, [textField]: text }];
      };
      pages.changeRows((rows) => rows.flatMap(toRows));
    }
    // Runs even when the signal carries no details, since then no row could be changed above.
    void pages.reload();
  });
}
