/*
 * Turns the server's question rows into four groups ready to draw, and holds the rules for
 * choosing, completing, sending and logging answers. onMakeReviewQuestions has to run first: the
 * later steps read its groups together with a map of chosen values by question id. Neither the
 * groups nor the map are changed here; chooseAnswer returns a new list, which the caller has to
 * store.
 */
import type { getReviewQuestions } from '@/api/graphql/reviews';
import { shuffled } from '@/store/utils/lists';
import { safeJsonParse } from '@/store/utils/parse';

export type ReviewQuestionRow = Pick<
  NonNullable<Awaited<ReturnType<typeof getReviewQuestions>>>[number],
  'questionId' | 'questionType' | 'questionText' | 'data' | 'answers'
>;

/** In the order in which their answers are sent. */
export const QUESTION_TYPE_GROUP = {
  '5S': 'satisfactionQuestion',
  BT: 'evaluateQuestion',
  ST: 'tagQuestion',
  YN: 'recommendationQuestion',
} as const;

type QuestionType = keyof typeof QUESTION_TYPE_GROUP;
type GroupName = (typeof QUESTION_TYPE_GROUP)[QuestionType];

export interface AnswerChoice {
  title: string;
  value: string;
}

export interface ReviewQuestion {
  questionId: number;
  /**
   * May hold several lines, which onSplitText separates.
   */
  questionTitle: string;
  /** Boxes in a row of the grid. */
  questionRow: number;
  answers: AnswerChoice[];
  /**
   * At 1 a new choice replaces the old one, above 1 choices add up to this number, and at 0 none
   * is taken.
   */
  limitAnswerCount: number;
  isRequired: boolean;
}

export type ReviewQuestionGroup = ReviewQuestion[];

/** A group that the server didn't send is empty. */
type QuestionGroups = Record<GroupName, ReviewQuestionGroup>;

/** The chosen values by question id, in the order of choosing. */
export type SelectionMap = Readonly<Record<number, readonly string[] | undefined>>;

type CodeRow = { cdId: string; cdNm?: string; ord: number };

const FIRST_CHOICE = '4017';

/**
 * Plain labels carry no code, so their position from 1 becomes the value: ['no', 'yes'] gives 'no'
 * the value '1' and 'yes' the value '2', which toAnswerLog relies on. A label of '-' loses its
 * title but keeps its place, so the values after it don't shift.
 */
function choicesOf(type: QuestionType, answers: string | null): AnswerChoice[] {
  if (type === '5S' || type === 'YN') {
    return safeJsonParse<string[]>(answers, []).map((label, index) => ({
      title: label === '-' ? '' : label,
      value: String(index + 1),
    }));
  }
  const rows = safeJsonParse<CodeRow[]>(answers, []);
  // One type follows the order numbers; the other is shuffled behind FIRST_CHOICE. This happens
  // once, when the groups are made, so chips don't jump about while the same groups are drawn
  // again.
  const ordered =
    type === 'ST'
      ? rows.sort((a, b) => a.ord - b.ord)
      : [
          ...rows.filter(({ cdId }) => cdId === FIRST_CHOICE),
          ...shuffled(rows.filter(({ cdId }) => cdId !== FIRST_CHOICE)),
        ];
  return ordered.map(({ cdId, cdNm = '' }) => ({ title: cdNm, value: cdId }));
}

function convertQuestionType(
  type: QuestionType,
  { questionId, questionText, data, answers }: ReviewQuestionRow,
): ReviewQuestion {
  const { input, row = 2 } = safeJsonParse<{ input?: number[]; row?: number }>(data, {});
  // Not caught in this module, so a single row without input makes the whole set fail.
  if (!input) throw new Error(`Question ${questionId} says nothing of its input`);
  // First whether an answer is required, then how many are allowed: [1, 3] is a required question
  // with up to three answers. A number that is left out counts as 0.
  const [required = 0, limitAnswerCount = 0] = input;
  return {
    questionId,
    questionTitle: questionText,
    questionRow: type === 'ST' ? row : 0,
    answers: choicesOf(type, answers),
    limitAnswerCount,
    isRequired: required > 0,
  };
}

/**
 * Rows of a type outside the four are dropped silently. Within a group they keep the order in
 * which they came; only sending and logging sort by id.
 */
export function onMakeReviewQuestions(rows: readonly ReviewQuestionRow[]): QuestionGroups {
  const ofType = (type: QuestionType) =>
    rows.filter(({ questionType }) => questionType === type).map((row) => convertQuestionType(type, row));
  return {
    satisfactionQuestion: ofType('5S'),
    evaluateQuestion: ofType('BT'),
    tagQuestion: ofType('ST'),
    recommendationQuestion: ofType('YN'),
  };
}

const hasAlreadySelectAnswer = (chosen: readonly string[], value: string) => chosen.includes(value);
const filteredSelectAnswer = (chosen: readonly string[], value: string) =>
  chosen.filter((other) => other !== value);

/** A question's values after a tap, or nothing when it takes no more. */
export function chooseAnswer(chosen: readonly string[], value: string, limit: number) {
  // Tapping the chosen answer again keeps it, so a single choice can be changed but not taken
  // back.
  if (limit === 1) return [value];
  // Has to come before the limit check, or a full list could never be reduced: with ['a', 'b']
  // under a limit of 2, 'a' gives ['b'] and 'c' gives undefined.
  if (hasAlreadySelectAnswer(chosen, value)) return filteredSelectAnswer(chosen, value);
  return chosen.length < limit ? [...chosen, value] : undefined;
}

/**
 * A list that was emptied by taps counts as unanswered, like a missing one.
 */
const isAnswered = (selections: SelectionMap, { questionId }: ReviewQuestion) =>
  Boolean(selections[questionId]?.length);

export const onCheckCompletedRequiredAnswer = (
  questions: readonly ReviewQuestion[],
  selections: SelectionMap,
) => questions.every((question) => !question.isRequired || isAnswered(selections, question));

export function onCheckOneCompletedRequiredAnswer(
  questions: readonly ReviewQuestion[],
  selections: SelectionMap,
) {
  // With no required question there is nothing to wait for, but some() is false for an empty list,
  // hence the separate check of the length.
  const required = questions.filter(({ isRequired }) => isRequired);
  return required.length === 0 || required.some((question) => isAnswered(selections, question));
}

/** A recommendation is always wanted, where one is asked for. */
export const isAllSelectRequiredAnswer = (
  { recommendationQuestion: last, ...groups }: QuestionGroups,
  selections: SelectionMap,
) =>
  onCheckCompletedRequiredAnswer(Object.values(groups).flat(), selections) &&
  (last.length === 0 || last.some((question) => isAnswered(selections, question)));

/**
 * Copies first, because sort() would otherwise reorder the group that the screen draws.
 */
const byId = (questions: readonly ReviewQuestion[]) =>
  [...questions].sort((a, b) => a.questionId - b.questionId);

interface QuestionSelection {
  questionId: number;
  answers: string[];
}

const convertSelectAnswer = (
  questions: readonly ReviewQuestion[],
  selections: SelectionMap,
): QuestionSelection[] =>
  byId(questions).map(({ questionId }) => ({ questionId, answers: [...(selections[questionId] ?? [])] }));

/**
 * Unanswered questions go along with an empty list, except for recommendations: there one answer
 * stands for the whole group, and the rest are left out.
 */
export const onSubmitConvertAnswers = (groups: QuestionGroups, selections: SelectionMap) =>
  [
    groups.satisfactionQuestion,
    groups.evaluateQuestion,
    groups.tagQuestion,
    groups.recommendationQuestion.filter((question) => isAnswered(selections, question)),
  ]
    .flatMap((questions) => convertSelectAnswer(questions, selections))
    .map(({ questionId, answers }) => ({ q: questionId, a: answers }));

/**
 * Adds no keys when the whole group is unanswered. Otherwise keys are numbered by place after
 * sorting, not by id: with questions 5 and 12 and only 12 answered, feature1 is '' and feature2
 * has the titles.
 */
function getSelectTagLog(name: string, questions: readonly ReviewQuestion[], selections: SelectionMap) {
  if (!questions.some((question) => isAnswered(selections, question))) return {};
  return Object.fromEntries(
    byId(questions).map(({ questionId, answers }, index) => {
      // Titles follow the order in which the answers are shown, not that of choosing.
      const titles = answers
        .filter(({ value }) => selections[questionId]?.includes(value))
        .map(({ title }) => title);
      return [`${name}${index + 1}`, titles.length > 0 ? titles : ''];
    }),
  );
}

/** The answers as "Review_evaluation_complete" tells them. */
export const toAnswerLog = (groups: QuestionGroups, selections: SelectionMap) => ({
  satisfaction: byId(groups.satisfactionQuestion).map(({ questionId }) => selections[questionId]?.[0]),
  is_recommend: groups.recommendationQuestion.some(({ questionId }) => selections[questionId]?.[0] === '2'),
  ...getSelectTagLog('feature', groups.tagQuestion, selections),
  ...getSelectTagLog('goodORbad', groups.evaluateQuestion, selections),
});

/** The server writes a line break as one, or as a backslash and an "n". */
export const onSplitText = (text: string) => text.split(text.includes('\n') ? '\n' : '\\n');
