import { createPagedList, type PagedListState } from './pagedList';
import { createPager, type PageReadResult } from './pager';

/** PageReadResult readers whose answers the test gives, in any order. */
function server() {
  const asked: number[] = [];
  const answers: { resolve: (page: PageReadResult<string>) => void; reject: (error: Error) => void }[] = [];
  const fetchPage = (page: number) => {
    asked.push(page);
    return new Promise<PageReadResult<string>>((resolve, reject) => answers.push({ resolve, reject }));
  };
  const answer = (call: number, rows: string[] | undefined, isEnd = false) =>
    answers[call]!.resolve({ response: rows, isEnd });
  const fail = (call: number) => answers[call]!.reject(new Error('offline'));
  return { asked, fetchPage, answer, fail };
}

describe('the pager', () => {
  test('counts pages from the one it was reset to and stops after the last', async () => {
    const { asked, fetchPage, answer } = server();
    const pager = createPager();
    pager.reset(-1);
    for (const isEnd of [false, true]) {
      const read = pager.read(fetchPage);
      expect(pager.isReady()).toBe(false);
      answer(asked.length - 1, ['row'], isEnd);
      await read;
    }
    expect(asked).toEqual([0, 1]);
    expect([pager.isEnd(), pager.isReady()]).toEqual([true, false]);

    pager.reset();
    expect(pager.isReady()).toBe(true);
  });

  test('a reset makes a running read void, whether it ends well or badly', async () => {
    const { asked, fetchPage, answer, fail } = server();
    const pager = createPager();
    const reads = [0, 1, 2].map(() => {
      pager.reset();
      return pager.read(fetchPage);
    });
    answer(0, ['old'], true);
    fail(1);
    answer(2, ['new']);
    expect(await Promise.all(reads)).toEqual([undefined, undefined, { response: ['new'], isEnd: false }]);
    expect(asked).toEqual([1, 1, 1]);
    expect(pager.isEnd()).toBe(false);
  });

  test('a page that failed is asked for again', async () => {
    const { asked, fetchPage, fail } = server();
    const pager = createPager();
    const read = pager.read(fetchPage);
    fail(0);
    await expect(read).rejects.toThrow('offline');
    void pager.read(fetchPage);
    expect(asked).toEqual([1, 1]);
  });
});

describe('a paged list', () => {
  function open() {
    const { asked, fetchPage, answer, fail } = server();
    const seen: { state?: PagedListState<string> } = {};
    const list = createPagedList<string>((state) => (seen.state = state));
    const next = () => list.loadNext(fetchPage, (old, rows) => [...(old ?? []), ...rows]);
    return { asked, answer, fail, next, seen, reload: () => list.reload(fetchPage, 0) };
  }

  test('grows by a page once, however often it is asked to', async () => {
    const { asked, answer, next, reload, seen } = open();
    const first = reload();
    await next();
    answer(0, ['a']);
    await first;

    const second = next();
    await next();
    expect(seen.state).toMatchObject({ isLoading: false, isNextDataFetching: true });
    answer(1, ['b'], true);
    await second;
    await next();
    expect(asked).toEqual([1, 2]);
    expect(seen.state).toMatchObject({ data: ['a', 'b'], isNextDataFetching: false });
  });

  test('shows what the latest reload read, whatever arrives when', async () => {
    const { answer, next, reload, seen } = open();
    const first = reload();
    answer(0, ['old']);
    await first;
    const oldNext = next();
    const older = reload();
    const newest = reload();
    answer(3, ['new']);
    await newest;
    answer(1, ['old, page 2']);
    answer(2, ['older']);
    await Promise.all([oldNext, older]);
    expect(seen.state).toMatchObject({ data: ['new'], refreshLoading: false, isNextDataFetching: false });
  });

  test('keeps its rows when a page fails or comes without rows', async () => {
    const { asked, answer, fail, next, reload, seen } = open();
    const first = reload();
    answer(0, ['a']);
    await first;
    const failing = next();
    fail(1);
    await failing;
    expect(seen.state).toMatchObject({ data: ['a'], isNextDataFetching: false, isError: true });

    const empty = next();
    answer(2, undefined);
    await empty;
    void next();
    expect(asked).toEqual([1, 2, 2, 3]);
    expect(seen.state?.data).toEqual(['a']);
  });

  test('a first page that failed is asked for again, and then replaces the older rows', async () => {
    const { asked, answer, fail, next, reload, seen } = open();
    const first = reload();
    answer(0, ['old']);
    await first;
    const failing = reload();
    fail(1);
    expect([await failing, seen.state?.data]).toEqual([true, ['old']]);

    const again = next();
    answer(2, ['new']);
    await again;
    const empty = next();
    const before = seen.state?.data;
    answer(3, []);
    await empty;
    expect(asked).toEqual([1, 1, 1, 2]);
    expect(before).toEqual(['new']);
    expect(seen.state?.data).toBe(before);
  });
});
