/**
 * Holds the Korean texts of both mission pages. The helper writes the titles that name a task and
 * its prize, with the prize in color tags: '스킨매칭' and '500원' give '스킨매칭 하고', a new line, then
 * '500원' in pink and '받기'. Such titles need RichText to be drawn.
 */
const mission = (name: string, prize: string) => `${name} 하고\n[[color=#f917f9]]${prize}[[/color]] 받기`;

export const texts = {
  'matching/onboarding/close/title': '웰컴 이벤트가 끝났어요',
  'matching/onboarding/close/desc': '매일 출석하면 쇼핑머니를 받을 수 있어요',
  'matching/onboarding/close/button': '출석체크 하러 가기',
  'matching/onboarding/mission/title/skinMatch': mission('스킨매칭', '500원'),
  'matching/onboarding/mission/title/cosmeticMatch': mission('화장품매칭', '1,000원'),
  'matching/onboarding/mission/title/personalMatch': mission('퍼스널컬러', '400원'),
  'matching/onboarding/mission/title/faceMatch': mission('페이스매칭', '100원'),
  'matching/onboarding/mission/button/completed': '완료',

  'attendance/title': '출석체크',
  'attendance/stamp': '출석 도장 찍기',
  'attendance/stamps': '출석 도장 {0}개',
  'attendance/alarm': '다음 출석 이벤트 알림 받기',
  'change/event/info': '이벤트가 바뀌었어요. 다시 들어와 주세요.',
};
