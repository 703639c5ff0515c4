import type { FaceMatchMember } from '@/api/endpoints/matching';
import { creatorLikes } from '@/entities/like/switches';
import { setLiked } from './memberActions';

jest.mock('@/api/rest/likes', () => ({ deleteLike: () => Promise.reject(new Error('No answer')) }));
jest.mock('@/entities/like/switches', () => ({ creatorLikes: { set: jest.fn() } }));
jest.mock('@/entities/mission/context', () => ({}));
jest.mock('@/shared/links', () => ({}));
jest.mock('@/shared/toasts', () => ({}));

test('a heart that gets no answer stays as it was', async () => {
  await setLiked({ MEM_ID: 3, ME: 1 } as FaceMatchMember, false);
  expect(creatorLikes.set).not.toHaveBeenCalled();
});
