/** What somebody answered about one option of a cosmetic. */
export type QuestionReview = {
  /** The user's id, the cosmetic's and the option's number, joined by "_". */
  id: string;
  userId: number;
  cosmeticId: string;
  chasu: number;
  answers: { q: number; a: string[] }[];
  at: number;
};

/**
 * Numbers the options upwards from `first`: `choices(3001, …)` with three names gives the ids
 * "3001" to "3003" and `ord` 1 to 3. The lists start ten apart at the closest, so one of more than
 * ten names could run into the ids of the next.
 */
const choices = (first: number, names: string[]) =>
  names.map((cdNm, index) => ({ cdId: String(first + index), cdNm, ord: index + 1 }));

/**
 * Five steps, of which the second and fourth carry only a dash.
 */
const scale = (low: string, high: string) => [low, '-', '보통이에요', '-', high];

type Question = [
  type: string,
  text: string,
  data: { input: [required: number, limit: number]; row?: number },
  answers: unknown[],
];

/**
 * The place in this list decides the ids in `questionsOf`, so a question put in the middle
 * renumbers those after it.
 */
const questions: Question[] = [
  ['5S', '이 제품에\n얼마나 만족하셨나요?', { input: [1, 1] }, scale('아쉬워요', '최고예요')],
  ['5S', '바른 뒤 촉촉함은 어땠나요?', { input: [1, 1] }, scale('금방\\n말라요', '오래\\n촉촉해요')],
  ['ST', '제형은 어땠나요?', { input: [1, 1], row: 3 }, choices(3001, ['묽어요', '적당해요', '꾸덕해요'])],
  ['ST', '어느 계절에 쓰기 좋나요?', { input: [1, 2] }, choices(3011, ['봄', '여름', '가을', '겨울'])],
  [
    'BT',
    '어떤 점이 좋았나요?',
    { input: [1, 3] },
    choices(4001, [
      '흡수가 빨라요',
      '순해요',
      '끈적임이 없어요',
      '진정이 돼요',
      '향이 좋아요',
      '양이 많아요',
      '밀리지 않아요',
      '가격이 착해요',
    ]),
  ],
  [
    'BT',
    '어떤 점이 아쉬웠나요?',
    { input: [0, 3] },
    choices(4011, [
      '따가워요',
      '끈적여요',
      '향이 강해요',
      '건조해요',
      '용기가 불편해요',
      '비싸요',
      '아쉬운 점이 없어요',
    ]),
  ],
  ['YN', '친구에게 추천하고 싶나요?', { input: [1, 1] }, ['글쎄요', '추천할래요']],
];

/**
 * For category 4030 the third question gets id 403002 and `questionId` 3; ids stay apart between
 * categories as long as there are at most 100 questions. `data` and `answers` go out as JSON
 * strings.
 */
export const questionsOf = (category: number) =>
  questions.map(([questionType, questionText, data, answers], index) => ({
    id: category * 100 + index,
    version: 'v1',
    category,
    questionId: index + 1,
    questionType,
    questionText,
    context: '',
    data: JSON.stringify(data),
    answers: JSON.stringify(answers),
  }));
