/*
 * Checks how pages are asked for and joined when answers come late, out of order or not at all. A
 * fake server records each page number it is asked for and leaves the promise open until the test
 * resolves or rejects it. The first group drives the pager alone; the second drives a paged list,
 * which builds on a pager, and looks at the last state the list announced.
 */
import { createPagedList, openList, type PagedListState } from './pagedList';
import { createPager, type PageReadResult } from './pager';

/** PageReadResult readers whose answers the test gives, in any order. */
function server() {
  // `asked` holds page numbers, while `answer` and `fail` take the number of the call, counted
  // from 0. The two differ as soon as a page is asked for twice.
  const asked: number[] = [];
  const answers: { resolve: (page: PageReadResult<string>) => void; reject: (error: Error) => void }[] = [];
  const fetchPage = (page: number) => {
    asked.push(page);
    return new Promise<PageReadResult<string>>((resolve, reject) => answers.push({ resolve, reject }));
  };
  const answer = (call: number, rows: string[], isEnd = false) =>
    answers[call]!.resolve({ response: rows, isEnd });
  const fail = (call: number) => answers[call]!.reject(new Error('offline'));
  return { asked, fetchPage, answer, fail };
}

describe('the pager', () => {
  test('counts pages from the one it was reset to and stops after the last', async () => {
    const { asked, fetchPage, answer } = server();
    const pager = createPager();
    // The next page is the one reset to plus one, so -1 makes the count begin at page 0.
    pager.reset(-1);
    for (const isEnd of [false, true]) {
      const read = pager.read(fetchPage);
      // A read marks itself as running and calls `fetchPage` before it first waits, so the pager
      // is busy at once and the answer below already has a promise to resolve.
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
    // Each reset puts the count back to 0, so all three reads ask for page 1, and only the last
    // one is still current when the answers come.
    const reads = [0, 1, 2].map(() => {
      pager.reset();
      return pager.read(fetchPage);
    });
    answer(0, ['old'], true);
    // The failure of a void read must end as undefined; if it were thrown, `Promise.all` below
    // would reject.
    fail(1);
    answer(2, ['new']);
    expect(await Promise.all(reads)).toEqual([undefined, undefined, { response: ['new'], isEnd: false }]);
    expect(asked).toEqual([1, 1, 1]);
    expect(pager.isEnd()).toBe(false);
  });

  test('a page that failed is asked for again, but not by itself', async () => {
    const { asked, fetchPage, fail } = server();
    const pager = createPager();
    const read = pager.read(fetchPage);
    fail(0);
    await expect(read).rejects.toThrow('offline');
    // A list that looks for its end again must not ask again.
    expect(pager.isReady()).toBe(false);
    // The count goes up only after a page has arrived, so this asks for page 1 again. Nobody
    // answers it, hence no waiting.
    void pager.read(fetchPage);
    expect(asked).toEqual([1, 1]);
  });
});

describe('a paged list', () => {
  const merge = (old: string[], rows: string[]) => [...old, ...rows];

  function open() {
    const { asked, fetchPage, answer, fail } = server();
    const seen: { state?: PagedListState<string> } = {};
    const list = createPagedList<string>((state) => (seen.state = state));
    // `next` stands for the end of the list coming into view and asks only if the list is ready.
    // `press` skips that check, which is how a failed page gets asked for again.
    const next = () => list.loadNext(fetchPage, merge);
    const press = () => list.readNext(fetchPage, merge);
    const reload = (word = '') => list.reload(fetchPage, merge, openList([word]));
    return { list, asked, answer, fail, next, press, seen, reload };
  }

  test('grows by a page once, however often it is asked to', async () => {
    const { asked, answer, next, reload, seen } = open();
    const first = reload();
    // Gives false without asking, since no first page has been read yet. If it asked, the running
    // reload would become void.
    await next();
    answer(0, ['a']);
    await first;

    const second = next();
    await next();
    expect(seen.state).toMatchObject({ refreshLoading: false, isNextDataFetching: true });
    answer(1, ['b'], true);
    await second;
    await next();
    expect(asked).toEqual([1, 2]);
    expect(seen.state).toMatchObject({ data: ['a', 'b'], isNextDataFetching: false, isEnded: true });
  });

  test('shows what the latest reload read, whatever arrives when', async () => {
    const { answer, next, reload, seen } = open();
    const first = reload();
    answer(0, ['old']);
    await first;
    const oldNext = next();
    const older = reload();
    const newest = reload();
    // The calls are 0 for the first reload, 1 for the next page, 2 for the older reload and 3 for
    // the newest. The last one is answered first, so the answers to 1 and 2 arrive when their
    // reads no longer count.
    answer(3, ['new']);
    await newest;
    answer(1, ['old, page 2']);
    answer(2, ['older']);
    await Promise.all([oldNext, older]);
    expect(seen.state).toMatchObject({ data: ['new'], refreshLoading: false, isNextDataFetching: false });
  });

  test('its end never asks for a page that failed; a press does, once', async () => {
    const { list, asked, answer, fail, next, press, reload, seen } = open();
    const first = reload();
    answer(0, ['a']);
    await first;
    const failing = next();
    fail(1);
    // True tells that the page failed; a read that succeeded or became void gives false.
    expect(await failing).toBe(true);
    expect(seen.state).toMatchObject({ data: ['a'], isNextDataFetching: false, isError: true });
    for (let times = 0; times < 3; times += 1) await next();
    expect([asked, list.canRetryNext()]).toEqual([[1, 2], true]);

    const again = press();
    expect(seen.state).toMatchObject({ isNextDataFetching: true, isError: false });
    const before = seen.state?.data;
    answer(2, [], true);
    await again;
    await next();
    expect(asked).toEqual([1, 2, 2]);
    // The very same array, not just an equal one: an empty page leaves the rows untouched, so the
    // list has no reason to look for its end again.
    expect(seen.state?.data).toBe(before);
  });

  test('goes on by itself after a page whose rows were all left out, and no further', async () => {
    const { asked, answer, next, reload, seen } = open();
    // Lets the waiting promise callbacks run first, so that the list has asked for its following
    // page before the test answers that call.
    const turn = () => new Promise(setImmediate);
    void reload();
    answer(0, []);
    await turn();
    expect(seen.state).toMatchObject({ data: null, refreshLoading: true });
    answer(1, ['a']);
    await turn();
    // Page 3 comes empty, so the same read goes on to page 4. With 'b' it has a row and stops,
    // although the end isn't reached.
    void next();
    answer(2, []);
    await turn();
    answer(3, ['b']);
    await turn();
    expect(asked).toEqual([1, 2, 3, 4]);
    expect(seen.state).toMatchObject({ data: ['a', 'b'], isNextDataFetching: false, isEnded: false });
  });

  test('a row that went while a page was read stays away', async () => {
    const { list, answer, next, reload, seen } = open();
    const first = reload();
    answer(0, ['a', 'b']);
    await first;
    const second = next();
    // The change is applied twice: at once to the shown rows, and again to the merged ones. The
    // running read still starts from 'a' and 'b', so it gets 'a', 'b', 'c' and then drops 'a'.
    list.changeRows((rows) => rows.filter((row) => row !== 'a'));
    answer(1, ['c']);
    await second;
    expect(seen.state?.data).toEqual(['b', 'c']);
  });

  test('rows stay while their question is read again, and go with a new one', async () => {
    const { list, asked, answer, fail, next, reload, seen } = open();
    const first = reload('lips');
    answer(0, ['lipstick']);
    await first;
    const failing = reload('lips');
    fail(1);
    // The question is the same, so the rows outlast both the start of the reload and its failure.
    expect([await failing, seen.state?.data]).toEqual([true, ['lipstick']]);

    const other = reload('eyes');
    expect(seen.state).toMatchObject({ data: null, refreshLoading: true, isError: false });
    fail(2);
    await other;
    // Asks for nothing, as the first page of this question never arrived. For the same reason
    // `canRetryNext` is false: the rows must be reloaded, not continued.
    await next();
    expect(seen.state).toMatchObject({ data: null, refreshLoading: false, isError: true });
    expect([asked, list.canRetryNext()]).toEqual([[1, 1, 1], false]);
  });
});
