/*
 * Checks the rules for review questions without drawing a screen: how raw rows become groups, what
 * a tap does, when enough is answered, and what is sent and logged. The shared rows feed the tests
 * of order and of sending; the other tests use small inputs of their own.
 */
import {
  chooseAnswer,
  isAllSelectRequiredAnswer,
  onCheckCompletedRequiredAnswer,
  onCheckOneCompletedRequiredAnswer,
  onMakeReviewQuestions,
  onSubmitConvertAnswers,
  toAnswerLog,
} from './questions';

/**
 * The order number equals the id, so sorting by it gives rising ids however they are passed in.
 */
const codes = (...ids: number[]) => ids.map((id) => ({ cdId: String(id), cdNm: `name ${id}`, ord: id }));
/**
 * Unless told otherwise, a question is required and takes one answer.
 */
const row = (questionId: number, questionType: string, answers: unknown[], input = [1, 1]) => ({
  questionId,
  questionType,
  questionText: '',
  data: JSON.stringify({ input }),
  answers: JSON.stringify(answers),
});
/**
 * Question 12 stands before 5 to give the sorting by id something to do, and the unknown type must
 * end up in no group.
 */
const rows = [
  row(1, 'YN', ['no', 'yes']),
  row(2, 'ST', codes(3, 1, 2)),
  row(3, 'BT', codes(4015, 4016, 4017, 4018), [0, 3]),
  row(12, '5S', ['-', 'good']),
  row(5, '5S', ['-', 'good']),
  row(6, 'unknown', []),
];

test('chips come in a new order each time, but one is always first; boxes go by their order', () => {
  // Three chips are free to move, which makes 6 orders, so 40 equal loads in a row are next to
  // impossible with an even shuffle.
  const loads = Array.from({ length: 40 }, () => onMakeReviewQuestions(rows));
  const orders = loads.map(({ evaluateQuestion }) =>
    evaluateQuestion[0]!.answers.map(({ value }) => value).join(),
  );
  expect(new Set(orders).size).toBeGreaterThan(1);
  // Four codes of 4 digits and 3 commas make 19 characters, so no chip is lost or doubled.
  expect(orders.every((order) => order.startsWith('4017') && order.length === 19)).toBe(true);
  expect(loads[0]?.tagQuestion).toMatchObject([
    { questionRow: 2, answers: [{ value: '1' }, { value: '2' }, { value: '3' }] },
  ]);
});

// Undefined stands for a refused tap.
test.each([
  [['a'], 'b', 1, ['b']],
  [['a'], 'a', 1, ['a']],
  [['a', 'b'], 'a', 2, ['b']],
  [['b'], 'a', 2, ['b', 'a']],
  [['a', 'b'], 'c', 2, undefined],
  [[], 'a', 0, undefined],
])('with %j chosen, a tap on %s under a limit of %i gives %j', (chosen, value, limit, next) => {
  expect(chooseAnswer(chosen, value, limit)).toEqual(next);
});

test('answers are sent by group and id, and logged by their titles', () => {
  const groups = onMakeReviewQuestions(rows);
  const selections = { 1: ['2'], 2: ['3'], 5: ['1'], 12: ['2'] };
  // Question 3 has no answer and is still sent, with an empty list.
  expect(onSubmitConvertAnswers(groups, selections).map(({ q, a }) => `${q}:${a.join()}`)).toEqual([
    '5:1',
    '12:2',
    '3:',
    '2:3',
    '1:2',
  ]);
  expect(toAnswerLog(groups, selections)).toEqual({
    satisfaction: ['1', '2'],
    is_recommend: true,
    feature1: ['name 3'],
  });
  expect(
    [selections, { ...selections, 1: [] }].map((given) => isAllSelectRequiredAnswer(groups, given)),
  ).toEqual([true, false]);
});

test('a set that lacks whole groups can be completed', () => {
  expect(isAllSelectRequiredAnswer(onMakeReviewQuestions([row(3, 'BT', codes(1))]), { 3: ['1'] })).toBe(true);
});

// A 0 in first place makes both questions optional, and then both checks pass without an answer.
test.each([
  [[0, 1], {}, true, true],
  [[1, 1], {}, false, false],
  [[1, 1], { 5: ['1'] }, true, false],
  [[1, 1], { 5: ['1'], 12: ['2'] }, true, true],
])(
  'with the input %j and the answers %j, one required is given: %s, all: %s',
  (input, selections, one, all) => {
    const { tagQuestion } = onMakeReviewQuestions([5, 12].map((id) => row(id, 'ST', codes(1, 2), input)));
    expect(onCheckOneCompletedRequiredAnswer(tagQuestion, selections)).toBe(one);
    expect(onCheckCompletedRequiredAnswer(tagQuestion, selections)).toBe(all);
  },
);
