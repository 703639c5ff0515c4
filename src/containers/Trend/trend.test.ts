/*
 * Checks the trend rules as tables of cases: button states, poll answers, the status card,
 * filters, recruiting types, sorting and video names. Expected labels and notices are the Korean
 * texts themselves, so the texts are imported for their effect before anything else. Times are
 * built relative to the present, and cases that mix several times list them as offsets in days.
 */
import '@/app/texts';
import dayjs from 'dayjs';
import { isCompletePoll, toRequest, toShipping, type ApplyInfo } from './apply/application';
import { getButtonStateByPeriod } from './detail/buttonState';
import { canWriteReview, getNotiText, getStatusLabel, toFilters, type TrendTrial } from './status/trial';
import { getRecruitingType, getSortedTrends, isVideoFile } from './trend';

/**
 * Negative offsets lie in the past: -1 is this time yesterday. The cases therefore hold on
 * whatever day they run.
 */
const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD HH:mm:ss');

// The offsets are start, end and review deadline. In the fifth case applications closed five days
// ago and the deadline is tomorrow, so an applicant still sees "applicationComplete"; one row
// further the deadline has passed and "showReview" appears.
test.each([
  ['N', [-1, 1, 9], false, 'none'],
  ['R', [1, 2, 9], true, 'none'],
  ['P', [-1, 1, 9], false, 'apply'],
  ['R', [-9, -5, -1], false, 'closed'],
  ['R', [-9, -5, 1], true, 'applicationComplete'],
  ['R', [-9, -5, -1], true, 'showReview'],
  ['S', [-9, 1, -1], false, 'closedSurvey'],
  ['S', [-9, -5, 9], true, 'applicationComplete'],
  ['S', [-9, -5, -1], true, 'applicationComplete'],
])('a trend "%s" of the days %j, applied for: %s, shows "%s"', (contentType, days, applyMe, state) => {
  const [startTime = '', endTime = '', reviewTime = ''] = days.map(day);
  const trend = { contentType, startTime, endTime, reviewTime, applyMe };
  expect(getButtonStateByPeriod(trend)).toBe(state);
});

test('an answer in words keeps its place among the choices', () => {
  // Question 0 is answered in words and question 1 by a choice. Both kinds of answer are keyed by
  // the question's place in the poll, hence the null in front of the choice in the request.
  const poll = [true, false].map((subjective) => ({ question: '?', subjective, answer: null }));
  const answers = { selectedIndices: { 1: 0 }, subjectiveAnswers: { 0: '건조함' } };
  const info: ApplyInfo = { ...toShipping({ addr1: '새싹로 1' }), comment: '', agreeA: 'Y', agreeB: 'Y' };
  expect(isCompletePoll(poll, answers)).toBe(true);
  expect(isCompletePoll(poll, { ...answers, subjectiveAnswers: { 0: '' } })).toBe(false);
  expect(toRequest(1, info, '', answers)).toMatchObject({
    poll: [null, 0],
    subjective: ['건조함'],
    goodsOptions: undefined,
    deliveryAddress: '',
  });
  expect(toRequest(1, info, '', { ...answers, selectedIndices: {} }).poll).toBeUndefined();
});

/**
 * The announcement label stands twice, once in the place of a value, to prove that the date is
 * found by position and not just by the text before it.
 */
const schedule = {
  content: null,
  messages: ['모집 기간', '체험단 발표', '체험단 발표', '2023년 5월 10일 (수)'],
};

// Each row gives the overriding fields, the label, the notice and whether a review can be written.
// The third has a deadline of yesterday and still allows a review because a parcel exists; the
// sixth is a survey in the same position and doesn't.
test.each([
  [{ status: 'reg', footer: schedule }, '신청 완료', /^선정 결과는 5월 10일에/, false],
  [{ status: 'agg', footer: schedule }, '당첨', /^곧 배송.*\n배송이 시작되면/, false],
  [{ status: 'agg', invoiceNo: 'parcel', reviewTime: day(-1) }, '리뷰 대기', /^리뷰 기간이 지났/, true],
  [{ status: 'prog', contentType: 'S', showTime: day(1) }, '설문 대기', /부터 답할.*\n.*까지 설문에/, false],
  [{ status: 'prog', contentType: 'S' }, '설문 진행 중', /^\d+월 \d+일까지 설문에/, true],
  [{ status: 'prog', contentType: 'S', reviewTime: day(-1) }, '설문 진행 중', /^설문 기간이 끝났/, false],
  [
    { status: 'agg', contentType: 'S', invoiceNo: 'parcel', showTime: null, reviewTime: null },
    '설문 대기',
    /^$/,
    false,
  ],
  [{ status: 'new' }, '', /^$/, false],
])('the card of %j says "%s"', (given, label, notice, canWrite) => {
  // By default a trial opened three days ago and is due in five. The case is spread last, so its
  // own fields win, null included.
  const trial = { contentType: 'R', showTime: day(-3), reviewTime: day(5), ...given } as TrendTrial;
  expect([getStatusLabel(trial), canWriteReview(trial)]).toEqual([label, canWrite]);
  expect(getNotiText(trial)).toMatch(notice);
});

test('filters without rows are dropped, and who was not selected comes last', () => {
  // No row is "reg", so that filter is missing and three of the four remain.
  const filters = toFilters(['out', 'prog', 'agg'].map((status) => ({ status })));
  expect(filters.map(({ rows }) => rows.map(({ status }) => status).join())).toEqual([
    'prog,agg,out',
    'prog,agg',
    'out',
  ]);
});

/**
 * Shown 30 days ago unless told otherwise, which keeps a trend out of today's group.
 */
const trend = (contentType: string, start: number, end: number, show = -30) => ({
  contentType,
  startTime: day(start),
  endTime: day(end),
  showTime: day(show),
});

test.each([
  [trend('R', -1, 1), 'recruiting'],
  [trend('P', -1, 1), 'sampling'],
  [trend('N', -1, 1), 'none'],
  [trend('S', 1, 2), 'none'],
  [trend('M', -2, -1), 'finish'],
  [{ ...trend('R', -1, 1), endTime: null }, 'none'],
])('%j is "%s"', (given, state) => expect(getRecruitingType(given)).toBe(state));

test("today's trends lead, open ones follow, magazines come last", () => {
  // Each inner list is one rank. Order within a rank is random, so ranks are compared and not the
  // trends. The second holds a survey shown today, which doesn't lead, a campaign that starts in
  // two days and a "new" trend nine days old; at eleven days the other one has dropped to the
  // third.
  const classes = [
    [trend('R', -9, -1, 0)],
    [trend('S', -1, 1, 0), trend('R', 2, 5), trend('N', -9, 1)],
    [trend('S', -9, -1, 0), trend('N', -11, 1)],
    [trend('M', -1, 1, 0)],
  ];
  const sorted = getSortedTrends(classes.flat());
  expect(sorted.map((one) => classes.findIndex((list) => list.includes(one)))).toEqual([0, 1, 1, 1, 2, 2, 3]);
});

test('a video is known by the end of its name', () => {
  // Case doesn't matter, but the ending must be the last thing in the text, so a query after it
  // makes the answer false.
  expect(['a.MP4', 'a.mp4?v=1', 'a.webp', ''].map(isVideoFile)).toEqual([true, false, false, false]);
});
