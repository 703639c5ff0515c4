import type { removeMatching } from '@/api/graphql/matching';
import { outdate, queryClient } from '@/store/queryCache';
import { invalidatePredefinedQuery } from './predefinedQueries';

export type MatchingTest = Parameters<typeof removeMatching>[0];

/** What was read of the person's past results in a test. */
export const resultsKey = (test: MatchingTest, ...part: number[]) => ['results', test, ...part];

const onTheTab = { skin: '스킨매칭히스토리', personal_color: '퍼컬히스토리' } as const;

/** After a result came, was chosen or deleted. What is deleted leaves its lists before they are read anew. */
export function resultsChanged(test: MatchingTest, deleted: readonly number[] = []) {
  queryClient.setQueriesData<{ id: number }[]>({ queryKey: resultsKey(test) }, (rows) =>
    rows?.filter(({ id }) => !deleted.includes(id)),
  );
  void outdate(resultsKey(test));
  if (test !== 'face') invalidatePredefinedQuery(onTheTab[test]);
}
