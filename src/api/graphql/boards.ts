/** Comment boards: a category and, within it, a board id. */
export const CATEGORY_VIDEO_COMMENTS = 161;
export const CATEGORY_CLASS_COMMENTS = 162;
export const CATEGORY_FEED_COMMENTS = 163;
export const CATEGORY_TREND_COMMENTS = 164;

export const getBBSIdFromVideo = (bcId: number | string, movId: number | string) => `${bcId}_${movId}`;
export const getBBSIdFromClass = (id: number | string) => String(id);
export const getBBSIdFromFeed = (feedId: number | string) => String(feedId);
