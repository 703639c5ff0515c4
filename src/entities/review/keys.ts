/** What is known of any review's page: a reading of one names it after this. */
export const REVIEWS = 'review';

export const reviewKey = (shopId: number, goodsNo: number, id: number) => [REVIEWS, shopId, goodsNo, id];
