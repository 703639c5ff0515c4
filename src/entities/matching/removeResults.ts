import { removeMatching } from '@/api/graphql/matching';
import { toastRefusal } from '@/shared/toasts';
import { t } from '@/store/texts';
import { resultsChanged, type MatchingTest } from './changes';

/** Deletes entries of a history. A refusal is told to the person. */
export async function removeResults(test: MatchingTest, ids: number[]) {
  const isDone = await removeMatching(test, ids);
  resultsChanged(test, isDone ? ids : []);
  if (!isDone) toastRefusal(t('error/share'));
}
