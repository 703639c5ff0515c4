import { graphqlApi } from '@/api/graphql';
import { serverTime } from '@/store/dates';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { trendTypes, type TrendRecord } from '../trend';

/** "none": there is no apply button. */
export type ApplyButtonState =
  | 'none'
  | 'apply'
  | 'applyBlock'
  | 'applicationComplete'
  | 'closed'
  | 'showReview'
  | 'closedSurvey';

type Campaign = Pick<TrendRecord, 'contentType' | 'startTime' | 'endTime' | 'reviewTime' | 'applyMe'>;

const campaignKinds = new Set<string>([trendTypes.recruiting, trendTypes.sampling, trendTypes.survey]);

export function getButtonStateByPeriod(trend: Campaign): ApplyButtonState {
  const now = serverTime();
  if (!campaignKinds.has(trend.contentType) || now.isBefore(trend.startTime)) return 'none';
  const isReviewOver = now.isAfter(trend.reviewTime);
  const isSurvey = trend.contentType === trendTypes.survey;
  // Everybody can read reviews once they are due. Who was chosen for a survey finds it with their applications.
  if (trend.applyMe) return isReviewOver && !isSurvey ? 'showReview' : 'applicationComplete';
  if (isSurvey && isReviewOver) return 'closedSurvey';
  return now.isBefore(trend.endTime) ? 'apply' : 'closed';
}

/** An open campaign looks blocked until the server has answered. Where it can't, the application itself is judged. */
export function useApplyButtonState(trend: Campaign & { id: number }) {
  const state = getButtonStateByPeriod(trend);
  const { data: blockMessage } = useFreshRead(
    async () => (await graphqlApi.blockedTrial(trend.id)) ?? '',
    state === 'apply',
  );
  return state === 'apply' && blockMessage !== ''
    ? { buttonState: 'applyBlock' as const, blockMessage: blockMessage ?? '' }
    : { buttonState: state, blockMessage: '' };
}
