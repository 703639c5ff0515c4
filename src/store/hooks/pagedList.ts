import { createPager, type FetchPage, type PageReadResult } from './pager';

/** What a list answers: a tab, an order, a filter. */
export type Question = readonly unknown[];

export interface PagedListState<Row, Page = PageReadResult<Row>> {
  question: Question;
  /** Nothing until the first page has arrived. */
  data: Row[] | null;
  /** The first page, with what it says besides its rows, such as a total. */
  first: Page | undefined;
  /** The rows are on their way, or read anew. */
  refreshLoading: boolean;
  isNextDataFetching: boolean;
  /** A page failed. It is asked for again by a press alone, or with a new question. */
  isError: boolean;
  /** It was the first one, and the rows are those of an earlier reading. */
  isOld: boolean;
  /** The last page is there. */
  isEnded: boolean;
}

export type MergePages<Row> = (old: Row[], next: Row[]) => Row[];

/**
 * A list before its first reading, with the first page if that is known from an earlier one. A page whose rows were
 * all left out doesn't tell that there are none.
 */
export function openList<Row, Page extends PageReadResult<Row>>(
  question: Question,
  firstPage?: Page,
): PagedListState<Row, Page> {
  const known = firstPage?.isEnd || firstPage?.response.length ? firstPage : undefined;
  return {
    question,
    data: known?.response ?? null,
    first: known,
    refreshLoading: true,
    isNextDataFetching: false,
    isError: false,
    isOld: false,
    isEnded: known?.isEnd ?? false,
  };
}

export const isSameQuestion = (one: Question, other: Question) =>
  one.length === other.length && one.every((part, place) => Object.is(part, other[place]));

/** A list that grows by pages and can be read anew. */
export function createPagedList<Row, Page extends PageReadResult<Row> = PageReadResult<Row>>(
  onChange: (state: PagedListState<Row, Page>) => void,
) {
  const pager = createPager();
  let state = openList<Row, Page>([]);
  /** The rows end where the pager stands. */
  let isComplete = false;
  let newest: symbol | undefined;
  /** What has changed since the newest reading began: its answer may not know of it. */
  let changes: ((rows: Row[]) => Row[])[] = [];

  const change = (part: Partial<PagedListState<Row, Page>>) => {
    state = { ...state, ...part };
    onChange(state);
  };

  /**
   * Adds a page, and others until there are so many rows; shows them all at once. A page whose rows were all left out
   * counts for none: the next one follows. Tells whether one failed.
   */
  async function read(
    fetchPage: FetchPage<Row, Page>,
    merge: MergePages<Row>,
    old: Row[] | null,
    wanted = 0,
  ) {
    const ended = { refreshLoading: false, isNextDataFetching: false };
    const mine = Symbol('reading');
    newest = mine;
    changes = [];
    let data = old;
    let first = old ? state.first : undefined;
    try {
      let page;
      do {
        page = await pager.read(fetchPage);
        if (!page || newest !== mine) return false;
        first ??= page;
        // An unchanged list stays the same one, or it would look for its end again.
        if (!data || page.response.length > 0) data = merge(data ?? [], page.response);
      } while ((page.response.length === 0 || data.length < wanted) && !page.isEnd);
      isComplete = true;
      for (const toRows of changes) data = toRows(data);
      change({ ...ended, data, first, isEnded: page.isEnd });
      return false;
    } catch {
      if (newest !== mine) return false;
      change({ ...ended, isError: true, isOld: !old && !!state.data });
      return true;
    }
  }

  async function readNext(fetchPage: FetchPage<Row, Page>, merge: MergePages<Row>) {
    change({ isNextDataFetching: true, isError: false });
    return read(fetchPage, merge, state.data);
  }

  return {
    /** Rows that answer another question go at once; others stay until so large a share of them has come again. */
    reload(
      fetchPage: FetchPage<Row, Page>,
      merge: MergePages<Row>,
      opening: PagedListState<Row, Page>,
      pageBeforeFirst = 0,
      share = 1,
    ) {
      pager.reset(pageBeforeFirst);
      isComplete = false;
      const isKept = state.data && isSameQuestion(opening.question, state.question);
      change(isKept ? { refreshLoading: true, isNextDataFetching: false, isError: false } : opening);
      return read(fetchPage, merge, null, isKept ? state.data!.length * share : 0);
    },

    /** What the end of a list asks for, as often as it likes. */
    loadNext: async (fetchPage: FetchPage<Row, Page>, merge: MergePages<Row>) =>
      isComplete && pager.isReady() && readNext(fetchPage, merge),

    /** Whether a press would ask for a later page; otherwise the rows are to be read anew. */
    canRetryNext: () => isComplete && state.isError,
    readNext,

    changeRows(toRows: (rows: Row[]) => Row[]) {
      changes.push(toRows);
      change({ data: state.data && toRows(state.data) });
    },

    clear() {
      pager.reset();
      newest = undefined;
      isComplete = false;
      change(openList(state.question));
    },
  };
}
