/*
 * Runs the reading hooks against a fake server whose answers are numbered, so the text on screen
 * tells which request brought it and `asked` tells how many were made. Time moves by hand:
 * `settle` lets a quick read end, while slower reads need a longer push. Hooks are mounted bare,
 * or through `openScreen` where it matters whether the screen shows. All tests share one
 * `queryClient`, which is emptied after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState, type PropsWithChildren } from 'react';
import { outdate, queryClient } from '../queryCache';
import { useFreshRead } from './useFreshRead';
import { ShownWhile } from './useIsShown';
import { useLoad } from './useLoad';
import { usePaginationQuery } from './usePaginationQuery';

jest.mock('@/platform/appState', () => {
  // Jest lifts this call above the imports, so the factory has to fetch the emitter itself.
  const { createEmitter } = jest.requireActual('@/platform/emitter');
  const { listen, emit } = createEmitter();
  return { appState: { onChange: listen, emit } };
});
/**
 * This is the emitter that the mocked `onChange` listens to, so a test can send the app away and
 * bring it back.
 */
const { emit } = jest.requireMock('@/platform/appState').appState;

/**
 * One millisecond ends a read from `server`, but leaves the 10 ms reads further down still under
 * way.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1));

/** A server whose answers count up; it refuses while it is closed. */
function server() {
  const state = { asked: 0, isClosed: false };
  const read = async () => {
    // Counted before the refusal, so a refused request uses up a number too: after a refused
    // second one comes "answer 3".
    state.asked += 1;
    const { asked, isClosed } = state;
    return isClosed ? Promise.reject(new Error('closed')) : `answer ${asked}`;
  };
  return { state, read };
}

// Two tests use the key "count"; an answer left by the first would show up in the second.
afterEach(() => queryClient.clear());

test.each([
  ['useFreshRead', (read: () => Promise<string>, key?: string[]) => useFreshRead(read, true, key)],
  ['useLoad', (read: () => Promise<string>, key?: string[]) => useLoad(read, true, key)],
])('%s shows at once what its key knew, reads anew, and follows a write', async (_, useIt) => {
  const now = Date.now();
  const { state, read } = server();
  const open = () => renderHook(() => useIt(read, ['brand', '7']));
  const first = open();
  await settle();
  first.unmount();

  // A fast clock is set right.
  jest.setSystemTime(now - 3_600_000);
  // The kept answer now bears a time one hour ahead of the clock. An age worked out from the two
  // would be negative, and still the answer has to be read anew.
  const again = open();
  // Checked before anything settles, so this can't be the new request's answer.
  expect(again.result.current.data).toBe('answer 1');
  await settle();
  expect(again.result.current.data).toBe('answer 2');
  // The shorter key reaches what is kept under "brand", "7" as well.
  await act(() => outdate(['brand']));
  await settle();
  expect(again.result.current.data).toBe('answer 3');

  state.isClosed = true;
  await act(() => outdate(['brand']));
  await settle();
  // The fourth request was made and refused: the old answer stays, and the refusal is not followed
  // by another try here.
  expect([again.result.current.data, state.asked]).toEqual(['answer 3', 4]);
});

/** A screen that can be covered by another, or one of its tabs. */
function openScreen<Result>(useIt: () => Result, opensShown = true) {
  let isShown = opensShown;
  // Reads the variable at each drawing. It is no React state, so `show` has to draw again after
  // changing it.
  const wrapper = ({ children }: PropsWithChildren) => <ShownWhile isShown={isShown}>{children}</ShownWhile>;
  const screen = renderHook(useIt, { wrapper });
  const show = async (isInFront: boolean) => {
    isShown = isInFront;
    screen.rerender({});
    await settle();
  };
  return { ...screen, show };
}

test('a part that was hidden when its screen opened reads anew once it shows, and what it missed', async () => {
  const { state, read } = server();
  const open = (isShown: boolean) => openScreen(() => useLoad(read, true, ['count']), isShown);
  // Closed before its answer came; the read still ends and leaves "answer 1" under the key for the
  // next screen.
  open(true).unmount();
  await settle();
  const { result, show } = open(false);
  expect(result.current.data).toBe('answer 1');
  // The first showing makes request 2. The second finds nothing outdated and makes none.
  for (const isShown of [true, false, true, false]) await show(isShown);
  expect([result.current.data, state.asked]).toEqual(['answer 2', 2]);
  await act(() => outdate(['count']));
  // A hidden screen doesn't ask when its key is outdated; the request waits until it shows.
  expect(state.asked).toBe(2);
  await show(true);
  expect([result.current.data, state.asked]).toEqual(['answer 3', 3]);
});

test('what others have read under a key shows only while it is wanted, also on a covered screen', async () => {
  const { read } = server();
  const open = (isWanted: boolean) =>
    openScreen(() => {
      const [isAsked, ask] = useState(isWanted);
      return {
        ask,
        shared: useFreshRead(read, isAsked, ['count']).data,
        own: useFreshRead(read, isAsked).data,
      };
    });
  // Makes requests 1 and 2, for the shared key and for the read without one. This screen stays
  // mounted.
  open(true);
  await settle();
  const { result, show } = open(false);
  expect(result.current).toMatchObject({ shared: undefined, own: undefined });

  act(() => result.current.ask(true));
  // Request 1 of the other screen answers at once; the new requests, 3 and 4, come in with the
  // next `settle`.
  expect(result.current.shared).toBe('answer 1');
  await settle();
  await show(false);
  expect(result.current).toMatchObject({ shared: 'answer 3', own: 'answer 4' });
  act(() => result.current.ask(false));
  // No longer wanted, the shared answer disappears even while covered, but the screen's own answer
  // stays.
  expect(result.current).toMatchObject({ shared: undefined, own: 'answer 4' });
});

test('without a key a screen keeps its answer to itself, and a visit after it asks anew', async () => {
  const { state, read } = server();
  const { result, show, unmount } = openScreen(() => useFreshRead(read));
  await settle();
  for (const isShown of [false, true]) await show(isShown);
  expect([result.current.data, state.asked]).toEqual(['answer 2', 2]);
  unmount();
  await settle();
  // An answer without a key must leave no entry behind, or a later visit could find it.
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('what was left while it was read is too old on return', async () => {
  const answers = ['old', 'new'];
  const read = () => new Promise<string | undefined>((resolve) => setTimeout(resolve, 10, answers.shift()));
  const { result, show } = openScreen(() => useFreshRead(read));
  // Both moves take 1 ms each, so the person is back before the first read, of 10 ms, has ended.
  // That read took "old" when it began.
  for (const isShown of [false, true]) await show(isShown);
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(result.current.data).toBe('new');
});

test('who was away from the app for more than a minute finds everything fresh read anew', async () => {
  const { state, read } = server();
  const lists = server();
  const usePage = () => {
    // This and the next hook count on the same server, so opening the page makes `asked` 2; the
    // list counts on its own.
    useFreshRead(read);
    useLoad(read, true, ['kept']);
    usePaginationQuery(async () => ({ response: [await lists.read()], isEnd: true }), { isFresh: true });
  };
  const { show } = openScreen(usePage);
  await settle();
  const leave = async (seconds: number) => {
    await act(async () => emit('background'));
    // Moves the clock without running timers, so what follows comes from the return and not from a
    // timer that fell due.
    jest.setSystemTime(Date.now() + seconds * 1000);
    await act(async () => emit('active'));
    await settle();
  };
  await leave(50);
  // 50 seconds are under the minute: nothing is asked again.
  expect([state.asked, lists.state.asked]).toEqual([2, 1]);
  await leave(70);
  // After 70 seconds one of the two hooks on `read` asks again, from 2 to 3, and so does the list.
  // The other keeps its answer.
  expect([state.asked, lists.state.asked]).toEqual([3, 2]);
  await show(false);
  await leave(70);
  // While the screen is covered, even a long absence brings no request.
  expect([state.asked, lists.state.asked]).toEqual([3, 2]);
});

test('a load that gives nothing has failed, one that gives null has not; a new try shows as loading', async () => {
  const answers = [undefined, null];
  const read = () => new Promise<null | undefined>((resolve) => setTimeout(resolve, 10, answers.shift()));
  const { result } = renderHook(() => useLoad(read));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(20));
  await wait();
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: true });
  act(() => result.current.retry());
  // 1 ms into a read of 10: the failure has gone and the answer is not there yet.
  await settle();
  expect(result.current.isLoading).toBe(true);
  await wait();
  expect(result.current).toMatchObject({ data: null, isLoading: false, hasFailed: false });
});

test('an answer belongs to its question, and a failure is asked again', async () => {
  const { state, read } = server();
  const { result, rerender } = renderHook(
    ({ question }: { question: string | false }) => useLoad(read, question),
    { initialProps: { question: 'toner' } },
  );
  await settle();
  state.isClosed = true;
  rerender({ question: 'cream' });
  // "answer 1" belongs to "toner", so `data` is empty for "cream"; `latest` still offers it to be
  // shown meanwhile.
  expect(result.current).toMatchObject({ data: undefined, latest: 'answer 1', isLoading: true });
  await settle();
  expect(result.current).toMatchObject({ latest: 'answer 1', isLoading: false, hasFailed: true });

  state.isClosed = false;
  await act(async () => result.current.retry());
  await settle();
  // The refusal was request 2, so the new try brings 3.
  expect(result.current).toMatchObject({ data: 'answer 3', hasFailed: false });
  rerender({ question: false });
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
  rerender({ question: 'cream' });
  await settle();
  // "cream" was answered before the question was taken away, so coming back to it costs no
  // request.
  expect([result.current.data, state.asked]).toEqual(['answer 3', 3]);
});
