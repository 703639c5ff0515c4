/**
 * Korean texts for the rankings, looked up by key through t. Names in double braces, such as
 * {{name}} or {{starRate}}, are places for values, so a translation must keep their exact
 * spelling. Keys are plain strings repeated at the places that use them: the tooltip table names
 * its titles and descriptions in full, so a key renamed here must be renamed there as well. The
 * descriptions also state facts that code decides: the category text promises a new ranking each
 * Tuesday and the shop text a daily one, which matches the dates that getPartConfig prints, so
 * change them together.
 */
export const texts = {
  rankTitle: '랭킹',
  'rank/pick': '픽',
  'rank/new': '새로 나왔어요',
  'rank/loading': '랭킹을 불러오고 있어요',
  'rank/empty': '아직 순위에 오른 제품이 없어요.\n다른 카테고리를 둘러볼까요?',
  shopping: '쇼핑',

  // Cards
  'rank/wish': '찜하기',
  'rank/cosmeticMatching': '내 피부와 맞는지 보기',
  'rank/reviews': '별점 {{starRate}}점, 리뷰 {{reviewCount}}개 보기',
  addToMyShoppingZzim: '쇼핑 찜에 담았어요',

  // Sorts
  updateTerm: '업데이트',
  'rank/info': '랭킹 기준 보기',
  'rank/sorts': '정렬',
  'rank/filter/populor': '인기순',
  'rank/filter/youtubeReview': '유튜브 리뷰순',
  'commerce/sort/popular': '인기순',
  'commerce/sort/recommend': '추천순',

  // What a ranking is made from
  'rank/goods/tooltip/title': '카테고리 랭킹',
  'rank/goods/tooltip/desc': '회원들의 리뷰와 별점, 좋아요를 모아 매주 화요일에 새로 매겨요.',
  'rank/creator/tooltip/title': '크리에이터 랭킹',
  'rank/creator/tooltip/desc': '구독과 좋아요, 영상 조회를 모아 매주 화요일에 새로 매겨요.',
  'rank/personalColor/tooltip/title': '퍼스널컬러 랭킹',
  'rank/personalColor/tooltip/desc': '톤에 잘 어울리는 색상 가운데 회원들이 많이 찾은 제품이에요.',
  'rank/newGoods/tooltip/title': '신상 랭킹',
  'rank/newGoods/tooltip/desc': '최근 4개월 안에 나온 제품 가운데 반응이 좋은 순서예요.',
  'rank/care/tooltip/title': '고민케어 랭킹',
  'rank/care/tooltip/desc': '같은 피부 고민을 가진 회원들이 높은 별점을 준 제품이에요.',
  'rank/tooltip/shopping/title': '쇼핑 랭킹',
  'rank/tooltip/shopping/desc': '스토어에서 많이 찜하고 구매한 상품을 매일 모아 보여 드려요.',
  'rank/tooltip/skinType/title': '피부타입 랭킹',
  'rank/tooltip/skinType/desc': '이 피부타입 회원들이 높은 별점을 준 제품이에요.',

  // The Pick; marks in double brackets style the text
  'rankHome/category/title': '지금 가장 인기 있는\n[[fontWeight=bold]]{{name}}[[/fontWeight]]',
  'rankHome/newCosmetics/title': '이제 막 나온\n[[fontWeight=bold]]{{name}}[[/fontWeight]]',
  'rankHome/shopping/title': '지금 많이 담는\n[[fontWeight=bold]]{{name}}[[/fontWeight]] 상품',
  'rankHome/personalColor/title': '내 톤에 찰떡인\n[[fontWeight=bold]]{{name}}[[/fontWeight]]',
  'rankHome/skinType/title': '내 피부와 닮은\n[[fontWeight=bold]]{{name}}[[/fontWeight]]의 선택',
  'rankHome/other/title': '요즘 사랑받는\n[[fontWeight=bold]]{{name}}[[/fontWeight]]',
  'rankHome/more': '{{name}} 랭킹 더 보기',
  seeAll: '전체 보기',
  'codeInput/userName': '{{name}}님',
  'rankHome/matching/personalColor':
    '나에게 어울리는 색을\n[[fontWeight=bold]]1분 만에[[/fontWeight]] 찾아볼까요?',
  'matching/personalColor': '퍼스널컬러 알아보기',

  // The first visit
  'rank/tutorial/close': '눌러서 닫기',
  'rank/tutorial/message': '궁금한 랭킹을 골라 보세요.\n피부타입도 퍼스널컬러도 한곳에 모았어요.',
  'rank/tutorial/message/pick': '새로 생긴 [픽]에서\n나를 위해 고른 랭킹을 한눈에 보세요.',
};
