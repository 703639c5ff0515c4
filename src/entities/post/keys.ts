/** What is known of any post's page. */
export const POSTS = 'post';

export const postKey = (feedId: number) => [POSTS, feedId];
