/** The ways to sign in, by name. */
export const sessionTexts = {
  'login/kakao': '카카오',
  'login/facebook': '페이스북',
  'login/google': '구글',
  'login/apple': '애플',
};
