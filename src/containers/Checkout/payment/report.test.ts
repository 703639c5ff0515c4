/*
 * Checks with fake timers that a report which takes 15 seconds holds its caller for 3 at most, and
 * that 300 more seconds bring no second call.
 */
import { shopPostOrder } from '@/api/rest/orders';
import { reportOrder } from './report';

jest.mock('@/api/rest/orders', () => ({ shopPostOrder: jest.fn() }));

test('a report that hangs keeps nobody, and is not sent again', async () => {
  jest.useFakeTimers();
  const told = jest.mocked(shopPostOrder);
  told.mockReturnValueOnce(new Promise((give) => setTimeout(() => give(false), 15_000)));

  const waited = reportOrder(7, '20260101', []);
  await jest.advanceTimersByTimeAsync(3000);
  await waited;
  await jest.advanceTimersByTimeAsync(300_000);
  expect(told.mock.calls).toEqual([[7, '20260101', []]]);
});
