/** The code of whoever invited a person, here and in the sign-up. */
const inviteCode = {
  'contactLink/recommCode': '초대 코드',
  recommendCode: '숫자 7자리',
  'codeInput/ConfirmTitle': '초대 코드 {{code}}',
  'codeInput/ConfirmNote': '이 코드로 등록할까요? 한 번 등록하면 바꿀 수 없어요.',
  'error/invalidInviteCode': '초대 코드 7자리를 다시 확인해 주세요',
  'invite/invalidCode': '쓸 수 없는 초대 코드예요',
  'codeInput/greeting': '친구에게 받은 초대 코드를 알려 주세요',
  'codeInput/skip': '건너뛰기',
  'codeInput/thanks': '초대 코드를 등록했어요. 고마워요!',
  'codeInput/alert/isMycode': '내 초대 코드는 등록할 수 없어요',
  submit: '등록',
};

/**
 * `{0}` is filled by position, unlike the named `{{code}}` of the confirmation title, so callers
 * pass the nickname as a plain argument. `user` is only the beginning of a sentence: the empty
 * follower list puts 'follow/noFollower' on the line below it, and the two must still read as one
 * sentence after a change.
 */
const lists = {
  user: '{0}님은',
  'follow/noFollower': '아직 팔로워가 없어요',
  'follow/noYourFollowing': '{0}님은 아직 팔로우하는 사람이 없어요',
  'follow/recommendRozoza': '취향이 맞는 사람을 팔로우해 보세요',
  recommendRozoza: '추천 사용자',
  'block/emptyList': '차단한 사용자가 없어요',
  unblock: '차단 해제',
  'alert/unblock/title': '{0}님 차단을 해제할까요?',
  'alert/unblock/content': '해제하면 이 사용자의 글이 다시 보여요.',
};

/**
 * The '\n' in these texts are deliberate line breaks. 'contactLink/notice/before' stands beside
 * the link button in a row of fixed height, so a third line there may not fit.
 */
const contacts = {
  'contactMain/header/inviteFriend': '친구 초대',
  'contactLink/notice/before': '연락처를 연결하고\n쿼벨을 쓰는 친구를 찾아보세요',
  'contactLink/linkBtn': '연결하기',
  'contactLink/unLinkBtn': '연결 해제',
  'contactLink/usingFriend': '쿼벨을 쓰는 친구',
  'contactLink/unUsingFriend': '초대할 수 있는 친구',
  'contactLink/inviteBtn': '초대',
  'contactLink/emptyTxt': '휴대폰 번호를 인증하면\n연락처 속 친구를 찾아 드려요',
  'contactLink/placeholder/search': '이름이나 번호로 검색',
  'contactLink/cannotSearch': '초대할 수 있는 친구 중에는 없어요',
  'contactLink/modalTitle': '연락처에서 친구를 찾아볼까요?',
  'contactLink/modalNote1': '쿼벨을 쓰는 친구를 팔로우하고,\n아직 모르는 친구는 초대할 수 있어요.',
  'contactLink/modalNote2': '전화번호는 친구를 찾는 데에만 써요.',
  'contactLink/allowBtn': '연락처 접근 허용',
  'contactLink/notAllowBtn': '다음에 할게요',
  'contactLink/actionsheet/disconnect': '연락처 연결 해제',
  'contactLink/alert/visitOK': '초대 문자를 보냈어요',
  'permission/contacts/title': '연락처 접근이 꺼져 있어요',
  'permission/contacts/note': '휴대폰 설정에서 쿼벨의 연락처 접근을 허용해 주세요.',
  'permission/disconnectConfirm/title': '연락처 연결을 해제할까요?',
  'permission/disconnectConfirm/note': '다시 연결하려면 휴대폰 번호를 새로 인증해야 해요.',
  'permission/disconnectContacts/title': '연락처 연결을 해제했어요',
  'permission/disconnectContacts/note': '언제든 다시 연결할 수 있어요.',
  'emptyScreen/noUsingFriends': '아직 쿼벨을 쓰는 친구가 없어요',
};

/**
 * The last parts of the 'inviteEvent/button/' keys are the same words that `run` in
 * `useInviteEvent` accepts as `btnKey`, so they should change together. The `[[color=…]]` and
 * `[[/color]]` marks enclose the words to be coloured and have to stay a pair. In
 * 'myCoupon/canResendDate' the order of the arguments counts: the day comes first and the hour
 * second, so 14 as the second value gives '14시'.
 */
const invitations = {
  inviteCode: '초대 코드',
  'inviteCode/copy': '초대 코드를 복사했어요',
  'sms/inviteCode': '나에게 맞는 화장품, 쿼벨에서 같이 찾아요!',
  'inviteEvent/share/title': '쿼벨에 초대해요',
  'inviteEvent/share/failed': '초대 링크를 만들지 못했어요',
  'inviteEvent/button/share': '초대 링크 보내기',
  'inviteEvent/button/copy': '내 초대 코드 복사',
  'inviteEvent/button/couponBox': '내 쿠폰함 보기',
  'inviteStamp/noticeTitle/warn/link':
    '부정한 방법으로 참여하면 선물 지급이 취소될 수 있어요.\n\n궁금한 점은 [[color=#2F6FF0]]문의하기[[/color]]로 알려 주세요.',
  'myCoupon/headerTitle': '받은 초대 선물',
  'myCoupon/questionLink': '선물을 받지 못했나요?',
  'myCoupon/couponLength': '쿠폰 {0}장',
  'myCoupon/canResendDate': '{0} {1}시부터 재발송할 수 있어요',
  'myCoupon/deliverComplete': '발송을 마쳤어요',
  'emptyScreen/noCoupon': '아직 받은 선물이 없어요',
};

/**
 * On a repeated key the later group silently wins, so a key may stand in one group only. The
 * prefix does not tell the group: 'contactLink/recommCode' is among the invite code texts, and
 * 'emptyScreen/' occurs in two groups.
 */
export const texts = { ...inviteCode, ...lists, ...contacts, ...invitations };
