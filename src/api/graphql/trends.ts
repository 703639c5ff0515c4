/*
 * Lists campaigns and trials, shows one campaign, and sends likes and trial applications. Campaign
 * and trial rows pass through `fillTrend` or `fillTrial`, so screens find a header and a body on
 * each of them; the answers about applying come back without defaults.
 */
import type { ResultOf, VariablesOf } from 'gql.tada';
import { done, filled, rowsOf, unwrap } from './answer';
import { mutateOnce, customQuery, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

/**
 * `userId` is left out of what callers may pass, and `applyTrendTrial` does not add it either.
 */
type TrialApplication = Omit<VariablesOf<typeof documents.APPLY_TREND_TRIAL>, 'userId'>;

/**
 * The rows of `listTrends` go through the same `fillTrend`, so its query has to select fields that
 * fit this type.
 */
type TrendRow = NonNullable<ResultOf<typeof documents.TREND_DETAIL>['detailTrend']>;
type TrialRow = NonNullable<ResultOf<typeof documents.TREND_TRIALS>['listTrendTrials']>[number];

/**
 * `header` and `body` are rebuilt field by field: a field newly selected inside them is lost until
 * it is named here, while one at the top level passes through `trend`.
 */
const fillTrend = ({ header, body, likes, poll, ...trend }: TrendRow) => ({
  ...trend,
  likes: likes ?? 0,
  poll: poll ?? [],
  header: {
    image: header?.image ?? '',
    thumbnail: header?.thumbnail ?? '',
    brandName: header?.brandName ?? '',
    title: header?.title ?? '',
  },
  body: { content: body?.content ?? '', images: body?.images ?? [], goods: body?.goods ?? [] },
});

const fillTrial = ({ header, body, ...trial }: TrialRow) => ({
  ...trial,
  header: { brandName: header?.brandName ?? '' },
  body: { goods: body?.goods ?? [] },
});

/** "open": only campaigns that take applications. */
export const listTrends = (page: number, size: number, status?: 'open') =>
  filled(rowsOf(customQuery(documents.TRENDS_LIST, { page, size, status }), 'listTrends'), (trends) =>
    trends.map(fillTrend),
  );

/**
 * An id may come as text: "12" becomes 12, and text without a leading number becomes NaN. A null
 * trend is passed on as null, not filled.
 */
export const detailTrend = (trendId: number | string) =>
  filled(
    unwrap(
      queryWrapper(documents.TREND_DETAIL, { trendId: Number.parseInt(String(trendId), 10) }),
      'detailTrend',
    ),
    (trend) => trend && fillTrend(trend),
  );

/** `code` above 0: applied; -3: the deadline has passed. */
export const applyTrendTrial = (application: TrialApplication) =>
  unwrap(mutateOnce(documents.APPLY_TREND_TRIAL, application), 'applyTrendTrial');

export const listTrendTrials = () =>
  filled(rowsOf(queryWrapper(documents.TREND_TRIALS), 'listTrendTrials'), (trials) => trials.map(fillTrial));

export const likeTrend = (trendId: number, liked: boolean) =>
  done(mutateWrapper(documents.LIKE_TREND, { trendId, liked }));

/** Why the user may not apply; empty when they may. */
export const blockedTrial = (trendId: number) =>
  unwrap(queryWrapper(documents.TREND_BLOCKED_TRIAL, { trendId }), 'blockedTrial');
