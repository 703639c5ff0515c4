/** The code of whoever invited a person, here and in the sign-up. */
const inviteCode = {
  'contactLink/recommCode': '초대 코드',
  recommendCode: '숫자 7자리',
  'codeInput/ConfirmTitle': '초대 코드 {{code}}',
  'codeInput/ConfirmNote': '이 코드로 등록할까요? 한 번 등록하면 바꿀 수 없어요.',
  'error/invalidInviteCode': '초대 코드는 숫자 7자리예요',
  'invite/invalidCode': '쓸 수 없는 초대 코드예요',
  'codeInput/greeting': '친구에게 받은 초대 코드를 알려 주세요',
  'codeInput/skip': '건너뛰기',
  submit: '등록',
};

export const texts = { ...inviteCode };
