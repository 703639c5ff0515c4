/**
 * Holds the Korean texts of the profile screens under the keys that t() is called with, among them
 * the toast for a person who has left and the wording around blocking.
 */
export const texts = {
  'myQiv/info/review': '내 리뷰',
  'toast/unSubscribe/user': '탈퇴한 회원이에요',

  'lock/user/title': '사용자 차단하기',
  'alert/lock/user': '이 사용자를 차단할까요?',
  'alert/lock/user/desc': '차단하면 이 사용자의 글이 보이지 않고, 서로의 팔로우도 취소돼요.',
  'block/short': '차단',
  'lock/user': '차단했어요',
  'lock/user/desc': '설정에서 언제든 차단을 해제할 수 있어요.',
  'lock/user/failed': '차단하지 못했어요',
  'lock/user/failed/desc': '잠시 후 다시 시도해 주세요.',

  'youtuber/home': '내 채널',
  'user/like/button/text': '찜 목록',
  'myQiv/personalColor': '퍼스널컬러',
  goToPersonalColorResult: '퍼스널컬러 결과 보기',
  'profile/followHint': '팔로우하고 소식을 받아요',
};
