/**
 * Shows the titled photo vote form in the showroom.
 */
export const title = '제목 있는 사진 투표';

export { FeedVersusForm as Content } from './votes/FeedVersusForm';
