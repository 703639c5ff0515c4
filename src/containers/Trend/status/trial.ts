/*
 * Turns an application's status, type, parcel and times into what its card may show: the filter it
 * falls under, its label, its lines of advice and whether a review can be written. The functions
 * keep no state and compare against the server's time at the moment of the call, so an answer can
 * change between two renders. Surveys follow their own window, which opens at `showTime` and
 * closes at `reviewTime`. Missing times pass every comparison as false, and the texts that would
 * name such a day are left out.
 */
import dayjs from 'dayjs';
import type { graphqlApi } from '@/api/graphql';
import { serverTime } from '@/store/dates';
import { t } from '@/store/texts';
import { isRecruitingCosmetics, optionKeyOf } from '../cosmetics/goods';
import { trendTypes, trueThenFalse } from '../trend';

/** One application, with the fields of its trend. */
export type TrendTrial = NonNullable<Awaited<ReturnType<typeof graphqlApi.listTrendTrials>>>[number];

/**
 * In the order of the pills. Apart from the first, the conditions exclude each other and cover
 * every status: "agg", "prog", "done" and even an unknown one count as a win.
 */
const filters: [label: string, matches: (status: string) => boolean][] = [
  ['trendStatus/filter/all', () => true],
  ['trendStatus/filter/apply', (status) => status === 'reg'],
  ['trendStatus/filter/win', (status) => status !== 'reg' && status !== 'out'],
  ['trendStatus/filter/lose', (status) => status === 'out'],
];

/** The filters that have rows. What wasn't selected comes last. */
export function toFilters<Trial extends { status: string }>(trials: readonly Trial[]) {
  // Copied first, since `sort` would reorder the caller's array. The sort is stable: "out, prog,
  // agg" becomes "prog, agg, out".
  const ordered = [...trials].sort((a, b) => trueThenFalse(a.status !== 'out', b.status !== 'out'));
  return filters
    .map(([label, matches]) => ({ label, rows: ordered.filter(({ status }) => matches(status)) }))
    .filter(({ rows }) => rows.length > 0);
}

/** "2023년 5월 10일 (수)" gives "5월 10일". */
export function YMDToMD(date: string) {
  // Without a year `indexOf` gives -1, so the slice starts at 0 and keeps the whole text.
  const rest = date.slice(date.indexOf('년') + 1).trim();
  return rest.includes('일') ? rest.slice(0, rest.indexOf('일') + 1) : rest;
}

/**
 * `goodsOption` narrows the products to the chosen options. Where it is missing, every recruiting
 * product stays.
 */
export const productsOf = ({ body, goodsOption }: TrendTrial) =>
  body.goods.filter(
    (entry) => isRecruitingCosmetics(entry) && (goodsOption?.includes(optionKeyOf(entry)) ?? true),
  );

export const isSurvey = ({ contentType }: TrendTrial) => contentType === trendTypes.survey;
/**
 * False for a missing `reviewTime`, so an unknown deadline counts as not passed.
 */
const isAfterDeadline = ({ reviewTime }: TrendTrial) => serverTime().isAfter(reviewTime);
/**
 * Says just that the survey has opened; it stays true after the deadline.
 */
const isShowSurveyButton = ({ showTime }: TrendTrial) => serverTime().isAfter(showTime);

const isShowSurveyButtonStatus = (trial: TrendTrial) => isShowSurveyButton(trial) && !isAfterDeadline(trial);

/** A review may come late; a survey is answered between its opening and its deadline. */
export const canWriteReview = (trial: TrendTrial) =>
  (!!trial.invoiceNo || trial.status === 'prog') && (!isSurvey(trial) || isShowSurveyButtonStatus(trial));

export function getStatusLabel(trial: TrendTrial) {
  const waiting = isSurvey(trial) ? 'trend/status/waitSurvey' : 'trend/status/waitReview';
  // An unlisted status gives an empty label. "agg" reads as a win until there is a parcel, then as
  // waiting. For "prog" the label ignores the deadline, which `getDeadlineText` reports instead.
  const labels: Partial<Record<string, string>> = {
    reg: 'trend/status/applicationComplete',
    out: 'trend/lose',
    agg: trial.invoiceNo ? waiting : 'trend/status/win',
    prog: isSurvey(trial) && isShowSurveyButton(trial) ? 'trend/status/writeSurvey' : waiting,
    done: isSurvey(trial) ? 'trend/survey/status/complete' : 'trend/status/completeReview',
  };
  const key = labels[trial.status];
  return key ? t(key) : '';
}

/** Nothing while the day isn't known. */
function textWithDay(key: string, time: string | null) {
  // `dayjs(null)` is invalid, which is how a missing time ends as an empty text. Months count from
  // 0, hence the 1 added below.
  const day = dayjs(time);
  return day.isValid() ? t(key, t('date/md', day.month() + 1, day.date())) : '';
}

function getDeadlineText(trial: TrendTrial) {
  // Comes first because sampling gets the same text whatever its times are.
  if (trial.contentType === trendTypes.sampling) return t('trend/expireSamplingReviewDate');
  if (isAfterDeadline(trial)) return t(isSurvey(trial) ? 'trend/expireSurveyDate' : 'trend/expireReviewDate');
  return textWithDay(
    isSurvey(trial) ? 'trend/survey/limitReviewDate' : 'trend/limitReviewDate',
    trial.reviewTime,
  );
}

const announcementLabels = new Set(['당첨자 발표', '체험단 발표']);

/**
 * Entries may be false, undefined or empty; `getNotiText` drops them before joining, so conditions
 * can stand inline here.
 */
function noticeLines(trial: TrendTrial): (string | false | undefined)[] {
  const { status, invoiceNo, contentType } = trial;
  const schedule = trial.footer?.messages;
  const surveyNotice = isSurvey(trial) && textWithDay('trend/survey/ship/notice', trial.showTime);
  if (status === 'reg') {
    // The schedule alternates label and value, so values sit at odd places. The parity check keeps
    // a value that happens to read like a label from making the next label pass for a date.
    const date = schedule?.find(
      (_, place) => place % 2 === 1 && announcementLabels.has(schedule[place - 1]!),
    );
    return [date && t('trendStatus/announceDateNoti', YMDToMD(date))];
  }
  // Before a survey opens, both its opening day and its deadline are told; afterwards the deadline
  // alone.
  if (status === 'prog') return [!isShowSurveyButton(trial) && surveyNotice, getDeadlineText(trial)];
  if (status !== 'agg') return [];
  if (invoiceNo) return [surveyNotice, getDeadlineText(trial)];
  if (!schedule) return [];
  // Events name the day in this text; a campaign has none.
  return [
    t('trend/shipDate', t('trend/soon')),
    surveyNotice,
    contentType === trendTypes.recruiting && t('trend/ship/notice'),
  ];
}

/** What comes next for the applicant. */
export const getNotiText = (trial: TrendTrial) => noticeLines(trial).filter(Boolean).join('\n');
