/**
 * Korean texts of the feed screens, looked up by key through `t`. Keys are also kept as data, as
 * the labels in `sorts` are, so a renamed key must change there too. `{0}` marks a place for an
 * argument.
 */
export const texts = {
  feed: '피드',
  'feed/ask': '질문',
  'feed/popularTitle': '지금 인기 있는 피드',
  'feed/banner': '추천 소식 보기',
  'feed/empty': '아직 게시물이 없어요',
  'feed/commentEmptyFeed': '답변 기다리는 글',
  'sort/latest': '최신순',
  'sort/24h': '오늘의 인기순',
  'sort/popular': '좋아요순',

  'feed/navigationCard/popularity/title': '인기 피드를 모두 봤어요',
  'feed/navigationCard/feedMain/title': '새 소식을 모두 봤어요',
  'feed/navigationCard/feedMain/button': '최신 피드 보러 가기',
  'feed/navigationCard/friend/title': '친구를 팔로우하고\n새 소식을 받아 보세요',
  'feed/navigationCard/friend/button': '친구 찾기',
  recommendRozozaTxt: '이런 분들은 어때요?',
  'feed/suggestionsTitle': '{0}님이 좋아할 만한 피드',

  'feed/like': '좋아요',
  'feed/comment': '댓글 쓰기',
  'feed/failed/vote': '투표하지 못했어요. 다시 시도해 주세요.',
  'share/feedTitleKakao': '이 게시물 같이 봐요',
};
