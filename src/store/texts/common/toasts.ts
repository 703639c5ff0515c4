/** What short messages at the bottom say. */
export const toasts = {
  'toast/openFailed': '열 수 있는 앱이 없어요. 앱을 설치했는지 확인해 주세요.',
  'toast/shareFailed': '공유할 링크를 만들지 못했어요. 다시 시도해 주세요.',
  'copyLink/completed': '복사했어요',
  addToMyQiv: '찜 목록에 담았어요',
  saveToPersonalColor: '퍼스널컬러를 저장했어요',
  'rank/personalColorResultToast': '내 퍼스널컬러 결과 보기',
  'home/skinMatchingResultToast': '내 스킨매칭 결과 보기',
  'toast/update/user/info': '이메일 주소를 복사했어요',
  'toast/addCart': '장바구니에 담았어요',
  'toast/addCart/unknown': '담겼는지 확인하지 못했어요. 장바구니에서 확인해 주세요.',
  'toast/addCart/button': '장바구니 보기',
  'toast/registerTalk': '알림을 신청했어요',
  'deal/encore/toast': '앙코르를 요청했어요',

  // After a change of the consent to marketing pushes, below the date
  'toast/NewPushAgree': '마케팅 알림 수신{{answer}}했어요.',
  'toast/agree': '에 동의',
  'toast/disagree': '을 거부',
  'toast/canChange': '설정에서 언제든 바꿀 수 있어요.',
};
