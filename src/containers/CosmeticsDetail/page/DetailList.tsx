/*
 * Lets a tab deep inside the page fill the one list that the page scrolls. `DetailList` holds the
 * rows and hands its setter down by context; `TabRows` draws nothing itself and passes its props
 * to that setter.
 */
import { createContext, use, useLayoutEffect, useState, type ReactElement } from 'react';
import { RecyclingList, type ListPages, type RecyclingListProps } from '@/components/RecyclingList';
import { bottomSpace, unit2x } from '@/theme';

interface Rows {
  /** Each with a key. */
  rows: readonly ReactElement[];
  pages?: ListPages;
  empty?: ReactElement;
}

const NONE: Rows = { rows: [] };
/**
 * Outside a `DetailList` the setter does nothing, so rows given there are dropped silently.
 */
const RowsContext = createContext<(rows: Rows) => void>(() => {});

/** Puts a tab's rows into the page's one list, so that only those near the screen are drawn. */
export function TabRows(rows: Rows) {
  const setRows = use(RowsContext);
  useLayoutEffect(() => setRows(rows), [rows, setRows]);
  // Kept apart from the effect above so that the list is emptied only when the tab goes, not
  // between two sets of rows.
  useLayoutEffect(() => () => setRows(NONE), [setRows]);
  return null;
}

type DetailListProps = Pick<RecyclingListProps<ReactElement>, 'ref' | 'above' | 'pinned' | 'onScroll'>;

export function DetailList(props: DetailListProps) {
  const [{ rows, pages, empty }, setRows] = useState(NONE);
  return (
    <RowsContext value={setRows}>
      <RecyclingList
        {...props}
        pages={pages}
        data={rows}
        keyExtractor={(row) => String(row.key)}
        renderItem={({ item }) => item}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={empty}
        contentContainerStyle={{ paddingBottom: unit2x(64) + bottomSpace }}
      />
    </RowsContext>
  );
}
