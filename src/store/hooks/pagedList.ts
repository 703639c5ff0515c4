import { createPager, type FetchPage } from './pager';

export interface PagedListState<Row> {
  /** Nothing until a page has arrived. */
  data: Row[] | null;
  /** Until the first read has ended. */
  isLoading: boolean;
  refreshLoading: boolean;
  isNextDataFetching: boolean;
  /** Stays once a read has failed. */
  isError: boolean;
}

export type MergePages<Row> = (old: Row[] | null, next: Row[]) => Row[];

export const initialPagedList = {
  data: null,
  isLoading: true,
  refreshLoading: true,
  isNextDataFetching: false,
  isError: false,
};

/** A list that grows by pages and starts anew whenever it is reloaded. */
export function createPagedList<Row>(onChange: (state: PagedListState<Row>) => void) {
  const pager = createPager();
  let state: PagedListState<Row> = initialPagedList;
  /** The rows answer an older question, until the first page of the newest one has arrived. */
  let isOutdated = false;

  const change = (part: Partial<PagedListState<Row>>) => {
    state = { ...state, ...part };
    onChange(state);
  };

  /** Tells whether the page failed. */
  async function read(
    fetchPage: FetchPage<Row>,
    toData: (rows: Row[]) => Row[],
    ended: Partial<PagedListState<Row>>,
  ) {
    try {
      const page = await pager.read(fetchPage);
      if (!page) return false;
      change({ ...ended, ...(page.response && { data: toData(page.response) }) });
      isOutdated = false;
      return false;
    } catch {
      change({ ...ended, isError: true });
      return true;
    }
  }

  return {
    reload(fetchPage: FetchPage<Row>, pageBeforeFirst: number) {
      pager.reset(pageBeforeFirst);
      isOutdated = true;
      change({ refreshLoading: true, isNextDataFetching: false });
      return read(fetchPage, (rows) => rows, { isLoading: false, refreshLoading: false });
    },

    async loadNext(fetchPage: FetchPage<Row>, merge: MergePages<Row>) {
      if (!pager.isReady()) return false;
      change({ isNextDataFetching: true });
      const join = (rows: Row[]) => {
        if (isOutdated || !state.data) return rows;
        // An unchanged list stays the same one, or it would look for its end again and ask without end.
        return rows.length > 0 ? merge(state.data, rows) : state.data;
      };
      return read(fetchPage, join, { isNextDataFetching: false });
    },
  };
}
