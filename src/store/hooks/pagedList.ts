import { createPager, type FetchPage } from './pager';

/** What a list answers: a tab, an order, a filter. */
export type Question = readonly unknown[];

export interface PagedListState<Row> {
  question: Question;
  /** Nothing until the first page has arrived. */
  data: Row[] | null;
  /** The first page is on its way. */
  refreshLoading: boolean;
  isNextDataFetching: boolean;
  /** A page failed. It is asked for again by a press alone, or with a new question. */
  isError: boolean;
  /** The last page is there. */
  isEnded: boolean;
}

export type MergePages<Row> = (old: Row[] | null, next: Row[]) => Row[];

export const emptyList = (question: Question) => ({
  question,
  data: null,
  refreshLoading: true,
  isNextDataFetching: false,
  isError: false,
  isEnded: false,
});

export const isSameQuestion = (one: Question, other: Question) =>
  one.length === other.length && one.every((part, place) => Object.is(part, other[place]));

/** A list that grows by pages and starts anew whenever it is reloaded. */
export function createPagedList<Row>(onChange: (state: PagedListState<Row>) => void) {
  const pager = createPager();
  let state: PagedListState<Row> = emptyList([]);
  /** The first page of the newest reading has arrived. */
  let hasFirst = false;

  const change = (part: Partial<PagedListState<Row>>) => {
    state = { ...state, ...part };
    onChange(state);
  };

  /** Tells whether the page failed. */
  async function read(fetchPage: FetchPage<Row>, old: Row[] | null, merge: MergePages<Row>) {
    const ended = { refreshLoading: false, isNextDataFetching: false };
    try {
      const page = await pager.read(fetchPage);
      if (!page) return false;
      hasFirst = true;
      // An unchanged list stays the same one, or it would look for its end again.
      const data = old && page.response.length === 0 ? old : merge(old, page.response);
      change({ ...ended, data, isEnded: page.isEnd });
      return false;
    } catch {
      change({ ...ended, isError: true });
      return true;
    }
  }

  async function readNext(fetchPage: FetchPage<Row>, merge: MergePages<Row>) {
    change({ isNextDataFetching: true, isError: false });
    return read(fetchPage, state.data, merge);
  }

  return {
    /** Rows that answer another question go at once; others stay until the new ones have come. */
    reload(fetchPage: FetchPage<Row>, merge: MergePages<Row>, pageBeforeFirst = 0, question: Question = []) {
      pager.reset(pageBeforeFirst);
      hasFirst = false;
      const kept = isSameQuestion(question, state.question) ? state.data : null;
      change({ ...emptyList(question), data: kept });
      return read(fetchPage, null, merge);
    },

    /** What the end of a list asks for, as often as it likes. */
    loadNext: async (fetchPage: FetchPage<Row>, merge: MergePages<Row>) =>
      hasFirst && pager.isReady() && readNext(fetchPage, merge),

    /** Whether a press would ask for a later page; otherwise the first one is missing. */
    canRetryNext: () => hasFirst && state.isError,
    readNext,

    changeRows: (toRows: (rows: Row[]) => Row[]) => change({ data: state.data && toRows(state.data) }),

    clear() {
      pager.reset();
      hasFirst = false;
      change(emptyList(state.question));
    },
  };
}
