/*
 * Draws the list that belongs to the selected tab, found by its key in `tabItems`; an index
 * outside that table draws nothing.
 */
import { FeedListPage, type FeedListPageProps } from './FeedListPage';
import { ReviewListPage } from './ReviewListPage';
import { tabItems } from './TabView';

export function TabListPage({
  selectedTab,
  userProfile,
  ...list
}: FeedListPageProps & { selectedTab: number }) {
  const key = tabItems[selectedTab]?.key;
  // `userProfile` was taken out of `list` because only the feed has a use for it.
  if (key === 'review') return <ReviewListPage {...list} />;
  return key === 'feed' && <FeedListPage {...list} userProfile={userProfile} />;
}
