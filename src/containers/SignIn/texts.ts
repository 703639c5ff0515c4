/*
 * Holds the Korean wording of sign-in and sign-up, grouped by subject and merged into one flat
 * table. Where two groups share a key, the later one silently wins, and the taste texts come last,
 * so a new key has to be unique across all groups.
 */
import { tasteTexts } from './tasteSteps/texts';

/**
 * The count goes in at {0}. The two endings are forms of one particle: the long one follows a
 * final consonant other than ㄹ, the short one a vowel or ㄹ.
 */
const start = {
  'splash/desc': '지금까지 모인\n{0}개의\n진짜 화장품 리뷰',
  kakaoStart: '카카오로 시작하기',
  facebookStart: '페이스북으로 시작하기',
  googleStart: 'Google로 시작하기',
  appleStart: 'Apple로 시작하기',
  emailStart: '이메일로 시작하기',
  signUpTxt: '회원가입',
  'login/email': '이메일',
  endingWordLong: '으로',
  endingWordShort: '로',
  lastLoginNew: ' 최근에 로그인했어요',
};

/**
 * The domain is filled in by name, unlike the numbered {0} above, so the word in the braces has to
 * stay as it is.
 */
const email = {
  email: '이메일',
  login: '로그인',
  findPw: '비밀번호를 잊었어요',
  'emailInput/id': '이메일 아이디',
  'emailInput/address': '직접 입력 (예: example.com)',
  'emailInput/select': '주소 선택',
  'emailInput/choose': '이메일 주소 선택',
  'passwordInput/placeHolderConfirmPw': '비밀번호 한 번 더',
  'emailSignUp/title': '이메일로 가입하기',
  'emailSignUp/nextButton': '다음',
  'emailSignUp/otherDomain': '{{domain}} 주소로만 가입할 수 있어요',
  'emailSignUp/noSpaces': '띄어쓰기는 빼고 저장돼요',
  enterEmail: '가입한 이메일을 알려 주세요',
  'enterEmail/note': '비밀번호를 새로 정할 수 있는 링크를 보내 드릴게요.',
  placeHolderEmail: 'name@example.com',
  resetPasswordResult: '메일을 보냈어요. 메일 속 링크에서 새 비밀번호를 정해 주세요.',
};

/**
 * The two keys about a failed token check differ only in the prefix: the one with it speaks of a
 * new account.
 */
const errors = {
  errorNotFound: '가입되지 않은 이메일이에요.\n가입은 첫 화면에서 할 수 있어요.',
  errorWrongPw: '비밀번호가 맞지 않아요',
  errorDisable: '사용이 중지된 계정이에요',
  errorEmailAlreadyUse: '이미 가입한 이메일이에요',
  errorNotAllowed: '지금은 이메일로 가입할 수 없어요',
  errorWeakPassword: '더 안전한 비밀번호로 정해 주세요',
  errorOffline: '인터넷 연결을 확인하고 다시 시도해 주세요',
  errorTooOften: '시도가 너무 많았어요. 잠시 후 다시 시도해 주세요.',
  'auth/verify-id-token-failed': '새 계정을 확인하지 못했어요. 다시 로그인해 주세요.',
  'verify-id-token-failed': '계정을 확인하지 못했어요. 다시 로그인해 주세요.',
};

const sleepingAccount = {
  alertAlreadyUser: '쉬고 있는 계정이에요.\n다시 시작할까요?',
  alertRestartUser: '다시 만나서 반가워요!\n한 번 더 로그인해 주세요.',
  'alertRestartUser/failed': '계정을 다시 열지 못했어요. 잠시 후 다시 시도해 주세요.',
};

/**
 * The last entry is a suffix for an age group and follows a number, as in 20대.
 */
const nickname = {
  'signup/otherAccount': '다른 계정으로 로그인',
  nickNotice: '나중에 바꿀 수 있어요',
  nickPlaceHold: '2~10자로 지어 주세요',
  agreementTitle: '약관 동의',
  btnAgreementTitle: '동의하고 시작하기',
  selectedNickname: '이 닉네임으로 활동해요',
  'signup/nickname/title': '어떻게 불러 드릴까요?',
  'signup/recommendCode/title': '초대 코드를 받으셨나요?',
  'signup/recommendCode/invitedTitle': '친구가 초대했어요!',
  'signup/recommendCode/noCode': '없으면 비워 두고 다음을 눌러 주세요',
  'signup/recommendCode/invitedNotiText': '초대한 친구의 코드예요',
  'signup/recommendCode/clear': '코드 없이 계속하기',
  generation: '대',
};

export const texts = { ...start, ...email, ...errors, ...sleepingAccount, ...nickname, ...tasteTexts };
