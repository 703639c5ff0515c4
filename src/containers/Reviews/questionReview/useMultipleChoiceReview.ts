/*
 * Loads the goods under review and their questions side by side and joins them into one result for
 * the screen. If either request fails, or there are no questions, the load fails as a whole.
 */
import { needed } from '@/api/graphql/answer';
import { getReviewQuestions } from '@/api/graphql/reviews';
import { logError } from '@/api/logging/errors';
import { useLoad } from '@/store/hooks/useLoad';
import { loadReviewGoods } from '../input/goods';
import { onMakeReviewQuestions } from './questions';

export interface QuestionReviewParams {
  shopId: number;
  goodsNo: number;
  option?: number;
  goodsCategoryId: number;
  isCompletedOption?: boolean;
}

async function fetchReviewQuestions({ shopId, goodsNo, goodsCategoryId }: QuestionReviewParams) {
  try {
    const [subject, rows] = await Promise.all([
      loadReviewGoods(shopId, goodsNo),
      needed(getReviewQuestions(shopId, goodsNo, goodsCategoryId)),
    ]);
    if (rows.length > 0) return { ...subject, questions: onMakeReviewQuestions(rows) };
  } catch (error) {
    // The cause is kept in the log only, since callers get the same general error in each case. An
    // empty list of rows reaches that error without a log entry.
    logError('review_questions_input_error', error);
  }
  throw new Error('There are no questions to ask');
}

export type QuestionReviewInfo = Awaited<ReturnType<typeof fetchReviewQuestions>>;

/**
 * The key is made of just those params that the fetch reads.
 */
export const useMultipleChoiceReview = (params: QuestionReviewParams) =>
  useLoad(
    () => fetchReviewQuestions(params),
    [params.shopId, params.goodsNo, params.goodsCategoryId].join('_'),
  );
