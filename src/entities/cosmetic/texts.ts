export const texts = {
  'rank/like': '좋아요',
};
