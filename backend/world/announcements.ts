import { DAY } from '../time';

export type Announcement = {
  id: number;
  title: string;
  subtitle?: string;
  body: string;
  at: number;
  /** A picture below the text: the feature that it shows. */
  featureId?: number;
};

const WEEK = 7 * DAY;

/** A title and its one-line gist, if it has one, then the paragraphs. */
const topics: [string, string, ...string[]][] = [
  [
    '리뷰 작성 가이드',
    '좋은 리뷰는 이렇게 써요',
    '직접 써 본 제품의 느낌을 솔직하게 남겨 주세요.',
    '제품과 상관없는 사진이나 같은 글자를 반복한 리뷰는 숨겨질 수 있어요.',
  ],
  [
    '서비스 점검 안내',
    '새벽 2시부터 두 시간 동안 쉬어 가요',
    '더 빠른 매칭을 위해 서버를 점검해요.',
    '점검하는 동안에는 주문과 리뷰 작성을 할 수 없어요.',
  ],
  [
    '출석체크 당첨자 발표',
    '한 달을 꽉 채운 분들을 소개해요',
    '당첨되신 분께는 알림을 따로 보내 드렸어요.',
    '선물은 회원 정보에 저장된 주소로 보내 드려요.',
  ],
  [
    '연휴 배송 안내',
    '택배가 쉬는 날을 확인해 주세요',
    '연휴 전날 낮 12시까지 결제한 주문은 그날 출발해요.',
    '그 뒤의 주문은 연휴가 끝나고 차례대로 보내 드려요.',
  ],
  [
    '개인정보 처리방침 개정 안내',
    '보관 기간이 더 짧아져요',
    '매칭에 쓴 사진의 보관 기간을 줄였어요.',
    '바뀐 방침은 일주일 뒤부터 적용돼요.',
  ],
  ['새 버전이 나왔어요', '', '피부타입별 랭킹을 한눈에 볼 수 있어요.', '스토어에서 앱을 업데이트해 주세요.'],
  [
    '큅포인트 소멸 예정 안내',
    '쓰지 않은 포인트를 확인해 보세요',
    '받은 지 1년이 지난 포인트는 사라져요.',
    '그 전에 쇼핑머니로 바꿔 쓰세요.',
  ],
];

/** Reviews link to their guide by these. */
const guides = [325, 253];
const numbers = [
  ...Array.from({ length: 30 }, (_, index) => 325 - index),
  253,
  ...Array.from({ length: 30 }, (_, index) => 251 - index),
  148,
  147,
  120,
  12,
];

/** The newest come first. */
export const seedAnnouncements = (start: number): Announcement[] =>
  numbers.map((id, place) => {
    const [title, subtitle, ...paragraphs] =
      topics[guides.includes(id) ? 0 : 1 + (place % (topics.length - 1))]!;
    const lines = ['안녕하세요, 쿼벨이에요.', ...paragraphs, '늘 함께해 주셔서 고마워요.'];
    // The first ones were written as plain text.
    const body = id <= 147 ? lines.join('\n') : lines.map((line) => `<p>${line}</p>`).join('\n');
    const featureId = id > 147 && title === '연휴 배송 안내' ? 7001 : undefined;
    return { id, title, subtitle: subtitle || undefined, body, at: start - (place + 1) * WEEK, featureId };
  });
