import type { VariablesOf } from 'gql.tada';
import { done, unwrap } from './answer';
import { mutateOnce, customQuery, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

type TrialApplication = Omit<VariablesOf<typeof documents.APPLY_TREND_TRIAL>, 'userId'>;

/** "open": only campaigns that take applications. */
export const listTrends = (page: number, size: number, status?: 'open') =>
  unwrap(customQuery(documents.TRENDS_LIST, { page, size, status }), 'listTrends');

export const detailTrend = (trendId: number | string) =>
  unwrap(
    queryWrapper(documents.TREND_DETAIL, { trendId: Number.parseInt(String(trendId), 10) }),
    'detailTrend',
  );

/** `code` above 0: applied; -3: the deadline has passed. */
export const applyTrendTrial = (application: TrialApplication) =>
  unwrap(mutateOnce(documents.APPLY_TREND_TRIAL, application), 'applyTrendTrial');

export const listTrendTrials = () => unwrap(queryWrapper(documents.TREND_TRIALS), 'listTrendTrials');

export const likeTrend = (trendId: number, liked: boolean) =>
  done(mutateWrapper(documents.LIKE_TREND, { trendId, liked }));

/** Why the user may not apply; empty when they may. */
export const blockedTrial = (trendId: number) =>
  unwrap(queryWrapper(documents.TREND_BLOCKED_TRIAL, { trendId }), 'blockedTrial');
