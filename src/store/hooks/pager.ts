import { dated } from './readings';

export interface PageReadResult<Row> {
  response: Row[];
  /** No page follows this one. */
  isEnd: boolean;
}

/** Fetches one page by its number, and rejects when it can't be read: an empty page would end the list. */
export type FetchPage<Row, Page = PageReadResult<Row>> = (
  page: number,
) => Promise<Page & PageReadResult<Row>>;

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
 * can be asked at once. After a page that failed the pager isn't ready until a reset or the next `read`: lists
 * look for their end whenever they are drawn, and would ask for that page again and again.
 */
export function createPager(onReading: (reading: boolean) => void = () => {}) {
  const counter = createPageCounter();
  let current: symbol | undefined;
  let hasFailed = false;

  const settle = (read: symbol | undefined) => {
    current = read;
    onReading(read !== undefined);
  };

  return {
    isEnd: counter.isEnd,
    /** Whether a list that reached its end may ask for a page now. */
    isReady: () => !current && !counter.isEnd() && !hasFailed,

    reset: (page = 0) => {
      counter.reset(page);
      hasFailed = false;
      if (current) settle(undefined);
    },

    /** The next page, or nothing when a reset made this read void. */
    async read<Row, Page>(fetchPage: FetchPage<Row, Page>) {
      const mine = Symbol('read');
      hasFailed = false;
      settle(mine);
      try {
        const page = await dated(() => fetchPage(counter.getNext()));
        if (current !== mine) return undefined;
        counter.improve();
        counter.setEnd(page.isEnd);
        return page;
      } catch (error) {
        if (current !== mine) return undefined;
        hasFailed = true;
        throw error;
      } finally {
        if (current === mine) settle(undefined);
      }
    },
  };
}
