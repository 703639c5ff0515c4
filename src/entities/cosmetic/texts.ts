/**
 * Korean texts by key for likes, reviews, matching and product requests; the scores rise from 1, a
 * poor match, to 8, a perfect one.
 */
export const texts = {
  'rank/like': '좋아요',
  'rank/reviewCountUnit': '({0})',
  'cosmetic/reviews': '리뷰 보기',
  matching: '매칭하기',
  'cosmeticsMatchingMissing/request': '매칭 요청하기',
  'search/cosmetic/empty': '찾는 화장품이 없나요?',
  'cosmetic/request': '제품 등록 요청하기',

  'cosmeticsMatching/score/1': '안 맞아요',
  'cosmeticsMatching/score/2': '아쉬워요',
  'cosmeticsMatching/score/3': '글쎄요',
  'cosmeticsMatching/score/4': '무난해요',
  'cosmeticsMatching/score/5': '괜찮아요',
  'cosmeticsMatching/score/6': '잘 맞아요',
  'cosmeticsMatching/score/7': '딱 좋아요',
  'cosmeticsMatching/score/8': '찰떡궁합',
};
