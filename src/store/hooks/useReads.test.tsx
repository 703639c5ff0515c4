import { act, renderHook } from '@testing-library/react-native';
import { outdate, queryClient } from '../queryCache';
import { useFreshRead } from './useFreshRead';
import { useLoad } from './useLoad';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1));

/** A server whose answers count up; it refuses while it is closed. */
function server() {
  const state = { asked: 0, isClosed: false };
  const read = async () => {
    state.asked += 1;
    const { asked, isClosed } = state;
    return isClosed ? Promise.reject(new Error('closed')) : `answer ${asked}`;
  };
  return { state, read };
}

afterEach(() => queryClient.clear());

test.each([
  ['useFreshRead', (read: () => Promise<string>, key?: string[]) => useFreshRead(read, true, key)],
  ['useLoad', (read: () => Promise<string>, key?: string[]) => useLoad(read, true, key)],
])('%s shows at once what its key knew, reads anew, and follows a write', async (_, useIt) => {
  const { state, read } = server();
  const open = () => renderHook(() => useIt(read, ['brand', '7']));
  const first = open();
  await settle();
  first.unmount();

  const again = open();
  expect(again.result.current.data).toBe('answer 1');
  await settle();
  expect(again.result.current.data).toBe('answer 2');
  await act(() => outdate(['brand']));
  await settle();
  expect(again.result.current.data).toBe('answer 3');

  state.isClosed = true;
  await act(() => outdate(['brand']));
  await settle();
  expect([again.result.current.data, state.asked]).toEqual(['answer 3', 4]);
});

test('a part that was hidden when its screen opened reads anew once it shows', async () => {
  const { state, read } = server();
  const open = (isShown: boolean) =>
    renderHook((props: { isShown: boolean }) => useLoad(read, props.isShown, ['count']), {
      initialProps: { isShown },
    });
  open(true).unmount();
  await settle();
  const { result, rerender } = open(false);
  expect(result.current.data).toBe('answer 1');
  for (const isShown of [true, false, true]) {
    rerender({ isShown });
    await settle();
  }
  expect([result.current.data, state.asked]).toEqual(['answer 2', 2]);
});

test('without a key a screen keeps its answer to itself, and a visit after it asks anew', async () => {
  const { state, read } = server();
  const { result, rerender, unmount } = renderHook(
    ({ isShown }: { isShown: boolean }) => useFreshRead(read, isShown),
    { initialProps: { isShown: true } },
  );
  await settle();
  // Left while it reads, the screen must not take that answer for today's on return.
  for (const isShown of [false, true, false, true]) rerender({ isShown });
  await settle();
  expect([result.current.data, state.asked]).toEqual(['answer 3', 3]);
  unmount();
  await settle();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('a try after an empty answer shows as loading', async () => {
  const answers = [undefined, 'late'];
  const read = () => new Promise<string | undefined>((resolve) => setTimeout(resolve, 10, answers.shift()));
  const { result } = renderHook(() => useLoad(read));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(20));
  await wait();
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
  act(() => result.current.retry());
  await settle();
  expect(result.current.isLoading).toBe(true);
  await wait();
  expect(result.current).toMatchObject({ data: 'late', isLoading: false });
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
  expect(result.current).toMatchObject({ data: undefined, latest: 'answer 1', isLoading: true });
  await settle();
  expect(result.current).toMatchObject({ latest: 'answer 1', isLoading: false, hasFailed: true });

  state.isClosed = false;
  await act(async () => result.current.retry());
  await settle();
  expect(result.current).toMatchObject({ data: 'answer 3', hasFailed: false });
  rerender({ question: false });
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
  rerender({ question: 'cream' });
  await settle();
  expect([result.current.data, state.asked]).toEqual(['answer 3', 3]);
});
