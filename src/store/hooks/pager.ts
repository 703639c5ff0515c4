export interface PageReadResult<Row> {
  response?: Row[];
  /** No page follows this one. */
  isEnd: boolean;
}

/** Fetches one page by its number. */
export type FetchPage<Row> = (page: number) => Promise<PageReadResult<Row>>;

/** Counts pages up, or down, and remembers whether the last one was reached. */
export function createPageCounter(forward = true) {
  const step = forward ? 1 : -1;
  let page = 0;
  let ended = false;
  return {
    reset: (to = 0) => {
      page = to;
      ended = false;
    },
    improve: () => {
      page += step;
    },
    setEnd: (flag: boolean) => {
      ended = flag;
    },
    getNext: () => page + step,
    isEnd: () => ended,
  };
}

/**
 * Reads a list page by page, one read at a time. A reset makes a running read void, so the newest question
 * can be asked at once. A page that failed is asked for again by the next read.
 */
export function createPager(onReading: (reading: boolean) => void = () => {}) {
  const counter = createPageCounter();
  let current: symbol | undefined;

  const settle = (read: symbol | undefined) => {
    current = read;
    onReading(read !== undefined);
  };

  return {
    isEnd: counter.isEnd,
    /** Whether a read would ask for a page now. */
    isReady: () => !current && !counter.isEnd(),

    reset: (page = 0) => {
      counter.reset(page);
      if (current) settle(undefined);
    },

    /** The next page, or nothing when a reset made this read void. */
    async read<Row>(fetchPage: FetchPage<Row>): Promise<PageReadResult<Row> | undefined> {
      const mine = Symbol('read');
      settle(mine);
      try {
        const page = await fetchPage(counter.getNext());
        if (current !== mine) return undefined;
        counter.improve();
        counter.setEnd(page.isEnd);
        return page;
      } catch (error) {
        if (current !== mine) return undefined;
        throw error;
      } finally {
        if (current === mine) settle(undefined);
      }
    },
  };
}
