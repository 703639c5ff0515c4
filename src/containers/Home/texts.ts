/**
 * Maps a text key to the Korean words shown for it.
 */
export const texts = {
  'home/personalizedRecommendedVideoDesc': '좋아하실 만한 영상이에요',
};
