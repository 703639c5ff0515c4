/*
 * Drives the thread hook with mocked server calls to check what it shows when an answer comes late
 * or reports failure. Both tests read thread 1 first, then add a reply and look at the list.
 * Changes travel over the refresh bus, which is not mocked here, so the order in which the mocks
 * are queued decides which reading gets which answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { graphqlApi } from '@/api/graphql';
import { commentsChanged } from '../changes';
import { useReply } from './useReply';

jest.mock('@/api/graphql', () => ({
  ...jest.requireActual('@/api/graphql/answer'),
  graphqlApi: {
    commentList: jest.fn(),
    commentCount: jest.fn(),
    commentAdd: jest.fn(),
    commentAddLike: jest.fn(),
  },
}));
jest.mock('@/store/hooks/state', () => ({ useAppSelector: () => ({}) }));
const { commentList, commentAdd, commentAddLike } = jest.mocked(graphqlApi);
type Thread = Awaited<ReturnType<typeof graphqlApi.commentList>>;

test('a reply stays in its thread though a reading that began before it answers later', async () => {
  const before = [{ idx: 1, orgIdx: 1, upIdx: 0 }] as Thread;
  const after = [...before!, { idx: 2, orgIdx: 1, upIdx: 1 }] as Thread;
  commentList.mockResolvedValueOnce(before);
  const { result } = renderHook(() => useReply(161, '1'));
  await act(async () => result.current.resetComments(1));

  let answer: (thread: Thread) => void;
  // The reading that the change below starts hangs on this promise, so it is still open when the
  // reply is written.
  commentList.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  commentList.mockResolvedValue(after);
  act(() => commentsChanged(161));
  commentAdd.mockResolvedValue(2);
  await act(() => result.current.addComment('답글'));
  // The old answer comes last. The hook drops it, since the written reply has started a newer
  // reading.
  await act(async () => answer(before));
  expect(result.current.commentList.map(({ idx }) => idx)).toEqual([1, 2]);
});

test('a like of a reply just written stays though its answer was lost', async () => {
  const root = { idx: 1, orgIdx: 1, upIdx: 0 };
  commentList.mockImplementation(
    async ({ idx }) => (idx === 1 ? [root, { idx: '3', orgIdx: '1', likeMe: 1 }] : []) as Thread,
  );
  // Goes ahead of the implementation above for one call: the thread as it was before the reply.
  commentList.mockResolvedValueOnce([root] as Thread);
  const { result } = renderHook(() => useReply(161, '1'));
  await act(async () => result.current.resetComments(1));
  commentAdd.mockResolvedValue(3);
  await act(() => result.current.addComment('답글'));
  // The call reports failure while the thread on the server already has likeMe 1, and the list
  // must end with the server's value.
  commentAddLike.mockResolvedValue(false);
  await act(() => result.current.toggleLike(3, true, 1));
  expect(result.current.commentList.at(-1)).toMatchObject({ idx: 3, likeMe: 1 });
});
