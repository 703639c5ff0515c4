/**
 * Korean labels of the like button, before and after a like.
 */
export const texts = {
  'BC/like': '찜하기',
  'BC/unLike': '찜했어요',
};
