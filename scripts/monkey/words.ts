// What the monkey knows of the app: its words, and what its forms take.
import type { Control } from './reach';

export const ODD_TEXTS = [
  '립',
  '👩‍👩‍👧💄✨',
  'ㅋㅋㅎ',
  '아주 긴 글 '.repeat(600),
  '',
  '  \n ',
  '-1',
  `<b>"100%" \\ (#[@../?&'`,
];
/** What a form takes, by a field's name and keyboard. */
const GOOD_TEXTS: [RegExp, string][] = [
  [/password/, 'sample-1234'],
  [/email|메일/, 'member@example.com'],
  [/tel|번호|연락처/, '01012345678'],
  [/numeric|decimal/, '1000'],
  [/이름|닉네임|검색/, '코랄'],
  [/./, '촉촉하고 발색이 좋아서 매일 쓰고 있어요. 향도 은은하고 오래가서 친구에게도 추천했어요!'],
];
export const SENDS = /(완료|저장|등록|신청|보내기|전송|제출|결제|요청|전환|로그인|다음|시작)(하기)?$/;
const WRITES = /확정|삭제|받기|참여|신고|차단|담기|구매|투표|팔로우|응모|출석|해제|인증|더 ?보기$/;
export const WAY_BACK = /뒤로|돌아가기|닫기|건너뛰기|나가기|그만|확인|^예$|^네$/;
/** The sign-up must be finished: these lead only onwards, by design. */
export const ONWARDS_ONLY = new Set(['SignUpInput', 'CreateNick']);

export const isHome = (controls: Control[]) =>
  controls.some(({ kind, name }) => (kind === 'tab' ? name === '마이' : /카카오로/.test(name)));

export const goodText = ({ name, wants }: Control) =>
  GOOD_TEXTS.find(([sign]) => sign.test(name + wants))![1];
export const isBlank = ({ kind, isChosen }: Control) => /field|radio|checkbox/.test(kind) && !isChosen;

/** Writes matter most, then fields and what stands at the bottom. The way back is taken often enough. */
export function appeal({ kind, name, y }: Control) {
  if (/뒤로|닫기|홈으로|^취소$/.test(name)) return 0.02;
  if (SENDS.test(name) || WRITES.test(name)) return 10;
  return kind === 'field' || kind === 'frame' || y > 690 ? 4 : 1;
}
