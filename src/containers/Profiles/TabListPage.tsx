/*
 * Maps a tab index to its list through the key in tabItems, not the position, and draws nothing
 * for an unknown index or key.
 */
import { FeedListPage, type FeedListPageProps } from '@/entities/profile/tabs/FeedListPage';
import { ReviewListPage } from '@/entities/profile/tabs/ReviewListPage';
import { tabItems } from '@/entities/profile/tabs/TabView';

export function TabListPage({
  selectedTab,
  userProfile,
  ...list
}: FeedListPageProps & { selectedTab: number }) {
  const key = tabItems[selectedTab]?.key;
  if (key === 'review') return <ReviewListPage {...list} />;
  return key === 'feed' && <FeedListPage {...list} userProfile={userProfile} />;
}
