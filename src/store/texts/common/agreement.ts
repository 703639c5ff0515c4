/** The terms that a new member agrees to, in the sign-up and on the first screens. */
export const agreement = {
  'agreemodal/title': '쿼벨을 시작하려면\n약관 동의가 필요해요',
  'agreement/allAgreeTitle': '약관 전체동의',
  'agreement/quorvelPolicy': '[필수] 쿼벨 이용약관',
  'agreement/personalPolicy': '[필수] 개인정보 처리방침',
  'agreement/agePolicy': '[필수] 만 14세 이상 가입',
  'agreement/marketingPolicy': '[선택] 마케팅 푸시 알림 동의',
  'agreement/marketingText': '다양한 혜택과 이벤트 알림을 놓치지 마세요.',
  'agreement/detail': '{{term}} 자세히 보기',
  'agreement/required': '필수 항목에 동의하지 않으면,\n서비스 이용이 불가능합니다.',
  'agreement/notSaved': '저장하지 못했어요. 인터넷 연결을 확인해 주세요.',
  'agreement/result/title': '마케팅 푸시 알림 동의',
  'agreement/result/day': '일시: {{day}}',
  'agreement/result/agreed': '내용: 수신 동의 완료',
  'agreement/result/refused': '내용: 수신 거부 완료',
  'agreement/result/note': '서비스 이용에 필요한 중요 공지는\n알림을 꺼도 받을 수 있습니다.',
  'alert/limitAge/title': '안내',
  'alert/limitAge/note':
    '정보통신망 이용촉진 및 정보보호 등에 관한 법률에는 만 14세 미만 아동의 개인정보 수집시 법정대리인 동의를 받도록 규정하고 있으며,\n만 14세 미만 아동이 법정대리인 동의없이 회원가입을 하는 경우 회원탈퇴 또는 서비스 이용이 제한될 수 있습니다.',
};
