import { shopUserPoints } from '@/api/graphql/shop';
import { getAccumulationsSummary } from '@/api/shop';
import { accepted } from './refusal';

/** The points only show, so the sheet does without them where they can't be read. */
export const loadQuorvelPoint = async () => (await shopUserPoints()) ?? undefined;

export const loadPoint = async () => ({
  externalPoint: (await accepted(getAccumulationsSummary())).totalAvailableAmt,
  quorvelPoint: await loadQuorvelPoint(),
  appliedExternalPoint: 0,
});
