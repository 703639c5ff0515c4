/**
 * Holds the picker's Korean texts by key, where {0} takes the value passed to t.
 */
export const texts = {
  'gnb/search': '검색',
  myZZim: '내 찜',
  'searchPopup/searchPlaceHolder': '화장품이나 브랜드를 검색해 보세요',
  'searchPopup/limitReached': '화장품은 {0}개까지 고를 수 있어요',
  'searchPopup/remove': '{0} 빼기',
  'searchPopup/options': '옵션 선택',
  'search/emptyResult': '검색 결과가 없어요',
  'complete/cosmetic/selection': '선택 완료',
};
