/** What forms say about names, addresses, passwords and phone numbers. */
export const account = {
  'nick/error': '한글, 영문, 숫자, 밑줄(_)로 2자 이상 써 주세요',
  'nick/prohibitionWord': '닉네임에 쓸 수 없는 말이 들어 있어요',
  duplicatedNick: '이미 쓰고 있는 닉네임이에요',
  errorEmail: '이메일 주소를 다시 확인해 주세요',
  errorPasswordDiff: '비밀번호가 서로 달라요',
  'passwordInput/errorPasswordLength': '비밀번호는 6자 이상으로 써 주세요',
  'emailInput/directWrite': '직접 입력',
  'authPhoneNum/alert/existTitle': '이미 등록된 번호예요',
  'setting/receivedCode': '초대 코드 입력하기',
};
