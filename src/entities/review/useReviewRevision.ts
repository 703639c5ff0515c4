import { useReducer } from 'react';
import { useRefresh } from '@/store/hooks/useRefresh';

/**
 * For the question of `useLoad`: rises when a review was written, changed or removed, because counts and ratings are
 * the server's.
 */
export function useReviewRevision() {
  const [revision, revise] = useReducer((count: number) => count + 1, 0);
  useRefresh('rozozaReviewAll', revise);
  return [revision, revise] as const;
}
