/** The ways to sign in, by name, and why one failed. */
export const sessionTexts = {
  'login/kakao': '카카오톡',
  'login/facebook': '페이스북',
  'login/google': '구글',
  'login/apple': '애플',

  'session/ended': '다시 로그인해 주세요',
  'session/endedText': '로그인이 풀렸어요. 로그인하면 앱이 새로 시작되니, 쓰던 글은 먼저 복사해 두세요.',
  'session/signIn': '로그인하기',

  notificationTitle: '알림',
  loginFail: '로그인하지 못했어요. 다시 시도해 주세요.',
  'loginFail/signInCancel': '로그인을 취소했어요',
  'loginFail/inProgress': '로그인하고 있어요. 잠시만 기다려 주세요.',
  'loginFail/unAvailableGooglePlay': 'Google Play 서비스를 켠 뒤에 다시 시도해 주세요.',
  'loginFail/expiredFBLogin': '페이스북 로그인이 만료됐어요. 다시 로그인해 주세요.',
  SignUpAlreadyExist: '이미 다른 방법으로 가입한 이메일이에요. 처음 가입한 방법으로 로그인해 주세요.',
  SignUpFailed: '로그인하지 못했어요. 잠시 후 다시 시도해 주세요.',
};
