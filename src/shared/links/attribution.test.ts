/*
 * Checks that `initialize` skips id 0, passes 5 and 8 on as texts, and subscribes once.
 */
import { initialize } from './attribution';

const mockService = { setUserId: jest.fn(), onDeepLink: jest.fn() };
// The import above loads this mock before `mockService` has its value, so a getter puts off
// reading it.
jest.mock('@/platform/attribution', () => ({
  get attribution() {
    return mockService;
  },
}));

test('the attribution service hears of each person who comes, and is listened to once', () => {
  for (const userId of [0, 5, 8]) initialize(userId, jest.fn());
  expect(mockService.setUserId.mock.calls).toEqual([['5'], ['8']]);
  expect(mockService.onDeepLink).toHaveBeenCalledTimes(1);
});
