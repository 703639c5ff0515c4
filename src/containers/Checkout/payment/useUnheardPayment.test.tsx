/*
 * Tests how an order sheet finds out that it was paid although the app missed the end. Each test
 * goes through the hook's own order of calls: prepare fixes the time after which an order counts,
 * begin names the products, and wasPaid looks for a later order that holds them. The shop's
 * answers are queued one by one, so their order has to match the calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getNewestOrders } from '@/api/shop';
import { setServerTime } from '@/store/dates';
import type { Screen } from '@/store/navigation/screen';
import { leavePaidSheet } from './leave';
import { useUnheardPayment } from './useUnheardPayment';

jest.mock('@/api/shop', () => ({ getNewestOrders: jest.fn() }));
jest.mock('./leave', () => ({ leavePaidSheet: jest.fn() }));
jest.mock('./report', () => ({ reportOrder: jest.fn() }));

/**
 * Has just the two methods that an accepted answer of the shop needs here.
 */
const orders = (...items: object[]) => ({ isOk: () => true, value: () => ({ items }) }) as never;

test('a look at the orders that fails does not say that nothing was paid while another one is under way', async () => {
  const read = jest.mocked(getNewestOrders).mockResolvedValueOnce(orders());
  const { result } = renderHook(() => useUnheardPayment({} as Screen));
  // The shop lists no orders, so the time to beat becomes 0 and any dated order is later.
  await act(() => result.current.prepare());
  result.current.begin({ ticket: 7, source: [{ optionNo: 5 }] } as never);

  const order = { orderNo: '1', orderYmdt: '2026-05-06 10:00:00', orderOptions: [{ optionNo: 5 }] };
  // The first look answers after 3000 ms, within the 5000 that the hook waits, while the second
  // fails at once. Since wasPaid joins each look with those before it, both answer true.
  read.mockImplementationOnce(() => new Promise((resolve) => setTimeout(() => resolve(orders(order)), 3000)));
  read.mockRejectedValueOnce(new Error('offline'));
  const looks = Promise.all([result.current.wasPaid(), result.current.wasPaid()]);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(await looks).toEqual([true, true]);
  expect(leavePaidSheet).toHaveBeenCalledTimes(1);
});

// The shop lists the oldest first.
const at = (orderNo: string, time: string) => ({
  orderNo,
  orderYmdt: `2026-05-06 ${time}`,
  orderOptions: [{ optionNo: 5 }],
});
/**
 * With these known, an order must be later than 10:00, the newest time. If they can't be had, the
 * server's time of 10:30 counts instead. The order of 10:31 passes either way.
 */
const before = [at('2', '09:00:00'), at('3', '10:00:00')];

test.each([
  ['known', orders(...before)],
  ['not to be had', { isOk: () => false, value: () => undefined } as never],
])('only a later order is the payment of a sheet whose earlier ones were %s', async (state, earlier) => {
  setServerTime('2026-05-06 10:30:00');
  const read = jest.mocked(getNewestOrders).mockResolvedValueOnce(earlier);
  const { result } = renderHook(() => useUnheardPayment({} as Screen));
  await act(() => result.current.prepare());
  result.current.begin({ ticket: 7, source: [{ optionNo: 5 }] } as never);

  read.mockResolvedValueOnce(orders(...before));
  expect(await act(() => result.current.wasPaid())).toBe(false);
  // The order number contains the state because numbers already heard of are kept for the whole
  // module: a number used in the first case would be passed over in the second.
  read.mockResolvedValueOnce(orders(...before, at(`4 ${state}`, '10:31:00')));
  expect(await act(() => result.current.wasPaid())).toBe(true);
});
