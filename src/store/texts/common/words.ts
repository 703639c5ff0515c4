/** Words and short phrases that buttons and labels everywhere are made of. */
export const words = {
  ok: '확인',
  confirm: '확인',
  confirmed: '확인',
  cancel: '취소',
  close: '닫기',
  readMore: '더 보기',
  completed: '완료',
  error: '오류',
  alert: '알림',
  all: '전체',
  doItLater2: '나중에 할게요',
  showLess: '오늘은 그만 볼래요',
  'see/contents': '보러 가기',

  'header/back': '뒤로 가기',
  'header/home': '홈으로 가기',
  'header/search': '검색하기',
  'header/cart': '장바구니 보기',
  'header/share': '공유하기',
  'header/notifications': '알림 보기',
  'header/more': '더 보기',
  'ad/label': '광고: {{name}}',
  'scroll/top': '맨 위로 가기',
  'input/clear': '입력 지우기',

  // Units of large counts
  thousand: '천',
  tenThousand: '만',
  hMillion: '억',

  'gnb/home': '홈',
  'gnb/ranking': '랭킹',
  'gnb/matching': '매칭',
  'gnb/store': '스토어',
  'gnb/myQiv': '마이',
};
