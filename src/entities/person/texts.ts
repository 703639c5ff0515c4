/**
 * Holds the Korean texts for following, reporting and blocking people by key; `{0}` is where `t`
 * puts the person's name, so keep it when rewording.
 */
export const texts = {
  follow: '팔로우',
  following: '팔로잉',
  'toast/follow': '{0}님을 팔로우해요',
  'popup/unfollow/mainTitle': '{0}님 팔로우를 취소할까요?',
  'popup/unfollow/unfollowButton': '팔로우 취소',

  'reported/user': '사용자 신고하기',
  'lock/user/title': '사용자 차단하기',
  'alert/lock/user': '이 사용자를 차단할까요?',
  'alert/lock/user/desc': '차단하면 이 사용자의 글이 보이지 않고, 서로의 팔로우도 취소돼요.',
  'block/short': '차단',
  'lock/user': '차단했어요',
  'lock/user/desc': '설정에서 언제든 차단을 해제할 수 있어요.',
  'lock/user/failed': '차단하지 못했어요',
  'lock/user/failed/desc': '잠시 후 다시 시도해 주세요.',
};
