/*
 * Checks that a refused unlike leaves the shared like state untouched and shows one refusal toast,
 * with the server's answer mocked as false.
 */
import type { FaceMatchMember } from '@/api/endpoints/matching';
import { creatorLikes } from '@/entities/like/switches';
import { setLiked } from './memberActions';

jest.mock('@/api/rest/likes', () => ({ deleteLike: async () => false }));
jest.mock('@/entities/like/switches', () => ({ creatorLikes: { set: jest.fn() } }));
jest.mock('@/entities/mission/context', () => ({}));
jest.mock('@/shared/links', () => ({}));
const mockToast = jest.fn();
jest.mock('@/shared/toasts', () => ({
  toastForPress: jest.fn(),
  // The arrow reads `mockToast` only when called, since Jest hoists the mock above that constant.
  toastRefusal: (text: string) => mockToast(text),
}));

test('a heart that is not taken stays as it was, and says so', async () => {
  await setLiked({ MEM_ID: 3, ME: 1 } as FaceMatchMember, false);
  expect(creatorLikes.set).not.toHaveBeenCalled();
  expect(mockToast).toHaveBeenCalledTimes(1);
});
