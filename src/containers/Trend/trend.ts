/*
 * Holds the trend types and the rules derived from them: the state of a campaign, the order of a
 * list, picture addresses, video names and names for logging. Sorting shuffles first and then
 * compares by a small table of rules, so trends that tie stay in random order. Whether a trend is
 * open depends on its type: campaigns go by their end, "new" trends by their age.
 */
import dayjs from 'dayjs';
import type { graphqlApi } from '@/api/graphql';
import { serverTime } from '@/store/dates';
import { makeTrendsImageUrl } from '@/store/urls/media';
import { shuffled } from '@/store/utils/lists';

export type TrendRecord = NonNullable<Awaited<ReturnType<typeof graphqlApi.detailTrend>>>;
export type TrendGoods = TrendRecord['body']['goods'][number];
export type TrendPollItem = TrendRecord['poll'][number];

/** Nothing where a trend brings no picture. */
export const trendPictureUri = (file: string) => file && makeTrendsImageUrl(file);

export const trendKey = (trendId: number) => ['trend', trendId] as const;

export const trendTypes = { magazine: 'M', recruiting: 'R', sampling: 'P', new: 'N', survey: 'S' } as const;

type Timed = Pick<TrendRecord, 'contentType' | 'startTime' | 'endTime' | 'showTime'>;
export type RecruitingType = 'finish' | 'none' | 'recruiting' | 'survey' | 'sampling';

/**
 * Magazines and "new" trends are absent, so they can't be recruiting, and `isOpen` judges them by
 * another rule.
 */
const campaigns = new Map<string, RecruitingType>([
  [trendTypes.recruiting, 'recruiting'],
  [trendTypes.survey, 'survey'],
  [trendTypes.sampling, 'sampling'],
]);

/** A missing time is neither past nor ahead. */
export function getRecruitingType({ contentType, startTime, endTime }: Omit<Timed, 'showTime'>) {
  // Read once, so that all comparisons below refer to the same moment.
  const now = serverTime();
  // Checked before the type, so a magazine whose end has passed is "finish" too.
  if (now.isAfter(endTime)) return 'finish';
  if (!now.isAfter(startTime) || !now.isBefore(endTime)) return 'none';
  return campaigns.get(contentType) ?? 'none';
}

/**
 * For `sort`: true against false gives 0 - 1 = -1, which puts the true one first; equal values
 * give 0.
 */
export const trueThenFalse = (a: boolean, b: boolean) => Number(b) - Number(a);
export const falseThenTrue = (a: boolean, b: boolean) => Number(a) - Number(b);

const NEW_FOR_DAYS = 10;

/**
 * A campaign that hasn't begun is open as well, since it is "none" and not "finish". A "new" trend
 * is open until ten days after its start, whatever its end says, and a magazine isn't open.
 */
const isOpen = (trend: Timed) =>
  campaigns.has(trend.contentType)
    ? getRecruitingType(trend) !== 'finish'
    : trend.contentType === trendTypes.new &&
      serverTime().isBefore(dayjs(trend.startTime).add(NEW_FOR_DAYS, 'day'));

const isShownToday = ({ contentType, showTime }: Timed) =>
  contentType !== trendTypes.survey && serverTime().isSame(showTime, 'day');

/**
 * Compared from the top. Where two trends agree on a rule, its flags say whether the next one may
 * still separate them: two magazines stop at once, and two of today's trends stop before `isOpen`
 * is asked.
 */
const rules = [
  {
    compare: ({ contentType }: Timed) => contentType !== trendTypes.magazine,
    tryNextAtTrue: true,
    tryNextAtFalse: false,
  },
  { compare: isShownToday, tryNextAtTrue: false, tryNextAtFalse: true },
  { compare: isOpen, tryNextAtTrue: true, tryNextAtFalse: true },
];

function compareTrends(a: Timed, b: Timed) {
  for (const { compare, tryNextAtTrue, tryNextAtFalse } of rules) {
    const [first, second] = [compare(a), compare(b)];
    if (first !== second) return trueThenFalse(first, second);
    if (!(first ? tryNextAtTrue : tryNextAtFalse)) break;
  }
  // A tie keeps the shuffled order, because the sort is stable.
  return 0;
}

/** Today's, then the open ones, then the rest, then magazines; at random within each. */
export const getSortedTrends = <Trend extends Timed>(trends: readonly Trend[]) =>
  shuffled(trends).sort(compareTrends);

/**
 * Matches a known ending after a dot, or a text that is nothing but the ending, such as "mp4".
 */
const VIDEO_FILE = /(^|\.)(mp4|avi|mpg|m4v|webm|mp2|mpeg|mpe|mpv|ogg|m4p|wmv|mov|qt|flv|swf|avchd)$/i;

export const isVideoFile = (path: string | null | undefined) => VIDEO_FILE.test(path ?? '');

const postTypes = new Map<string | undefined, string>([
  [trendTypes.new, 'new'],
  [trendTypes.recruiting, 'review'],
  [trendTypes.magazine, 'magazine'],
  [trendTypes.sampling, 'sampling'],
  [trendTypes.survey, 'survey'],
]);

/**
 * An unknown or missing type is logged as an empty string.
 */
export const getTrendPostTypeForLog = (contentType: string | undefined) => postTypes.get(contentType) ?? '';
