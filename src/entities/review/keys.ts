/** What is known of any review's page: a reading of one names it after this. */
export const REVIEWS = 'review';

/** How many the signed-in person has written. */
export const OWN_REVIEW_COUNT = [REVIEWS, 'own count'];

export const reviewKey = (shopId: number, goodsNo: number, id: number) => [REVIEWS, shopId, goodsNo, id];
